import { entriesOf } from '@/foundation/entriesOf';
import {
  type GameTypeNumber,
  PRACTICE_GAME_TYPES,
  REAL_GAME_TYPES,
  TABLE_TYPE,
} from '../foundation/constants/gameTypes';

/** One element for each stake of a game type, by the number of players at a table ("2" or "6"). */
type ByStake<Value> = Record<string, Value[]>;

export interface VariantParams {
  variantId: number;
  /** The game server of the variant. */
  url: string;
  valueProp?: unknown;
}

interface StakeLabel {
  text: string;
  color: string;
  /** In units where the label is 42 high. */
  width?: number;
}

/** The stakes of a game type. Element i of every list belongs to the same stake. */
export interface StakeOptions {
  /** Value of a point, or entry fee. */
  values: ByStake<number>;
  onlinePlayersCount: ByStake<number>;
  checkPermission: ByStake<unknown>;
  badges: ByStake<string>;
  priorityBadges?: ByStake<string>;
  label?: ByStake<StakeLabel | null>;
  /** Null while no game server offers the stake. */
  sdkParams: ByStake<VariantParams | null>;
  maxDealsAllowed?: ByStake<number>;
  isRapidVariant?: ByStake<boolean>;
  wsUrls?: unknown;
}

export interface GameListEntry {
  displayName: string;
  onlinePlayersCount: number;
  options: {
    /** Points; every other game has `entryFee`. */
    pointValue?: StakeOptions;
    entryFee?: StakeOptions;
    playersPerTable: { values: string[]; selectedIndex: number };
  };
}

export interface PrivateGameListEntry {
  displayName: string;
  variants: {
    variantId: number;
    maxPlayers: number;
    maxDealsAllowed: number;
    joiningFee: number;
    pointDenom: number;
    badge?: { badgeType: string; badgeText: string };
  }[];
}

/** A private table, as whoever knows its code may see it. */
export interface PrivateTableInfo {
  tableId: number | string;
  tableToken: string;
  wssUrl: string;
  winType: number;
  variantType: number;
  joiningFee: number;
  pointDenom: number;
  maxPlayers: number;
  hostName: string;
}

export interface GameList<Entry = GameListEntry> {
  /** By game type. */
  games?: Record<string, Entry>;
  order?: string[];
}

export interface JoinedGameEntry {
  gameId: number | string;
  shortName: string;
  entryFee: number;
  pointValue: number;
  /** The game server, twice: readers differ. */
  wsUrl: string;
  sdkParams: { url: string };
  tableType: string;
  tournamentId?: number;
  entryFeeType?: number;
  entryFeeString?: string;
  isRapidVariant?: boolean;
  isExpressDeal?: boolean;
}
/** By table id. */
export type JoinedGames = Record<string, JoinedGameEntry>;

export const mapValues = <Value, Result>(
  record: Record<string, Value>,
  change: (value: Value) => Result,
): Record<string, Result> =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, change(value)]));

export const practiceGamesOrderInNumber = ({ order }: Pick<GameList, 'order'> = {}): number[] =>
  entriesOf(order).map((gameType) => Number.parseInt(gameType, 10));

/** "1" is no game type, yet real lists may name it. */
export const realGamesOrderInNumber = ({ order }: Pick<GameList, 'order'> = {}): number[] =>
  practiceGamesOrderInNumber({ order: order?.filter((gameType) => gameType !== '1') });

/** Skips a game that came without its stakes: the others can be played. */
export const withStakes = ({ games, ...list }: GameList): GameList => ({
  ...list,
  ...(games && {
    games: Object.fromEntries(Object.entries(games).filter(([, entry]) => entry?.options)),
  }),
});

const extractGames =
  (gameTypes: readonly number[]) =>
  (list: GameList = {}): Record<string, GameListEntry> => {
    const { games = {} } = withStakes(list);
    return Object.fromEntries(
      gameTypes.flatMap((gameType) => (games[gameType] ? [[gameType, games[gameType]]] : [])),
    );
  };

// One frame of the lobby feed holds cash and practice games together.
export const extractRealGamesFromWSData = extractGames(REAL_GAME_TYPES);
export const extractPracticeGamesFromWSData = extractGames(PRACTICE_GAME_TYPES);

const withoutServer = ({ valueProp, url, ...rest }: VariantParams) => rest;

function withoutServers({ wsUrls, ...stakes }: StakeOptions) {
  return {
    ...stakes,
    ...(stakes.sdkParams && {
      sdkParams: mapValues(stakes.sdkParams, (params) =>
        params.map((variant) => variant && withoutServer(variant)),
      ),
    }),
  };
}

/** A game as the host may see it: stakes, counts and marks, but no game server. */
function toHostEntry(entry: GameListEntry) {
  const { pointValue, entryFee } = entry.options;
  if (!pointValue && !entryFee) return entry;
  const trimmed = pointValue
    ? { pointValue: withoutServers(pointValue) }
    : entryFee && { entryFee: withoutServers(entryFee) };
  return { ...entry, options: { ...entry.options, ...trimmed } };
}

export const getTransformedRealGamesData = ({
  realGames,
  realGamesOrder,
}: {
  realGames?: GameList | null;
  realGamesOrder: number[];
}) => ({ games: mapValues(realGames?.games ?? {}, toHostEntry), realGamesOrder });

export const getTransformedPracticeGamesData = ({
  practiceGames,
  practiceGamesOrder,
}: {
  practiceGames?: GameList | null;
  practiceGamesOrder: number[];
}) => ({ games: mapValues(practiceGames?.games ?? {}, toHostEntry), practiceGamesOrder });

export const getTransformedJoinedGamesData = ({ games }: { games?: JoinedGames | null }) => ({
  games: mapValues(games ?? {}, ({ wsUrl, sdkParams, ...rest }) => rest),
});

/** The game behind a list's id, whatever it is played for: 1004, 2004 and 4004 are all Deals. */
export const getNormalisedGameType = (listId: number) => (listId % 10) as GameTypeNumber;

export const sortRealGamesByOrder = ({ games = {}, order = [] }: GameList) =>
  order.flatMap((gameType) => {
    const entry = games[gameType];
    return entry ? [{ ...entry, _gameItemKey: `${gameType}` }] : [];
  });

export const getTotalOnlinePlayers = ({ games = {} }: GameList): number =>
  Object.values(games).reduce((sum, { onlinePlayersCount = 0 }) => sum + onlinePlayersCount, 0);

export const getNumberOfJoinedPrivateGames = (joinedGames?: JoinedGames | null): number =>
  entriesOf(Object.values(joinedGames ?? {})).filter(
    ({ tableType }) => tableType === TABLE_TYPE.PRIVATE,
  ).length;
