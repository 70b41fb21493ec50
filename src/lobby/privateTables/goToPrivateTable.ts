/*
 * Takes the player to a private table, with the differences between one way and another handed in
 * as a PrivateWay. goToPrivateTable raises the loader, lets findObstacle gather the reasons
 * against it, fetches the SDK and only then asks for the seat. An obstacle and the SDK's answer
 * both end the loader before the player is told anything.
 */
import {
  type Answer,
  GamesController,
  getNumberOfJoinedPrivateGames,
  prepareGamePlay,
  type Refusal,
  type RummyGameSDK,
  readRefusal,
} from '@gameplay-sdk';
import { MAX_PARALLEL_GAME_LIMIT, MAX_PARALLEL_PRIVATE_GAMES_LIMIT } from '@/constants/limits';
import { CUSTOM_JOIN_GAME_ERROR_CODES } from '@/constants/serverCodes';
import { setIsInGameplay } from '@/core/actions/sessionActions';
import { tellCleverTap } from '@/core/analytics';
import { Logger } from '@/core/logger';
import { firebaseService } from '@/core/services/firebaseService';
import { preStartPrivateTableChecks } from '@/sdk-host/featureGates';
import { getRummyGameSDKInstance } from '@/sdk-host/SdkInitializer';
import { store } from '@/store';
import { explainRefusal, PRIVATE_TABLE_REFUSALS, reasonOf } from '../joining/explainRefusal';
import { beginJoinUnderLoader } from '../joining/joinUnderLoader';

interface PrivateWay {
  loaderText: string;
  /** What reports call it. */
  event: string;
  /** Where the log finds what went wrong before the seat was asked for. */
  place: string;
  /** Unless a new one is opened. */
  tableId?: string;
  /** What may speak against this way alone. */
  findRefusal?: () => Promise<Refusal | undefined>;
  /**
   * The join is ended inside the answer, so an implementation has to pass that on to the SDK for
   * failures as well.
   */
  askForSeat: (sdk: RummyGameSDK, answer: Answer) => unknown;
  /**
   * Hears only refusals that come with the answer; obstacles found earlier go to explainRefusal
   * directly.
   */
  tellRefusal: (refusal: Refusal) => void;
}

async function areTablesReady(place: string): Promise<boolean> {
  try {
    if (await preStartPrivateTableChecks()) return true;
    // Thrown so that a plain no is logged and turned into false by the same catch as a rejected
    // check.
    throw new Error('Something went wrong');
  } catch (error) {
    Logger.write(`${place}, preStartPrivateTableChecks: `, error);
    return false;
  }
}

/** None at a table where the player sits already. */
async function refusalByTables({ place, tableId = '' }: PrivateWay): Promise<Refusal | undefined> {
  try {
    const { games = {} } = (await GamesController.getJoinedGames()).data;
    // This comes before both limits, since returning to a table adds none: a player at three
    // tables may go back to one of them.
    if (Object.hasOwn(games, tableId)) return undefined;
    // Checked before the total, so a player who has reached both limits hears about the private
    // one.
    if (getNumberOfJoinedPrivateGames(games) >= MAX_PARALLEL_PRIVATE_GAMES_LIMIT) {
      return { name: PRIVATE_TABLE_REFUSALS.tooMany };
    }
    return Object.keys(games).length >= MAX_PARALLEL_GAME_LIMIT
      ? { code: CUSTOM_JOIN_GAME_ERROR_CODES.joinedGamesThreshold }
      : undefined;
  } catch (error) {
    Logger.write(`${place}, getJoinedGames() promise rejected`, error);
    // A list is read as a refusal with its own code and message; any other error becomes
    // tablesUnknown.
    return Array.isArray(error)
      ? readRefusal(error)
      : { name: PRIVATE_TABLE_REFUSALS.tablesUnknown };
  }
}

async function findObstacle(way: PrivateWay): Promise<Refusal | undefined> {
  // These need no other answer, and never fail.
  const byTables = refusalByTables(way);
  // Started before the first await, so that it overlaps with the other checks. Its result counts
  // last, after readiness, the way's own refusal and the joined tables.
  const table = prepareGamePlay();
  if (!(await areTablesReady(way.place))) return { name: PRIVATE_TABLE_REFUSALS.notReady };
  const refusal = (await way.findRefusal?.()) ?? (await byTables);
  // Nobody pays for a table that can't be shown yet.
  return refusal ?? ((await table) ? undefined : {});
}

/** Takes the player to a private table, if nothing speaks against it. */
export async function goToPrivateTable(way: PrivateWay): Promise<void> {
  const { loaderText, event, askForSeat, tellRefusal } = way;
  const join = beginJoinUnderLoader(loaderText);
  if (!join) return;
  const obstacle = await findObstacle(way);
  // The SDK is not fetched when something already speaks against the table; if it can't be had,
  // the player hears notReady.
  const sdk = obstacle ? undefined : await getRummyGameSDKInstance();
  // The wish may have lapsed during the waits, and then no seat is asked for and no refusal shown.
  if (!join.isWanted()) return;
  if (!sdk) {
    join.end();
    explainRefusal(obstacle ?? { name: PRIVATE_TABLE_REFUSALS.notReady });
    return;
  }
  join.askForSeat();
  askForSeat(sdk, (isSuccess, data) => {
    join.end();
    if (isSuccess) {
      tellCleverTap(event, { response: 'success' });
      // Set only after a granted seat, so a refused player does not count as being in gameplay.
      void store.dispatch(setIsInGameplay(true));
      return;
    }
    const refusal = readRefusal(data);
    const reason = { isSuccess, data: reasonOf(refusal) };
    tellCleverTap(event, { response: 'failed', error: refusal.message ?? '' });
    Logger.write(`${event} Error: `, reason);
    firebaseService.crashlyticsLog(`${event} Error: ${JSON.stringify(reason)}`);
    tellRefusal(refusal);
  });
}
