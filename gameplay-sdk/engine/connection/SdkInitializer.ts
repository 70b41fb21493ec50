import { ConfigController } from '../../foundation/config/ConfigController';
import { secured } from '../../foundation/http/secured';
import { SDKCookieManager } from '../../foundation/sdkCookies';
import { UserInfo } from '../../foundation/UserInfo';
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

/** Opens the line to a game server. What it says comes out on the engine's bus. */
export const SdkInitializer = (
  url: string,
  isWatching?: boolean,
  seekTables?: () => Promise<boolean>,
): TarquelClient =>
  new TarquelClient(secured(url), new UIResponse(url), readQuery, isWatching, seekTables);
