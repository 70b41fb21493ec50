import { quietly } from '@/foundation/http/followRequest';
import { serverNow } from '@/foundation/serverClock';
import { GamesController } from '../engine/GamesController';
import { ConfigController } from '../foundation/config/ConfigController';
import type { GamePlayConfig } from '../foundation/config/gamePlayConfig';
import { Logger } from '../foundation/logger';
import { NodeWsSdkController } from '../lobby/lobbyFeed';

type IntervalName = {
  [Name in keyof GamePlayConfig]: GamePlayConfig[Name] extends number ? Name : never;
}[keyof GamePlayConfig];

/** Repeats work while it is wanted. A poll that runs keeps the interval with which it started. */
function createPoll(interval: IntervalName, work: () => unknown) {
  let timer: ReturnType<typeof setInterval> | undefined;
  return {
    isRunning: () => timer !== undefined,
    start() {
      timer ??= setInterval(() => quietly(work), ConfigController.getGamePlayConfig()[interval]);
    },
    stop() {
      clearInterval(timer);
      timer = undefined;
    },
  };
}

let areGamesInView = true;

/** For a host with more screens than the lists of games: nobody's data goes into lists that they don't see. */
export function setGamesInView(isInView: boolean) {
  if (isInView && !areGamesInView) NodeWsSdkController.getRealGamesViaWs();
  areGamesInView = isInView;
}

const gamesPoll = createPoll('gamesPollInterval', () => {
  // A feed that has given up must not leave the lobby with old lists.
  NodeWsSdkController.init();
  if (areGamesInView) NodeWsSdkController.getRealGamesViaWs();
});
const joinedGamesPoll = createPoll('joinedGamesPollInterval', () =>
  NodeWsSdkController.getJoinedGamesViaWs(),
);

export function startPollGames() {
  gamesPoll.start();
  joinedGamesPoll.start();
}

export function disposePollGames() {
  gamesPoll.stop();
  joinedGamesPoll.stop();
  Logger.write('WebSocket Poll - Status: Removed');
}

const tournamentsPoll = createPoll('tournamentsPollInterval', () =>
  GamesController.getTournaments(),
);

export function startPollTournaments() {
  if (tournamentsPoll.isRunning()) return;
  void GamesController.getTournaments();
  tournamentsPoll.start();
}

export const disposePollTournaments = tournamentsPoll.stop;

let deadline = 0;
const gameplayJoinedGamesPoll = createPoll('gamePlayJoinedGamesPollInterval', () => {
  if (serverNow() > deadline) gameplayJoinedGamesPoll.stop();
  else NodeWsSdkController.getJoinedGamesViaWs();
});

/** Keeps the joined games fresh during play until a moment, in milliseconds since 1970. */
export function startPollGameplayJoinedGames(until: number) {
  if (gameplayJoinedGamesPoll.isRunning()) return;
  deadline = until;
  gameplayJoinedGamesPoll.start();
}

export const disposePollJoinedGames = gameplayJoinedGamesPoll.stop;
