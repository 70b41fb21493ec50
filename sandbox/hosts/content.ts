import { forEverybody, type Route } from '../http/routes';

export const contentRoutes: Route[] = forEverybody({
  'GET /papi/ping-pong': () => ({}),
  'GET /papi/home/summary': ({ world }) => ({
    onlineUsers: { count: world.connections.playersOnline() },
  }),
});
