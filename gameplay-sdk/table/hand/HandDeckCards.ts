import type { Card } from '@rummy';
import type { CardProperties } from '../../store/records/hand';
import { EM_UI_EVENTS, uiBus } from '../events';

interface DragToFinishProperties {
  isDragToFinish: boolean;
  shownCard: Card;
  /** The card's key. */
  id: string;
}

const notDragged: DragToFinishProperties = { isDragToFinish: false, shownCard: '', id: '' };

/** What changes in the hand with every touch and is therefore kept outside the store. */
export class HandDeckCards {
  private static instance?: HandDeckCards;

  private readonly selection = new Map<number, readonly CardProperties[]>();
  private dragToFinishProperties = notDragged;

  static getInstance(): HandDeckCards {
    HandDeckCards.instance ??= new HandDeckCards();
    return HandDeckCards.instance;
  }

  /** In the order in which they were selected. */
  setSelectedCards(tableId: number, selectedCards: readonly CardProperties[]) {
    this.selection.set(tableId, selectedCards);
    uiBus.emit(EM_UI_EVENTS.selectedCardsUpdation, undefined);
  }

  getSelectedcards(tableId: number): readonly CardProperties[] {
    return this.selection.get(tableId) ?? [];
  }

  /** The card that lies on the finish slot while the player is asked whether to finish. */
  setDragToFinishProperties(properties: DragToFinishProperties) {
    this.dragToFinishProperties = properties;
  }

  getDragToFinishProperties(): DragToFinishProperties {
    return this.dragToFinishProperties;
  }

  resetDragToFinishProperties() {
    this.dragToFinishProperties = notDragged;
  }
}
