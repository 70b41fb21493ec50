/*
 * Looks variants up in the cash and practice game lists, which hold parallel arrays: one place in
 * `sdkParams`, `values`, `maxDealsAllowed` and the rest belongs to one variant. `variantsOf`
 * flattens a list into variants that remember their place, and the lookups use that place to read
 * the other arrays. `getNextVariant` instead works on the arrays of one cash game and steps to the
 * following place. Anything that reorders or drops entries must do so in the parallel arrays
 * alike.
 */
import { isVariantFree } from '@/foundation/extraFreeVariants';
import {
  EXPRESS_TABS,
  REAL_GAME_TYPES_MAP,
  REAL_TO_PRACTICE_ADD_FACTOR,
} from '../../foundation/constants/gameTypes';
import type { GameListEntry, StakeOptions, VariantParams } from '../../lobby/gameLists';
import { GamePlayReduxStore } from '../storeHolder';

const state = () => GamePlayReduxStore.getInstance().getState();

type Games = Record<string, GameListEntry>;

export const getRealGamesFromState = (): Games => state().realGamesReducer.realGames?.games ?? {};
export const getPracticeGamesFromState = (): Games =>
  state().practiceGamesReducer.practiceGames?.games ?? {};
export const getRealGamesOrder = (): number[] => state().realGamesReducer.realGamesOrder;
export const getFreeVariantsData = () => ({
  freeVariantsData: state().freeVariantReducer.freeVariantsData,
});

type StakeField = 'pointValue' | 'entryFee';

/**
 * An entry that has `pointValue` is read by it, even if `entryFee` is there as well.
 */
const presentField = (_gameType: string, { options }: GameListEntry): StakeField =>
  options.pointValue ? 'pointValue' : 'entryFee';

/** Every variant of a list with its place in it. */
function variantsOf(games: Games, fieldOf: (gameType: string, entry: GameListEntry) => StakeField) {
  // Numeric keys are walked in ascending order, so lower game types and smaller player counts come
  // first. Games without an entry or without the chosen field add nothing.
  return Object.entries(games).flatMap(([gameType, entry]) => {
    if (!entry) return [];
    const field = fieldOf(gameType, entry);
    const stakes = entry.options[field];
    if (!stakes) return [];
    // An empty place is skipped, but `index` still counts it, so it keeps pointing at the right
    // place in the other arrays.
    return Object.entries(stakes.sdkParams ?? {}).flatMap(([playerCount, variants]) =>
      variants.flatMap((params, index) =>
        params ? [{ gameType, field, stakes, playerCount, index, params }] : [],
      ),
    );
  });
}

export interface VariantDetails {
  /** The list's id, as text. */
  gameId: string;
  /** The stake, under the name that its kind of game uses. */
  pointValue?: number;
  entryFee?: number;
  checkPermissions: unknown;
  onlinePlayersCount?: number;
  maxPlayers: string;
  wsUrl: string;
  /**
   * 0 if the list names no limit for the variant.
   */
  maxDealsAllowed: number;
  cashGame: boolean;
  variantId: number;
}

function findVariant(
  games: Games,
  variantId: number,
  cashGame: boolean,
): VariantDetails | undefined {
  // If a variant is listed more than once, the last place wins, whereas `getJoinGameProperties`
  // takes the first. The list's id is converted to a number first, so an id given as text matches
  // too.
  const found = variantsOf(games, presentField).findLast(
    ({ params }) => Number(params.variantId) === variantId,
  );
  if (!found) return undefined;
  const { gameType, field, stakes, playerCount, index, params } = found;
  // The stake goes in under the name of the field it was read from, so a game with point values
  // has no `entryFee` key. A missing array leaves its detail undefined instead of failing.
  return {
    gameId: gameType,
    [field]: stakes.values?.[playerCount]?.[index],
    checkPermissions: stakes.checkPermission?.[playerCount]?.[index],
    onlinePlayersCount: stakes.onlinePlayersCount?.[playerCount]?.[index],
    maxPlayers: playerCount,
    wsUrl: params.url,
    maxDealsAllowed: stakes.maxDealsAllowed?.[playerCount]?.[index] ?? 0,
    cashGame,
    variantId,
  };
}

/** What the lists say about a variant; cash games are searched first. */
export const getVariantDetails = (variantId?: number | null): VariantDetails | undefined =>
  variantId === undefined || variantId === null
    ? undefined
    : (findVariant(getRealGamesFromState(), variantId, true) ??
      findVariant(getPracticeGamesFromState(), variantId, false));

