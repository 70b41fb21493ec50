import { randomInt, randomUUID } from 'node:crypto';
import type { Account } from '../world/accounts';
import { day, minute, timeText } from '../world/clock';
import { dateOf, type Hours, hoursOn, wholeDay } from '../world/days';
import { Refusal } from '../world/refusal';
import { keep, type World } from '../world/world';
import {
  eventPrizes,
  isEmpty,
  needsAnswer,
  type Prize,
  payPrize,
  prizes,
  type SurpriseKind,
  surpriseKinds,
} from './prizes';

export const surpriseStates = { claimed: 0, active: 1, missed: 2, locked: 3 } as const;
const claimStates = { held: 1, expired: 2, paid: 3, givenUp: 4 } as const;
const allocationTypes = { daily: 1, earned: 2 } as const;

const timeToAnswer = 15 * minute;
const surpriseUnknown = '7010';
const surpriseClosed = '7011';

/** A scratch card or a spin. Its prize is fixed before the player sees it. */
export interface Surprise {
  id: number;
  userId: number;
  kind: SurpriseKind;
  /** What brought it: a day, a deposit. */
  reference: string;
  isDaily: boolean;
  isOfEvent: boolean;
  prize: Prize;
  opensAt: number;
  endsAt: number;
  claim?: { id: string; at: number };
  decision?: { isPaid: boolean; at: number };
}

const surprisesIn = keep((): Surprise[] => []);
const firstId = 700_001;

interface Gift
  extends Partial<Pick<Surprise, 'isDaily' | 'isOfEvent' | 'opensAt' | 'endsAt' | 'prize'>> {
  reference?: string;
}

/** Gives a player a surprise, which stays open for a week unless told otherwise. */
export function giveSurprise(
  world: World,
  { userId }: Account,
  kind: SurpriseKind,
  { reference = randomUUID(), isDaily = false, isOfEvent = false, ...gift }: Gift = {},
): Surprise {
  const all = surprisesIn(world);
  const pool = (isOfEvent ? eventPrizes : prizes)[kind];
  const opensAt = gift.opensAt ?? world.clock.now();
  const surprise: Surprise = {
    id: firstId + all.length,
    userId,
    kind,
    reference,
    isDaily,
    isOfEvent,
    prize: gift.prize ?? (pool[randomInt(pool.length)] as Prize),
    opensAt,
    endsAt: gift.endsAt ?? opensAt + 7 * day,
  };
  all.push(surprise);
  return surprise;
}

/** A player's surprises, the oldest first. Every day brings a card and a spin; the next card shows already. */
export function surprisesOf(world: World, player: Account): Surprise[] {
  const today = dateOf(world.clock.now(), wholeDay);
  giveDaily(world, player, 'scratchCard', today);
  giveDaily(world, player, 'wheel', today);
  giveDaily(world, player, 'scratchCard', today + 1);
  return ownOf(world, player);
}

const ownOf = (world: World, { userId }: Account) =>
  surprisesIn(world).filter((surprise) => surprise.userId === userId);

const giveDaily = (world: World, player: Account, kind: SurpriseKind, date: number) =>
  giveOnce(world, player, kind, {
    reference: `${kind} of day ${date}`,
    isDaily: true,
    ...openOn(date, wholeDay),
  });

function openOn(date: number, hours: Hours) {
  const { opensAt, endsAt } = hoursOn(date, hours);
  return { opensAt, endsAt };
}

/** Gives a player a surprise unless they have got it already. */
export function giveOnce(
  world: World,
  player: Account,
  kind: SurpriseKind,
  gift: Gift & { reference: string },
) {
  const isGiven = ownOf(world, player).some(({ reference }) => reference === gift.reference);
  if (!isGiven) giveSurprise(world, player, kind, gift);
}

/** Whoever has claimed in time has time to answer. */
const endOf = ({ endsAt, claim }: Surprise) =>
  Math.max(endsAt, claim ? claim.at + timeToAnswer : 0);

