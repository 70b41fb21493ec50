/*
 * Guards the two ways out of the wallet that move cash. Each press asks the server for permission
 * under a loader, then either opens the next screen, opens the cyber fraud notice or, for a
 * withdrawal, sets an obstacle for the caller to show. A withdrawal also needs a verified KYC
 * record, which is looked up in the store first and requested only when that falls short. Errors
 * thrown on the way end in one shared catch.
 */
import { useState } from 'react';
import { useOpenScreen } from '@/components/useOpenScreen';
import { ROUTES } from '@/constants/routes';
import { KYC_UI_STATUS, PERMISSION_DENIED_ERROR_FROM_BACKEND } from '@/constants/serverCodes';
import { TOAST_DURATIONS } from '@/constants/timing';
import { tellCleverTap, tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { firstError } from '@/core/api/firstError';
import { checkPermission, SUBMIT_LOCATION_ACTIONS } from '@/core/api/userApi';
import { Logger } from '@/core/logger';
import { getUserKYC } from '@/kyc/kycApi';
import { store, useAppDispatch } from '@/store';
import { getKycReducerFromState } from '@/store/selectors';
import { getKYCUIStatus, isKycVerified } from '@/utils/kycStatusHelpers';
import { isCyberFraudUser } from '@/utils/refusals';
import { tellReason } from '@/utils/tellReason';
import { underLoader } from '@/utils/underLoader';
import { useOneAtATime } from '@/utils/useOneAtATime';

const { walletScreen } = ANALYTIC_EVENTS.CleverTap;
const { MixPanel } = ANALYTIC_EVENTS;

/** Why a withdrawal cannot begin yet. */
export type Obstacle = 'kycMissing' | 'blocked';

/** Asks the server for what is about to be opened. The wallet waits meanwhile. */
async function askFirst(action: string, work: () => Promise<void>): Promise<void> {
  // A failure becomes a toast and a log entry, and the promise still resolves. Whatever `work` has
  // not reached by then, such as opening a screen, does not happen.
  try {
    await underLoader(work);
  } catch (error) {
    tellReason(error, TOAST_DURATIONS.LONG);
    Logger.write(`Error in ${action}`, error);
  }
}

/** The record may be old, or may never have come. */
async function isReadyForPayout(): Promise<boolean> {
  if (isPayoutVerified()) return true;
  // The reply itself is not read: the second look at the store decides, so the dispatch has to be
  // awaited first.
  await store.dispatch(getUserKYC());
  return isPayoutVerified();
}

function isPayoutVerified(): boolean {
  // Taken from the store at the time of the call. A value captured at render would still be the
  // old one after the await above.
  const { panStatus, bankStatus, upiStatus } = getKycReducerFromState();
  return getKYCUIStatus(panStatus, bankStatus, upiStatus) === KYC_UI_STATUS.verified;
}

/** Adding and withdrawing cash, each once the server allows it, and what keeps a withdrawal back. */
export function useWalletActions(walletBalance?: number) {
  const dispatch = useAppDispatch();
  const openScreen = useOpenScreen();
  const [obstacle, setObstacle] = useState<Obstacle>();

  const openCyberFraudNotice = (event: string) => {
    openScreen(ROUTES.CyberFraudOverlay);
    tellMixPanel(MixPanel.CFScreenShown);
    tellMixPanel(event);
  };

  const withdraw = useOneAtATime(() =>
    askFirst('navigateToWithdrawStatement', async () => {
      // Both questions go out together, so the player waits for the slower one and not for their
      // sum. If either rejects, nothing below runs.
      const [answer, isReady] = await Promise.all([
        dispatch(checkPermission(SUBMIT_LOCATION_ACTIONS.newWithdrawal)),
        isReadyForPayout(),
      ]);
      // Comes before anything is reported or opened: this refusal leaves the player in the wallet
      // with an obstacle to read.
      if (firstError(answer)?.code === PERMISSION_DENIED_ERROR_FROM_BACKEND.type7) {
        setObstacle('blocked');
        return;
      }
      if (isCyberFraudUser(answer)) return openCyberFraudNotice(MixPanel.CFWalletWithdraw);
      tellCleverTap(walletScreen, { toScreen: 'Withdraw' });
      // Counts as a click on withdraw even when KYC turns out to be missing, because readiness is
      // looked at only afterwards.
      tellMixPanel(MixPanel.WithdrawClicked, { walletBalance });
      if (isReady) openScreen(ROUTES.WithdrawCash);
      else setObstacle('kycMissing');
    }),
  );

  const addCash = useOneAtATime(() =>
    askFirst('navigateToAddCash', async () => {
      // Adding cash asks for permission alone; KYC is no condition here and only goes along in the
      // report.
      const answer = await dispatch(checkPermission(SUBMIT_LOCATION_ACTIONS.addCash));
      if (isCyberFraudUser(answer)) return openCyberFraudNotice(MixPanel.CFWalletScreenAddCash);
      tellCleverTap(walletScreen, { toScreen: 'Add cash' });
      const kycStatus = isKycVerified();
      tellMixPanel(MixPanel.AddCashViewLoaded, { from: walletScreen, kycStatus });
      tellMixPanel(MixPanel.AddCashClicked, { cta: 'Deposit', from: walletScreen, walletBalance });
      openScreen(ROUTES.Packs);
    }),
  );
  // An obstacle stays until the caller clears it. Setting the same one again changes no state, so
  // a notice that was closed without clearing would not come back.
  return { withdraw, addCash, obstacle, clearObstacle: () => setObstacle(undefined) };
}
