import { isSuccess } from '@/core/api/firstError';
import { Logger } from '@/core/logger';
import { firebaseService } from '@/core/services/firebaseService';
import { validateReferralCode } from '@/referral/referralApi';
import { getASReferralCode } from '@/referral/referralStorage';
import { store } from '@/store';
import { referralCodeOf } from '../../deepLinks';

/** The code of the link that opened the app, or else of an earlier one. */
export async function invitationCode(): Promise<string | null> {
  try {
    const link = await firebaseService.dynamicLinksGetInitialLink();
    return referralCodeOf(link) ?? (await getASReferralCode());
  } catch (error) {
    Logger.write('Referral code not read', error);
    return null;
  }
}

/** Nothing while the server could not be asked. */
export async function isReferralCodeValid(code: string): Promise<boolean | undefined> {
  const answer = await store.dispatch(validateReferralCode(code));
  if (answer instanceof Error) return undefined;
  return isSuccess(answer) && !!answer.status?.success;
}

/** Hears of each link that carries a code; returns the function that ends it. */
export const onReferralLink = (take: (code: string) => void): (() => void) =>
  firebaseService.dynamicLinksOnLink((link) => {
    const code = referralCodeOf(link);
    if (code) take(code);
  });
