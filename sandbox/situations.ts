import { toPaise } from '@money';
import { goToEvent, playEvent } from './event/playEvent';
import { liveThrough, pastDays } from './pastDays';
import { loginDaysOf } from './quests/dailyLogin';
import { moveBonusHour } from './quests/missions';
import { claim } from './quests/quest';
import { change, update } from './records';
import { rewardReferral } from './referral/milestones';
import { organiserOf } from './tournaments/organiser';
import { forPractice, quickFire } from './tournaments/timetable';
import type { Account } from './world/accounts';
import { day, minute } from './world/clock';
import { linkWallet, openWallet, saveCard, secureCard } from './world/instruments';
import { documentStatus, type KycRecord } from './world/kyc';
import { type Purse, purseOf, type Subject } from './world/ledger';
import type { PayoutAccount } from './world/payoutAccounts';
import { states } from './world/places';
import { notePosition } from './world/positions';
import { findVariant } from './world/variants';
import type { World } from './world/world';

export type Situation = keyof typeof situations;

/** The states in which the sandbox can start. You are Asha, or whoever signs up. */
export const situations = {
  'new-player': (world) => {
    open(world, ravi, { deposits: 200 });
  },

  'returning-player': (world) => {
    open(world, asha, { deposits: 500, winnings: 1250, bonus: 100, chips: 10_000 });
    open(world, ravi, { deposits: 200, chips: 5000 });
  },

  /** Has never added cash. */
  'practice-player': (world) => {
    open(world, asha, { chips: 10_000 });
  },

  'low-balance': (world) => {
    open(world, asha, { deposits: 5, chips: 20 });
  },

  /** Can withdraw: PAN and bank account are verified. */
  'verified-player': (world) => {
    const player = open(world, asha, { deposits: 500, winnings: 5000, chips: 10_000 });
    const bankUpdatedAt = new Date(world.clock.now() - 30 * day).toISOString();
    update(player.kyc, { ...verified, bankUpdatedAt });
    player.payoutAccounts.push(...ashasAccounts());
  },

  /** Has a card at the payment gateway and a linked wallet, and pays with one tap. */
  'ready-to-pay': (world) => {
    const player = open(world, asha, { deposits: 500, winnings: 1250, chips: 10_000 });
    const card = saveCard(world, player, '411111-XXXXXX-1111');
    secureCard(world, player, card.cardToken);
    linkWallet(openWallet(world, player, 'PAYTM'));
  },

  /** Is invited to replace a saved card's number by a token. */
  'card-to-secure': (world) => {
    saveCard(world, open(world, asha, { deposits: 500, chips: 10_000 }), '411111-XXXXXX-1111');
  },

  /** The third day on which coming is rewarded. The servers' clocks are two days ahead. */
  'third-day-of-rewards': (world) => {
    const player = open(world, asha, { deposits: 500, winnings: 1250, chips: 10_000 });
    const days = loginDaysOf(world, player);
    for (const [index, { login }] of days.slice(0, 2).entries()) {
      claim(world, player, login);
      const nextDay = days[index + 1]?.login.opensAt ?? 0;
      world.clock.move(Math.max(day, nextDay - world.clock.now()));
    }
  },

  /** Every minute at a Points cash table earns a bonus, for another 40 minutes. */
  'bonus-hour': (world) => {
    open(world, asha, { deposits: 500, winnings: 1250, chips: 10_000 });
    moveBonusHour(world, world.clock.now() - 20 * minute);
  },

  /** May play for money once their address is proved. */
  'address-required': (world) => {
    const player = open(world, asha, { deposits: 500, winnings: 1250, chips: 10_000 });
    player.mustVerifyAddress = true;
  },

  /** Wherever the browser says to be, playing for money is not allowed there. */
  'banned-state': (world) => {
    open(world, asha, { deposits: 500, winnings: 1250, chips: 10_000 });
    for (const state of states) world.bannedStates.add(state);
  },

  /** At a Points table, with the first turn. It begins when the game is resumed. */
  'your-turn': (world) => {
    seat(world, open(world, asha, { deposits: 500, chips: 10_000 }));
    open(world, ravi, { deposits: 200, chips: 5000 });
  },

  /** At a Points table, a year after signing up. */
  anniversary: (world) => {
    const createdAt = world.clock.now() - 366 * day;
    const player = open(world, { ...asha, createdAt }, { deposits: 500, chips: 10_000 });
    update(player.kyc, verified);
    seat(world, player);
  },

  /** At a Points table and a Pool table at once. */
  'two-tables': (world) => {
    const player = open(world, asha, { deposits: 500, chips: 10_000 });
    seat(world, player);
    seat(world, player, { variantId: poolForSix });
  },

  /** The next card of the closed deck completes the hand. */
  'one-card-from-declaring': (world) => {
    const deal = {
      hand: '1s 2s 3s 5h 6h 7h 4c 4d 4h 10c 10d 10h 13d',
      closed: '10s',
      joker: '2c',
    };
    seat(world, open(world, asha, { deposits: 500, chips: 10_000 }), { deal });
  },

  /** Whoever drops now is asked to share the prize of 135 rupees with two others. */
  'pool-about-to-split': (world) => {
    const player = open(world, asha, { deposits: 500, chips: 10_000 });
    seat(world, player, { variantId: poolForSix, scores: [42, 45, 60, 90, 84, 81] });
  },

  /** Whoever drops now is out of the game, and may buy back into it. */
  'eliminated-can-rejoin': (world) => {
    const player = open(world, asha, { deposits: 500, chips: 10_000 });
    seat(world, player, { variantId: poolForSix, scores: [84, 12, 5, 20, 31, 0] });
  },

  /** Has entered a tournament of two rounds that starts in a minute. */
  'tournament-about-to-start': (world) => {
    const player = open(world, asha, { deposits: 500, winnings: 1250, chips: 10_000 });
    const organiser = organiserOf(world);
    notePosition(world, player, 'joinTournament', player.homeState);
    const offer = world.flavour === 'cash' ? quickFire : forPractice(quickFire);
    organiser.enter(player, organiser.announce(offer, world.clock.now() + 1.1 * minute));
  },

  /** Asha and Ravi sit at a private table of hers: one browser for each, as on two phones. */
  'friends-at-a-table': (world) => {
    const friends = [asha, ravi].map((who) => open(world, who, { deposits: 500, chips: 10_000 }));
    const variant = findVariant(privatePointsForSix);
    if (variant) world.games.seatFriends(friends, variant);
  },

  /** Was invited by Ravi, and has friends at several milestones. The last one's time runs out today. */
  'inviting-friends': (world) => {
    const now = world.clock.now();
    const { userId: referredBy } = open(world, ravi, { deposits: 200, chips: 5000 });
    const invited = { referredBy, createdAt: now - 8 * day };
    const player = open(world, { ...asha, ...invited }, { deposits: 500, chips: 10_000 });
    rewardReferral(world, player);
    for (const [index, [days, deposits]] of friendsSoFar.entries()) {
      const friend = {
        mobile: `${9_000_000_011 + index}`,
        referredBy: player.userId,
        createdAt: now - days * day,
      };
      rewardReferral(world, open(world, friend, { deposits }));
    }
  },

  /** Has payments and games of several days behind them, which have ended in every way. */
  'much-to-ask-about': async (world) => {
    world.clock.move(-pastDays.length * day);
    const player = open(world, asha, { deposits: 500, winnings: 5000, chips: 10_000 });
    const payees = ashasAccounts();
    player.payoutAccounts.push(...payees);
    await liveThrough(world, player, payees);
  },

  /** The weekend's event runs. The servers' clocks are some days ahead. */
  'event-live': (world) => {
    open(world, asha, { deposits: 500, winnings: 1250, chips: 10_000 });
    goToEvent(world);
  },

  /** The event is over, and the player is among its winners. */
  'event-over': (world) => {
    const player = open(world, asha, { deposits: 500, winnings: 1250, chips: 10_000 });
    change(world.configuration.app.ulmarcExperiments, { VQ_hofExperiment: { value: 'TEST_A' } });
    const friend = { ...ravi, referredBy: player.userId, createdAt: world.clock.now() };
    const others = guests.map((displayName, index) =>
      open(world, { mobile: `${9_000_000_021 + index}`, displayName }, { deposits: 200 }),
    );
    playEvent(world, [player, open(world, friend, { deposits: 200 }), ...others]);
  },

  'deactivated-player': (world) => {
    open(world, { ...asha, userType: 20 }, { winnings: 300 });
  },
} satisfies Record<string, (world: World) => void | Promise<void>>;

