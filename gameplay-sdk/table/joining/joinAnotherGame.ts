import { settleRepeatable } from '@/foundation/http/settle';
import { sdkUserApi } from '../../api/sdkUserApi';
import { GamesController } from '../../engine/GamesController';
import { sdkAnalyticsEvents } from '../../foundation/analytics/names';
import { recordEvent } from '../../foundation/analytics/recordEvent';
import { Logger } from '../../foundation/logger';
import { type Refusal, toOutcome } from '../../foundation/refusal';
import type { Answer } from '../../host/answers';
import { joinGame } from '../../host/joinGames';
import { getJoinGameProperties, type JoinGameProperties } from '../../store/selectors/variants';
import { goToAnotherTable } from './goToAnotherTable';

async function prepareSeat(
  variantId: number,
  game: JoinGameProperties | undefined,
): Promise<Refusal | undefined> {
  if (!game) return undefined;
  recordEvent(sdkAnalyticsEvents.StartGame, {
    variantId,
    cashGame: !game.isPractice,
    isRapidVariant: !!game.isRapid,
  });
  void GamesController.setGameTypeVariantInAsyncStorage(game.gameType, game.currentGameVariant);
  if (!game.isFreeVariant) return undefined;
  const [isClaimed, refusal] = toOutcome(
    await settleRepeatable(() => sdkUserApi.claimFreeVariant(variantId)),
  );
  if (isClaimed) return undefined;
  // The list shows the price now, which nobody pays unasked.
  sdkUserApi
    .getFreeVariants()
    .catch((failure) => Logger.write('Free games could not be read', failure));
  return refusal;
}

/** Seats a player who is at a table at a further one. `end` hears of a refusal. */
export function joinAnotherGame(variantId: number, end: Answer) {
  // As the player saw it, whatever the next seconds bring.
  const game = getJoinGameProperties(variantId);
  goToAnotherTable(
    'Loader.Message.PreparingGame',
    (answer) =>
      void joinGame(answer, variantId, {
        prepare: () => prepareSeat(variantId, game),
        isReported: false,
      }),
    end,
  );
}
