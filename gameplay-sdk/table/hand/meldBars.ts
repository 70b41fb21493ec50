import type { Meld } from '../../engine/connection/messages';
import { setUIGamePlayProperty } from '../../store/uiGamePlayActions';

/** The bars under the hand are hidden while its cards change places. */
export const showMeldBars = (tableId: number, isVisible: boolean) =>
  setUIGamePlayProperty(tableId, 'isCardMeldsVisible', isVisible);

/** What stands on a group's bar. */
export const worthOf = ({ valid, message, points }: Meld): string =>
  valid ? message : `${message} (${points})`;
