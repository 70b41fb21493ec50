import type { Paise } from '@money';
import { day } from './clock';
import { type Booking, changeFor, purseOf } from './ledger';
import { keep, type World } from './world';

export const bonusLifetime = 30 * day;

export interface Bonus {
  /** Of the booking that gave it. */
  id: number;
  amount: Paise;
  promotionCode?: string;
  expiresAt: number;
  /** What playing has turned into cash. */
  released: Paise;
  /** What was left when its time was over. */
  expired: Paise;
}

/** What the player's first bookings, so many of them, have made of the bonuses. */
interface History {
  bonuses: Bonus[];
  byExpiry: Map<string, Bonus>;
  bookings: number;
}

const historiesIn = keep(() => new Map<number, History>());

const restOf = ({ amount, released, expired }: Bonus): Paise => amount - released - expired;

const expiryOf = ({ id }: Bonus) => `bonus ${id} expired`;

function bonusIn({ about, id, at }: Booking, amount: Paise): Bonus | undefined {
  if (amount <= 0 || about?.kind !== 'reward') return undefined;
  const { promotionCode, lifetime = bonusLifetime } = about;
  return {
    id,
    amount,
    promotionCode,
    expiresAt: at + lifetime,
    released: 0,
    expired: 0,
  };
}

/** What became of each bonus so far: the one that lapses next is released first. */
function historyOf(world: World, userId: number): Bonus[] {
  const histories = historiesIn(world);
  const known = histories.get(userId);
  const history: History = known ?? { bonuses: [], byExpiry: new Map(), bookings: 0 };
  histories.set(userId, history);
  const { bonuses, byExpiry } = history;
  for (const booking of world.ledger.bookingsOf(userId).slice(history.bookings)) {
    history.bookings++;
    const change = changeFor(userId, booking, ['bonus']);
    const given = bonusIn(booking, change);
    if (given) {
      bonuses.push(given);
      byExpiry.set(expiryOf(given), given);
    }
    const ended = byExpiry.get(booking.reference);
    if (ended) ended.expired = -change;
    else if (change < 0) release(bonuses, -change);
  }
  return bonuses;
}

function release(bonuses: readonly Bonus[], amount: Paise) {
  let left = amount;
  for (const bonus of bonuses.toSorted((a, b) => a.expiresAt - b.expiresAt)) {
    const part = Math.max(0, Math.min(left, restOf(bonus)));
    bonus.released += part;
    left -= part;
  }
}

/** A player's bonuses, the oldest first. What is left of one whose time is over goes back to the house. */
export function bonusesOf(world: World, userId: number): Bonus[] {
  const now = world.clock.now();
  const bonuses = historyOf(world, userId);
  for (const bonus of bonuses.filter(({ expiresAt }) => expiresAt <= now)) {
    const amount = restOf(bonus);
    if (amount === 0) continue;
    world.ledger.book({
      reference: expiryOf(bonus),
      reason: 'Bonus expired',
      moves: [{ from: purseOf(userId, 'bonus'), to: 'house/rewards', amount }],
    });
    bonus.expired = amount;
  }
  return bonuses;
}

/** What playing can still release. */
export const bonusLeftOf = (world: World, userId: number): Paise =>
  bonusesOf(world, userId).reduce((sum, bonus) => sum + restOf(bonus), 0);
