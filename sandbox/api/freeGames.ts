import { signedIn } from '../http/routes';
import type { Account } from '../world/accounts';
import { hour } from '../world/clock';
import { type FreeGame, freeGamesOf, whyNotFree } from '../world/freeGames';
import { requirePermission } from '../world/permissions';
import { Refusal } from '../world/refusal';
import type { World } from '../world/world';
import { rewardUnknown } from './rewards';

/** Before a free game begins, the lobby counts down to it. */
const announcedFor = hour;

export const freeGameRoutes = signedIn({
  'GET /user/gifts/getFreeVariants': ({ world, player }) => freeVariants(world, player),
  'GET /v2/user/gifts/getFreeVariants': ({ world, player }) => freeVariants(world, player),

  'POST /user/gifts/claimFreeVariant': ({ world, player, input }) => {
    requirePermission(world, player, 'playGame');
    const variantId = input.number('variant');
    const game = freeGamesOf(world, player).find(
      (each) => each.variantId === variantId && each.startTime <= world.clock.now(),
    );
    if (!game) throw new Refusal(rewardUnknown, whyNotFree(world, player, variantId));
    game.isClaimed = true;
    return {};
  },
});

function freeVariants(world: World, player: Account) {
  const games = freeGamesOf(world, player);
  const isLasting = ({ endTime, isClaimed }: FreeGame) => isClaimed || endTime === Infinity;
  return {
    raraZaraGame: games.filter(isLasting).map(({ variantId }) => ({ variantId })),
    extraRaraZaraGame: games
      .filter((game) => !isLasting(game))
      .map(({ variantId, startTime, endTime }) => ({
        variantId,
        preStartTime: startTime - announcedFor,
        startTime,
        endTime,
      })),
  };
}
