/*
 * Pays rewards out of the house's purse and tells the app about bonuses, instant cash and the
 * welcome gift. A reward is either paid at once or waits as an offer until its player claims it;
 * both ways end in one ledger booking under a reference. The ledger is also the memory: whether
 * the welcome gift was taken, and which cash was given, is read back from the bookings. Sums stay
 * in paise throughout and become rupees only in the answers.
 */
import { randomUUID } from 'node:crypto';
import { type Paise, toPaise, toRupees } from '@money';
import { deviceOf, signedIn } from '../http/routes';
import type { Account } from '../world/accounts';
import { type Bonus, bonusesOf, bonusLifetime } from '../world/bonuses';
import { day } from '../world/clock';
import { isKycComplete } from '../world/kyc';
import { changeFor, type Move, purseOf, type RewardSource } from '../world/ledger';
import { requirePermissionHere } from '../world/positions';
import { Refusal } from '../world/refusal';
import { keep, type World } from '../world/world';
import { processedWithdrawalsOf } from './withdrawals';

const releasedByPlaying = 2;
/**
 * Counted from the creation of the account, so a gift left alone for seven days is gone.
 */
const welcomeLifetime = 7 * day;
export const rewardUnknown = '7002';
const duplicateAccount = '6001';

export interface Reward {
  title: string;
  cash?: Paise;
  bonus?: Paise;
  /** Of the deposit that brought it. */
  promotionCode?: string;
  source?: RewardSource;
  /** Of a bonus that does not stay as long as others, in milliseconds. */
  lifetime?: number;
}

/**
 * Both sums are paid by one booking, so a player gets the cash and the bonus together or neither.
 */
const welcomeGift: Reward = { title: 'Welcome gift', cash: toPaise(25), bonus: toPaise(50) };

interface Offer {
  userId: number;
  reward: Reward;
  reference: string;
}

const offersIn = keep(() => new Map<string, Offer>());

/** Lets a player claim a reward later, under this id. An id may be used again for another reward. */
export function offerReward(world: World, { userId }: Account, id: string, reward: Reward) {
  // The reference is drawn when the offer is made, not when it is claimed. Claiming twice
  // therefore repeats one reference and pays once, while a new offer under an old id gets a new
  // reference and can be paid again. An unclaimed offer under the same id is replaced.
  offersIn(world).set(id, { userId, reward, reference: `reward ${randomUUID()}` });
}

export function claimOffer(world: World, player: Account, id: string) {
  const offer = offersIn(world).get(id);
  // An unknown id gives undefined, which equals no user id, so it is refused in the same words as
  // somebody else's offer. The offer is not removed after a claim; its reference is what stops a
  // second payment.
  if (offer?.userId !== player.userId) {
    throw new Refusal(rewardUnknown, 'This reward is not yours to claim');
  }
  payReward(world, player, offer.reference, offer.reward);
}

/** Pays a reward. The same reference is paid once. */
export function payReward(world: World, player: Account, reference: string, reward: Reward) {
  const moves: Move[] = [];
  // Cash and bonus become moves, and what is left, such as the source and the lifetime, travels
  // with the booking. An absent sum counts as 0 and makes no move.
  const { cash = 0, bonus = 0, ...about } = reward;
  const from = 'house/rewards';
  if (cash > 0) moves.push({ from, to: purseOf(player.userId, 'deposits'), amount: cash });
  if (bonus > 0) moves.push({ from, to: purseOf(player.userId, 'bonus'), amount: bonus });
  // The kind set here is what cashGivenTo looks for later; without it the cash would be missing
  // from the instant cash and the analytics.
  world.ledger.book({ reference, reason: about.title, moves, about: { kind: 'reward', ...about } });
}

export const rewardRoutes = signedIn({
  'GET /user/bonus': ({ world, player }) => ({
    bonuses: bonusesOf(world, player.userId)
      .map((bonus) => describeBonus(world, bonus))
      .reverse(),
    instantCashes: cashGivenTo(world, player)
      .map(({ id, at, amount }) => ({
        id,
        amount: toRupees(amount),
        expiry: new Date(at + bonusLifetime).toISOString(),
      }))
      .reverse(),
    miniStatement: [],
    status: {},
  }),

  'GET /user/analyticsData': ({ world, player }) => analyticsOf(world, player),

  'GET /user/gifts': ({ world, player, input }) => {
    // An empty text counts like a missing one, hence the || and not ??.
    const giftType = input.optionalText('giftType') || 'registration_gift';
    const expiresAt = player.createdAt + welcomeLifetime;
    const isOpen = giftType === 'registration_gift' && expiresAt > world.clock.now();
    // Looks for the very reference under which the gift is booked on claiming, so the gift
    // disappears from the list as soon as it has been paid.
    if (!isOpen || world.ledger.find(welcomeReference(player))) return [];
    return [
      {
        giftType,
        title: player.referredBy ? 'registration_gift_referral' : 'registration_gift',
        rewardCode: 'WELCOME',
        ecAmount: toRupees(welcomeGift.cash ?? 0),
        bonusAmount: toRupees(welcomeGift.bonus ?? 0),
        expiresAt: new Date(expiresAt).toISOString(),
        imageCdnPath: `${world.hosts.static}/app/gifts/welcome.png`,
        claimedCdnPath: `${world.hosts.static}/app/gifts/welcome-claimed.png`,
      },
    ];
  },

  'POST /user/gifts': ({ world, player, input, request }) => {
    requirePermissionHere(world, player, 'registrationGift');
    const isOpen = player.createdAt + welcomeLifetime > world.clock.now();
    if (input.text('rewardCode') !== 'WELCOME' || !isOpen) {
      throw new Refusal(rewardUnknown, 'This gift is no longer available');
    }
    // Has to come before the payment: a refusal after it would leave the gift booked.
    refuseSecondAccount(world, player, deviceOf(request));
    payReward(world, player, welcomeReference(player), welcomeGift);
    return {};
  },
});

