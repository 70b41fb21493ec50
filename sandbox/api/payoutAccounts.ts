/*
 * Checks a bank account or UPI ID that a player wants to be paid out to, and writes the outcome to
 * their payout accounts and KYC record. refusalOf decides and changes nothing; settle does the
 * writing. verify joins the two and turns a refusal into a thrown error, while validateAndStoreUPI
 * calls them itself so that it can answer with the refusal. A slow bank makes verify settle twice:
 * first as in check, and again when the world's clock reaches the delay.
 */
import { type Call, signedIn } from '../http/routes';
import { update } from '../records';
import type { Account } from '../world/accounts';
import {
  answerFor,
  type BankRefusal,
  bannedBank,
  isBarred,
  needsDeclaration,
  strangersAccount,
  strangersUpiId,
} from '../world/bankSpecimens';
import { type DocumentStatus, documentStatus, isBeingChecked, type KycRecord } from '../world/kyc';
import {
  belongsToOther,
  declare,
  holderOf,
  isDeclared,
  isUpiId,
  type PayoutAccount,
  payeesOf,
  savePayoutAccount,
} from '../world/payoutAccounts';
import { Refusal } from '../world/refusal';
import type { World } from '../world/world';
import { payKycReward } from './kycReward';

type Payee = Pick<PayoutAccount, 'accountNumber' | 'ifsc'>;

const slowBankTakesMs = 15_000;

/**
 * An IFSC is four letters, a zero and six letters or digits, in either case, so callers that store
 * or compare one have to settle the case themselves.
 */
const formats = {
  ifsc: { pattern: /^[A-Za-z]{4}0[A-Za-z0-9]{6}$/ },
  accountNumber: { pattern: /^[0-9]{9,18}$/ },
  upiId: { pattern: /^[\w.-]+@[A-Za-z]+$/ },
};

export const payoutAccountRoutes = signedIn({
  'GET /user/banks/list': ({ player }) =>
    player.payoutAccounts.filter((account) => !isUpiId(account)),

  'GET /chips/vpa/list': ({ player }) =>
    payeesOf(player)
      .filter(isUpiId)
      .map(({ accountNumber }) => ({ accountNumber })),

  'GET /chips/bank/check-vpa': ({ input }) => {
    const vpa = input.text('vpa', formats.upiId);
    if (vpa.startsWith('nobody@')) throw new Refusal('4041', 'There is no such UPI ID');
    return { vpa };
  },

  'GET /chips/bank/banned': ({ input }) => {
    // Read for its format alone; the answer depends on the IFSC.
    input.text('ac', formats.accountNumber);
    const ifsc = input.text('ifsc', formats.ifsc);
    // Reported as banned whether or not the player has declared. A declaration counts in
    // refusalOf, when the account is submitted.
    const digitalBank = needsDeclaration(ifsc);
    return { banned: digitalBank || isBarred(ifsc), digitalBank, showDeclaration: digitalBank };
  },

  'POST /chips/request/consent': ({ world, player, input }) => {
    // Without consent nothing is recorded, and the reply is the same empty object.
    if (input.flag('consent')) declare(world, player, input.text('accountNumber'));
    return {};
  },

  'POST /user/kyc/upi': ({ world, player, input }) =>
    verify(world, player, { accountNumber: input.text('upiId', formats.upiId), ifsc: '' }),

  // The app reads this refusal from a reply that succeeds.
  'POST /chips/bank/validateAndStoreUPI': ({ world, player, input }) => {
    const payee = { accountNumber: input.text('upiHandle', formats.upiId), ifsc: '' };
    const refusal = refusalOf(world, player, payee);
    // Returning here skips settle, so unlike in verify a refused UPI ID leaves the KYC record as
    // it was.
    if (refusal) return { errorCode: refusal.code, error: refusal.message };
    settle(world, player, payee, documentStatus.verified);
    return {};
  },
});

/**
 * The pattern lets small letters through, so the IFSC is raised here: abcd0x12345 is checked and
 * saved as ABCD0X12345.
 */
export const submitBankAccount = ({ world, player, input }: Call<Account>) =>
  verify(world, player, {
    accountNumber: input.text('bankAccountNumber', formats.accountNumber),
    ifsc: input.text('bankIFSC', formats.ifsc).toUpperCase(),
  });

