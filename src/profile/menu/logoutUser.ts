import { analyticManager } from '@/core/analytics';
import { logoutSession } from '@/core/api/authApi';
import { hasSession } from '@/core/api/userApi';
import { Logger } from '@/core/logger';
import { settle } from '@/foundation/http/settle';
import { restartScript } from '@/platform/app';
import { forgetCookies } from '@/platform/cookies';
import { removeASReferralLink } from '@/referral/referralStorage';
import { store } from '@/store';
import { tellUnsettled } from '@/utils/tellReason';
import { forgetPlayer } from '../forgetPlayer';

/** Ends the session on the server and starts the app afresh, so that nothing of the player stays. */
export async function logoutUser(): Promise<void> {
  try {
    await removeASReferralLink();
  } catch (error) {
    Logger.write(error, 'In MyProfile on Logout');
  }
  analyticManager.MixPanelEvents.resetUser();
  const outcome = await settle(store.dispatch(logoutSession()), async () => !(await hasSession()));
  if (outcome.is !== 'done') return tellUnsettled(outcome);
  // The player may have signed in on other sites that were shown inside the app.
  await Promise.allSettled([forgetPlayer(), forgetCookies()]);
  restartScript();
}
