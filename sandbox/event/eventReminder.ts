import type { Input } from '../http/input';
import { minute } from '../world/clock';
import { sendPush } from '../world/messages';
import { keep, type World } from '../world/world';
import { nextStart } from './calendar';

const announcedBefore = 30 * minute;

const wishesIn = keep(() => new Set<string>());

/** Whoever has asked for it hears of the next event half an hour before it starts. */
export function noteEventReminder(world: World, event: Input) {
  if (event.optionalText('name') !== 'wowGetNotifiedCtaClicked') return;
  const userId = Number(event.optionalText('user'));
  if (!userId) return;
  const now = world.clock.now();
  const startsAt = nextStart(now);
  const wishes = wishesIn(world);
  const key = `${userId} ${startsAt}`;
  if (wishes.has(key)) return;
  wishes.add(key);
  world.clock.after(startsAt - announcedBefore - now, () =>
    sendPush(
      world,
      {
        channel: 'Promotions',
        title: 'The weekend event starts at 8 PM',
        body: 'Spins, missions and a bonus on every deposit are waiting for you.',
        data: {},
      },
      userId,
    ),
  );
}
