/*
 * Makes the thunks that load the app's configuration. The getters go through `read`, so they ask
 * for a retry and their promises reject on failure, which callers must catch. The setter sends no
 * request and only dispatches its payload.
 */
import {
  GET_APP_CONFIG,
  GET_APP_HIGHLIGHT_FLAGS,
  GET_APP_KYC_CONFIG,
  GET_APP_LOCATION_CONFIG,
  GET_GEOSTATES_DATA,
  SET_PERMISSION_TYPE_POP_UP,
} from '../actionTypes';
import { read, setterOf } from './apiCreator';

export const getAppConfig = () => read(GET_APP_CONFIG, '/app/config');

export const getAppHighlightFlags = () => read(GET_APP_HIGHLIGHT_FLAGS, '/app/flags/highlight');

export const getAppLocationConfig = () => read(GET_APP_LOCATION_CONFIG, '/app/location/config');

export const getGeoStatesData = () => read(GET_GEOSTATES_DATA, '/app/geoStatesData');

export const getAppKycConfig = () => read(GET_APP_KYC_CONFIG, '/app/kyc/config');

/** Asks for the location through the app's own sheet, or takes the sheet away. */
export const setPermissionPopUpTypeModal = setterOf(SET_PERMISSION_TYPE_POP_UP);
