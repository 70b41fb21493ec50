import type { GameListEntry } from '../../lobby/gameLists';

export interface Stake {
  variantId: number;
  /** Value of a point, or entry fee. */
  value: number;
  playerCount: string;
  isPractice: boolean;
  isRapid: boolean;
  /** Of Deals games. */
  deals: number;
}

/** What a game type can be played for: the fewest players first, then as the server orders them. */
export function stakesOf(entry: GameListEntry | undefined, isPractice: boolean): Stake[] {
  const stakes = entry?.options.pointValue ?? entry?.options.entryFee;
  return Object.entries(stakes?.sdkParams ?? {}).flatMap(([playerCount, variants]) =>
    variants.flatMap((variant, at) => {
      const value = stakes?.values[playerCount]?.[at];
      if (!variant || value === undefined) return [];
      return [
        {
          variantId: variant.variantId,
          value,
          playerCount,
          isPractice,
          isRapid: stakes?.isRapidVariant?.[playerCount]?.[at] ?? false,
          deals: stakes?.maxDealsAllowed?.[playerCount]?.[at] ?? 0,
        },
      ];
    }),
  );
}
