/*
 * Reads single values out of the store for callers without hooks. Each getter goes through
 * `state()`, which asks `heldStore()` and imports only a type from the store's own module, so
 * `holdStore` must have run first. `RootState` names the slices of the lobby and the SDK from the
 * start, but until `addGameSlices` has run they are undefined, and reading a field of one throws.
 * Some getters hand out the held object itself, which must not be changed, and others a fresh
 * shallow copy.
 */
import { AppFlavor } from '@/constants/appIdentity';
import { EXPERIMENT_GROUPS } from '@/constants/serverCodes';
import { heldStore } from '@/core/storeHolder';
import { isVariantFree } from '@/foundation/extraFreeVariants';
import { buildConfig } from '@/platform/build';
import type { RootState } from '.';

// For code that is not a screen. Each call reads the store as it is now; a value may be old after the
// next action, so ask again rather than keep it.

const state = () => heldStore().getState() as RootState;

export const getAppConfigFromStore = () => state().appConfigReducer.appConfig;

/**
 * The copy is a new object on each call, so comparing two results with `===` says nothing. Records
 * inside it are still those of the store.
 */
export const getAppLocationConfigFromStore = () => ({
  ...state().appLocationConfigReducer.appLocationConfigData,
});

export const getEnablePlayerProfile = () => getAppConfigFromStore().enablePlayerProfile;

export const getTournamentComplianceDetailsEnableFlag = () =>
  getAppConfigFromStore().tournamentComplianceDetailsEnabled;

export const getAppKycConfigReducer = () => state().appKycConfigReducer.appKycConfig;

/**
 * Spreading null gives `{}`, so before the states are known a caller reads undefined fields
 * instead of failing on null.
 */
export const getGeoStatesData = () => ({ ...state().geoStatesDataReducer.geoStatesData });

/** The whole slice: the player's record is its `userSummary`. */
export const getUserSummaryFromState = () => state().userSummaryReducer;

/**
 * A config without this experiment gives undefined here, which counts as not being in the group.
 */
const isInHofExperiment = () =>
  getAppConfigFromStore().ulmarcExperiments?.VQ_hofExperiment?.value === EXPERIMENT_GROUPS.testA;

/** Players with deposits see the hall of fame, if they are in its experiment or follow a link to it. */
export const getIsHallOfFameOffered = (isInvited = false): boolean =>
  buildConfig.FLAVOR === AppFlavor.cash &&
  (isInvited || isInHofExperiment()) &&
  getUserSummaryFromState().userSummary.realChips?.addCashCount > 0;

export const getIsInGameplay = () => state().managedSessionReducer.isInGameplay;

export const getLobbyDataFromState = () => state().lobbyReducer;

export const getLobbyBannersFromState = () => state().lobbyBannersReducer.lobbyBannersData;

export const getPreferncesFromState = () => state().preferencesReducer.preferencesMap;

/**
 * The data may be missing until the list has come, which is why the getters below use `?.` on it.
 */
const getPaymentMethodList = () => state().paymentReducer.juspayList.list.data;

export const getJuspayListCardsFromStore = () => getPaymentMethodList()?.cards;

export const getCustomerId = () => getPaymentMethodList()?.customerId;

export const getFetchUserStatementDataFromStore = () =>
  state().fetchUserStatementsReducer.fetchUserStatementsData;

export const getFetchUserStatementErrors = () =>
  state().fetchUserStatementsReducer.fetchUserStatementsErrors;

export const getKycLottieFromState = () => state().kycLottieReducer.kycLottie;

export const getKycReducerFromState = () => state().userKYCReducer.getUserKYCResult;

export const getKycUIReducerFromState = () => state().userKYCUIReducer;

export const getAddressVerificationReducer = () => state().addressVerificationReducer;

export const getVoterIdDetails = () => ({
  ...getAddressVerificationReducer().userAddressVerificationExtractDetails,
});

export const getWowStateDataFromStore = () => state().wowStateReducer.wowState;

export const getBonusHourQuestsFromStore = () =>
  state().bonusHourUserQuestsReducer.userQuestsData.quests ?? [];

