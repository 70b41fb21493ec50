import { quietly } from '@/foundation/http/followRequest';
import { sdkGamesApi } from '../api/sdkGamesApi';
import { isConnectionError } from '../engine/connection/failures';
import { GamesController } from '../engine/GamesController';
import { GAME_TYPE } from '../engine/protocol/enums';
import { sdkAnalyticsEvents } from '../foundation/analytics/names';
import { getErrorMessage, SDK_EVENTS } from '../foundation/constants/errors';
import { SUBMIT_LOCATION_ACTIONS } from '../foundation/constants/host';
import { MAX_PARALLEL_GAME_LIMIT } from '../foundation/constants/limits';
import { logClevertapEvent } from '../foundation/hostCallbacks';
import { Logger } from '../foundation/logger';
import { type Outcome, type Refusal, type RefusalReply, readRefusal } from '../foundation/refusal';
import { noop } from '../foundation/utils/time';
import { getJoinedGamesList, getJoinedWsUrl } from '../store/selectors/lobby';
import { getCurrentTableId } from '../store/selectors/tables';
import { getVariantDetails, type VariantDetails } from '../store/selectors/variants';
import { type Answer, answering } from './answers';
import { validateLocation } from './location';

/** Refuses whoever already sits at as many other tables as allowed. */
export async function refuseAtLimit(answer: Answer, wantedTable = 0): Promise<boolean> {
  const isAtLimit = () =>
    getJoinedGamesList().filter((id) => id !== `${wantedTable}`).length >= MAX_PARALLEL_GAME_LIMIT;
  // The list may still name a table that is over.
  if (isAtLimit()) await quietly(sdkGamesApi.getStoreJoinedGames).catch(noop);
  if (!isAtLimit()) return false;
  Logger.write('Game threshold reached: ', MAX_PARALLEL_GAME_LIMIT);
  logClevertapEvent(SDK_EVENTS.MAX_PARALLEL_GAME_LIMIT, {});
  answer(false, getErrorMessage('MAX_PARALLEL_GAME_LIMIT'));
  return true;
}

/** The record of a join holds the player's cards: the log gets no more than a refusal's reason. */
export function logJoinResult(...[isSuccess, record]: Outcome<unknown>) {
  const { code, message } = readRefusal(isSuccess ? null : record);
  Logger.write(`Joined table Result: isSuccess - ${isSuccess}, data - `, { code, message });
}

/** Whoever asked for a seat learns only whether they have it. */
export function answerJoin(answer: Answer, ...outcome: Outcome<unknown>) {
  const [isSuccess, record] = outcome;
  if (isSuccess) answer(true, null);
  else answer(false, record);
  logJoinResult(...outcome);
}

export const logJoinEvent = (isSuccess: boolean) =>
  logClevertapEvent(
    isSuccess ? sdkAnalyticsEvents.StartGameSuccess : sdkAnalyticsEvents.StartGameFailed,
    {},
  );

/** Takes a seat at a table of the variant, on the variant's game server. */
function handleJoinGame(
  { variantId, wsUrl }: Pick<VariantDetails, 'variantId' | 'wsUrl'>,
  answer: Answer,
  isReported: boolean,
) {
  Logger.write(`Joining variantId: ${variantId} with endpoint: ${wsUrl}`);
  if (!wsUrl) return answer(false, getErrorMessage('INVALID_INPUT'));
  GamesController.getinitializedRoom(wsUrl).joinTable({
    variantId,
    joinTableCallback: (...outcome) => {
      if (isReported) logJoinEvent(outcome[0]);
      answerJoin(answer, ...outcome);
    },
  });
}

interface JoinManners {
  /** The host has found out a moment ago that the player may play for money where they are. */
  isPlaceChecked?: boolean;
  /** Runs once nothing else speaks against a seat any more; what it brings back does. */
  prepare?: () => Promise<Refusal | undefined>;
  /** False for who reports the outcome in their own way. */
  isReported?: boolean;
}

export const joinGame = (
  callback: Answer,
  variantId: number,
  { isPlaceChecked = false, prepare, isReported = true }: JoinManners = {},
) =>
  answering(callback, async (answer) => {
    const variant = variantId ? getVariantDetails(variantId) : undefined;
    if (!variant) {
      Logger.write('Invalid variant: ', variantId);
      return answer(
        false,
        getErrorMessage('INVALID_INPUT', `Invalid variantId (${variantId}) provided`),
      );
    }
    const question = { gameType: GAME_TYPE.cash, action: SUBMIT_LOCATION_ACTIONS.playGame };
    const refuse = (refusal: RefusalReply) => answer(false, refusal);
    const needsCheck = variant.cashGame && !isPlaceChecked;
    if (needsCheck && !(await validateLocation(question, refuse))) return;
    if (await refuseAtLimit(answer)) return;
    const refusal = await prepare?.();
    if (refusal) return answer(false, refusal);
    handleJoinGame(variant, answer, isReported);
  });

/** Brings a table of the player back on screen, as the server knows it. */
export const resumeGame = (callback: Answer, tableId: number) =>
  answering(callback, (answer) => {
    if (!tableId) {
      Logger.write('Missing tableId in resume game');
      return answer(
        false,
        getErrorMessage('INVALID_INPUT', `Invalid tableId (${tableId}) provided`),
      );
    }
    const url = getJoinedWsUrl(tableId);
    if (!url) return answer(false, getErrorMessage('TRY_AGAIN'));

    const room = GamesController.getinitializedRoom(url);
    room.claim();
    const show = (isLastTry: boolean) =>
      room.updateTable(tableId, (error, record) => {
        if (!isLastTry && error && isConnectionError(error)) return show(true);
        // Nobody is taken off another live table for one that does not come.
        const isElsewhere = getJoinedWsUrl(getCurrentTableId()) !== undefined;
        if (error === null || !isElsewhere) GamesController.setCurrentTableId(tableId);
        if (error === null) {
          logClevertapEvent(sdkAnalyticsEvents.ResumeGameSuccess, {});
          return answer(true, null);
        }
        Logger.write('Failed to resume game with exception: ', error, record);
        logClevertapEvent(sdkAnalyticsEvents.ResumeGameFailed, {});
        answer(false, getErrorMessage('TRY_AGAIN', record && JSON.stringify(record)));
      });
    show(false);
  });
