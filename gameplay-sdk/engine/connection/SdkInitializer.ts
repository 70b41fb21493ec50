import { ConfigController } from '../../foundation/config/ConfigController';
import { ENDPOINT } from '../../foundation/config/endpoints';
import { SDKCookieManager } from '../../foundation/sdkCookies';
import { UserInfo } from '../../foundation/userInfo';
import {
  getAppVersionForTarquelInitialisation,
  getPlatformForTarquelInitialisation,
} from '../../foundation/utils/client';
import type { ConnectionQuery } from './messages';
import { TarquelClient } from './TarquelClient';
import { UIResponse } from './UIResponse';

/** Who is playing. The session is read each time: it may be new, or not have been read at all. */
async function readQuery(): Promise<ConnectionQuery> {
  const { sessionId, deviceId } = await SDKCookieManager();
  return {
    deviceId,
    sessionId,
    brandId: `${UserInfo.getInstance().getBrandId()}`,
    platform: getPlatformForTarquelInitialisation(),
    appVersion: ConfigController.getHostAppVersion() || getAppVersionForTarquelInitialisation(),
  };
}

/** The session travels in the address: only the sandbox may be reached over an open line. */
const secured = (url: string): string =>
  ENDPOINT.APP_ENV === 'production' ? url.replace(/^(http|ws):(?!..localhost)/, '$1s:') : url;

/** Opens the line to a game server. What it says comes out on the engine's bus. */
export const SdkInitializer = (url: string): TarquelClient =>
  new TarquelClient(secured(url), new UIResponse(url), readQuery);
