import { dateOf, type Hours, hoursOn, weekdays } from '../world/days';
import type { World } from '../world/world';

/** From Friday evening until Sunday is over. Its winners are celebrated for two days more. */
export const weekend: Hours = { on: [weekdays.friday], from: 20, lasts: 52, claim: 48 };

type Phase = 'preLive' | 'live' | 'postLive';

/** The weekend that runs or is celebrated, or else the next one. */
export function eventAt(moment: number) {
  const date = dateOf(moment, weekend);
  const { opensAt, endsAt, claimUntil: celebratedUntil } = hoursOn(date, weekend);
  return { date, opensAt, endsAt, celebratedUntil };
}

function phaseAt(moment: number): Phase {
  const { opensAt, endsAt } = eventAt(moment);
  if (moment < opensAt) return 'preLive';
  return moment < endsAt ? 'live' : 'postLive';
}

/** There is no event in the practice app, nor while a tester says so. */
const stateAt = ({ flavour, configuration }: World, moment: number): string =>
  configuration.event.wowState || (flavour === 'practice' ? 'noWow' : phaseAt(moment));

/** Whether the event runs, or ran a while ago. */
export const isEventLive = (world: World, ago = 0): boolean =>
  stateAt(world, world.clock.now() - ago) === 'live';

/** The last weekend that is over. */
export function lastEvent(now: number) {
  const { date, endsAt } = eventAt(now);
  return hoursOn(endsAt <= now ? date : date - 7, weekend);
}

export function nextStart(now: number): number {
  const { celebratedUntil, opensAt } = eventAt(now);
  return opensAt > now ? opensAt : eventAt(celebratedUntil).opensAt;
}

export function describeEvent(world: World) {
  const now = world.clock.now();
  const { opensAt, endsAt, celebratedUntil } = eventAt(now);
  const phaseEnds = { preLive: opensAt, live: endsAt, postLive: celebratedUntil };
  const phase = phaseAt(now);
  return {
    wowState: stateAt(world, now),
    startDateTimestamp: opensAt,
    endDateTimestamp: endsAt,
    postLiveHoursTimestamp: celebratedUntil,
    expiryTime: phaseEnds[phase] - now,
    meta: {
      ...world.configuration.event.meta,
      nextLiveStartTime: new Date(nextStart(now)).toISOString(),
    },
  };
}
