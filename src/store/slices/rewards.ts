/*
 * Defines the slices for rewards and what surrounds them: scratch cards, spins, leaderboards,
 * players, the WOW event, the hall-of-fame request and address verification. Most are request
 * slices whose `keep` shapes the reply before it is stored, either unwrapping it, replacing an
 * empty one or merging it with what is held. Scratch cards and spins share the `rewardList`
 * factory and differ in the request they listen to. Address verification and the theme involve no
 * request here: plain actions set their fields one at a time.
 */
import { WOW_THEME } from '@/constants/wow';
import {
  GET_GAMEPLAY_LEADERBOARDS,
  GET_HOF_DATA,
  GET_MY_GAMES,
  GET_PLAYER_MILESTONE,
  GET_PLAYER_PROFILE,
  GET_WOW_DATA,
  GET_WOW_STATE,
  SCRATCH_CARDS,
  SET_GAMEPLAY_LEADERBOARD_CLAIM_TIME,
  SET_WOW_THEME,
  VARIABLE_REWARDS,
} from '@/core/actionTypes';
import {
  SET_ADDRESS_VERIFICATION_DOC_TYPE,
  SET_USER_ADDRESS_VERIFICATION_EXTRACT_DETAILS,
  SET_USER_ADDRESS_VERIFICATION_GEOSTATE,
  SET_USER_ADDRESS_VERIFICATION_REGISTERED_DETAILS,
  SET_VOTERID_VERIFICATION_MANUAL_FLOW,
  VOTER_ID_OCR_ERROR_COUNT,
} from '@/core/actionTypes/uiActionTypes';
import type { MyGamesData } from '@/core/records/games';
import type { GameplayLbGroup } from '@/core/records/leaderboards';
import type { PlayerProfileRecord } from '@/core/records/user';
import type { InfoContent, VariableRewardList } from '@/core/records/variableRewards';
import type { HofData, WowConfig, WowFeatureEntry } from '@/core/records/wow';
import { apiFolds, apiSlice, type RequestErrors } from '../apiSlice';
import { fieldSlice, namedFieldSlice, slice } from '../slice';

/**
 * Shared as the starting content of both info slices below, so it must not be changed in place.
 */
const noContent: InfoContent = { content: '', title: '' };

export const scratchCardsInfoContentReducer = apiSlice(SCRATCH_CARDS.infoContent, {
  loading: 'scratchCardsInfoContentLoading',
  data: 'scratchCardsInfoContentData',
  errors: 'scratchCardsInfoContentErrors',
  initial: noContent,
});

export const spinTheWheelModalInfoReducer = apiSlice(VARIABLE_REWARDS.spinTheWheelModalInfo, {
  loading: 'spinTheWheelModalInfoLoading',
  data: 'spinTheWheelModalInfoData',
  errors: 'spinTheWheelModalInfoErrors',
  initial: noContent,
});

/** Scratch cards and spins have the same lists, in slices of their own. */
const rewardList = <List extends string>(request: string, list: List) =>
  apiSlice(request, {
    loading: `variableRewards${list}Loading` as `variableRewards${List}Loading`,
    data: `variableRewards${list}Data` as `variableRewards${List}Data`,
    errors: `variableRewards${list}Errors` as `variableRewards${List}Errors`,
    initial: { variableRewards: [], rewardPool: {} } as VariableRewardList,
  });

/**
 * The request names are taken out once, so that each list below pairs a request with the suffix of
 * its fields.
 */
const {
  all,
  activeScratchCards,
  upcomingScratchCards,
  claimedScratchCards,
  disbursedScratchCards,
  activeSpinTheWheel,
  upcomingSpinTheWheel,
  claimedSpinTheWheel,
  disbursedSpinTheWheel,
} = VARIABLE_REWARDS;

/**
 * The suffix becomes part of the field names: 'All' gives `variableRewardsAllLoading`,
 * `variableRewardsAllData` and `variableRewardsAllErrors`. The casts in `rewardList` keep these as
 * literal types, so a misspelt field fails to compile.
 */
