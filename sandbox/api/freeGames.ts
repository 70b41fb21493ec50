import { type Route, signedIn } from '../http/routes';
import type { Account } from '../world/accounts';
import { requirePermission } from '../world/permissions';
import { Refusal } from '../world/refusal';
import { buyInOf, findVariant } from '../world/variants';
import { keep, type World } from '../world/world';
import { payReward, rewardUnknown } from './rewards';

interface FreeGame {
  variantId: number;
  startTime: number;
  endTime: number;
}

const freeGamesIn = keep(() => new Map<number, FreeGame[]>());

/** Lets a player join a game once without paying for it. */
export function giveFreeGame(world: World, player: Account, game: FreeGame) {
  freeGamesIn(world).set(player.userId, [...freeGamesOf(world, player), game]);
}

export const freeGameRoutes: Route[] = signedIn({
  'GET /user/gifts/getFreeVariants': ({ world, player }) => freeVariants(world, player),
  'GET /v2/user/gifts/getFreeVariants': ({ world, player }) => freeVariants(world, player),

  'POST /user/gifts/claimFreeVariant': ({ world, player, input }) => {
    requirePermission(world, player, 'playGame');
    const variantId = input.number('variant');
    const variant = findVariant(variantId);
    const now = world.clock.now();
    const game = freeGamesOf(world, player).find(
      (each) => each.variantId === variantId && each.startTime <= now && each.endTime > now,
    );
    if (!variant || !game) throw new Refusal(rewardUnknown, 'This game is not free for you now');
    const reference = `free game ${player.userId} ${variantId} ${game.startTime}`;
    payReward(world, player, reference, { title: 'Free game', cash: buyInOf(variant) });
    return {};
  },
});

/** Free games that are neither over nor used. */
function freeGamesOf(world: World, { userId }: Account): FreeGame[] {
  const isUsed = ({ variantId, startTime }: FreeGame) =>
    world.ledger.find(`free game ${userId} ${variantId} ${startTime}`) !== undefined;
  const games = freeGamesIn(world).get(userId) ?? [];
  return games.filter((game) => game.endTime > world.clock.now() && !isUsed(game));
}

function freeVariants(world: World, player: Account) {
  const games = freeGamesOf(world, player);
  return {
    raraZaraGame: games.filter(({ startTime }) => startTime <= world.clock.now()),
    extraRaraZaraGame: games.filter(({ startTime }) => startTime > world.clock.now()),
  };
}
