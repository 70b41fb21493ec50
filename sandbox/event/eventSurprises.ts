import { type Paise, toPaise } from '@money';
import { giveOnce } from '../surprises/surprises';
import type { Account } from '../world/accounts';
import { dateOf, type Hours, hoursOn, weekdays } from '../world/days';
import { securingPrice } from '../world/instruments';
import { changeFor } from '../world/ledger';
import type { World } from '../world/world';
import { eventAt } from './calendar';

const { friday, saturday, sunday } = weekdays;

/** Each brings a spin, which is lost when its time is over. */
const spinTimes: readonly Hours[] = [
  { on: [friday], from: 20, lasts: 4, claim: 0 },
  { on: [saturday, sunday], from: 9, lasts: 15, claim: 0 },
];

const cardDays: Hours = { on: [saturday, sunday], from: 0, lasts: 24, claim: 0 };
/** Of these deposits of a day, the second brings a card if it is large enough. */
const rewardedDeposit = { number: 2, least: toPaise(500) };

/** Gives a player the spin of this hour. */
export function giveEventSpin(world: World, player: Account) {
  const now = world.clock.now();
  for (const hours of spinTimes) {
    const date = dateOf(now, hours);
    const { opensAt, endsAt } = hoursOn(date, hours);
    if (now < opensAt) continue;
    const reference = `event spin of day ${date}`;
    giveOnce(world, player, 'wheel', { reference, isOfEvent: true, opensAt, endsAt });
  }
}

export function rewardEventDeposit(world: World, player: Account, amount: Paise) {
  const now = world.clock.now();
  const date = dateOf(now, cardDays);
  const { opensAt } = hoursOn(date, cardDays);
  const deposits = world.ledger
    .bookingsOf(player.userId)
    .filter(({ about, at }) => about?.kind === 'deposit' && at >= opensAt)
    .filter((booking) => changeFor(player.userId, booking, ['deposits']) > securingPrice);
  const isRewarded =
    now >= opensAt && deposits.length === rewardedDeposit.number && amount >= rewardedDeposit.least;
  if (!isRewarded) return;
  const reference = `event card of day ${date}`;
  const { endsAt } = eventAt(now);
  giveOnce(world, player, 'scratchCard', { reference, isOfEvent: true, endsAt });
}
