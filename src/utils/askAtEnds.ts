import { quietly } from '@/foundation/http/followRequest';
import { serverNow } from '@/foundation/serverClock';
import { sleep } from './callbacks';

const GAPS_MS = [0, 2000, 5000, 15_000, 45_000];
const JUST_NOW_MS = 60_000;

/**
 * For what a server changes at an end, such as the state of a quest. What this gives back is called at
 * the end: it asks, and with growing gaps a few times more while nothing has changed. Each end is seen
 * to once, however many countdowns lead to it and however often they are drawn anew. Of one long past,
 * as after a sleep, the first answer tells all there is to know.
 */
export function askAtEnds(
  ask: () => Promise<unknown>,
  hasChanged: (end: number) => boolean,
): (end: number) => Promise<void> {
  const seen = new Set<number>();
  return async (end) => {
    if (seen.has(end)) return;
    seen.add(end);
    const isLongPast = serverNow() - end > JUST_NOW_MS;
    for (const gap of GAPS_MS) {
      await sleep(gap);
      if (hasChanged(end)) return;
      const isAnswered = await quietly(ask).then(
        () => true,
        () => false,
      );
      // A phone that wakes up is still without a line for a moment.
      if (isLongPast && isAnswered) return;
    }
  };
}
