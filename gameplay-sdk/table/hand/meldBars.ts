import { setTableProperty } from '../../store/setTableProperty';

/** The bars under the hand are hidden while its cards change places. */
export const showMeldBars = (tableId: number, isVisible: boolean) =>
  setTableProperty(tableId, 'isCardMeldsVisible', isVisible);
