import { randomInt } from 'node:crypto';
import type { Clock } from './clock';
import { emptyKyc, type KycRecord } from './kyc';

export interface Account {
  userId: number;
  mobile: string;
  displayName: string;
  firstName: string;
  lastName: string;
  email: string;
  emailStatus: number;
  /** 20 marks a deactivated account. */
  userType: number;
  isBlocked: boolean;
  isHighValue: boolean;
  createdAt: number;
  referralCode: string;
  /** The player whose code was given at the first login. */
  referredBy?: number;
  depositCount: number;
  hasOpenedCashApp: boolean;
  /** Answer every permission check with this server code, "2040" for instance. */
  permissionCode?: string;
  kyc: KycRecord;
  /** What this player's app configuration says differently from everybody's. */
  appConfig: Record<string, unknown>;
}

export type Accounts = ReturnType<typeof createAccounts>;

export function createAccounts(clock: Clock) {
  const byId = new Map<number, Account>();
  const byMobile = new Map<string, Account>();
  const byReferralCode = new Map<string, Account>();

  return {
    open(mobile: string, details: Partial<Account> = {}): Account {
      if (byMobile.has(mobile)) throw new Error(`${mobile} already has an account`);
      const account: Account = {
        userId: unused(() => randomInt(10_000_000, 100_000_000), byId),
        mobile,
        displayName: maskedName(),
        firstName: '',
        lastName: '',
        email: '',
        emailStatus: 0,
        userType: 1,
        isBlocked: false,
        isHighValue: false,
        createdAt: clock.now(),
        referralCode: unused(referralCode, byReferralCode),
        depositCount: 0,
        hasOpenedCashApp: false,
        kyc: emptyKyc(),
        appConfig: {},
        ...details,
      };
      byId.set(account.userId, account);
      byMobile.set(mobile, account);
      byReferralCode.set(account.referralCode, account);
      return account;
    },

    find: (userId: number): Account | undefined => byId.get(userId),
    findByMobile: (mobile: string): Account | undefined => byMobile.get(mobile),
    findByReferralCode: (code: string): Account | undefined =>
      byReferralCode.get(code.toUpperCase()),
    all: (): Account[] => [...byId.values()],

    isNameTaken: (name: string, by: Account): boolean =>
      [...byId.values()].some(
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
const referralCode = () =>
  Array.from({ length: 6 }, () => letters[randomInt(letters.length)]).join('');

function unused<Key>(make: () => Key, taken: Map<Key, unknown>): Key {
  for (;;) {
    const key = make();
    if (!taken.has(key)) return key;
  }
}
