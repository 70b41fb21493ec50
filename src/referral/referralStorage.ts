/*
 * Keeps the referral code and the two referral links in the phone's storage. `storedText` makes
 * the get, set and remove functions for one text, and `orFail` gives their failures a readable
 * message. The links are stored per user, the code under one fixed key.
 */
import { UserInfo } from '@/core/identity/UserInfo';
import { storage } from '@/platform/storage';

async function orFail<Result>(step: Promise<Result>, message: string): Promise<Result> {
  try {
    // The `await` is needed: without it a rejection would pass by the `catch`.
    return await step;
  } catch {
    throw new Error(message);
  }
}

/** A text in the phone's storage; what went wrong there is told in words. */
const storedText = (what: string, key: () => string) => ({
  get: () => orFail(storage.getItem(key()), `Not able to get ${what} from storage`),
  set: (text: string) =>
    orFail(storage.setItem(key(), text), `Not able to save ${what} to storage`),
  remove: () => orFail(storage.removeItem(key()), `Not able to remove ${what} from storage`),
});

/**
 * A function and not a finished key, so that the user is looked up at each access: user 7 reads
 * "Referral-link7", and after a change of user the next call follows.
 */
const ofUser = (prefix: string) => () => `${prefix}${UserInfo.getInstance().getUserId()}`;

const referralCode = storedText('referral code', () => 'Referral-code');
const referralLink = storedText('referral Link', ofUser('Referral-link'));
const privateReferralLink = storedText('referral Link', ofUser('Private-Referral-link'));

export const getASReferralCode = referralCode.get;
export const setASReferralCode = referralCode.set;
export const removeASReferralCode = referralCode.remove;

export const getASReferralLink = referralLink.get;
export const setASReferralLink = referralLink.set;
export const removeASReferralLink = referralLink.remove;

export const getASPrivateReferralLink = privateReferralLink.get;
export const setASPrivateReferralLink = privateReferralLink.set;
export const removeASPrivateReferralLink = privateReferralLink.remove;
