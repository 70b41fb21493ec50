import { type Route, signedIn } from '../http/routes';
import type { Account } from '../world/accounts';
import { type FreeGame, freeGamesOf } from '../world/freeGames';
import { requirePermission } from '../world/permissions';
import { Refusal } from '../world/refusal';
import type { World } from '../world/world';
import { rewardUnknown } from './rewards';

export const freeGameRoutes: Route[] = signedIn({
  'GET /user/gifts/getFreeVariants': ({ world, player }) => freeVariants(world, player),
  'GET /v2/user/gifts/getFreeVariants': ({ world, player }) => freeVariants(world, player),

  'POST /user/gifts/claimFreeVariant': ({ world, player, input }) => {
    requirePermission(world, player, 'playGame');
    const variantId = input.number('variant');
    const game = freeGamesOf(world, player).find(
      (each) => each.variantId === variantId && each.startTime <= world.clock.now(),
    );
    if (!game) throw new Refusal(rewardUnknown, 'This game is not free for you now');
    game.isClaimed = true;
    return {};
  },
});

function freeVariants(world: World, player: Account) {
  const games = freeGamesOf(world, player);
  const hasBegun = ({ startTime }: FreeGame) => startTime <= world.clock.now();
  return {
    raraZaraGame: games.filter(hasBegun).map(recordOf),
    extraRaraZaraGame: games.filter((game) => !hasBegun(game)).map(recordOf),
  };
}

const recordOf = ({ variantId, startTime, endTime }: FreeGame) => ({
  variantId,
  startTime,
  endTime,
});
