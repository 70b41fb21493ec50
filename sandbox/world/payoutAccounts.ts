import { type Account, nameOf } from './accounts';
import { answerFor } from './bankSpecimens';
import { type DocumentStatus, isVerified } from './kyc';
import { keep, type World } from './world';

/** Where a player's winnings may go, once it is verified. */
export interface PayoutAccount {
  /** The number of a bank account, or a UPI id. */
  accountNumber: string;
  /** Empty for a UPI id. */
  ifsc: string;
  /** Whose it is, as the bank says. */
  name: string;
  kycStatus: DocumentStatus;
}

export const isUpiId = ({ accountNumber }: Pick<PayoutAccount, 'accountNumber'>): boolean =>
  accountNumber.includes('@');

/** The accounts for which each player has declared that they may be used. */
const declaredIn = keep(() => new Map<number, Set<string>>());

export function declare(world: World, { userId }: Account, accountNumber: string) {
  const declared = declaredIn(world);
  declared.set(userId, new Set([...(declared.get(userId) ?? []), accountNumber]));
}

export const isDeclared = (world: World, { userId }: Account, accountNumber: string): boolean =>
  declaredIn(world).get(userId)?.has(accountNumber) ?? false;

/** The accounts that may be paid to. */
export const payeesOf = ({ payoutAccounts }: Account): PayoutAccount[] =>
  payoutAccounts.filter(({ kycStatus }) => isVerified(kycStatus));

/** An account is listed once, as it was verified last. */
export function savePayoutAccount({ payoutAccounts }: Account, account: PayoutAccount) {
  const known = payoutAccounts.find((each) => each.accountNumber === account.accountNumber);
  if (!known) payoutAccounts.push(account);
  else if (isVerified(account.kycStatus) || !isVerified(known.kycStatus))
    Object.assign(known, account);
}

const accountOfOther = (world: World, player: Account, accountNumber: string) =>
  world.accounts
    .all()
    .flatMap((other) => (other === player ? [] : other.payoutAccounts))
    .find((each) => each.accountNumber === accountNumber && isVerified(each.kycStatus));

/** Nobody else may be paid to it. */
export const belongsToOther = (world: World, player: Account, accountNumber: string): boolean =>
  accountOfOther(world, player, accountNumber) !== undefined;

/** In whose name the bank has it. */
export const holderOf = (world: World, player: Account, accountNumber: string): string =>
  answerFor(accountNumber)?.holder ??
  accountOfOther(world, player, accountNumber)?.name ??
  (player.kyc.panUserName || nameOf(player));
