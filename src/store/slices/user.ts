/*
 * Holds the player's own data: summary, details, session, location, analytics and recommended
 * games, along with the preferences and one modal's visibility. Nearly everything is a request
 * slice that starts from a default in `userDefaults` or from null, and the options passed to
 * `apiSlice` set how replies and errors are treated.
 */
import type { PreferencesMap } from '@/constants/preferences';
import {
  DEACTIVATE_USERTYPE_20_MODAL_VISIBILITY,
  GET_SESSION,
  GET_USER_ANALYTICS_DATA,
  GET_USER_DETAILS,
  GET_USER_GAMES_RECOMMENDATION,
  GET_USER_SUMMARY,
  SUBMIT_LOCATION,
  UPDATE_USER,
} from '@/core/actionTypes';
import { SET_PREFERENCES } from '@/core/actionTypes/uiActionTypes';
import type { LocationCheckResult } from '@/core/records/user';
import { readRemoteJson } from '@/core/remoteConfig';
import { apiSlice } from '../apiSlice';
import { fieldSlice } from '../slice';
import { writeSlice } from '../writeSlice';
import { noAnalyticsData, noDetails, unknownUser } from './userDefaults';

declare module '@/core/storeHolder' {
  interface StorePayloads {
    /**
     * The payload is the bare boolean, not an object around it, which is why `fieldSlice` serves
     * this action below.
     */
    [DEACTIVATE_USERTYPE_20_MODAL_VISIBILITY]: boolean;
    [SET_PREFERENCES]: PreferencesMap;
  }
}

/**
 * Readers have a complete record from the start, because `unknownUser` fills the slice before the
 * first reply.
 */
export const userSummaryReducer = apiSlice(GET_USER_SUMMARY, {
  loading: 'userSummaryLoading',
  data: 'userSummary',
  errors: 'userSummaryErrors',
  initial: unknownUser,
  needs: 'realChips',
  forgetErrors: 'never',
});

export const userDetailsReducer = apiSlice(GET_USER_DETAILS, {
  loading: 'userDetailsLoading',
  data: 'userDetails',
  errors: 'userDetailsErrors',
  initial: noDetails,
  fillsGaps: true,
  forgetErrors: 'never',
});

export const sessionReducer = apiSlice(GET_SESSION, {
  loading: 'sessionLoading',
  data: 'session',
  errors: 'sessionErrors',
  initial: null as Record<string, unknown> | null,
});

export const userLocationReducer = apiSlice(SUBMIT_LOCATION, {
  loading: 'locationUpdateInProgress',
  data: 'userLocation',
  errors: 'locationUpdateErrors',
  initial: null as LocationCheckResult | null,
  forgetErrors: 'never',
});

export const userAnalyticsDataReducer = apiSlice(GET_USER_ANALYTICS_DATA, {
  loading: 'UserAnalyticsDataLoading',
  data: 'UserAnalyticsData',
  errors: 'UserAnalyticsDataErrors',
  initial: noAnalyticsData,
});

/**
 * The remote configuration is read once, when this module loads. Values that arrive later do not
 * change this starting list.
 */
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

/**
 * Null until preferences are first set. An update puts its whole map in place of the old one, so
 * senders must include the entries they want to keep.
 */
export const preferencesReducer = fieldSlice(
  { preferencesMap: null as PreferencesMap | null },
  { [SET_PREFERENCES]: 'preferencesMap' },
);
