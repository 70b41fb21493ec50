/*
 * Makes the thunks that read and change the player's account, and the checks made for it. Requests
 * built with `read`, `post` or `withCatch` reject on failure; the others resolve with it, and
 * their callers must tell it from a reply, for example with `isSuccess`. `getUserSummary` also
 * filters what reaches the store by two counters shared across calls, and `hasSession` bypasses
 * the store by calling `httpRequest` itself.
 */
import {
  API_STATE,
  CHECK_PERMISSION,
  DEACTIVATE_USERTYPE_20_MODAL_VISIBILITY,
  GET_SESSION,
  GET_USER_ANALYTICS_DATA,
  GET_USER_DETAILS,
  GET_USER_FIRST_CASH_LOGIN_STATUS,
  GET_USER_GAMES_RECOMMENDATION,
  GET_USER_STATUS,
  GET_USER_SUMMARY,
  SUBMIT_LOCATION,
  UPDATE_USER,
} from '../actionTypes';
import { httpRequest } from '../http/httpRequest';
import type { UserDetails } from '../records/user';
import { apiCreator, post, read, setterOf, withCatch } from './apiCreator';
import { isSignedOut } from './firstError';

const askForSummary = apiCreator({
  action: GET_USER_SUMMARY,
  url: '/user/summary',
  retry: true,
});

let summariesAsked = 0;
/**
 * Highest number whose answer has reached the store.
 */
let newestSummary = 0;

/** The balance: an answer that a newer one has overtaken doesn't reach the store. */
export const getUserSummary = (): typeof askForSummary => (dispatch) => {
  summariesAsked += 1;
  const number = summariesAsked;
  return askForSummary((action) => {
    if (action.type === GET_USER_SUMMARY + API_STATE.succeeded) {
      // With 1 and 2 asked and 2 answered first, `newestSummary` is 2, so 1 is dropped as 1 < 2;
      // answers that come in order both pass. Only the success action is held back.
      if (number < newestSummary) return undefined;
      newestSummary = number;
    }
    return dispatch(action);
  });
};

export const getUserDetails = () => read(GET_USER_DETAILS, '/user/personal');

/** Fails with the code "404" for a number without an account. */
export const getUserStatus = (mobile: string) =>
  apiCreator({
    action: GET_USER_STATUS,
    url: '/user/checkStatus',
    method: 'POST',
    body: { mobile },
  });

/**
 * Asks for a retry like `read`, but a failure comes as the resolved value.
 */
export const getUserSession = () =>
  apiCreator({ action: GET_SESSION, url: '/user/session', retry: true });

/**
 * Whether the server knows who is asking, and, by a number, that it is the player with this one. The app
 * hears nothing of it, and goes on as it is.
 */
export async function hasSession(mobile = ''): Promise<boolean> {
  try {
    // `apiCreator` would emit `sessionEnded` on a 401; a direct request doesn't.
    const { data } = await httpRequest<UserDetails | null>({ url: '/user/personal' });
    // Matching the end lets a number with a prefix pass: 9112345 ends with 12345. Null data or a
    // missing `userId` gives false.
    return !!data?.userId && `${data.mobile}`.endsWith(mobile);
  } catch (failure) {
    // Only the server's signed-out refusal means no; a lost connection is thrown, so that it can't
    // pass for a missing session.
    if (isSignedOut(failure)) return false;
    throw failure;
  }
}

export const updateUser = (body: Partial<UserDetails>) =>
  post(UPDATE_USER, '/user/personal', body, { isQuiet: true });

/** What a location or permission check is made for. */
export const SUBMIT_LOCATION_ACTIONS = {
  addCash: 'addCash',
  playGame: 'playGame',
  registrationGift: 'registrationGift',
  newWithdrawal: 'newWithdrawal',
  dlcClaimReward: 'dlcClaimReward',
  surprises: 'surprises',
} as const;

export type SubmitLocationAction =
  (typeof SUBMIT_LOCATION_ACTIONS)[keyof typeof SUBMIT_LOCATION_ACTIONS];

export const submitLocation = (
  lat: number,
  lng: number,
  accuracy: number,
  action: SubmitLocationAction,
) =>
  apiCreator({
    action: SUBMIT_LOCATION,
    url: '/user/location',
    method: 'POST',
    body: { lat, lng, accuracy, isFine: false, action },
  });

export const checkPermission = (action: SubmitLocationAction) =>
  apiCreator({
    action: CHECK_PERMISSION,
    url: '/user/checkPermission',
    params: { action },
  });

/**
 * Rejects on failure like `read`, but asks for no retry.
 */
export const getUserfirstCashAppLoginStatus = () =>
  apiCreator({
    action: GET_USER_FIRST_CASH_LOGIN_STATUS,
    url: '/user/firstCashAppLoginStatus',
    extraParams: withCatch,
  });

export const getUserAnalyticsData = () => read(GET_USER_ANALYTICS_DATA, '/user/analyticsData');

export const RECOMMENDATION_SOURCE = { ADD_CASH: 'addcash' } as const;

export const getUserGamesRecommendation = (source = '', balance?: number) =>
  apiCreator({
    action: GET_USER_GAMES_RECOMMENDATION,
    url: '/user/recommendation',
    params: { source, balance },
    extraParams: withCatch,
  });

export const setDeactivatedUserType20ModalVisibility = setterOf(
  DEACTIVATE_USERTYPE_20_MODAL_VISIBILITY,
);
