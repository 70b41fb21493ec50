import type { Clock } from './clock';

/** Counts how often something was asked for, and says when it is too often. */
export function createLimits(clock: Clock) {
  const times = new Map<string, number[]>();

  return {
    allows(what: string, most: number, withinMs: number): boolean {
      const since = clock.now() - withinMs;
      const recent = (times.get(what) ?? []).filter((at) => at > since);
      times.set(what, recent);
      if (recent.length >= most) return false;
      recent.push(clock.now());
      return true;
    },
  };
}
