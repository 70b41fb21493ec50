import { quietly } from '@/foundation/http/followRequest';
import { type AppActivity, onAppStateChange } from '@/platform/appState';
import { type Credentials, getGamePlayConfig } from '../api/sdkStartApi';
import { sdkUserApi } from '../api/sdkUserApi';
import { GamesController } from '../engine/GamesController';
import { sdkAnalyticsEvents } from '../foundation/analytics/names';
import { ConfigController } from '../foundation/config/ConfigController';
import { ENDPOINT } from '../foundation/config/endpoints';
import type { InitParams } from '../foundation/config/initParams';
import { DeviceData } from '../foundation/DeviceData';
import { logClevertapEvent, type SDKCallbacks, setSDKCallbacks } from '../foundation/hostCallbacks';
import { Logger } from '../foundation/logger';
import { SDKCookieManager } from '../foundation/sdkCookies';
import { NodeWsSdkController } from '../lobby/lobbyFeed';
import type { Answer } from './answers';
import { HidingInfoBeforeTossController } from './hidingInfoBeforeToss';
import { joinGame, resumeGame } from './joinGames';
import {
  disposePollGames,
  disposePollJoinedGames,
  disposePollTournaments,
  setGamesInView,
  startPollGameplayJoinedGames,
  startPollGames,
  startPollTournaments,
} from './polls';
import { createTable, getPrivateTableDetails, joinPrivateTable } from './privateTables';
import {
  type AskedAhead,
  identifyPlayer,
  openAudioVideo,
  openCrashReports,
  prepare,
  toStartError,
} from './startUp';
import { getTournamentsRemindMeDetailsFromAsyncStorage } from './tournamentReminders';
import { joinTournament } from './tournaments';

/** Reads something for the host and notes in the log that it is on its way. */
const returning =
  <Values extends unknown[], Reply>(what: string, read: (...values: Values) => Promise<Reply>) =>
  async (...values: Values): Promise<Reply> => {
    const reply = await read(...values);
    Logger.write(`Returning ${what}`);
    return reply;
  };

/** Starts work whose outcome nobody waits for. */
function unattended(work: () => Promise<unknown>) {
  quietly(work).catch((error) => Logger.write('Work in the background failed: ', error));
}

/** The store gets the answers. */
function fetchGames() {
  const { getRealGames, getPracticeGames } = GamesController;
  for (const read of [getRealGames, getPracticeGames]) unattended(read);
}

/** Nobody looks at the lobby while the app is in the background. */
function sdkAppStateListener(activity: AppActivity) {
  Logger.write('SDK AppState, nextState: ', activity);
  if (activity !== 'active') return disposePollGames();
  Logger.write('WebSocket Poll - Status: Active');
  NodeWsSdkController.init();
  unattended(() => GamesController.getJoinedGames());
  startPollGames();
  void openAudioVideo();
}

let stopFollowingApp = () => {};

/** What the SDK offers to the app that hosts it. There is one instance, from `init` to `disposeSDK`. */
export class RummyGameSDK {
  private static sdk?: RummyGameSDK;

  /**
   * Asks the server for what the lobby and a start need first, for a host that does not know yet whether the player
   * may enter: on a slow line each answer that waits for another is felt. Nothing else begins.
   */
  static async askAhead(initParams: InitParams): Promise<AskedAhead> {
    ConfigController.init(initParams);
    await DeviceData.getInstance().setDeviceInfo();
    const gamePlayConfig = getGamePlayConfig();
    unattended(() => gamePlayConfig);
    fetchGames();
    return { gamePlayConfig };
  }

  /**
   * Starts the SDK for a player who has logged in. Rejects with an `SdkError` when they may not
   * play. A running SDK is disposed first.
   */
  static async init(
    credentials: Credentials,
    initParams: InitParams,
    callbacks: SDKCallbacks,
    ahead?: AskedAhead,
  ): Promise<void> {
    const {
      lottieAnimations: _drawings,
      location: _position,
      ...settings
    } = initParams.additionalParams ?? {};
    Logger.write(
      'Authenticating SDK init with credentials: ',
      { tenantId: credentials.tenantId },
      ' and init params: ',
      { ...initParams, additionalParams: settings },
    );
    RummyGameSDK.disposeSDK();
    setSDKCallbacks(callbacks);
    ConfigController.init(initParams);
    Logger.write('Using endpoints: ', ENDPOINT);
    await DeviceData.getInstance().setDeviceInfo();
    try {
      await prepare(credentials, initParams, ahead);
      RummyGameSDK.sdk = new RummyGameSDK(initParams, ahead);
    } catch (failure) {
      throw toStartError(failure);
    }
    await RummyGameSDK.sdk.started;
    void openAudioVideo();
  }

