import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ROUTES } from '@/constants/routes';
import { THREAD_DELAY } from '@/constants/timing';
import { CARD_TOKENIZATION_POPUP_TYPE } from '@/constants/tooltips';
import { GUIElementsController } from '@/overlays/GUIElementsController';
import { isWindowOpen } from '@/platform/modalWindow';
import { useAppSelector } from '@/store';
import { noop, sleep } from '@/utils/callbacks';
import { loadable } from '@/utils/loadable';
import { openScreen } from '@/utils/openScreen';
import { reportTokenization } from './reportTokenization';
import {
  canShowCardTokenizationPopup,
  incrementCardTokenizationPopupCountAS,
} from './tokenization/popupCounts';

const sheet = loadable(
  async () => (await import('./tokenization/InvitationSheet')).InvitationSheet,
);

/**
 * Invites players with a card that is not secured, once in a run of the app and a few times in all. It
 * waits until they are in the lobby, where it interrupts no payment, and have no other sheet open.
 */
export function CardTokenizationPopup() {
  const isInvited = useAppSelector(
    ({ paymentReducer }) =>
      paymentReducer.cardTokenizationData.cardTokenizationData.data?.showCardTokenisationPopup ===
      true,
  );
  const isInLobby = useIsFocused();
  const [isVisible, setIsVisible] = useState(false);

  useEffect(() => {
    if (!isInvited || !isInLobby) return;
    let isInTime = true;
    const invite = async () => {
      if (!(await canShowCardTokenizationPopup())) return;
      await sheet();
      do await sleep(THREAD_DELAY.MEDIUM);
      while (isInTime && isWindowOpen());
      if (!isInTime || !takeTurn()) return;
      setIsVisible(true);
      reportTokenization('TKNPopupShown');
      await incrementCardTokenizationPopupCountAS();
    };
    invite().catch(noop);
    return () => {
      isInTime = false;
    };
  }, [isInvited, isInLobby]);

  const dismiss = () => {
    setIsVisible(false);
    reportTokenization('TKNPopupDismiss');
  };
  const accept = () => {
    setIsVisible(false);
    openScreen(ROUTES.Tokenization);
    reportTokenization('TKNUpgrade');
  };
  const Sheet = sheet.now;
  return isInvited && Sheet ? (
    <Sheet isVisible={isVisible && isInLobby} onClose={dismiss} onAccept={accept} />
  ) : null;
}

/** There is one turn in each run of the app. */
function takeTurn(): boolean {
  const arbiter = GUIElementsController.getInstance();
  const isTaken = arbiter.getGUIElementDisability(CARD_TOKENIZATION_POPUP_TYPE);
  arbiter.setGUIElementDisability(CARD_TOKENIZATION_POPUP_TYPE, true);
  return !isTaken;
}
