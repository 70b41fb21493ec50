import { randomUUID } from 'node:crypto';
import { type Paise, toPaise, toRupees } from '@money';
import { signedIn } from '../http/routes';
import type { Account } from '../world/accounts';
import { day } from '../world/clock';
import { isKycComplete } from '../world/kyc';
import { changeFor, type Move, purseOf, type RewardSource } from '../world/ledger';
import { requirePermissionHere } from '../world/positions';
import { Refusal } from '../world/refusal';
import { keep, type World } from '../world/world';
import { processedWithdrawalsOf } from './withdrawals';

const releasedByPlaying = 2;
export const bonusLifetime = 30 * day;
const depositBonusLifetime = 7 * day;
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

const welcomeGift: Reward = { title: 'Welcome gift', cash: toPaise(25), bonus: toPaise(50) };

interface Offer {
  userId: number;
  reward: Reward;
  reference: string;
}

const offersIn = keep(() => new Map<string, Offer>());

/** Lets a player claim a reward later, under this id. An id may be used again for another reward. */
export function offerReward(world: World, { userId }: Account, id: string, reward: Reward) {
  offersIn(world).set(id, { userId, reward, reference: `reward ${randomUUID()}` });
}

export function claimOffer(world: World, player: Account, id: string) {
  const offer = offersIn(world).get(id);
  if (offer?.userId !== player.userId) {
    throw new Refusal(rewardUnknown, 'This reward is not yours to claim');
  }
  payReward(world, player, offer.reference, offer.reward);
}

/** Pays a reward. The same reference is paid once. */
export function payReward(world: World, player: Account, reference: string, reward: Reward) {
  const moves: Move[] = [];
  const { cash = 0, bonus = 0, ...about } = reward;
  const from = 'house/rewards';
  if (cash > 0) moves.push({ from, to: purseOf(player.userId, 'deposits'), amount: cash });
  if (bonus > 0) moves.push({ from, to: purseOf(player.userId, 'bonus'), amount: bonus });
  world.ledger.book({ reference, reason: about.title, moves, about: { kind: 'reward', ...about } });
}

export const rewardRoutes = signedIn({
  'GET /user/bonus': ({ world, player }) => ({
    bonuses: bonusesOf(world, player).reverse(),
    instantCashes: rewardsPaidTo(world, player, 'deposits')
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
    const giftType = input.optionalText('giftType') || 'registration_gift';
    const expiresAt = player.createdAt + welcomeLifetime;
    const isOpen = giftType === 'registration_gift' && expiresAt > world.clock.now();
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
    refuseSecondAccount(world, player, `${request.headers['zp-device-id'] ?? ''}`);
    payReward(world, player, welcomeReference(player), welcomeGift);
    return {};
  },
});

/** Whom each device has brought the welcome gift first. */
const welcomedIn = keep(() => new Map<string, number>());

/** Several people may share a phone, but then each has to prove who they are. */
function refuseSecondAccount(world: World, { userId, kyc }: Account, device: string) {
  if (!device) return;
  const welcomed = welcomedIn(world);
  const first = welcomed.get(device) ?? userId;
  if (first !== userId && !isKycComplete(kyc)) {
    throw new Refusal(duplicateAccount, 'This phone has brought somebody the gift already');
  }
  welcomed.set(device, first);
}

const welcomeReference = ({ userId }: Account) => `welcome gift ${userId}`;

export function bonusOf(world: World, player: Account) {
  const bonuses = bonusesOf(world, player);
  const sum = (field: 'totalAmount' | 'releasedAmount') =>
    toRupees(bonuses.reduce((total, bonus) => total + toPaise(bonus[field]), 0));
  return { totalAmount: sum('totalAmount'), releasedAmount: sum('releasedAmount') };
}

/** All that a player was ever given, and what became of it. */
function analyticsOf(world: World, player: Account) {
  const { totalAmount, releasedAmount } = bonusOf(world, player);
  const cash = rewardsPaidTo(world, player, 'deposits').reduce(
    (sum, { amount }) => sum + amount,
    0,
  );
  const expired = bonusesOf(world, player)
    .filter(({ expiry }) => Date.parse(expiry) <= world.clock.now())
    .reduce((sum, bonus) => sum + toPaise(bonus.totalAmount) - toPaise(bonus.releasedAmount), 0);
  return {
    cumulativeBonusAdded: totalAmount,
    cumulativeIcAdded: toRupees(cash),
    instantCashAmt: toRupees(cash),
    bonusReleaseAmt: releasedAmount,
    bonusAwardedAmt: totalAmount,
    bonusYetToExpireAmt: toRupees(toPaise(totalAmount) - toPaise(releasedAmount) - expired),
    bonusExpiredAmt: toRupees(expired),
    withdrawalProcessedCount: processedWithdrawalsOf(world, player),
  };
}

/** Each bonus with what playing has released of it: the oldest is released first. */
export function bonusesOf(world: World, player: Account) {
  const given = rewardsPaidTo(world, player, 'bonus');
  const held = world.ledger.balance(purseOf(player.userId, 'bonus'));
  let released = given.reduce((sum, { amount }) => sum + amount, 0) - held;
  return given.map(({ id, at, amount, promotionCode, lifetime }) => {
    const releasedAmount = Math.min(released, amount);
    released -= releasedAmount;
    const expiry = at + (lifetime ?? (promotionCode ? depositBonusLifetime : bonusLifetime));
    return {
      id,
      promotionCode,
      bonusType: releasedByPlaying,
      releasePercent: Math.floor((100 * releasedAmount) / amount),
      totalAmount: toRupees(amount),
      releasedAmount: toRupees(releasedAmount),
      expiry: new Date(expiry).toISOString(),
      isActive: releasedAmount < amount && expiry > world.clock.now(),
    };
  });
}

function rewardsPaidTo(world: World, { userId }: Account, purse: 'bonus' | 'deposits') {
  return world.ledger
    .bookingsOf(userId)
    .flatMap((booking) => {
      const { about, id, at } = booking;
      if (about?.kind !== 'reward') return [];
      const amount = changeFor(userId, booking, [purse]);
      return { id, at, amount, promotionCode: about.promotionCode, lifetime: about.lifetime };
    })
    .filter(({ amount }) => amount > 0);
}
