import { randomInt } from 'node:crypto';
import type { Clock } from './clock';
import { emptyKyc, type KycRecord } from './kyc';
import type { PayoutAccount } from './payoutAccounts';

export interface Account {
  userId: number;
  mobile: string;
  displayName: string;
  firstName: string;
  lastName: string;
  email: string;
  /** 0 without an address, 1 with one, 2 once its owner has verified it. */
  emailStatus: 0 | 1 | 2;
  /** 20 marks a deactivated account. */
  userType: number;
  isBlocked: boolean;
  isHighValue: boolean;
  /** Support calls back who is; everybody else files a ticket and calls. */
  isCalledBack: boolean;
  createdAt: number;
  referralCode: string;
  /** The player whose code was given at the first login. */
  referredBy?: number;
  depositCount: number;
  hasOpenedCashApp: boolean;
  /** Where the player last said to be. */
  state?: string;
  /** As on the player's documents. */
  homeState: string;
  mustVerifyAddress: boolean;
  /** Whether winnings may go to any bank; who may not withdraw them freely may not deposit either. */
  isAllowedAnyBankWithdrawal: boolean;
  /** Answers every permission check with this server code, "2040" for instance. */
  permissionCode?: string;
  /** How many quests may pay a reward within a day. */
  claimsADay: number;
  kyc: KycRecord;
  /** All that the player has given, whatever came of the check. */
  payoutAccounts: PayoutAccount[];
  /** What this player's app configuration says differently from everybody's. */
  appConfig: Record<string, unknown>;
}

/** As on the player's documents. */
export const nameOf = ({ firstName, lastName, displayName }: Account): string =>
  `${firstName} ${lastName}`.trim() || displayName;

export type Accounts = ReturnType<typeof createAccounts>;

export function createAccounts(clock: Clock) {
  const accounts = new Map<number, Account>();

  // Fields may be changed by a tester at any time, so accounts are found by what they say now.
  const findBy = (field: 'mobile' | 'referralCode', value: string): Account | undefined =>
    [...accounts.values()].find((account) => account[field] === value);

  return {
    open(mobile: string, details: Partial<Account> = {}): Account {
      if (findBy('mobile', mobile)) throw new Error(`${mobile} already has an account`);
      const account: Account = {
        userId: unused(newUserId, (userId) => accounts.has(userId)),
        mobile,
        displayName: maskedName(),
        firstName: '',
        lastName: '',
        email: '',
        emailStatus: 0,
        userType: 1,
        isBlocked: false,
        isHighValue: false,
        isCalledBack: false,
        createdAt: clock.now(),
        referralCode: unused(newReferralCode, (code) => findBy('referralCode', code) !== undefined),
        depositCount: 0,
        hasOpenedCashApp: false,
        homeState: 'Karnataka',
        mustVerifyAddress: false,
        isAllowedAnyBankWithdrawal: true,
        claimsADay: 20,
        kyc: emptyKyc(),
        payoutAccounts: [],
        appConfig: {},
        ...details,
      };
      accounts.set(account.userId, account);
      return account;
    },

    find: (userId: number): Account | undefined => accounts.get(userId),
    findByMobile: (mobile: string): Account | undefined => findBy('mobile', mobile),
    findByReferralCode: (code: string): Account | undefined =>
      findBy('referralCode', code.toUpperCase()),
    all: (): Account[] => [...accounts.values()],

    isNameTaken: (name: string, by: Account): boolean =>
      [...accounts.values()].some(
        (other) => other !== by && other.displayName.toLowerCase() === name.toLowerCase(),
      ),
  };
}

/** A new player is shown by a name that gives nothing away, until they choose one. */
function maskedName(): string {
  const digits = [...String(randomInt(100_000)).padStart(5, '0')];
  const [first, ...rest] = digits;
  return `${first}XX${rest.slice(0, 3).join('')}XX${rest[3]}X`;
}

// Without the characters that are easily taken for one another.
const letters = 'ABCDEFGHJKLMNPQRSTUVWXYZ23456789';
const newReferralCode = () =>
  Array.from({ length: 6 }, () => letters[randomInt(letters.length)]).join('');

const newUserId = () => randomInt(10_000_000, 100_000_000);

function unused<Value>(make: () => Value, isUsed: (value: Value) => boolean): Value {
  for (;;) {
    const value = make();
    if (!isUsed(value)) return value;
  }
}