export function stateOf(world: World, surprise: Surprise): number {
  const now = world.clock.now();
  if (surprise.decision) {
    return surprise.decision.isPaid ? surpriseStates.claimed : surpriseStates.missed;
  }
  if (surprise.opensAt > now) return surpriseStates.locked;
  // A prize that waits for an answer can still be won, whatever has become of the app.
  return endOf(surprise) > now ? surpriseStates.active : surpriseStates.missed;
}

export const endedAt = (surprise: Surprise) => surprise.decision?.at ?? endOf(surprise);

export function findSurprise(world: World, player: Account, id: number): Surprise {
  const surprise = ownOf(world, player).find((each) => each.id === id);
  if (surprise) return surprise;
  throw new Refusal(surpriseUnknown, 'This surprise is not yours to open');
}

/** Opens a surprise. Asked again it gives the same answer, and pays nothing twice. */
export function claimSurprise(world: World, player: Account, surprise: Surprise) {
  if (surprise.claim) return;
  if (stateOf(world, surprise) !== surpriseStates.active) {
    throw new Refusal(surpriseClosed, 'This surprise cannot be opened now');
  }
  surprise.claim = { id: randomUUID(), at: world.clock.now() };
  if (!needsAnswer(surprise.prize)) decide(world, player, surprise, true);
}

/** Pays a prize that was held back, or gives it up. The first decision stands. */
export function decideSurprise(
  world: World,
  player: Account,
  surprise: Surprise,
  { claimId, isWanted }: { claimId: string; isWanted: boolean },
) {
  const isOpen = stateOf(world, surprise) === surpriseStates.active;
  if (isOpen && surprise.claim?.id === claimId) decide(world, player, surprise, isWanted);
}

function decide(world: World, player: Account, surprise: Surprise, isPaid: boolean) {
  surprise.decision = { isPaid, at: world.clock.now() };
  const { id, kind, prize } = surprise;
  if (isPaid) payPrize(world, player, `surprise ${id}`, kind, prize);
}

const eventConfigs = 10;

/** By which the app finds the segments of a wheel. */
const configIdOf = ({ kind, isOfEvent }: Pick<Surprise, 'kind' | 'isOfEvent'>) =>
  surpriseKinds[kind] + (isOfEvent ? eventConfigs : 0);

const segmentsOf = (pool: readonly Prize[]) => pool.map((reward) => ({ reward }));

export const wheelSegments = {
  [configIdOf({ kind: 'wheel', isOfEvent: false })]: segmentsOf(prizes.wheel),
  [configIdOf({ kind: 'wheel', isOfEvent: true })]: segmentsOf(eventPrizes.wheel),
};

/** As the lists show it: the prize stays secret until it is paid. */
export function describeSurprise(world: World, surprise: Surprise) {
  const { id, isDaily, prize, opensAt, claim, decision } = surprise;
  const state = stateOf(world, surprise);
  const common = {
    allocationId: id,
    configId: configIdOf(surprise),
    allocationType: isDaily ? allocationTypes.daily : allocationTypes.earned,
    state,
  };
  if (state === surpriseStates.locked) return { ...common, unlocksAt: timeText(opensAt) };
  if (state === surpriseStates.active || !claim) {
    return { ...common, expiresAt: timeText(endOf(surprise)) };
  }
  const claimedAt = timeText((decision ?? claim).at);
  if (!decision?.isPaid) return { ...common, claimedAt };
  return { ...common, claimedAt, rewardId: prize.rewardId, allocatedReward: prize };
}

export function describeClaim(world: World, surprise: Surprise) {
  const { claim, prize } = surprise;
  if (!claim) return { rewardState: 0 };
  return {
    claimId: claim.id,
    rewardId: prize.rewardId,
    rewardState: claimStates[outcomeOf(world, surprise)],
    allocatedReward: prize,
  };
}

function outcomeOf(world: World, surprise: Surprise): keyof typeof claimStates {
  if (surprise.decision) return surprise.decision.isPaid ? 'paid' : 'givenUp';
  return stateOf(world, surprise) === surpriseStates.active ? 'held' : 'expired';
}

/** A surprise that brought nothing leaves nothing to look back at. */
export const isWorthShowing = ({ prize, decision }: Surprise) =>
  !decision?.isPaid || !isEmpty(prize);