/** Most banks answer at once. A slow one does so later, to whoever looks at the record then. */
function verify(world: World, player: Account, payee: Payee) {
  const { verified, refused, inCheck } = documentStatus;
  // The refusal is worked out when this runs, not when the request arrives. For a slow bank that
  // is 15 seconds later, with whatever the world holds by then.
  const finish = () => {
    const refusal = refusalOf(world, player, payee);
    settle(world, player, payee, refusal ? refused : verified, refusal);
    return refusal;
  };
  if (answerFor(payee.accountNumber)?.isSlow) {
    // Settled before the timer starts, so the record shows the check for as long as it lasts.
    settle(world, player, payee, inCheck);
    // Somebody else may have been quicker by then.
    world.clock.after(slowBankTakesMs, finish);
    // The request succeeds while the check is open. A later refusal reaches the player through the
    // record, as nothing takes the value that finish returns to the clock.
    return;
  }
  // finish has already stored the refused status when the error is thrown, so a failed request
  // still leaves its trace.
  const refusal = finish();
  if (refusal) throw new Refusal(refusal.code, refusal.message, { errorCode: refusal.code });
}

/**
 * The first reason found wins: a barred bank, a missing declaration, another holder, then the
 * answer set for that number. Undefined means that the bank accepts.
 */
function refusalOf(world: World, player: Account, payee: Payee): BankRefusal | undefined {
  const { accountNumber, ifsc } = payee;
  if (isBarred(ifsc)) return bannedBank;
  // A declaration holds for one account number, so a second account at such a bank needs its own.
  if (needsDeclaration(ifsc) && !isDeclared(world, player, accountNumber)) return bannedBank;
  if (belongsToOther(world, player, accountNumber)) {
    return isUpiId(payee) ? strangersUpiId : strangersAccount;
  }
  return answerFor(accountNumber)?.refusal;
}

function settle(
  world: World,
  player: Account,
  payee: Payee,
  kycStatus: DocumentStatus,
  refusal?: BankRefusal,
) {
  // Only the bank's answer tells whose account it is.
  const name = isBeingChecked(kycStatus)
    ? player.kyc.panUserName
    : holderOf(world, player, payee.accountNumber);
  const account = { ...payee, name, kycStatus };
  // A bank account is saved in whatever status it has, a UPI ID once it is verified.
  if (!isUpiId(payee) || kycStatus === documentStatus.verified) savePayoutAccount(player, account);
  const { status, number, fields } = isUpiId(payee) ? upiRecord : bankRecord;
  // Equal weight counts as better, so a new verified account replaces an old one (3 >= 3), while a
  // refused one leaves a verified one standing (1 >= 3 fails).
  const isBetter = weights[kycStatus] >= weights[player.kyc[status]];
  // Lets a check end badly. Refused weighs 1 against 2 for in check, so without this the record
  // would stay in check. The number must match, or the refusal of one account would end the check
  // of another.
  const isSameInCheck =
    player.kyc[number] === payee.accountNumber && isBeingChecked(player.kyc[status]);
  if (!isBetter && !isSameInCheck) return;
  const updatedAt = new Date(world.clock.now()).toISOString();
  update(player.kyc, fields(account, updatedAt, refusal));
  // Called after the update, so it finds the new status in the record. It is reached for refusals
  // and open checks too; whether a reward is due is not decided here.
  payKycReward(world, player);
}

/** The record shows the best that is known: a verified account is not lost over a new one. */
const weights: Record<DocumentStatus, number> = {
  [documentStatus.missing]: 0,
  [documentStatus.refused]: 1,
  [documentStatus.inCheck]: 2,
  [documentStatus.inSecondCheck]: 2,
  [documentStatus.verified]: 3,
};

/**
 * One signature for both records, so that settle can fill either without knowing its field names.
 */
type Fields = (
  account: PayoutAccount,
  updatedAt: string,
  refusal?: BankRefusal,
) => Partial<KycRecord>;

/**
 * Leaves out the reason, which the records keep in a field of its own.
 */
const errorOf = ({ code, message }: BankRefusal) => ({ code, message });

/**
 * The status and number entries name the KYC fields that settle compares with. Without a refusal,
 * the reason and error are reset, which clears what an earlier refusal left.
 */
const bankRecord = {
  status: 'bankStatus',
  number: 'bankAccountNumber',
  fields: ((account, bankUpdatedAt, refusal) => ({
    bankStatus: account.kycStatus,
    bankAccountNumber: account.accountNumber,
    bankIFSC: account.ifsc,
    bankUserName: account.name,
    bankStatusReason: refusal?.reason ?? 0,
    bankError: refusal ? errorOf(refusal) : null,
    bankUpdatedAt,
  })) as Fields,
} as const;

/**
 * The counterpart for UPI IDs. The reason is text here, and empty when there is none.
 */
const upiRecord = {
  status: 'upiStatus',
  number: 'upiId',
  fields: ((account, upiUpdatedAt, refusal) => ({
    upiStatus: account.kycStatus,
    upiId: account.accountNumber,
    upiName: account.name,
    upiRejectionReason: refusal ? String(refusal.reason) : '',
    upiError: refusal ? errorOf(refusal) : null,
    upiUpdatedAt,
  })) as Fields,
} as const;