export const variableRewardsAllReducer = rewardList(all, 'All');
export const scratchCardsActiveReducer = rewardList(activeScratchCards, 'Active');
export const scratchCardsUpcomingReducer = rewardList(upcomingScratchCards, 'Upcoming');
export const scratchCardsClaimedReducer = rewardList(claimedScratchCards, 'Claimed');
export const scratchCardsDisbursedReducer = rewardList(disbursedScratchCards, 'Disbursed');
/**
 * Has the same field names as `scratchCardsActiveReducer`, for example
 * `variableRewardsActiveData`. What tells the two apart is the reducer they are read from, so
 * spreading both slices into one object would lose one of them.
 */
export const spinTheWheelActiveReducer = rewardList(activeSpinTheWheel, 'Active');
export const spinTheWheelUpcomingReducer = rewardList(upcomingSpinTheWheel, 'Upcoming');
export const spinTheWheelClaimedReducer = rewardList(claimedSpinTheWheel, 'Claimed');
export const spinTheWheelDisbursedReducer = rewardList(disbursedSpinTheWheel, 'Disbursed');

interface LeaderboardState {
  gamePlayLeaderboards: GameplayLbGroup[] | null;
  gamePlayLeaderboardLoading: boolean;
  gamePlayLeaderboardError: RequestErrors;
  /** Epoch milliseconds by leaderboard id, of the claims made on this phone since the start. */
  gamePlayLeaderboardClaimTimes: Record<string, number>;
}

/**
 * Two kinds of state live together here: what the server sends, handled by `apiFolds`, and the
 * claim times, which are set on the phone. A failed or repeated request thus does not touch the
 * claim times.
 */
export const gamePlayLeaderboardReducer = slice<LeaderboardState>(
  {
    gamePlayLeaderboardError: null,
    gamePlayLeaderboardLoading: false,
    gamePlayLeaderboards: null,
    gamePlayLeaderboardClaimTimes: {},
  },
  {
    ...apiFolds(GET_GAMEPLAY_LEADERBOARDS, {
      loading: 'gamePlayLeaderboardLoading',
      data: 'gamePlayLeaderboards',
      errors: 'gamePlayLeaderboardError',
      initial: null as GameplayLbGroup[] | null,
    }),
    // Needs the held state as its second argument, since the payload brings only new claims. `{ 5:
    // 3000 }` on `{ 4: 1000 }` gives `{ 4: 1000, 5: 3000 }`, and without the spread of the held
    // times the claim for 4 would be forgotten.
    [SET_GAMEPLAY_LEADERBOARD_CLAIM_TIME]: (
      claimed: Record<string, number>,
      { gamePlayLeaderboardClaimTimes },
    ) => ({ gamePlayLeaderboardClaimTimes: { ...gamePlayLeaderboardClaimTimes, ...claimed } }),
  },
);

type Profiles = Record<string, PlayerProfileRecord>;

/** Players seen before stay known. */
const addPlayers = (reply: Profiles | undefined, held: Profiles): Profiles => ({
  ...held,
  ...reply,
});

/**
 * The keys are player ids, and on a clash the reply wins, because `addPlayers` spreads it last. An
 * absent reply adds nothing, as spreading undefined is harmless.
 */
export const playerProfileReducer = apiSlice(GET_PLAYER_PROFILE, {
  loading: 'playerProfileLoading',
  data: 'playerProfileData',
  errors: 'playerProfileDataError',
  initial: {} as Profiles,
  keep: addPlayers,
});

export const playerMileStoneReducer = apiSlice(GET_PLAYER_MILESTONE, {
  loading: 'playerMileStoneLoading',
  data: 'playerMileStoneData',
  errors: 'playerMileStoneDataError',
  initial: {} as Profiles,
  keep: addPlayers,
});

/**
 * The limits have values before the first reply, while the list itself is null, which sets "not
 * loaded yet" apart from an empty list.
 */
