import { useEffect, useState } from 'react';
import { ROUTES } from '@/constants/routes';
import { THREAD_DELAY } from '@/constants/timing';
import { CARD_TOKENIZATION_POPUP_TYPE } from '@/constants/tooltips';
import { GUIElementsController } from '@/overlays/GUIElementsController';
import { useAppSelector } from '@/store';
import { noop } from '@/utils/callbacks';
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

/** Invites players with a card that is not secured, once in a run of the app and a few times in all. */
export function CardTokenizationPopup() {
  const isInvited = useAppSelector(
    ({ paymentReducer }) =>
      paymentReducer.cardTokenizationData.cardTokenizationData.data?.showCardTokenisationPopup ===
      true,
  );
  const [isVisible, setIsVisible] = useState(false);

  useEffect(
    () =>
      attempt(async () => {
        if (!isInvited) return;
        await sheet();
        setIsVisible(true);
        reportTokenization('TKNPopupShown');
      }),
    [isInvited],
  );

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
    <Sheet isVisible={isVisible} onClose={dismiss} onAccept={accept} />
  ) : null;
}

/** An attempt counts once its time has come, whether or not there was anything to show. */
function attempt(show: () => Promise<void>): () => void {
  const arbiter = GUIElementsController.getInstance();
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isCancelled = false;
  const complete = () => {
    arbiter.setGUIElementDisability(CARD_TOKENIZATION_POPUP_TYPE, true);
    incrementCardTokenizationPopupCountAS().catch(noop);
    show().catch(noop);
  };
  void canShowCardTokenizationPopup().then((isAllowed) => {
    const isDone = arbiter.getGUIElementDisability(CARD_TOKENIZATION_POPUP_TYPE);
    if (isAllowed && !isDone && !isCancelled) timer = setTimeout(complete, THREAD_DELAY.MEDIUM);
  });
  return () => {
    isCancelled = true;
    clearTimeout(timer);
  };
}