export const situationNames = Object.keys(situations) as Situation[];

const asha = { mobile: '9000000001', displayName: 'Asha', firstName: 'Asha', lastName: 'Rao' };
/** A friend, for referral codes and a second browser. */
const ravi = {
  mobile: '9000000002',
  displayName: 'Ravi',
  firstName: 'Ravi',
  lastName: 'Iyer',
  isCalledBack: true,
};

const guests = ['Meena', 'Kiran', 'Farhan', 'Lakshmi', 'Joseph', 'Divya'];

/** How many days ago they signed up, and what they have added since. */
const friendsSoFar = [
  [2, 0],
  [10, 1500],
  [20, 20_000],
  [45, 0],
  [29.9, 100],
] as const;

const verified: Partial<KycRecord> = {
  panStatus: documentStatus.verified,
  panNumber: 'ABCPR1234F',
  panUserName: 'Asha Rao',
  panDob: '1990-01-31',
  bankStatus: documentStatus.verified,
  bankAccountNumber: '123456789012',
  bankIFSC: 'HDFC0000123',
  bankUserName: 'Asha Rao',
};

const payee = { name: 'Asha Rao', kycStatus: documentStatus.verified };
const ashasAccounts = (): [PayoutAccount, PayoutAccount] => [
  { ...payee, accountNumber: '123456789012', ifsc: 'HDFC0000123' },
  { ...payee, accountNumber: 'asha@okaxis', ifsc: '' },
];

