import { showToast } from '@/platform/toast';
import { GamesController } from '../../engine/GamesController';
import { CLEVERTAP_EVENTS_ACTIONS } from '../../foundation/analytics/names';
import { recordEvent } from '../../foundation/analytics/recordEvent';
import { ConfigController } from '../../foundation/config/ConfigController';
import {
  MAX_PARALLEL_GAME_LIMIT,
  MAX_PARALLEL_PRIVATE_GAMES_LIMIT,
} from '../../foundation/constants/limits';
import { TOAST_DURATIONS } from '../../foundation/constants/uiTimes';
import { SdkSentryEvents } from '../../foundation/crashReports';
import { getSDKCallbacks } from '../../foundation/hostCallbacks';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import { Logger } from '../../foundation/logger';
import { type RefusalReply, readRefusal } from '../../foundation/refusal';
import { getFormattedMessage } from '../../foundation/utils/formats';
import type { Answer } from '../../host/answers';
import { getNumberOfJoinedPrivateGames } from '../../lobby/gameLists';
import { explainRefusal } from '../modals/notices/explainRefusal';
import { goToAnotherTable } from './goToAnotherTable';

/** Whether the phone has what a private table needs; it may have to fetch that first. */
async function startPrivateTablesChecks(): Promise<boolean> {
  if (!ConfigController.getIsAudioVideoInPrivateTablesEnabled()) return true;
  const check = getSDKCallbacks()?.preStartPrivateTableChecks;
  if (!check) throw new Error('The host cannot check private tables');
  return check();
}

function sayLimit(name: string, limit: number): false {
  const text = sdkLocale.get(`GameRoomLobbyScreen.Text.${name}`);
  showToast(getFormattedMessage(text, [limit]), TOAST_DURATIONS.LONG);
  return false;
}

/** Whether the player sits there or has a seat left for a private table. They hear of it if not. */
async function hasRoom(tableId = ''): Promise<boolean> {
  const { games = {} } = (await GamesController.getJoinedGames()).data;
  if (Object.hasOwn(games, tableId)) return true;
  if (getNumberOfJoinedPrivateGames(games) >= MAX_PARALLEL_PRIVATE_GAMES_LIMIT) {
    return sayLimit('JoinedPrivateGamesThreshWarning', MAX_PARALLEL_PRIVATE_GAMES_LIMIT);
  }
  if (Object.keys(games).length >= MAX_PARALLEL_GAME_LIMIT) {
    return sayLimit('JoinedGamesThreshWarning', MAX_PARALLEL_GAME_LIMIT);
  }
  return true;
}

interface PrivateWay {
  loaderText: string;
  /** What reports call it. */
  event: string;
  isCash: boolean;
  /** Unless a new one is opened. */
  tableId?: string;
  /** What may speak against this way alone; the player hears of it. */
  isOpen?: () => Promise<boolean>;
  askForSeat: (answer: Answer) => unknown;
}

/** Ends a way on which everything has been said. */
const SAID = {};

/** Takes a player who is at a table to a private one. */
export function goToPrivateTable({
  loaderText,
  event,
  isCash,
  tableId,
  isOpen,
  askForSeat,
}: PrivateWay) {
  const go = async (answer: Answer) => {
    try {
      const isReady = await startPrivateTablesChecks();
      if (isReady && (await hasRoom(tableId)) && (await (isOpen?.() ?? true))) askForSeat(answer);
      else answer(false, SAID);
    } catch (error) {
      Logger.write(`${event}: the way to a private table is closed`, error);
      // Of a line that is down the player has heard.
      answer(false, Array.isArray(error) ? error : SAID);
    }
  };
  goToAnotherTable(
    loaderText,
    (answer) => void go(answer),
    (isSuccess, payload) => {
      if (payload === SAID) return;
      if (isSuccess) recordEvent(event, { response: CLEVERTAP_EVENTS_ACTIONS.success });
      else tellRefusal(event, payload, isCash);
    },
  );
}

function tellRefusal(event: string, reply: RefusalReply, isCash: boolean) {
  const refusal = readRefusal(reply);
  const { code, message = '' } = refusal;
  recordEvent(event, { response: CLEVERTAP_EVENTS_ACTIONS.failed, error: message });
  Logger.write(`${event} Error: `, { code, message });
  SdkSentryEvents.captureMessage(`${event} Error: ${JSON.stringify({ code, message })}`);
  explainRefusal(refusal, isCash);
}
