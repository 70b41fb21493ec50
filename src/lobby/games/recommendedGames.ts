/*
 * Reduces the cash games to the stakes recommended to a player. For each kind of game the parallel
 * lists of its stakes are cut by variant id, and the table sizes that still have a stake are noted
 * together with their online players. The result can then be flattened into one element for each
 * game and table size, ready for display. The recommendations themselves come from a fixed list in
 * development and from remote configuration in production.
 */
import { GAME_TYPES_IDENTIFIER } from '@gameplay-sdk';
import type { RecommendedGame } from '@/core/records/user';
import { readRemoteJson } from '@/core/remoteConfig';
import type { ByPlayers, GameEntry, Stakes } from './gameLists';

/**
 * Undefined is allowed so that a stake without parameters can be looked up as it is. The set is
 * filled with the recommended ids, so such a stake is not found and drops out.
 */
type Variants = ReadonlySet<number | undefined>;

/**
 * These numbers are the keys under which the lists stand in the games record.
 */
const cashLists = { points: 1001, pool101: 1002, pool201: 1003, deals: 1004, pool61: 1005 };

/**
 * Tables of other sizes are neither offered nor counted, and the order here is the order in the
 * result.
 */
const playerCounts = ['2', '6'];

/** Every list is cut alike, so that a stake keeps its own badge, label and online count. */
function keepStakes(stakes: Stakes, wanted: Variants): Stakes {
  const cut = (lists: ByPlayers<unknown>) =>
    Object.entries(lists).map(([players, list]) => {
      const params = stakes.sdkParams?.[players];
      // Goes by position: with ids 22, 21, 23 and 21 wanted, index 1 stays in every list. Where a
      // player count has no parameters at all, there is nothing to judge by and everything stays.
      const isKept = (_: unknown, i: number) => !params || wanted.has(params[i]?.variantId);
      return [players, list?.filter(isKept)] as const;
    });
  // Player counts without a stake are removed from the values alone. That lets recommend test for
  // a table size by its mere presence, since an empty list would count as true.
  const kept = Object.entries(stakes).map(([name, lists]) => [
    name,
    Object.fromEntries(cut(lists).filter(([, list]) => name !== 'values' || list?.length)),
  ]);
  return Object.fromEntries(kept);
}

function recommend<Entry extends GameEntry>(
  entry: Entry | undefined,
  field: 'pointValue' | 'entryFee',
  wanted: Variants,
): { game?: Entry; variants: string[]; online: number } {
  const all = entry?.options[field];
  // Without prices the entry is passed on uncut, but with no variants, so listsOf makes nothing of
  // it.
  if (!entry || !all) return { game: entry, variants: [], online: 0 };
  const stakes = keepStakes(all, wanted);
  const variants = playerCounts.filter((players) => stakes.values?.[players]);
  // Counts after the cut, so players at stakes that are not recommended are left out.
  const online = variants
    .flatMap((players) => stakes.onlinePlayersCount?.[players] ?? [])
    .reduce((sum, count) => sum + count, 0);
  // Builds new objects around the cut stakes, so the entry that was passed in keeps its full
  // lists.
  return {
    game: { ...entry, options: { ...entry.options, [field]: stakes } },
    variants,
    online,
  };
}

/** Cuts the cash games down to the recommended variants and counts the players at them. */
export function filterGamesByVariant<Entry extends GameEntry>(
  games: Readonly<Record<string, Entry>> | null | undefined,
  recommended: readonly Pick<RecommendedGame, 'variantId'>[],
) {
  // Before the games have come the result is empty, without even a total, so callers must expect
  // each field to be missing.
  if (!games) return {};
  const wanted = new Set<number | undefined>(recommended.map(({ variantId }) => variantId));
  // Points games are priced by point value, and the other four kinds by entry fee.
  const points = recommend(games[cashLists.points], 'pointValue', wanted);
  const pool101 = recommend(games[cashLists.pool101], 'entryFee', wanted);
  const pool61 = recommend(games[cashLists.pool61], 'entryFee', wanted);
  const pool201 = recommend(games[cashLists.pool201], 'entryFee', wanted);
  const deals = recommend(games[cashLists.deals], 'entryFee', wanted);
  return {
    currentPointsGame: points.game,
    currentPool101Game: pool101.game,
    currentPool61Game: pool61.game,
    currentPool201Game: pool201.game,
    currentDealsGame: deals.game,
    pointsVariants: points.variants,
    pool101Variants: pool101.variants,
    pool61Variants: pool61.variants,
    pool201Variants: pool201.variants,
    dealsVariants: deals.variants,
    totalPlayers: points.online + pool101.online + pool61.online + pool201.online + deals.online,
  };
}

export interface GamesForSome<Entry> {
  entry: Entry;
  gameType: number;
  players: string;
}

/** The kinds of rummy that have kept a stake, once for each size of their tables. */
export function listsOf<Entry extends GameEntry>(
  found: ReturnType<typeof filterGamesByVariant<Entry>>,
): GamesForSome<Entry>[] {
  const { Points, Pool101, Pool61, Pool201, Deals } = GAME_TYPES_IDENTIFIER;
  const byType = [
    [Points, found.currentPointsGame, found.pointsVariants],
    [Pool101, found.currentPool101Game, found.pool101Variants],
    [Pool61, found.currentPool61Game, found.pool61Variants],
    [Pool201, found.currentPool201Game, found.pool201Variants],
    [Deals, found.currentDealsGame, found.dealsVariants],
  ] as const;
  // A Points game with variants 2 and 6 gives two elements that share one entry. A kind without an
  // entry, or with no variants left, gives none.
  return byType.flatMap(([gameType, entry, variants]) =>
    entry ? (variants ?? []).map((players) => ({ entry, gameType, players })) : [],
  );
}

const developmentGames: readonly RecommendedGame[] = [
  { variantId: 21, rank: 1, maxPlayers: 2, label: '', pointsValue: 0.25, entryFee: 0 },
  { variantId: 30, rank: 2, maxPlayers: 6, label: '', pointsValue: 0.25, entryFee: 0 },
  { variantId: 50, rank: 3, maxPlayers: 2, label: '', pointsValue: 0, entryFee: 0.25 },
  { variantId: 20, rank: 4, maxPlayers: 6, label: '', pointsValue: 0, entryFee: 25 },
  { variantId: 202, rank: 5, maxPlayers: 6, label: '', pointsValue: 0, entryFee: 5 },
];

/**
 * Any other environment gets undefined, which is not the same as an empty list, so the caller has
 * to handle it.
 */
export function getGamelistFromEnv(environment: string): readonly RecommendedGame[] | undefined {
  if (environment === 'development') return developmentGames;
  if (environment === 'production') return readRemoteJson('recommended_games_variants');
  return undefined;
}
