import { type Paise, toPaise, toRupees } from '@money';
import { type Call, type Route, signedIn } from '../http/routes';
import type { Account } from '../world/accounts';
import { purseOf } from '../world/ledger';
import { sendTextMessage } from '../world/messages';
import { payeesOf } from '../world/payoutAccounts';
import { requirePermission } from '../world/permissions';
import { requirePermissionHere } from '../world/positions';
import { Refusal } from '../world/refusal';
import { keep, type World } from '../world/world';

interface Withdrawal {
  userId: number;
  amount: Paise;
  accountNumber: string;
  ifsc: string;
  fullName: string;
}

const smallest = toPaise(100);
const otpRequired = '4012';
const codeExpired = '2006';
const codeWrong = '2007';

/** As the app numbers them. */
const states = { placed: 1, picked: 4, atBank: 5, paid: 8 };

/** How a withdrawal makes its way to the bank: from each second on, the status that it has. */
const journey = [
  { after: 0, status: states.placed },
  { after: 10, status: states.picked },
  { after: 20, status: states.atBank },
  { after: 40, status: states.paid },
];

const withdrawalsIn = keep(() => ({
  // The app sorts the ids as texts, so all must have the same length.
  nextId: 10_000_001,
  waitingForCode: new Map<number, Withdrawal>(),
  placed: new Map<number, Withdrawal & { createdAt: number }>(),
}));

export const withdrawalRoutes: Route[] = signedIn({
  'GET /chips/withdrawal': ({ world, player }) =>
    Object.fromEntries(
      [...withdrawalsIn(world).placed]
        .filter(([, { userId }]) => userId === player.userId)
        .map(([id, { userId, createdAt, amount, ...withdrawal }]) => {
          const { status, since } = progressOf(world, createdAt);
          return [
            id,
            {
              id,
              ...withdrawal,
              amount: toRupees(amount),
              status,
              createdAt: new Date(createdAt).toISOString(),
              updatedAt: new Date(since).toISOString(),
            },
          ];
        }),
    ),

  'POST /chips/withdrawal': ({ world, player, input }) => {
    requirePermissionHere(world, player, 'newWithdrawal');
    const amount = input.rupees('amount');
    if (amount < smallest) throw new Refusal('4003', 'You can withdraw ₹100 or more');
    if (amount > world.ledger.balance(purseOf(player.userId, 'winnings'))) {
      throw new Refusal('4004', 'You can withdraw no more than your winnings');
    }
    const accountNumber = input.text('accountNumber');
    const payee = payeesOf(world, player).find((each) => each.accountNumber === accountNumber);
    if (!payee) throw new Refusal('4011', 'This account is not verified');
    withdrawalsIn(world).waitingForCode.set(player.userId, {
      userId: player.userId,
      amount,
      accountNumber,
      ifsc: payee.ifsc,
      fullName: payee.name,
    });
    sendCode(world, player);
    throw new Refusal(otpRequired, 'Please confirm with the code that we have sent you');
  },

  'POST /user/withdrawal/otp/generate': ({ world, player }) => {
    sendCode(world, player);
    return {};
  },

  'POST /user/withdrawal/otp/verify': confirm,

  'GET /downtime/summary': () => ({}),
  'GET /downtime/details': () => [],
  'GET /v2/downtime/withdrawal-summary': () => ({
    userBanksDownList: [],
    isImpsDown: false,
    isUpiDown: false,
  }),
});

function confirm({ world, player, input }: Call<Account>) {
  requirePermission(world, player, 'newWithdrawal');
  const { waitingForCode, placed } = withdrawalsIn(world);
  const outcome = world.codes.redeem(purposeOf(player), input.text('code', { max: 10 }));
  if (outcome === 'expired') throw new Refusal(codeExpired, 'This code has expired');
  if (outcome === 'wrong') throw new Refusal(codeWrong, 'This code is not right');

  const withdrawal = waitingForCode.get(player.userId);
  if (!withdrawal) return {};
  waitingForCode.delete(player.userId);
  const id = withdrawalsIn(world).nextId++;
  const from = purseOf(player.userId, 'winnings');
  world.ledger.book({
    reference: `withdrawal ${id}`,
    reason: 'Withdrawal',
    moves: [{ from, to: 'outside/banks', amount: withdrawal.amount }],
    about: { kind: 'withdrawal', title: 'Withdrawal' },
  });
  placed.set(id, { ...withdrawal, createdAt: world.clock.now() });
  return { id };
}

export const processedWithdrawalsOf = (world: World, { userId }: Account): number =>
  [...withdrawalsIn(world).placed.values()].filter(
    (each) => each.userId === userId && progressOf(world, each.createdAt).status === states.paid,
  ).length;

const purposeOf = ({ userId }: Account) => `withdrawal ${userId}`;

function sendCode(world: World, player: Account) {
  const code = world.codes.issue(purposeOf(player));
  if (!code) throw new Refusal('429', 'Too many codes were sent. Please try again later.');
  // The app takes the second word as the code.
  const text = `OTP: ${code} confirms your withdrawal from Velquaron. Do not share it with anyone.`;
  sendTextMessage(world, { to: player.mobile, text, code });
}

function progressOf({ clock }: World, createdAt: number) {
  const seconds = (clock.now() - createdAt) / 1000;
  const step = journey.findLast(({ after }) => after <= seconds);
  return { status: step?.status ?? states.placed, since: createdAt + (step?.after ?? 0) * 1000 };
}
