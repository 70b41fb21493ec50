import { quietly } from '@/foundation/http/followRequest';
import { settleState, untilPast } from '@/foundation/http/settle';
import { sdkGamesApi } from '../api/sdkGamesApi';
import { sdkTournamentApi } from '../api/sdkTournamentApi';
import { cashGamesPlayedCounter } from '../foundation/cashGamesPlayed';
import { GAME_VARIANTS } from '../foundation/constants/gameTypes';
import { getASGameTypeVariant, setASGameTypeVariant } from '../foundation/gameTypeVariants';
import type { ApiResponse } from '../foundation/http/types';
import { sdkLocale } from '../foundation/locale/sdkLocale';
import { Logger } from '../foundation/logger';
import { type Outcome, toOutcome } from '../foundation/refusal';
import { NodeWsSdkController } from '../lobby/lobbyFeed';
import { getJoinedGamesList, getJoinedWsUrl } from '../store/selectors/lobby';
import { GamePlayReduxStore } from '../store/storeHolder';
import { uiDeleteDeadTables } from '../store/uiGamePlayActions';
import { deleteDeadTables, updateCurrentTableId } from '../store/updateGamePlay';
import { callBack } from './connection/failures';
import { LatencyController } from './connection/LatencyController';
import { RoomController } from './RoomController';
import type { TableController } from './TableController';

const logFailure = (text: string, failure: unknown) =>
  Logger.write('GamesController', text, failure);

/** Reads something for a screen. A failure is logged and gives nothing. */
const reading =
  <Values extends unknown[], Reply>(
    failureText: string,
    read: (...values: Values) => Promise<Reply>,
  ) =>
  async (...values: Values): Promise<Reply | undefined> => {
    try {
      return await read(...values);
    } catch (failure) {
      logFailure(failureText, failure);
      return undefined;
    }
  };

type TournamentCallback = (...outcome: Outcome<unknown>) => void;

/** Whether the player has a place in a tournament, or waits for one, as the server's list has it now. */
async function isEntered(tournamentId: number): Promise<boolean | undefined> {
  const { data } = await sdkTournamentApi.getTournaments({ isQuiet: true });
  const { userStatus } = data.tournaments?.[tournamentId] ?? {};
  return userStatus && userStatus.waitlistPosition >= 0;
}

/** Takes the player into a tournament or out of it, and tells what the server made of it. */
const changingEntry =
  (failureText: string, isWanted: boolean, ask: (tournamentId: number) => Promise<ApiResponse>) =>
  async (tournamentId: number, callback: TournamentCallback): Promise<void> => {
    const request = ask(tournamentId);
    const isPast = untilPast(request);
    const settled = await settleState(request, async () => {
      const isIn = await isEntered(tournamentId);
      return isIn === undefined ? undefined : isIn === isWanted;
    });
    if (!isWanted) await isPast;
    if (settled.is !== 'done') logFailure(failureText, settled);
    callBack(callback, ...toOutcome(settled));
  };

/** The root of the engine: the game servers in use, and the tables that the player has there. */
class Games {
  /** The table that the player looks at. */
  currentTableId = 0;
  /** By address, in the order of their first use. */
  private readonly rooms = new Map<string, RoomController>();

  getRealGames = reading('Failed to get Real Games with error: ', sdkGamesApi.getStoreRealGames);
  getPracticeGames = reading(
    'Failed to get Practice Games with error: ',
    sdkGamesApi.getStorePracticeGames,
  );
  getPrivateRealGames = reading(
    'Failed to get private real Games with error: ',
    sdkGamesApi.getPrivateRealGames,
  );
  getPrivatePracticeGames = reading(
    'Failed to get private practice Games with error: ',
    sdkGamesApi.getPrivatePracticeGames,
  );

  getTournaments = reading('Failed to get tournaments : ', () => sdkTournamentApi.getTournaments());
  getTournamentDetails = reading(
    'Failed to get tournament details : ',
    sdkTournamentApi.getTournamentDetails,
  );
  joinTournament = changingEntry(
    'Failed to join tournament with error : ',
    true,
    sdkTournamentApi.joinTournament,
  );
  withdrawTournament = changingEntry(
    'Failed to withdraw tournament with error : ',
    false,
    sdkTournamentApi.withdrawTournament,
  );

  private readonly readTournamentFAQs = reading(
    'Failed to get tournament FAQs : ',
    sdkTournamentApi.getTournamentFAQs,
  );
  getTournamentFAQs = async () => (await this.readTournamentFAQs()) ?? null;

  /** The room of a game server; its first use opens the connection. */
  getinitializedRoom(url: string): RoomController {
    const room = this.rooms.get(url) ?? new RoomController(this, url);
    this.rooms.set(url, room);
    room.sdk.play();
    return room;
  }

