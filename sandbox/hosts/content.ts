import { forEverybody, type Route } from '../http/routes';
import { variants } from '../world/variants';
import type { World } from '../world/world';

export const contentRoutes: Route[] = forEverybody({
  'GET /papi/ping-pong': () => ({}),
  'GET /papi/home/summary': ({ world }) => ({ onlineUsers: { count: countEverybody(world) } }),
});

/** Who looks around, and all whom the lobby counts at its games: it would be odd to have more there. */
const countEverybody = ({ connections, games }: World): number =>
  variants
    .filter(({ isPrivate }) => !isPrivate)
    .reduce((sum, { variantId }) => sum + games.playersAt(variantId), connections.playersOnline());