/** Epoch milliseconds; 0 for a leaderboard that was not claimed on this phone. */
export const getGameplayLeaderBoardClaimTime = (leaderboardId: number) =>
  state().gamePlayLeaderboardReducer.gamePlayLeaderboardClaimTimes[leaderboardId] ?? 0;

export const getAllTournamentsFromStore = () => state().tournamentReducer.tournamentsData;

/**
 * Turns an unknown id into null, so callers have one value to test for.
 */
export const getTournamentObjectFromState = (tournamentId: number) =>
  getAllTournamentsFromStore()[tournamentId] ?? null;

/**
 * Joins two slices: the lobby holds the key of the chosen filter, the tournaments hold the filters
 * themselves.
 */
export const getCurrentTournamentFilter = () =>
  state().tournamentReducer.tournamentsAvailableFilters[
    getLobbyDataFromState().currentTournamentFilter
  ];

export const getRealGamesOrder = () => state().realGamesReducer.realGamesOrder;

/**
 * Counts the game types, which are the keys of `games`, and not the variants inside them; 0 while
 * there is no list.
 */
export const getRealGamesNumber = () =>
  Object.keys(state().realGamesReducer.realGames?.games ?? {}).length;

/** One table id for each table that the player sits at. */
export const getJoinedGamesList = () => Object.keys(state().joinedGamesReducer.joinedGames ?? {});

export const getCurrentStateOfTable = (tableId: number) =>
  state().gamePlayReducer.tables[tableId]?.currentState ?? null;

export const getCurrentTableCommonDetails = () => {
  // Both come from one read of the state, so the id and the tables belong together.
  const { tables, currentTableId } = state().gamePlayReducer;
  // Gives `{}` when the current id has no table.
  return { ...tables[currentTableId]?.common };
};

export const getGameplayRoomReducerProperties = () => ({
  isDoubleWindowVisible: state().gamePlayRoomReducer.doubleWindow.isValid,
});

export const getFreeVariantsData = () => ({
  freeVariantsData: state().freeVariantReducer.freeVariantsData,
});

export interface JoinGameProperties {
  /** Player count, as text. */
  currentGameVariant: string;
  /**
   * The key of the game in the lists, turned into a number.
   */
  gameType: number;
  isPractice: boolean;
  /**
   * Undefined where the list has no flag for this stake.
   */
  isRapid: boolean | undefined;
  isFreeVariant: boolean;
}

type Games = NonNullable<NonNullable<RootState['realGamesReducer']['realGames']>['games']>;

/**
 * Walks from game type to player count to stake and stops at the first match. With game '2',
 * players '6', variants `[null, { variantId: 7 }]` and rapid flags `[false, true]`, id 7 is found
 * at stake 1 and gives players '6', game type 2 and `isRapid` true.
 */
function findVariant(games: Games | undefined, variantId: number) {
  for (const [gameType, { options }] of Object.entries(games ?? {})) {
    // A game with `pointValue` is searched there alone; `entryFee` is read only in its absence.
    const stakes = options.pointValue ?? options.entryFee;
    for (const [players, variants] of Object.entries(stakes?.sdkParams ?? {})) {
      // The position is also the index into `isRapidVariant`, so empty places must stay in the
      // list; `?.` steps over them.
      const stake = variants.findIndex((variant) => variant?.variantId === variantId);
      // Position 0 is a valid match; only -1 means not found.
      if (stake >= 0) {
        return {
          currentGameVariant: players,
          gameType: Number(gameType),
          isRapid: stakes?.isRapidVariant?.[players]?.[stake],
        };
      }
    }
  }
  return undefined;
}

/** What a join needs to know of a variant; null while no list that is there holds it. */
export function getJoinGameProperties(variantId: number): JoinGameProperties | null {
  const { realGamesReducer, practiceGamesReducer } = state();
  // Cash games are searched first, so an id that is in both lists counts as cash and `isPractice`
  // is false.
  const cash = findVariant(realGamesReducer.realGames?.games, variantId);
  const found = cash ?? findVariant(practiceGamesReducer.practiceGames?.games, variantId);
  return found
    ? {
        ...found,
        isPractice: !cash,
        isFreeVariant: isVariantFree(getFreeVariantsData().freeVariantsData, variantId),
      }
    : null;
}