  static isInitialized = (): boolean => RummyGameSDK.sdk !== undefined;

  static getInstance(): RummyGameSDK {
    if (!RummyGameSDK.sdk) {
      throw new Error('SDK not initialized. Initialize the SDK before calling getInstance()');
    }
    return RummyGameSDK.sdk;
  }

  static disposeSDK() {
    disposePollGames();
    stopFollowingApp();
    GamesController.dispose();
    NodeWsSdkController.dispose();
    RummyGameSDK.sdk = undefined;
  }

  /** Keeps the lists of games fresh while the app is in front. */
  static initializeNodeWS() {
    NodeWsSdkController.init();
    NodeWsSdkController.getJoinedGamesViaWs();
    NodeWsSdkController.getRealGamesViaWs();
    startPollGames();
    stopFollowingApp();
    stopFollowingApp = onAppStateChange(sdkAppStateListener);
  }

  static setGamesInView = setGamesInView;

  static getHidingInfoBeforeTossConfigForTable =
    HidingInfoBeforeTossController.getTableSpecificHidingInfoBeforeTossConfig;
  static getGameBubbleHidingInfoBeforeTossProgressDeltaValue =
    HidingInfoBeforeTossController.getProgressDeltaValue;
  static setGameBubbleProgressValuesFromBrand =
    HidingInfoBeforeTossController.setGameBubbleProgressValuesFromBrand;

  /** Done when the player's session is known, which game servers ask for. */
  private readonly started: Promise<void>;

  private constructor(
    private readonly initParams: InitParams,
    ahead?: AskedAhead,
  ) {
    this.started = this.start(!ahead);
  }

  private async start(needsGames: boolean) {
    await SDKCookieManager();
    // Disposed in the meantime: nothing of it may come to life again.
    if (RummyGameSDK.sdk !== this) return;
    try {
      this.log('SDK Auth Successful, initializing SDK');
      RummyGameSDK.initializeNodeWS();
      if (needsGames) {
        unattended(sdkUserApi.getStoreUserSummary);
        fetchGames();
      }
      unattended(() => GamesController.getJoinedGames());
      identifyPlayer(this.initParams.userProfile ?? {});
      unattended(() => DeviceData.getInstance().setDeviceInfo());
      openCrashReports(this.initParams);
      logClevertapEvent(sdkAnalyticsEvents.AuthSuccess, {});
    } catch (error) {
      Logger.write('Failed to initialize cookies with exception ', error);
    }
  }

  /** A connection that opens before the session is known would stay without it. */
  private whenStarted =
    <Values extends unknown[]>(work: (...values: Values) => Promise<void>) =>
    async (...values: Values): Promise<void> => {
      await this.started;
      await work(...values);
    };

  log = (text: string) => Logger.write(text);

  startPollGames = startPollGames;
  disposePollGames = disposePollGames;
  startPollTournaments = startPollTournaments;
  disposePollTournaments = disposePollTournaments;
  startPollGameplayJoinedGames = startPollGameplayJoinedGames;
  disposePollJoinedGames = disposePollJoinedGames;

  joinGame = this.whenStarted(joinGame);
  resumeGame = this.whenStarted(resumeGame);
  createTable = this.whenStarted(createTable);
  joinPrivateTable = this.whenStarted(joinPrivateTable);
  getPrivateTableDetails = getPrivateTableDetails;

  getRealGames = returning('real games.', () => GamesController.getRealGames());
  getPracticeGames = returning('practice games', () => GamesController.getPracticeGames());
  getJoinedGames = returning('joined games', () => GamesController.getJoinedGames());
  getPrivateRealGames = returning('private real games.', () =>
    GamesController.getPrivateRealGames(),
  );
  getPrivatePracticeGames = returning('private practice games.', () =>
    GamesController.getPrivatePracticeGames(),
  );

  getTournaments = returning('Tournaments', () => GamesController.getTournaments());
  getTournamentDetails = returning('Tournament Details', (tournamentId: number) =>
    GamesController.getTournamentDetails(tournamentId),
  );
  getTournamentFAQs = returning('Tournament FAQs', () => GamesController.getTournamentFAQs());
  joinTournament = this.whenStarted(joinTournament);
  withdrawTournament = (callback: Answer, tournamentId: number) => {
    void GamesController.withdrawTournament(tournamentId, callback);
    Logger.write('Returning withdraw tournaments');
  };
  getTournamentsRemindMeDetailsFromAsyncStorage = getTournamentsRemindMeDetailsFromAsyncStorage;
}
