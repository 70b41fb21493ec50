import { quietly } from '@/foundation/http/followRequest';
import { sdkUserApi } from '../api/sdkUserApi';
import { GamesController } from '../engine/GamesController';
import { Logger } from '../foundation/logger';

/** Reads at which tables the player sits. */
export const refreshJoinedGames = () =>
  // The games controller has logged the failure.
  quietly(() => GamesController.getJoinedGames()).catch(() => {});

/** Reads what the player can spend. */
export const refreshBalance = () =>
  quietly(sdkUserApi.getStoreUserSummary).catch((failure) =>
    Logger.write('The balance could not be read', failure),
  );
