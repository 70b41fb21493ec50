import { type Paise, toPaise, toRupees, writeRupees } from '@money';
import { type Call, nameOf, signedIn } from '../http/routes';
import type { Account } from '../world/accounts';
import { day, minute } from '../world/clock';
import { purseOf } from '../world/ledger';
import { sendTextMessage } from '../world/messages';
import { payeesOf } from '../world/payoutAccounts';
import {
  isPaid,
  type Payout,
  payOut,
  payoutDowntimeIn,
  payoutsIn,
  progressOf,
  shortAccount,
} from '../world/payouts';
import { requirePermissionHere } from '../world/positions';
import { Condition, Refusal } from '../world/refusal';
import { keep, type World } from '../world/world';

/** What a code is good for. */
interface Purpose {
  amount: Paise;
  accountNumber: string;
}

interface Wish extends Purpose {
  requestId: string;
}

const smallest = toPaise(100);
const largestForTheBarred = toPaise(100_000);
const listedFor = 30 * day;
/** May play for money no more. */
const barredType = 11;

const otpRequired = '4012';
const codeExpired = '2006';
const codeWrong = '2007';

const codesAtMost = { times: 6, withinMs: 10 * minute };

const waitingForCode = keep(() => new Map<string, Wish>());

const nameOfPurpose = ({ userId }: Account, { amount, accountNumber }: Purpose) =>
  `withdrawal of ${userId}: ${amount} to ${accountNumber}`;

const readPurpose = ({ input }: Call<Account>): Purpose => ({
  amount: input.rupees('amount'),
  accountNumber: input.text('accountNumber'),
});

export const withdrawalRoutes = signedIn({
  'GET /chips/withdrawal': ({ world, player }) =>
    Object.fromEntries(
      payoutsOf(world, player)
        .filter(({ createdAt }) => createdAt > world.clock.now() - listedFor)
        .map((payout) => [payout.id, describe(world, payout)]),
    ),

  'POST /chips/withdrawal': ask,

  'POST /user/withdrawal/otp/generate': (call) => {
    sendCode(call, requireWaiting(call));
    return {};
  },

  'POST /user/withdrawal/otp/verify': confirm,

  'GET /downtime/summary': () => ({}),
  // The app looks for the last of these kinds at its place.
  'GET /downtime/details': ({ world }) => [
    { type: 'banks-down', enabled: false },
    { type: 'banks-lower-success-rate', enabled: false },
    { type: 'circuitBreaker', enabled: payoutDowntimeIn(world).isPaused },
  ],
  'GET /v2/downtime/withdrawal-summary': ({ world }) => {
    const { isImpsDown, isUpiDown, banks } = payoutDowntimeIn(world);
    const userBanksDownList = Object.entries(banks).map(([label, name]) => ({ label, name }));
    return { userBanksDownList, isImpsDown, isUpiDown };
  },
});

function ask(call: Call<Account>) {
  const { world, player, request } = call;
  const wish: Wish = { ...readPurpose(call), requestId: nameOf(request) };
  // Its code may have come since it was asked for first, and the player may not know.
  const earlier = wish.requestId && findPayout(world, player, wish.requestId);
  if (earlier) return { id: earlier.id };
  const payee = requirePayee(world, player, wish);
  if (!needsCode(world, player, wish)) return { id: payOut(world, player, payee, wish).id };
  sendCode(call, wish);
  waitingForCode(world).set(nameOfPurpose(player, wish), wish);
  throw new Condition(otpRequired, 'Please confirm with the code that we have sent you');
}

const findPayout = (world: World, player: Account, requestId: string) =>
  payoutsOf(world, player).find((payout) => payout.requestId === requestId);

/** An account that was paid before needs none, unless the code for this very request may be on its way. */
function needsCode(world: World, player: Account, wish: Wish): boolean {
  const { requestId, accountNumber } = wish;
  const waiting = waitingForCode(world).get(nameOfPurpose(player, wish));
  if (requestId && waiting?.requestId === requestId) return true;
  return !payoutsOf(world, player).some(
    (payout) => payout.accountNumber === accountNumber && isPaid(world, payout),
  );
}