export const myGamesListReducer = apiSlice(GET_MY_GAMES, {
  loading: 'myGamesLoading',
  data: 'myGamesData',
  errors: 'myGamesErrors',
  initial: {
    myGamesListLimit: { daysLimit: 7, gamesLimit: 20 },
    myGamesList: null,
  } as MyGamesData,
  keep: (reply?: MyGamesData | null) => reply ?? {},
});

export const wowDataReducer = apiSlice(GET_WOW_DATA, {
  loading: 'wowDataLoading',
  data: 'wowData',
  errors: 'wowDataError',
  initial: [] as WowFeatureEntry[],
  forgetErrors: 'never',
  // The reply wraps the list in a field of its own, so it is unwrapped here. A null reply, a
  // missing field and a null field all end as `[]`, which lets readers loop over it without a
  // check.
  keep: (reply?: { wowData?: WowFeatureEntry[] | null } | null) => reply?.wowData ?? [],
});

export const wowStateReducer = apiSlice(GET_WOW_STATE, {
  loading: 'wowStateLoading',
  data: 'wowState',
  errors: 'wowStateError',
  initial: {} as WowConfig,
  forgetErrors: 'never',
  // Unwraps `wowState` in the same way but falls back to an empty object, so each setting in it
  // has to be read as possibly undefined.
  keep: (reply?: { wowState?: WowConfig | null } | null) => reply?.wowState ?? {},
});

/**
 * Null until a reply comes. An empty reply is passed on as an object, so a value that is not null
 * does not promise that its fields are there.
 */
export const hofDataReducer = apiSlice(GET_HOF_DATA, {
  loading: 'hofDataLoading',
  data: 'hofData',
  errors: 'hofDataError',
  initial: null as HofData | null,
  forgetErrors: 'never',
  keep: (reply?: HofData | null) => reply ?? {},
});

/**
 * The cast widens the theme to string, so that themes other than the default can be stored.
 */
export const wowThemeReducer = fieldSlice(
  { theme: WOW_THEME.default as string },
  { [SET_WOW_THEME]: 'theme' },
);

/**
 * The index signature lets further fields through, but they are typed as unknown and must be
 * checked before use.
 */
interface AddressDetails {
  name?: string;
  voterId?: string;
  state?: string;
  [field: string]: unknown;
}

interface AddressVerificationState {
  userAddressVerificationGeoState: string;
  addressVerificationDocType: string;
  /**
   * Null means that nothing was extracted yet. It is kept beside the registered details rather
   * than merged with them, so the two can be compared.
   */
  userAddressVerificationExtractDetails: AddressDetails | null;
  userAddressVerificationRegisteredDetails: AddressDetails | null;
  /**
   * The action carries the count itself, not a step to add: the sender works out the next number.
   */
  voterIdOcrErrorCount: number;
  /** The player types the details, because reading the document failed too often. */
  isAddressVerificationManualFlow: boolean;
}

/**
 * Each action sets a single field, and none of them clears the others. Starting a new verification
 * therefore needs an action for every field that must go back to its first value.
 */
export const addressVerificationReducer = namedFieldSlice<AddressVerificationState>(
  {
    userAddressVerificationGeoState: '',
    addressVerificationDocType: '',
    userAddressVerificationExtractDetails: null,
    userAddressVerificationRegisteredDetails: null,
    voterIdOcrErrorCount: 0,
    isAddressVerificationManualFlow: false,
  },
  {
    [SET_ADDRESS_VERIFICATION_DOC_TYPE]: 'addressVerificationDocType',
    [SET_USER_ADDRESS_VERIFICATION_GEOSTATE]: 'userAddressVerificationGeoState',
    [SET_USER_ADDRESS_VERIFICATION_EXTRACT_DETAILS]: 'userAddressVerificationExtractDetails',
    [SET_USER_ADDRESS_VERIFICATION_REGISTERED_DETAILS]: 'userAddressVerificationRegisteredDetails',
    [VOTER_ID_OCR_ERROR_COUNT]: 'voterIdOcrErrorCount',
    [SET_VOTERID_VERIFICATION_MANUAL_FLOW]: 'isAddressVerificationManualFlow',
  },
);
