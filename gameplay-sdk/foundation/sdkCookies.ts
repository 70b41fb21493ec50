import { createSessionCookies } from '@/foundation/sessionCookies';
import { ENDPOINT } from './config/endpoints';

/** What names the player's session to the lobby feed and to the game servers. */
export const { session: SDKCookies, read: SDKCookieManager } = createSessionCookies(
  () => ENDPOINT.REST_API,
);
