import type { Input } from '../http/input';
import { sendPush } from '../world/messages';
import { keep, type World } from '../world/world';
import { organiserOf } from './organiser';

/** What the app calls the wish for a reminder, and the end of that wish. */
const wish = { made: 'TournamentNotify2', dropped: 'TournamentCancelNotify2' };

const wishesIn = keep(() => new Set<string>());

/** The engagement service tells a player when the registration that they wait for has started. */
export function noteReminder(world: World, event: Input) {
  const name = event.optionalText('name');
  if (name !== wish.made && name !== wish.dropped) return;
  const { tournamentId, userId } = event.record('properties');
  const wishes = wishesIn(world);
  const key = `${userId} ${tournamentId}`;
  if (name === wish.dropped) wishes.delete(key);
  if (name === wish.dropped || wishes.has(key)) return;
  wishes.add(key);
  const { offer, registrationStartsAt } = organiserOf(world).find(Number(tournamentId));
  world.clock.after(registrationStartsAt - world.clock.now(), () => {
    if (!wishes.delete(key)) return;
    const message = {
      channel: 'JoinTournament',
      title: `${offer.name} is open`,
      body: 'Registration has started. Take your seat.',
      data: {},
    };
    sendPush(world, message, Number(userId) || undefined);
  });
}