const pointsForTwo = 81;
const poolForSix = 46;
const privatePointsForSix = 304;

interface Seat {
  variantId?: number;
  deal?: Record<string, unknown>;
  scores?: readonly number[];
}

function seat(
  { games }: World,
  player: Account,
  { variantId = pointsForTwo, deal = {}, scores }: Seat = {},
) {
  const variant = findVariant(variantId);
  if (variant) games.prepareTable(player, variant, deal, scores);
}

function open(
  world: World,
  { mobile, ...details }: Partial<Account> & { mobile: string },
  purses: Partial<Record<Purse, number>>,
): Account {
  const account = world.accounts.open(mobile, {
    createdAt: world.clock.now() - 60 * day,
    hasOpenedCashApp: true,
    depositCount: purses.deposits ? 1 : 0,
    ...details,
  });
  for (const [purse, amount] of Object.entries(purses) as [Purse, number][]) {
    if (amount === 0) continue;
    const to = purseOf(account.userId, purse);
    world.ledger.book({
      reference: `opening ${to}`,
      reason: 'Opening balance',
      moves: [{ from: 'outside/opening', to, amount: toPaise(amount) }],
      about: openings[purse],
    });
  }
  return account;
}

const openings: Record<Purse, Subject> = {
  deposits: { kind: 'deposit', title: 'Cash added' },
  winnings: { kind: 'adjustment', title: 'Winnings so far' },
  bonus: { kind: 'reward', title: 'Welcome bonus' },
  chips: { kind: 'adjustment', title: 'Practice chips' },
};
