/*
 * Reads the lists of real, practice, joined and private games through the store's request creator,
 * and wraps a selection map in an action. The list calls take no arguments, as each is bound to
 * its action and address beforehand.
 */
import {
  GET_JOINED_GAMES,
  GET_PRACTICE_GAMES,
  GET_PRIVATE_PRACTICE_GAMES,
  GET_PRIVATE_REAL_GAMES,
  GET_REAL_GAMES,
  SET_RAPID_RUMMY_SELECTION_MAP,
} from '../foundation/constants/actionTypes';
import type { VorozEzaraSelectionMap } from '../foundation/gameTypeVariants';
import { promiseCreator, sdkApiCreator } from '../store/apiCreator';
import type { ApiData } from '../store/payloads';

/**
 * Returns a function, so loading the module sends nothing; each call makes a new request.
 */
const get =
  <Name extends keyof ApiData>(action: Name, url: string) =>
  () =>
    sdkApiCreator({ action, url, extraParams: { withCatch: true } });

/** The lists of games. Each call rejects on failure. */
export const sdkGamesApi = {
  getStoreRealGames: get(GET_REAL_GAMES, '/v2/game/real'),
  getStorePracticeGames: get(GET_PRACTICE_GAMES, '/v2/game/practice'),
  getStoreJoinedGames: get(GET_JOINED_GAMES, '/game/joined'),
  getPrivateRealGames: get(GET_PRIVATE_REAL_GAMES, '/game/private/real'),
  getPrivatePracticeGames: get(GET_PRIVATE_PRACTICE_GAMES, '/game/private/practice'),
};

export const setVorozEzaraSelectionMap = (payload: VorozEzaraSelectionMap) =>
  promiseCreator({ type: SET_RAPID_RUMMY_SELECTION_MAP, payload });
