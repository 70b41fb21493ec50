/*
 * Checks when a player sees the banners for earned rewards, for the weekly event and for the short
 * offer of a trial. The tests share one world and one player and move its clock instead of
 * waiting, so each begins at the time and with the played games that the one before has left.
 */
import { nextStart } from '../event/calendar';
import { hour, timeText } from '../world/clock';
import { notePlayedGame } from '../world/playedGames';
import { findVariant, type Variant } from '../world/variants';
import { createWorld } from '../world/world';
import { bannersFor } from './banners';
import { startTrialOffer } from './depositOffer';

const [poolForSix, pointsAt2] = [46, 82];
const links = { earnMoney: 26, event: 41 };

const world = createWorld({ port: 0, flavour: 'cash' });
const player = world.accounts.open('9000000001', { depositCount: 1 });
/**
 * The hours in the table count from 20 hours before the event's next start: 18 is two hours before
 * it, and 24 + 17 is 21 hours after it.
 */
const friday = nextStart(world.clock.now()) - 20 * hour;
/**
 * The clock moves by a distance, so the present time is taken off the target.
 */
const goTo = (hours: number) => world.clock.move(friday + hours * hour - world.clock.now());
afterAll(() => world.clock.stop());

test.each([
  ['Pool evening', 18, poolForSix, 21.5, 24, links.earnMoney],
  ['RuvaRozo Hour', 24 + 13, pointsAt2, 24 + 17, 24 + 18.5, links.event],
])('the reward of "%s" has a banner for as long as it can be claimed', (...row) => {
  const [title, playedAt, variantId, now, end, ctaLink] = row;
  goTo(playedAt);
  // Plays two games one after the other, each a tenth of an hour long.
  for (const gameId of [1, 2]) {
    const startedAt = world.clock.now();
    world.clock.move(hour / 10);
    notePlayedGame(world, {
      gameId,
      tableId: 1,
      variant: findVariant(variantId) as Variant,
      startedAt,
      endedAt: world.clock.now(),
      results: new Map([[player.userId, 0]]),
      deals: [],
    });
  }
  goTo(now);
  // The expected end is the last moment for claiming the reward.
  const data = expect.objectContaining({ endTime: timeText(friday + end * hour) });
  expect(bannersFor(world, player, [])).toContainEqual(
    expect.objectContaining({
      title,
      ctaLink,
      customizationInfo: expect.objectContaining({ data }),
    }),
  );
});

test.each([
  ['preLive', true],
  ['live', true],
  ['postLive', true],
  ['noWow', false],
])('in the state "%s" a banner leads to the event: %s', (wowState, isThere) => {
  world.configuration.event.wowState = wowState;
  const banners = bannersFor(world, player, []).filter(({ title }) => /^every week/i.test(title));
  expect(banners.map(({ ctaLink }) => ctaLink)).toEqual(isThere ? [links.event] : []);
});

test('the short offer of the trial has a banner until it ends', () => {
  const count = () =>
    bannersFor(world, player, []).filter(({ title }) => /^add/i.test(title)).length;
  player.appConfig = {
    ulmarcExperiments: { addCashUrgencyExperiment: { value: 'TEST_A' } },
    addCashUrgencyConfig: { addCashCount: 1, offerDurationInHours: 2 },
  };
  const before = count();
  startTrialOffer(world, player);
  const during = count();
  // Moves exactly to the end of the two hours, where the offer must already be gone.
  world.clock.move(2 * hour);
  expect([before, during, count()]).toEqual([0, 1, 0]);
});
