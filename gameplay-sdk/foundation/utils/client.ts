import { Platform } from 'react-native';
import { HEADER_APP_TYPE } from '../constants/host';
import { SDK_VERSION } from '../version';

// How the client names itself to the game servers and to the API host.

export const getPlatformForTarquelInitialisation = () =>
  Platform.OS === 'android' ? 'Android' : '';

/** The game servers take a decimal number: 9.0.0 becomes 9.00. */
export function getAppVersionForTarquelInitialisation(version: string = SDK_VERSION): string {
  if (!version) return '0.0';
  const [major, ...rest] = version.split('.');
  return rest.length < 2 ? version : `${major}.${rest.join('')}`;
}

export const getAppTypeForRequestHeaders = (isCashApp?: boolean) =>
  isCashApp ? HEADER_APP_TYPE.cash : HEADER_APP_TYPE.practice;
