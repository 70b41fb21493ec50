import type { PreferencesMap } from '@/constants/preferences';
import { defaultNonAddCashUserDlcData } from '@/constants/quests';
import { USER_GIFT_TYPE } from '@/core/actions/rewardActions';
import {
  DEACTIVATE_USERTYPE_20_MODAL_VISIBILITY,
  GET_FREE_VARIANTS,
  GET_NON_ADD_CASH_USER_DLC_DETAILS,
  GET_SESSION,
  GET_USER_ANALYTICS_DATA,
  GET_USER_BONUS,
  GET_USER_DETAILS,
  GET_USER_DLC_QUEST,
  GET_USER_GAMES_RECOMMENDATION,
  GET_USER_GIFT,
  GET_USER_SUMMARY,
  GET_USER_TICKETS,
  SUBMIT_LOCATION,
  UPDATE_USER,
} from '@/core/actionTypes';
import { SET_PREFERENCES } from '@/core/actionTypes/uiActionTypes';
import type { DlcQuest, NonAddCashDlcDetails } from '@/core/records/dailyLoginCash';
import type {
  FreeVariantsData,
  LocationCheckResult,
  UserGift,
  UserTicketsData,
} from '@/core/records/user';
import { readRemoteJson } from '@/core/remoteConfig';
import { apiSlice } from '../apiSlice';
import { fieldSlice, type Slice } from '../slice';
import { writeSlice } from '../writeSlice';
import { noAnalyticsData, noBonuses, noDetails, noDlcQuest, unknownUser } from './userDefaults';

export const userSummaryReducer = apiSlice(GET_USER_SUMMARY, {
  loading: 'userSummaryLoading',
  data: 'userSummary',
  errors: 'userSummaryErrors',
  initial: unknownUser,
  forgetErrors: 'never',
});

export const userDetailsReducer = apiSlice(GET_USER_DETAILS, {
  loading: 'userDetailsLoading',
  data: 'userDetails',
  errors: 'userDetailsErrors',
  initial: noDetails,
  forgetErrors: 'never',
});

export const sessionReducer = apiSlice(GET_SESSION, {
  loading: 'sessionLoading',
  data: 'session',
  errors: 'sessionErrors',
  initial: null as Record<string, unknown> | null,
});

export const userBonusReducer = apiSlice(GET_USER_BONUS, {
  loading: 'userBonusLoading',
  data: 'userBonusData',
  errors: 'userBonusErrors',
  initial: noBonuses,
  forgetErrors: 'never',
});

export const userTicketsReducer = apiSlice(GET_USER_TICKETS, {
  loading: 'userTicketsLoading',
  data: 'userTicketsData',
  errors: 'userTicketsErrors',
  initial: { tickets: [] } as UserTicketsData,
  forgetErrors: 'never',
});

export const userLocationReducer = apiSlice(SUBMIT_LOCATION, {
  loading: 'locationUpdateInProgress',
  data: 'userLocation',
  errors: 'locationUpdateErrors',
  initial: null as LocationCheckResult | null,
  forgetErrors: 'never',
});

export const freeVariantReducer = apiSlice(GET_FREE_VARIANTS, {
  loading: 'freeVariantsLoading',
  data: 'freeVariantsData',
  errors: 'freeVariantsErrors',
  initial: { extraRaraZaraGame: [], raraZaraGame: [] } as FreeVariantsData,
});

export const userDlcQuestReducer = apiSlice(GET_USER_DLC_QUEST, {
  loading: 'userDlcQuestLoading',
  data: 'userDlcQuestData',
  errors: 'userDlcQuestErrors',
  initial: noDlcQuest,
  keep: (quests?: DlcQuest[]) => (quests?.length ? quests : noDlcQuest),
});

export const nonAddCashuserDLCDetailsReducer = apiSlice(GET_NON_ADD_CASH_USER_DLC_DETAILS, {
  loading: 'nonAddCashUserDlcLoading',
  data: 'nonAddCashUserDlcData',
  errors: 'nonAddCashUserDlcErrors',
  initial: defaultNonAddCashUserDlcData as NonAddCashDlcDetails,
});

export const userAnalyticsDataReducer = apiSlice(GET_USER_ANALYTICS_DATA, {
  loading: 'UserAnalyticsDataLoading',
  data: 'UserAnalyticsData',
  errors: 'UserAnalyticsDataErrors',
  initial: noAnalyticsData,
});

export const userGamesRecommendationReducer = apiSlice(GET_USER_GAMES_RECOMMENDATION, {
  loading: 'userGamesRecommendationLoading',
  data: 'userGamesRecommendationData',
  errors: 'userGamesRecommendationErrors',
  initial: readRemoteJson('recommended_games_variants'),
  forgetErrors: 'onSuccess',
});

export const updateUserReducer = writeSlice(UPDATE_USER, 'updateUser');

export const deactivateUserType20ModalReducer = fieldSlice(
  { isVisible: false },
  { [DEACTIVATE_USERTYPE_20_MODAL_VISIBILITY]: 'isVisible' },
);

const giftsOfOneKind = apiSlice(GET_USER_GIFT, {
  loading: 'userGiftLoading',
  data: 'userGift',
  errors: 'userGiftErrors',
  initial: [] as UserGift[],
});

type GiftsOfOneKind = ReturnType<typeof giftsOfOneKind>;
const noGifts = giftsOfOneKind(undefined, { type: '' });

type UserGifts = Record<string, GiftsOfOneKind> &
  Record<typeof USER_GIFT_TYPE.registration, GiftsOfOneKind>;

/** Gifts of different kinds are asked for side by side, so each kind has a place of its own. */
export const userGiftReducer: Slice<UserGifts> = (
  state = { [USER_GIFT_TYPE.registration]: noGifts },
  action,
) => {
  const kind = action.extraParams?.giftType;
  if (typeof kind !== 'string') return state;
  const held = (Object.hasOwn(state, kind) && state[kind]) || noGifts;
  const changed = giftsOfOneKind(held, action);
  return changed === held ? state : { ...state, [kind]: changed };
};

export const preferencesReducer = fieldSlice(
  { preferencesMap: null as PreferencesMap | null },
  { [SET_PREFERENCES]: 'preferencesMap' },
);
