import { UI_GAME_PLAY } from '../../foundation/constants/actionTypes';
import { dispatchToStore } from '../../store/storeHolder';

/** The bars under the hand are hidden while its cards change places. */
export const showMeldBars = (tableId: number, isVisible: boolean) =>
  dispatchToStore(UI_GAME_PLAY.setUIGamePlayProperty, {
    tableId,
    property: 'isCardMeldsVisible',
    value: isVisible,
  });
