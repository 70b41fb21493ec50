/** What the kinds of rummy charge for. */
export interface PointRules {
  /** For dropping before the first card was picked, and later. */
  firstDrop: number;
  laterDrop: number;
  /** The most that one deal can cost; a wrong declaration costs it in full. */
  limit: number;
  /** The score that ends a pool game for its player. */
  eliminatedAt?: number;
}

export const POINT_RULES = {
  points: { firstDrop: 20, laterDrop: 40, limit: 80 },
  deals: { firstDrop: 20, laterDrop: 40, limit: 80 },
  pool61: { firstDrop: 15, laterDrop: 30, limit: 60, eliminatedAt: 61 },
  pool101: { firstDrop: 20, laterDrop: 40, limit: 80, eliminatedAt: 101 },
  pool201: { firstDrop: 25, laterDrop: 50, limit: 80, eliminatedAt: 201 },
} as const satisfies Record<string, PointRules>;

export type Game = keyof typeof POINT_RULES;

/** A player who lost with a complete hand was not fast enough, which costs this much. */
const LEAST_LOSS = 2;

export function pointsOfLoser(handPoints: number, rules: PointRules): number {
  return Math.min(Math.max(handPoints, LEAST_LOSS), rules.limit);
}
