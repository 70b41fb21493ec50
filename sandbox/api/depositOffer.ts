import type { Account } from '../world/accounts';
import { hour, minute } from '../world/clock';
import { dateOf, hoursOn, wholeDay } from '../world/days';
import { keep, type World } from '../world/world';

/** Whoever has just seen a bonus can still buy it. */
export const patience = 30 * minute;

/** Early ends of a day's offer, for all players and for single ones. */
const earlyEndsIn = keep(() => new Map<string, number>());

const today = (world: World) => dateOf(world.clock.now(), wholeDay);
const keyOf = (world: World, player?: Account) => `${today(world)} ${player?.userId ?? 'all'}`;

/** A bonus on deposits runs from midnight to midnight, unless it is ended early. */
export function depositOfferEndsAt(world: World, player: Account): number {
  const ends = earlyEndsIn(world);
  return Math.min(
    hoursOn(today(world), wholeDay).endsAt,
    ends.get(keyOf(world)) ?? Infinity,
    ends.get(keyOf(world, player)) ?? Infinity,
  );
}

export const hasDepositOffer = (world: World, player: Account): boolean =>
  world.clock.now() < depositOfferEndsAt(world, player);

export const canStillBuyOffer = (world: World, player: Account): boolean =>
  world.clock.now() < depositOfferEndsAt(world, player) + patience;

/** Until midnight there is no offer on deposits. */
export const endDepositOffer = (world: World) =>
  earlyEndsIn(world).set(keyOf(world), world.clock.now());

interface Trial {
  ulmarcExperiments?: { addCashUrgencyExperiment?: { value?: unknown } };
  addCashUrgencyConfig?: { addCashCount: number; offerDurationInHours: number };
}

/** In the trial the offer lasts a few hours from when the player first sees the day's banners. */
export function startTrialOffer(world: World, player: Account) {
  const config: object = { ...world.configuration.app, ...player.appConfig };
  const { ulmarcExperiments, addCashUrgencyConfig } = config as Trial;
  const { addCashCount = 0, offerDurationInHours = 2 } = addCashUrgencyConfig ?? {};
  const takesPart = ulmarcExperiments?.addCashUrgencyExperiment?.value === 'TEST_A';
  const key = keyOf(world, player);
  if (!takesPart || player.depositCount > addCashCount || earlyEndsIn(world).has(key)) return;
  earlyEndsIn(world).set(key, world.clock.now() + offerDurationInHours * hour);
}

/** Whether the trial's offer runs for a player. */
export const hasShortOffer = (world: World, player: Account): boolean =>
  earlyEndsIn(world).has(keyOf(world, player)) && hasDepositOffer(world, player);