function confirm(call: Call<Account>) {
  const { world, player, input } = call;
  requirePermissionHere(world, player, 'newWithdrawal');
  const purpose = nameOfPurpose(player, readPurpose(call));
  const outcome = world.codes.redeem(purpose, input.text('code', { max: 10 }));
  if (outcome === 'expired') throw new Refusal(codeExpired, 'This code has expired');
  if (outcome === 'blocked') {
    throw new Refusal(
      codeExpired,
      'This code was entered wrong too often. Please ask for a new one.',
    );
  }
  if (outcome === 'wrong') throw new Refusal(codeWrong, 'This code is not right');
  const wish = requireWaiting(call);
  waitingForCode(world).delete(purpose);
  // Money may have gone, and accounts too, since the code was sent.
  return { id: payOut(world, player, requirePayee(world, player, wish), wish).id };
}

function requireWaiting(call: Call<Account>): Wish {
  const wish = waitingForCode(call.world).get(nameOfPurpose(call.player, readPurpose(call)));
  if (wish) return wish;
  throw new Refusal(codeExpired, 'No withdrawal waits for a code. Please ask for it again.');
}

/** Throws unless the player may take out this amount now, to this account. */
function requirePayee(world: World, player: Account, { amount, accountNumber }: Wish) {
  requirePermissionHere(world, player, 'newWithdrawal');
  if (payoutDowntimeIn(world).isPaused) {
    throw new Refusal('4010', 'We take no withdrawals at the moment. Please try again later.');
  }
  if (amount < smallest) throw new Refusal('4003', 'You can withdraw ₹100 or more');
  const winnings = world.ledger.balance(purseOf(player.userId, 'winnings'));
  if (amount > winnings) {
    throw new Refusal('4004', 'You can withdraw no more than your winnings');
  }
  requireAll(world, player, amount, winnings);
  const payee = payeesOf(player).find((each) => each.accountNumber === accountNumber);
  if (!payee) throw new Refusal('4011', 'This account is not verified');
  return payee;
}

/** Who may play for money no more takes out everything, as much as can go at once. */
function requireAll(world: World, { userType, kyc }: Account, amount: Paise, winnings: Paise) {
  const isBarred = userType === barredType;
  const isFromBannedState = [kyc.aadharGeoState, kyc.voterIdGeoState].some((state) =>
    world.bannedStates.has(state),
  );
  if (!isBarred && !isFromBannedState) return;
  const isTooMuchAtOnce = winnings > largestForTheBarred;
  if (amount === (isTooMuchAtOnce ? largestForTheBarred : winnings)) return;
  if (isTooMuchAtOnce) {
    throw new Refusal(isBarred ? '4032' : '4033', 'Please withdraw ₹1,00,000, the most at once');
  }
  throw new Refusal(isBarred ? '4030' : '4031', 'Please withdraw your whole balance');
}

const payoutsOf = (world: World, { userId }: Account): Payout[] =>
  payoutsIn(world).all.filter((payout) => payout.userId === userId);

export const hasWithdrawn = (world: World, player: Account, id: string): boolean =>
  payoutsOf(world, player).some((payout) => `${payout.id}` === id);

export const processedWithdrawalsOf = (world: World, player: Account): number =>
  payoutsOf(world, player).filter((payout) => isPaid(world, payout)).length;

function describe(world: World, payout: Payout) {
  const { id, amount, accountNumber, ifsc, fullName, createdAt } = payout;
  const { status, since } = progressOf(world, payout);
  return {
    id,
    accountNumber,
    ifsc,
    fullName,
    amount: toRupees(amount),
    status,
    createdAt: new Date(createdAt).toISOString(),
    updatedAt: new Date(since).toISOString(),
  };
}

/** A code confirms one sum to one account, and its message names both. */
function sendCode({ world, player }: Call<Account>, purpose: Purpose) {
  const { times, withinMs } = codesAtMost;
  const name = nameOfPurpose(player, purpose);
  const code =
    world.limits.allows(`withdrawal codes of ${player.userId}`, times, withinMs) &&
    world.codes.issue(name);
  if (!code) throw new Refusal('429', 'Too many codes were sent. Please try again later.');
  // The app takes the second word as the code.
  const what = `Rs ${writeRupees(toRupees(purpose.amount))} from Velquaron to ${shortAccount(purpose)}`;
  const text = `OTP: ${code} confirms your withdrawal of ${what}. Do not share it with anyone.`;
  sendTextMessage(world, { to: player.mobile, text, code });
}
