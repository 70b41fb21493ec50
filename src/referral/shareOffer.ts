/*
 * Shares an offer from start to end: it finds the referral code, has the offer sent, and turns a
 * failure into a log entry, a toast and `false`. Callers need no `catch` of their own.
 */
import { getUserDetails } from '@/core/api/userApi';
import { Logger } from '@/core/logger';
import { ToastMessage } from '@/core/toast';
import ResourceController from '@/locale';
import { store } from '@/store';
import { underLoader } from '@/utils/underLoader';
import { shareOfferToFriends } from './referralSharing';

async function findReferralCode(): Promise<string> {
  const { referralCode } = store.getState().userDetailsReducer.userDetails;
  // An empty code in the store counts as missing too, so the user's details are fetched again.
  return referralCode || (await store.dispatch(getUserDetails())).data.referralCode;
}

/** Shares an offer with the player's own code in it. Unless that works, the player has been told. */
export async function shareOffer(text: string, imageUrl: string, medium: number): Promise<boolean> {
  try {
    await underLoader(async () => {
      const referralCode = await findReferralCode();
      // Thrown inside the `try`, so a missing code ends in the same toast as a failed request.
      if (!referralCode) throw new Error('The player has no referral code');
      await shareOfferToFriends(text, imageUrl, medium, referralCode);
    });
    return true;
  } catch (error) {
    Logger.write('Sharing an offer failed', error);
    ToastMessage({ message: ResourceController.get('Global.Text.GenericError') });
    return false;
  }
}
