import { isSuccess } from '@/core/api/firstError';
import { Logger } from '@/core/logger';
import { firebaseService } from '@/core/services/firebaseService';
import { validateReferralCode } from '@/referral/referralApi';
import { getASReferralCode } from '@/referral/referralStorage';
import { store } from '@/store';
import { referralCodeOf } from '../../deepLinks';

/** The code of an earlier link, if there is one. */
export async function storedReferralCode(): Promise<string | null> {
  try {
    return await getASReferralCode();
  } catch (error) {
    Logger.write('Referral code not read', error);
    return null;
  }
}

export async function isReferralCodeValid(code: string): Promise<boolean> {
  const answer = await store.dispatch(validateReferralCode(code));
  return isSuccess(answer) && !!answer.status?.success;
}

/** Hears of each link that carries a code; returns the function that ends it. */
export const onReferralLink = (take: (code: string) => void): (() => void) =>
  firebaseService.dynamicLinksOnLink((link) => {
    const code = referralCodeOf(link);
    if (code) take(code);
  });
