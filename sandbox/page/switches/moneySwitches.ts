/*
 * Changes how money behaves in the sandbox: it books money in or out of a purse, and sets the
 * state that deposits, the gateway and withdrawals work by. Giving money is a booking in the
 * ledger between the purse and a tester's account, so it has two sides like other moves. Most of
 * the other switches fetch an object that belongs to the world and write into it, and the new
 * values hold until they are set again.
 */
import { toPaise } from '@money';
import { endDepositOffer } from '../../api/depositOffer';
import { gatewayManners } from '../../api/gatewayManners';
import { limitsWithoutKyc, releasePayments } from '../../api/orders';
import { purseOf } from '../../world/ledger';
import { payoutDowntimeIn, payoutsIn, roadNames } from '../../world/payouts';
import { accountOf, type Switches } from './switch';

/**
 * Serves both as the list of accepted names and as the text of the description, so a purse added
 * here shows up in both.
 */
const purses = ['deposits', 'winnings', 'bonus', 'chips'] as const;

/** How money comes and goes. */
export const moneySwitches: Switches = {
  money: {
    title: 'Give or take money',
    what: `Gives a player money, or takes it with a minus. Purses: ${purses.join(', ')}.`,
    fields: { mobile: '9000000001', purse: 'deposits', amount: 100 },
    turn: (world, input) => {
      const name = input.oneOf('purse', purses);
      const purse = purseOf(accountOf(world, input).userId, name);
      // The sign survives the conversion and picks the direction below; the booking itself gets
      // the absolute amount. With -50 the money moves from the purse to the tester as a positive
      // 50 rupees.
      const amount = toPaise(input.number('amount'));
      const tester = 'outside/tester';
      const [from, to] = amount < 0 ? ([purse, tester] as const) : ([tester, purse] as const);
      // The random part gives each booking a reference of its own, so the same gift made twice is
      // two bookings.
      world.ledger.book({
        reference: `tester ${crypto.randomUUID()}`,
        reason: 'Set by a tester',
        moves: [{ from, to, amount: Math.abs(amount) }],
        // The wallet counts a bonus by the rewards that brought it.
        about:
          name === 'bonus' && amount > 0
            ? { kind: 'reward', title: 'Bonus' }
            : { kind: 'adjustment', title: 'Adjustment' },
      });
      return {};
    },
  },
  'deposit-limits': {
    title: 'Limit deposits',
    what: 'Sets how many rupees a player without KYC may add at once, and in all.',
    fields: { perDeposit: 1000, total: 5000 },
    // Both amounts are read before anything is assigned, so an input that throws leaves the old
    // limits in place. The answer is the changed object itself.
    turn: (world, input) =>
      Object.assign(limitsWithoutKyc(world), {
        perDeposit: input.rupees('perDeposit'),
        total: input.rupees('total'),
      }),
  },
  'end-deposit-offer': {
    title: 'End the offer on deposits',
    what: 'The next one starts at midnight in India.',
    fields: {},
    turn: (world) => {
      endDepositOffer(world);
      return {};
    },
  },
  gateway: {
    title: 'Change the payment gateway',
    what: 'Lets payments wait for their banks until this is turned back, secures no more cards, or takes ways to pay down: a UPI app or handle, a wallet, a bank.',
    fields: {
      holdsPayments: false,
      securesCards: true,
      downtimes: {
        upi: { 'com.phonepe.app': { isDisabled: false, message: 'Payments are slow' } },
        wallets: {},
        netBanking: { NB_HDFC: { isDisabled: true, message: 'The bank is down' } },
      },
    },
    turn: (world, input) => {
      const manners = gatewayManners(world);
      // The groups of downtimes are replaced as a whole, not merged with those set earlier. A
      // group missing from the input becomes empty: sending only netBanking clears the downtimes
      // of upi and wallets.
      Object.assign(manners, {
        holdsPayments: input.flag('holdsPayments'),
        securesCards: input.flag('securesCards'),
        downtimes: { upi: {}, wallets: {}, netBanking: {}, ...input.record('downtimes') },
      });
      // Comes after the assignment, so the new flag is already in place when payments are
      // released. It runs whenever the flag is off, not just when it changes from on to off.
      if (!manners.holdsPayments) releasePayments(world);
      return manners;
    },
  },
  payouts: {
    title: 'Choose how withdrawals go',
    what: `From now on each withdrawal goes this way: ${roadNames.join(', ')}. Slow ones take 3 hours; stuck ones come back after 7 days.`,
    fields: { road: 'failed' },
    turn: (world, input) => {
      // The road stays set for later withdrawals until another value is written. Code that wants
      // it for a single withdrawal has to reset it, as withdraw in pastDays.ts does.
      payoutsIn(world).road = input.oneOf('road', roadNames);
      return {};
    },
  },
  'payout-downtime': {
    title: 'Slow withdrawals down',
    what: 'Lets UPI, IMPS or single banks pay out late, or stops all new withdrawals. Banks go by the first letters of their IFSC.',
    fields: { isImpsDown: true, isUpiDown: false, isPaused: false, banks: { HDFC: 'HDFC Bank' } },
    turn: (world, input) =>
      Object.assign(payoutDowntimeIn(world), {
        isImpsDown: input.flag('isImpsDown'),
        isUpiDown: input.flag('isUpiDown'),
        isPaused: input.flag('isPaused'),
        banks: input.record('banks'),
      }),
  },
};
