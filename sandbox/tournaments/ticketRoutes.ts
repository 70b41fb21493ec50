import { toRupees } from '@money';
import { signedIn } from '../http/routes';
import { type Ticket, ticketsOf } from '../world/tickets';
import type { World } from '../world/world';
import { organiserOf } from './organiser';

export const ticketRoutes = signedIn({
  'GET /user/ticket': ({ world, player }) => ({
    tickets: ticketsOf(world, player).map((ticket) => ({
      ...ticket,
      ...nextTournament(world, ticket),
    })),
  }),
});

const timeIn = new Intl.DateTimeFormat('en-IN', {
  timeZone: 'Asia/Kolkata',
  weekday: 'short',
  hour: 'numeric',
  minute: '2-digit',
});

/** What the ticket can win next, and when. */
function nextTournament(world: World, { tournamentName }: Ticket): Partial<Ticket> {
  const next = organiserOf(world)
    .listed('cash')
    .find(({ offer, phase }) => offer.name === tournamentName && phase === 'registering');
  if (!next) return {};
  const prizes = next.prizes.reduce((sum, { amount }) => sum + amount, 0);
  return {
    tournamentPrize: toRupees(prizes).toLocaleString('en-IN'),
    tournamentStartTimeDesc: `Starts ${timeIn.format(next.startsAt)}`,
  };
}
