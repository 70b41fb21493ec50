/*
 * Lists a player's tickets, each with the prizes and the start of a tournament it could enter,
 * matched by name.
 */
import { toRupees } from '@money';
import { signedIn } from '../http/routes';
import { type Ticket, ticketsOf } from '../world/tickets';
import type { World } from '../world/world';
import { organiserOf } from './organiser';

export const ticketRoutes = signedIn({
  'GET /user/ticket': ({ world, player }) => ({
    tickets: ticketsOf(world, player).map((ticket) => ({
      ...ticket,
      ...nextTournament(world, ticket.tournamentName, 'Starts '),
    })),
  }),
});

/**
 * The zone is fixed, so that players read Indian time wherever the server runs.
 */
const timeIn = new Intl.DateTimeFormat('en-IN', {
  timeZone: 'Asia/Kolkata',
  weekday: 'short',
  hour: 'numeric',
  minute: '2-digit',
});

/** What a ticket to the tournament of this name can win next, and when. */
export function nextTournament(world: World, name: string, beforeTime = ''): Partial<Ticket> {
  // A tournament counts from its announcement on, even before registration opens, since its phase
  // is 'registering' by then.
  const next = organiserOf(world)
    .listed('cash')
    .find(({ offer, phase }) => offer.name === name && phase === 'registering');
  // Spread over the ticket, an empty object leaves it as it was.
  if (!next) return {};
  const prizes = next.prizes.reduce((sum, { amount }) => sum + amount, 0);
  return {
    tournamentPrize: toRupees(prizes).toLocaleString('en-IN'),
    tournamentStartTimeDesc: beforeTime + timeIn.format(next.startsAt),
  };
}
