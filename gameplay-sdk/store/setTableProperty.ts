import { UI_GAME_PLAY } from '../foundation/constants/actionTypes';
import type { UiTable } from './records/table';
import { dispatchToStore } from './storeHolder';

/** Changes one thing in what the screens keep of a table. */
export const setTableProperty = <Property extends keyof UiTable>(
  tableId: number,
  property: Property,
  value: UiTable[Property],
) => dispatchToStore(UI_GAME_PLAY.setUIGamePlayProperty, { tableId, property, value });
