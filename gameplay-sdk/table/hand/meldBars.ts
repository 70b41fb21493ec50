import { setUIGamePlayProperty } from '../../store/uiGamePlayActions';

/** The bars under the hand are hidden while its cards change places. */
export const showMeldBars = (tableId: number, isVisible: boolean) =>
  setUIGamePlayProperty(tableId, 'isCardMeldsVisible', isVisible);