/** Whom each device has brought the welcome gift first. */
const welcomedIn = keep(() => new Map<string, number>());

/** Several people may share a phone, but then each has to prove who they are. */
function refuseSecondAccount(world: World, { userId, kyc }: Account, device: string) {
  // Players whose device is not known would otherwise all share one entry, and only the first of
  // them would get the gift.
  if (!device) return;
  const welcomed = welcomedIn(world);
  // The first player stays on record even when others pass. If player 1 came first, player 2
  // passes with a complete KYC, and player 3 is still measured against player 1. The first player
  // may also ask again without any KYC.
  const first = welcomed.get(device) ?? userId;
  if (first !== userId && !isKycComplete(kyc)) {
    throw new Refusal(duplicateAccount, 'This phone has brought somebody the gift already');
  }
  welcomed.set(device, first);
}

/**
 * One text per player and never a random part: the list of gifts and the payment must arrive at
 * the same reference.
 */
const welcomeReference = ({ userId }: Account) => `welcome gift ${userId}`;

/** As the wallet counts it: what was given and has not expired, and what of it is released. */
export function bonusOf(world: World, player: Account) {
  const bonuses = bonusesOf(world, player.userId);
  const released = sumOf(bonuses, 'released');
  // What is released still counts in the total. Of 100 given, 30 released and 20 expired, the
  // total is 80 and the released part 30.
  const lasting = sumOf(bonuses, 'amount') - sumOf(bonuses, 'expired');
  return { totalAmount: toRupees(lasting), releasedAmount: toRupees(released) };
}

const sumOf = (bonuses: readonly Bonus[], field: 'amount' | 'released' | 'expired'): Paise =>
  bonuses.reduce((sum, bonus) => sum + bonus[field], 0);

/** All that a player was ever given, and what became of it. */
function analyticsOf(world: World, player: Account) {
  const bonuses = bonusesOf(world, player.userId);
  // The order of the names decides which sum lands in which variable. With 100 given, 30 released
  // and 20 expired, 50 are yet to expire.
  const [given, released, expired] = (['amount', 'released', 'expired'] as const).map((field) =>
    sumOf(bonuses, field),
  ) as [Paise, Paise, Paise];
  const cash = cashGivenTo(world, player).reduce((sum, { amount }) => sum + amount, 0);
  return {
    cumulativeBonusAdded: toRupees(given),
    cumulativeIcAdded: toRupees(cash),
    instantCashAmt: toRupees(cash),
    bonusReleaseAmt: toRupees(released),
    bonusAwardedAmt: toRupees(given),
    bonusYetToExpireAmt: toRupees(given - released - expired),
    bonusExpiredAmt: toRupees(expired),
    withdrawalProcessedCount: processedWithdrawalsOf(world, player),
  };
}

/** The record as the app reads it. */
export function describeBonus(world: World, bonus: Bonus) {
  // The percentage is rounded down, so it reads 100 only when everything is released: 299 of 300
  // gives 99. A bonus stops being active when it is fully released or when its time is over,
  // whichever comes first.
  const { id, promotionCode, amount, released, expiresAt } = bonus;
  return {
    id,
    promotionCode,
    bonusType: releasedByPlaying,
    releasePercent: Math.floor((100 * released) / amount),
    totalAmount: toRupees(amount),
    releasedAmount: toRupees(released),
    expiry: new Date(expiresAt).toISOString(),
    isActive: released < amount && expiresAt > world.clock.now(),
  };
}

function cashGivenTo(world: World, { userId }: Account) {
  return world.ledger
    .bookingsOf(userId)
    .filter(({ about }) => about?.kind === 'reward')
    .map((booking) => {
      // Reward cash goes to the deposits, so only that purse is looked at. A reward of nothing but
      // bonus changes it by 0 and is filtered out below.
      const amount = changeFor(userId, booking, ['deposits']);
      return { id: booking.id, at: booking.at, amount };
    })
    .filter(({ amount }) => amount > 0);
}
