import { forgetTournamentReminders } from '@gameplay-sdk';
import { analyticManager } from '@/core/analytics';
import { logoutSession } from '@/core/api/authApi';
import { hasSession } from '@/core/api/userApi';
import { Logger } from '@/core/logger';
import { settle } from '@/foundation/http/settle';
import { restartScript } from '@/platform/app';
import { forgetCookies } from '@/platform/cookies';
import { forgetDocuments } from '@/platform/files';
import { removeASReferralLink } from '@/referral/referralStorage';
import { store } from '@/store';
import { tellUnsettled } from '@/utils/tellReason';
import { removeASWowReminder } from '@/wow/wowReminder';

/**
 * Removes what the next player on this phone would take for their own wishes, and what they could pass
 * for this one with: copies of documents, and other sites on which this one is still signed in.
 */
async function forgetPlayer(): Promise<void> {
  const steps = [
    forgetTournamentReminders(),
    removeASWowReminder(),
    forgetCookies(),
    forgetDocuments(),
  ];
  for (const step of await Promise.allSettled(steps)) {
    if (step.status === 'rejected') Logger.write('Traces of the player not removed', step.reason);
  }
}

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
  await forgetPlayer();
  restartScript();
}