export interface JoinGameProperties {
  /** Players at a table, as text. */
  currentGameVariant: string;
  gameType: number;
  isPractice: boolean;
  isRapid?: boolean;
  isFreeVariant: boolean;
}

/** Where a variant is found in the lobby. Both lists have to be there to tell. */
export function getJoinGameProperties(variantId: number): JoinGameProperties | undefined {
  // Read without the fallback of `getRealGamesFromState`, because an empty object would hide that
  // a list hasn't come yet.
  const realGames = state().realGamesReducer.realGames?.games;
  const practiceGames = state().practiceGamesReducer.practiceGames?.games;
  if (!realGames || !practiceGames) return undefined;

  const find = (games: Games, isPractice: boolean) => {
    // A practice type is its cash type plus a fixed number. The field follows from the game type
    // here, so a Points game is searched by `pointValue` and any other by `entryFee`, whatever
    // else its entry holds.
    const points = REAL_GAME_TYPES_MAP.Points + (isPractice ? REAL_TO_PRACTICE_ADD_FACTOR : 0);
    const found = variantsOf(games, (gameType) =>
      gameType === `${points}` ? 'pointValue' : 'entryFee',
    ).find(({ params }) => params.variantId === variantId);
    return (
      found && {
        currentGameVariant: found.playerCount,
        gameType: Number.parseInt(found.gameType, 10),
        isPractice,
        isRapid: found.stakes.isRapidVariant?.[found.playerCount]?.[found.index],
      }
    );
  };
  // The cash list goes first, and the practice list is searched if the variant isn't there.
  const properties = find(realGames, false) ?? find(practiceGames, true);
  const isFreeVariant = isVariantFree(getFreeVariantsData().freeVariantsData, variantId);
  return properties && { ...properties, isFreeVariant };
}

interface Stakes {
  sdkParams: (VariantParams | null)[];
  values: number[];
}

/** Of a Deals list, the stakes with as many deals as the variant: one, or more. */
export function getNextDealsVariantData(
  values: readonly number[],
  maxDealsAllowed: readonly number[],
  sdkParams: Stakes['sdkParams'],
  variantId: number,
): Stakes {
  const isExpress = (index: number) => maxDealsAllowed[index] === EXPRESS_TABS.deal1;
  // A variant that isn't in the list has index -1 and so no limit, which puts it with the games of
  // more deals.
  const wanted = isExpress(sdkParams.findIndex((params) => params?.variantId === variantId));
  const isWanted = (_item: unknown, index: number) => isExpress(index) === wanted;
  // Both arrays are filtered by the same places, so they still match afterwards. With limits 1, 2,
  // 1, 2 for variants 11 to 14, asking for 11 leaves 11 and 13 with their two values.
  return { sdkParams: sdkParams.filter(isWanted), values: values.filter(isWanted) };
}

const stakesOf = ({ options }: GameListEntry): StakeOptions | undefined =>
  options.pointValue ?? options.entryFee;

/** The next higher stake of the same cash game. As in the lists, none whose price is unknown. */
export function getNextVariant(
  gameType: number | string,
  playerCount: number | string,
  variantId: number,
): { variantId: number; url: string; value: number } | undefined {
  // Makes text and number alike, since the comparison with the Deals type below is strict. Text
  // that holds no number becomes NaN, finds no entry and ends in undefined.
  const type = Number.parseInt(`${gameType}`, 10);
  const entry = getRealGamesFromState()[type];
  const stakes = entry && stakesOf(entry);
  const all: Stakes = {
    sdkParams: stakes?.sdkParams?.[playerCount] ?? [],
    values: stakes?.values?.[playerCount] ?? [],
  };
  // Deals lists mix games of one deal and of more, so the neighbour in the full list could be of
  // the other kind. They are narrowed before the search for the next place.
  const { sdkParams, values } =
    type === REAL_GAME_TYPES_MAP.Deals
      ? getNextDealsVariantData(
          all.values,
          stakes?.maxDealsAllowed?.[playerCount] ?? [],
          all.sdkParams,
          variantId,
        )
      : all;

  // Just the place after the variant is looked at, so the list has to rise by stake for this to be
  // the next higher one. For an unknown variant `next` stays undefined, although `values[0]` is
  // read.
  const index = sdkParams.findIndex((params) => params?.variantId === variantId);
  const next = index === -1 ? undefined : sdkParams[index + 1];
  const value = values[index + 1];
  // Rapid tables follow the highest stake, and begin low again.
  const isHigher = value != null && value > (values[index] ?? -1);
  // An unknown price of the current variant counts as -1, so that even a free game is higher. An
  // equal stake isn't offered.
  return next && isHigher ? { variantId: next.variantId, url: next.url, value } : undefined;
}
