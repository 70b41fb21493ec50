import { GAME_TYPES_IDENTIFIER } from '@gameplay-sdk';
import { toPaise, toRupees } from '@money';
import { POINTS_TO_MONEY_NEEDED_CONVERSION_FACTOR } from '@/constants/limits';
import type { RootState } from '@/store';

type GameList = NonNullable<RootState['realGamesReducer']['realGames']>;
export type GameListEntry = NonNullable<GameList['games']>[string];

export interface Stake {
  variantId: number;
  /** Rupees or chips: the value of a point, or the entry fee. */
  value: number;
  /** What a player must have to take a seat. */
  needed: number;
  online: number;
  deals?: number;
  isRapid: boolean;
}

/**
 * The stakes of a game for one number of players, in the server's order, but for those that no game
 * server offers right now.
 */
export function stakesOf({ options }: GameListEntry, players: string): Stake[] {
  const stakes = options.pointValue ?? options.entryFee;
  const factor = options.pointValue ? POINTS_TO_MONEY_NEEDED_CONVERSION_FACTOR : 1;
  return (stakes?.values[players] ?? []).flatMap((value, i) => {
    const variantId = stakes?.sdkParams?.[players]?.[i]?.variantId;
    if (variantId === undefined) return [];
    return {
      variantId,
      value: Number(value),
      needed: toRupees(toPaise(Number(value)) * factor),
      online: stakes?.onlinePlayersCount?.[players]?.[i] ?? 0,
      deals: stakes?.maxDealsAllowed?.[players]?.[i],
      isRapid: !!stakes?.isRapidVariant?.[players]?.[i],
    };
  });
}

export const playerCountsOf = (entry: GameListEntry | undefined): readonly string[] =>
  entry?.options.playersPerTable.values ?? [];

export const isDeals = (gameType: number): boolean => gameType === GAME_TYPES_IDENTIFIER.Deals;
