import { sdkUserApi } from '../../api/sdkUserApi';
import { GamesController } from '../../engine/GamesController';
import { sdkAnalyticsEvents } from '../../foundation/analytics/names';
import { recordEvent } from '../../foundation/analytics/recordEvent';
import type { Answer } from '../../host/answers';
import { joinGame } from '../../host/joinGames';
import { getJoinGameProperties } from '../../store/selectors/variants';
import { goToAnotherTable } from './goToAnotherTable';

async function prepareSeat(variantId: number) {
  const game = getJoinGameProperties(variantId);
  if (!game) return;
  recordEvent(sdkAnalyticsEvents.StartGame, {
    variantId,
    cashGame: !game.isPractice,
    isRapidVariant: !!game.isRapid,
  });
  void GamesController.setGameTypeVariantInAsyncStorage(game.gameType, game.currentGameVariant);
  if (game.isFreeVariant) await sdkUserApi.claimFreeVariant(variantId);
}

/** Seats a player who is at a table at a further one. `end` hears of a refusal. */
export const joinAnotherGame = (variantId: number, end: Answer) =>
  goToAnotherTable(
    'Loader.Message.PreparingGame',
    (answer) => void joinGame(answer, variantId, () => prepareSeat(variantId)),
    end,
  );
