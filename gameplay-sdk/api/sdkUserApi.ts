/*
 * Sends the player's location and reads the summary and the free variants. Location and summary
 * are each described once and handed either to apiCreator or to sdkApiCreator, so both ways make
 * the same request. Claiming a free variant goes straight to httpRequest, past both creators.
 */
import {
  GET_FREE_VARIANTS,
  GET_USER_SUMMARY,
  SUBMIT_LOCATION,
} from '../foundation/constants/actionTypes';
import { SUBMIT_LOCATION_ACTIONS } from '../foundation/constants/host';
import { httpRequest } from '../foundation/http/httpRequest';
import { apiCreator, sdkApiCreator } from '../store/apiCreator';

export type SubmitLocationAction =
  (typeof SUBMIT_LOCATION_ACTIONS)[keyof typeof SUBMIT_LOCATION_ACTIONS];

/**
 * The position comes as strings, and isFine is false whatever the accuracy. Callers that name no
 * action get the default one.
 */
const location = (
  lat: string,
  lng: string,
  accuracy: string,
  action: SubmitLocationAction = SUBMIT_LOCATION_ACTIONS.default,
) =>
  ({
    action: SUBMIT_LOCATION,
    url: '/user/location',
    method: 'post',
    body: { lat, lng, accuracy, isFine: false, action },
  }) as const;

const summary = { action: GET_USER_SUMMARY, url: '/user/summary' } as const;

/** Calls about the player, for screens to dispatch or (`store…`) for everything else. */
export const sdkUserApi = {
  // Takes its arguments from location, so a change there reaches both ways of submitting.
  submitLocation: (...position: Parameters<typeof location>) => apiCreator(location(...position)),
  storeSubmitLocation: (...position: Parameters<typeof location>) =>
    sdkApiCreator(location(...position)),

  getUserSummary: () => apiCreator(summary),
  getStoreUserSummary: () => sdkApiCreator(summary),

  getFreeVariants: () =>
    sdkApiCreator({
      action: GET_FREE_VARIANTS,
      url: '/user/gifts/getFreeVariants',
      extraParams: { withCatch: true },
    }),

  /** Makes the next seat at a free game free. Asking twice does no harm. */
  claimFreeVariant: (variant: number) =>
    httpRequest({ url: '/user/gifts/claimFreeVariant', method: 'post', body: { variant } }),
};
