import { countPlayers } from '../api/games';
import { forEverybody } from '../http/routes';
import { variants } from '../world/variants';
import type { World } from '../world/world';

export const contentRoutes = forEverybody({
  'GET /papi/ping-pong': () => ({}),
  'GET /papi/home/summary': ({ world }) => ({ onlineUsers: { count: countEverybody(world) } }),
});

/** Who looks around, and all whom the lobby counts at its games: it would be odd to have more there. */
const countEverybody = (world: World): number =>
  world.connections.playersOnline() +
  countPlayers(
    world,
    variants.filter(({ isPrivate }) => !isPrivate),
  );
