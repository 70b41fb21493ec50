import { forgetTournamentReminders } from '@gameplay-sdk';
import { analyticManager } from '@/core/analytics';
import { logoutSession } from '@/core/api/authApi';
import { Logger } from '@/core/logger';
import { ToastMessage } from '@/core/toast';
import ResourceController from '@/locale';
import { restartScript } from '@/platform/app';
import { removeASReferralLink } from '@/referral/referralStorage';
import { store } from '@/store';
import { removeASWowReminder } from '@/wow/wowReminder';

/** Removes what the next player on this phone would take for their own wishes. */
async function forgetWishes(): Promise<void> {
  try {
    await Promise.all([forgetTournamentReminders(), removeASWowReminder()]);
  } catch (error) {
    Logger.write('Reminders not removed', error);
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
  try {
    await store.dispatch(logoutSession());
  } catch {
    ToastMessage({ message: ResourceController.get('Global.Text.GenericError') });
    return;
  }
  await forgetWishes();
  restartScript();
}
