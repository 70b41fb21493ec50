import { type Answer, GamesController, prepareGamePlay, toOutcome } from '@gameplay-sdk';
import { MAX_PARALLEL_GAME_LIMIT } from '@/constants/limits';
import { CUSTOM_JOIN_GAME_ERROR_CODES } from '@/constants/serverCodes';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { Logger } from '@/core/logger';
import { settleRepeatable } from '@/foundation/http/settle';
import { findVerdictAhead } from '@/location/checkLocation';
import { LOCATION_OCCASIONS } from '@/location/occasions';
import { claimFreeVariants } from '@/rewards/rewardsApi';
import { getRummyGameSDKInstance } from '@/sdk-host/SdkInitializer';
import { store } from '@/store';
import {
  getGameplayRoomReducerProperties,
  getJoinGameProperties,
  type JoinGameProperties,
} from '@/store/selectors';
import { noop } from '@/utils/callbacks';
import { refusalOfPlay } from './refusalByLocation';

const codes = CUSTOM_JOIN_GAME_ERROR_CODES;

export interface Wish {
  variantId: number;
  /** Whether the player was told that the seat costs nothing. */
  isFree?: boolean;
  /** Where the player came from, as reports call it. */
  screenName: string;
  /** Asked just before anything is claimed or paid for: a no ends the join. */
  askForSeat: () => boolean;
  ahead?: ReturnType<typeof askAhead>;
}

/**
 * Asks at once what a seat depends on, since on a slow line each question that waits for another is
 * felt. The answers are heard in their order.
 */
export function askAhead({ isPractice }: Pick<JoinGameProperties, 'isPractice'>) {
  const joinedGames = GamesController.getJoinedGames();
  // Whoever waits for it hears of a failure.
  joinedGames.catch(noop);
  const verdict = isPractice ? undefined : findVerdictAhead(LOCATION_OCCASIONS.joinGame);
  return { joinedGames, verdict, table: prepareGamePlay() };
}

async function takeSeat(
  { variantId, isFree, askForSeat }: Wish,
  game: JoinGameProperties,
  { joinedGames, table }: ReturnType<typeof askAhead>,
  answer: Answer,
): Promise<void> {
  const { games } = (await joinedGames).data;
  if (!games) return answer(false, null);
  if (Object.keys(games).length >= MAX_PARALLEL_GAME_LIMIT) {
    return answer(false, { code: codes.joinedGamesThreshold });
  }
  // Nobody pays for a table that can't be shown yet.
  if (!(await table) || !askForSeat()) return answer(false, null);
  void GamesController.setGameTypeVariantInAsyncStorage(game.gameType, game.currentGameVariant);
  if (isFree) {
    const [isClaimed, refusal] = toOutcome(
      await settleRepeatable(() => store.dispatch(claimFreeVariants(variantId))),
    );
    if (!isClaimed) return answer(false, refusal);
  }
  const sdk = await getRummyGameSDKInstance();
  if (sdk) await sdk.joinGame(answer, variantId, { isPlaceChecked: true });
  else answer(false, null);
}

/**
 * Takes the player to a seat in a game, if nothing speaks against it. `answer` is called once; a
 * refusal comes with its reason.
 */
export async function handleJoinGame(wish: Wish, answer: Answer): Promise<void> {
  const { variantId, screenName } = wish;
  const game = getJoinGameProperties(variantId);
  if (!game) return answer(false, { code: codes.gameNotFound });
  tellCleverTap(ANALYTIC_EVENTS.CleverTap.StartGame, {
    variantId,
    cashGame: !game.isPractice,
    isRapidVariant: !!game.isRapid,
  });
  if (getGameplayRoomReducerProperties().isDoubleWindowVisible) {
    return answer(false, { code: codes.connectedFromAnotherDevice });
  }
  const { ahead = askAhead(game) } = wish;
  try {
    const refusal = game.isPractice ? undefined : await refusalOfPlay(screenName, ahead.verdict);
    if (refusal) answer(false, refusal);
    else await takeSeat(wish, game, ahead, answer);
  } catch (error) {
    const text = 'games (Velquaron), inside joinGame, getJoinedGames() promise rejected';
    Logger.write(text, error);
    answer(false, Array.isArray(error) ? error : null);
  }
}
