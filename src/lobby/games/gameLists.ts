/** By player count a list with one element for each stake. */
export type ByPlayers<Element> = Readonly<Record<string, readonly Element[] | undefined>>;

export interface Stakes {
  readonly values: ByPlayers<number>;
  readonly onlinePlayersCount?: ByPlayers<number>;
  readonly sdkParams?: ByPlayers<{ variantId: number } | null>;
}

export interface GameEntry {
  /** Points games have point values, all others entry fees. */
  readonly options: { readonly pointValue?: Stakes; readonly entryFee?: Stakes };
}

interface GameList {
  readonly games?: Readonly<Record<string, GameEntry>>;
}

/**
 * Gives the length of the longest list over all games and player counts. Lists of 3, 5 and 2
 * stakes give 5, and the 0 keeps an empty set of games from yielding minus infinity.
 */
const mostStakes = ({ games }: GameList): number => {
  const lists = Object.values(games ?? {}).flatMap(({ options }) =>
    Object.values((options.pointValue ?? options.entryFee)?.values ?? {}),
  );
  return Math.max(0, ...lists.map((list) => list?.length ?? 0));
};

/**
 * Leaves room for the longest real and the longest practice list together. With 3 and 2 stakes, a
 * row height of 80, divisor 2 and addend 10, that is 5 times 50, or 250. Until both have games the
 * height is 0.
 */
export const getGameItemsViewHeight = (
  realGames: GameList | null | undefined,
  practiceGames: GameList | null | undefined,
  rowHeight: number,
  divisor: number,
  addend: number,
): number =>
  realGames?.games && practiceGames?.games
    ? (mostStakes(realGames) + mostStakes(practiceGames)) * (rowHeight / divisor + addend)
    : 0;
