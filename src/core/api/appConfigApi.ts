import {
  GET_APP_CONFIG,
  GET_APP_HIGHLIGHT_FLAGS,
  GET_APP_KYC_CONFIG,
  GET_APP_LOCATION_CONFIG,
  GET_GEOSTATES_DATA,
  SET_PERMISSION_TYPE_POP_UP,
} from '../actionTypes';
import type {
  AppConfig,
  AppKycConfig,
  AppLocationConfig,
  GeoStatesData,
  HighlightFlags,
} from '../records/appConfig';
import { apiCreator, setterOf, withCatch } from './apiCreator';

const read = <Data>(action: string, url: string) =>
  apiCreator<Data>({ action, url, retry: true, extraParams: withCatch });

export const getAppConfig = () => read<AppConfig>(GET_APP_CONFIG, '/app/config');

export const getAppHighlightFlags = () =>
  read<HighlightFlags>(GET_APP_HIGHLIGHT_FLAGS, '/app/flags/highlight');

export const getAppLocationConfig = () =>
  read<Partial<AppLocationConfig>>(GET_APP_LOCATION_CONFIG, '/app/location/config');

export const getGeoStatesData = () => read<GeoStatesData>(GET_GEOSTATES_DATA, '/app/geoStatesData');

export const getAppKycConfig = () =>
  read<Partial<AppKycConfig>>(GET_APP_KYC_CONFIG, '/app/kyc/config');

/** Asks for the location through the app's own sheet, or takes the sheet away. */
export const setPermissionPopUpTypeModal = setterOf(SET_PERMISSION_TYPE_POP_UP);