  /** The same for who only looks on: another device on which the player plays keeps its line. */
  getWatchedRoom(url: string): RoomController {
    const room = this.rooms.get(url) ?? new RoomController(this, url, true);
    this.rooms.set(url, room);
    return room;
  }

  getTableController(tableId: number): TableController | null {
    const held = [...this.rooms.values()].map((room) => room.getTableController(tableId));
    return held.findLast(Boolean) ?? null;
  }

  getRoomController(tableId: number): RoomController | undefined {
    return this.getTableController(tableId)?.roomController;
  }

  deleteTableControllers(aliveTables: readonly number[]) {
    for (const room of this.rooms.values()) room.deleteTableInstance(aliveTables);
  }

  setCurrentTableId(tableId: number) {
    this.currentTableId = tableId;
    updateCurrentTableId(tableId);
  }

  /** Reads where the player sits, and drops what belongs to other tables. */
  async getJoinedGames() {
    const heldBefore = new Set(this.heldTables());
    try {
      const reply = await sdkGamesApi.getStoreJoinedGames();
      const { games } = reply.data;
      if (!games) throw new Error('The reply names no games');
      // A table that has come since the question left cannot stand in the answer.
      const joinedSince = this.heldTables().filter((tableId) => !heldBefore.has(tableId));
      this.keepTables([...Object.keys(games).map(Number), ...joinedSince]);
      return reply;
    } catch (failure) {
      logFailure('Failed to get joined Games with error: ', failure);
      NodeWsSdkController.getJoinedGamesViaWs();
      throw failure;
    }
  }

  /** Takes up every table at which the player sits and that no room holds yet. */
  async refreshJoinedGamesConnection(): Promise<void> {
    await this.takeUpTables((url) => this.getinitializedRoom(url));
  }

  /** The same for who has not asked for it, and may only look on here. Whether the list could be read. */
  seekTables(): Promise<boolean> {
    return quietly(() => this.takeUpTables((url) => this.getWatchedRoom(url)));
  }

  private async takeUpTables(getRoom: (url: string) => RoomController): Promise<boolean> {
    try {
      await sdkGamesApi.getStoreJoinedGames();
      for (const tableId of getJoinedGamesList()) {
        const url = getJoinedWsUrl(tableId);
        if (url) getRoom(url).reconnectRoom(Number.parseInt(tableId, 10));
      }
      return true;
    } catch (failure) {
      logFailure('Failed to get joined Games with error on rejoin game: ', failure);
      return false;
    }
  }

  /** Forgets how all other tables looked on screen. */
  async uiDeleteDeadTables(aliveTables: readonly number[]) {
    uiDeleteDeadTables(aliveTables);
  }

  /** Forgets the records of all other tables. */
  async deleteDeadTables(aliveTables: readonly number[]) {
    deleteDeadTables(aliveTables);
  }

  dispose() {
    for (const room of this.rooms.values()) room.dispose();
    this.deleteTableControllers([]);
    if (GamePlayReduxStore.hasInstance()) this.deleteRecords([]);
    this.rooms.clear();
  }

  async getNumberOfCashGamesPlayed(): Promise<number> {
    const played = await cashGamesPlayedCounter.getCashGamesPlayed().catch(() => null);
    return Number(played) || 0;
  }

  /** How many players a list of games shows first. */
  async getGameTypeVariantFromAsyncStorage(gameType: number | string): Promise<string> {
    const chosen = await getASGameTypeVariant(gameType).catch(() => undefined);
    return chosen || GAME_VARIANTS.sixPlayer;
  }

  setGameTypeVariantInAsyncStorage = reading(
    'Failed to keep the number of players: ',
    setASGameTypeVariant,
  );

  setAppLanguage(language: string) {
    sdkLocale.setLanguage(language);
  }

  initializeLatencyController() {
    LatencyController.getInstance().init();
  }

  disposeLatencyController() {
    LatencyController.getInstance().dispose();
  }

  /** In all rooms. */
  heldTables = (): number[] => [...this.rooms.values()].flatMap(({ tables }) => [...tables.keys()]);

  /** The table on screen keeps its records: a game that has ended still shows its results. */
  private keepTables(aliveTables: readonly number[]) {
    this.deleteTableControllers(aliveTables);
    const { currentTableId } = GamePlayReduxStore.getInstance().getState().gamePlayReducer;
    this.deleteRecords([...aliveTables, currentTableId]);
  }

  private deleteRecords(aliveTables: readonly number[]) {
    void this.uiDeleteDeadTables(aliveTables);
    void this.deleteDeadTables(aliveTables);
  }
}

export const GamesController = new Games();
