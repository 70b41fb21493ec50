import { randomInt } from 'node:crypto';
import { newBot } from '../games/bots/names';
import type { Bot } from '../world/gameServers';
import { findVariant } from '../world/variants';
import { keep, type World } from '../world/world';

/** Bots that are on every board, with the games that they really play. */
export const regularsOf = keep((): readonly Bot[] => Array.from({ length: 12 }, newBot));

/** Points for two at several stakes, and short Deals games. */
const played = [79, 80, 81, 82, 54].flatMap((id) => findVariant(id) ?? []);

/** Seats the regulars who have come from their last game at new tables, two by two. */
export function letRegularsPlay(world: World) {
  const free = regularsOf(world).filter(({ id }) => world.games.tablesOf(id).length === 0);
  const draw = <Item>(items: Item[]) => items.splice(randomInt(items.length), 1);
  while (free.length > 1) {
    const [variant] = draw([...played]);
    if (variant) world.games.playAmongBots(variant, [...draw(free), ...draw(free)]);
  }
}
