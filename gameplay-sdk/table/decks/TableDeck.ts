import type { TableDeckType } from '../../engine/protocol/enums';
import { DEFAULT_ON_LAYOUT_COORDINATES } from '../../foundation/constants/display';
import type { ViewCoordinates } from '../../store/records/table';

/** Where the decks lie on the screen. All tables share the place. */
export class TableDeck {
  private static instance?: TableDeck;

  static getInstance(): TableDeck {
    TableDeck.instance ??= new TableDeck();
    return TableDeck.instance;
  }

  private tableDeckCoordinates: Readonly<Record<TableDeckType, ViewCoordinates>> = {
    open: DEFAULT_ON_LAYOUT_COORDINATES,
    close: DEFAULT_ON_LAYOUT_COORDINATES,
    finish: DEFAULT_ON_LAYOUT_COORDINATES,
  };

  setTableDeckCoordinates(deck: TableDeckType, coordinates: ViewCoordinates) {
    this.tableDeckCoordinates = { ...this.tableDeckCoordinates, [deck]: coordinates };
  }

  getTableDeckCoordinates(): Readonly<Record<TableDeckType, ViewCoordinates>> {
    return this.tableDeckCoordinates;
  }
}
