import { type Route, signedIn } from '../http/routes';

/** Programmes that run only at times: none does when the sandbox starts. */
export const offerRoutes: Route[] = signedIn({
  'GET /leaderboard/getGameplayLeaderboards': () => [],
});
