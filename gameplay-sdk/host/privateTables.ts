import { sdkPrivateTableApi } from '../api/sdkPrivateTableApi';
import { GamesController } from '../engine/GamesController';
import type { GameType } from '../engine/protocol/enums';
import type { GET_PRIVATE_TABLE_DETAILS } from '../foundation/constants/actionTypes';
import { getErrorMessage } from '../foundation/constants/errors';
import { IS_VIEWER_ALLOWED, SUBMIT_LOCATION_ACTIONS } from '../foundation/constants/host';
import { PRIVATE_TABLE_INVALID_TOKEN_ERROR_CODE } from '../foundation/constants/serverCodes';
import type { ApiFailure } from '../foundation/http/types';
import { sdkLocale } from '../foundation/locale/sdkLocale';
import { Logger } from '../foundation/logger';
import type { RefusalReply } from '../foundation/refusal';
import { hasPrice } from '../lobby/stakes';
import type { ApiData } from '../store/payloads';
import { getJoinedWsUrl } from '../store/selectors/lobby';
import { type Answer, answering } from './answers';
import { logJoinEvent, logJoinResult, refuseAtLimit, resumeGame } from './joinGames';
import { validateLocation } from './location';

type PrivateTableDetails = ApiData[typeof GET_PRIVATE_TABLE_DETAILS];

const isUnknownCode = (failure: ApiFailure): boolean =>
  Array.isArray(failure) && failure[0]?.code === PRIVATE_TABLE_INVALID_TOKEN_ERROR_CODE;

type Lookup = [isFound: true, PrivateTableDetails] | [isFound: false, { message: string }];

/** Never fails: what went wrong is the second half of the result. */
async function findTable(joiningCode: string): Promise<Lookup> {
  try {
    const { data } = await sdkPrivateTableApi.getPrivateTableDetails(joiningCode);
    return [true, data];
  } catch (failure) {
    Logger.write('Failed to get table details with exception: ', failure);
    const textKey = isUnknownCode(failure as ApiFailure)
      ? 'GameRoomLobbyScreen.Text.InvalidTableCode'
      : 'Global.Text.GenericError';
    return [false, { message: sdkLocale.get(textKey) }];
  }
}

/** For players who have yet to decide: a table whose price is unknown is not offered to them. */
export async function fetchPrivateTableDetails(joiningCode: string): Promise<Lookup> {
  const [isFound, details] = await findTable(joiningCode);
  if (!isFound) return [isFound, details];
  return hasPrice(details)
    ? [isFound, details]
    : [false, { message: sdkLocale.get('Global.Text.GenericError') }];
}

export const getPrivateTableDetails = (
  callback: Answer<PrivateTableDetails>,
  _groupId: number,
  joiningCode: string,
) =>
  answering(callback, async (answer) => answer(...(await fetchPrivateTableDetails(joiningCode))));

/** The joining code is the table's pin or its token. */
export const joinPrivateTable = (
  callback: Answer,
  groupId: number,
  _tableId: number,
  joiningCode: string,
  isViewerAllowed?: boolean | null,
  isPlaceChecked = false,
) =>
  answering(callback, async (answer) => {
    const [isFound, details] = await findTable(joiningCode);
    if (!isFound) return answer(false, details);

    const { tableToken, wssUrl, winType } = details;
    const tableId = Number.parseInt(`${details.tableId}`, 10);
    if (getJoinedWsUrl(tableId)) return resumeGame(answer, tableId);
    if (await refuseAtLimit(answer, tableId)) return;

    const question = {
      gameType: winType as GameType,
      action: SUBMIT_LOCATION_ACTIONS.playGame,
    };
    const refuse = (refusal: RefusalReply) => answer(false, refusal);
    if (!isPlaceChecked && !(await validateLocation(question, refuse))) return;
    GamesController.getinitializedRoom(wssUrl).joinPrivateTable({
      isViewerAllowed: isViewerAllowed ?? IS_VIEWER_ALLOWED,
      groupId,
      tableId,
      tableToken,
      joinPrivateTableCallback: (...outcome) => {
        logJoinEvent(outcome[0]);
        answer(...outcome);
        logJoinResult(...outcome);
      },
    });
  });

/**
 * Opens a private table and takes a seat at it. `isPlaceChecked` when the host has found out a moment
 * ago that the player may play for money where they are.
 */
export const createTable = (
  callback: Answer,
  variantId: number,
  options: object = {},
  isPlaceChecked = false,
) =>
  answering(callback, async (answer) => {
    try {
      const { data } = await sdkPrivateTableApi.createTable(variantId, options);
      const { tableId, tablePin, tableToken } = data;
      const code = tablePin || tableToken;
      void joinPrivateTable(answer, 0, tableId, code, null, isPlaceChecked);
    } catch (failure) {
      Logger.write('Failed to create table with exception: ', failure);
      // A table that was opened unheard costs nothing, and is there for who asks again.
      answer(false, Array.isArray(failure) ? failure : getErrorMessage('NOT_DONE'));
    }
  });
