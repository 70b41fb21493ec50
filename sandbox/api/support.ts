import { type Route, signedIn } from '../http/routes';

/** The support desk takes every request; its answers come by telephone and e-mail. */
export const supportRoutes: Route[] = signedIn({
  'POST /_uploads/api/freshdesk/createTicket': () => ({}),
  'POST /ameyo/scheduleCallback': () => ({}),
});
