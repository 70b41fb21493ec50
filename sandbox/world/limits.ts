import type { Clock } from './clock';

/** Counts how often something was asked for, and says when it is too often. */
export function createLimits(clock: Clock) {
  const times = new Map<string, number[]>();

  function recentTimes(what: string, withinMs: number): number[] {
    const since = clock.now() - withinMs;
    const recent = (times.get(what) ?? []).filter((at) => at > since);
    times.set(what, recent);
    return recent;
  }

  return {
    /** Counts this time, unless it is one too many. */
    allows(what: string, most: number, withinMs: number): boolean {
      const recent = recentTimes(what, withinMs);
      if (recent.length >= most) return false;
      recent.push(clock.now());
      return true;
    },

    /** Counts nothing. */
    isReached: (what: string, most: number, withinMs: number): boolean =>
      recentTimes(what, withinMs).length >= most,
  };
}
