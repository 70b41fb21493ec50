import { keepEqual } from '@/foundation/keepEqual';
import {
  GET_JOINED_GAMES,
  GET_JOINED_GAMES_VIA_WS,
  GET_PRACTICE_GAMES,
  GET_PRIVATE_PRACTICE_GAMES,
  GET_PRIVATE_REAL_GAMES,
  GET_REAL_GAMES,
  GET_REAL_GAMES_VIA_WS,
  SET_RAPID_RUMMY_SELECTION_MAP,
} from '../../foundation/constants/actionTypes';
import type { VorozEzaraSelectionMap } from '../../foundation/gameTypeVariants';
import {
  updateJoinedGames,
  updatePracticeGames,
  updateRealGames,
} from '../../foundation/hostCallbacks';
import type { ApiFailure } from '../../foundation/http/types';
import {
  extractPracticeGamesFromWSData,
  extractRealGamesFromWSData,
  type GameList,
  getTransformedJoinedGamesData,
  getTransformedPracticeGamesData,
  getTransformedRealGamesData,
  type JoinedGames,
  type PrivateGameListEntry,
  practiceGamesOrderInNumber,
  realGamesOrderInNumber,
} from '../../lobby/gameLists';
import { createSlice, on, onRequest, onTrackedRequest, within } from '../createSlice';

// The API host sends whole lists. The lobby feed keeps their games fresh, one frame for cash and
// practice together, but names no order. Most frames hold nothing new, and leave the very same lists.
// The host hears of every list as it is folded.

interface RealGamesState {
  realGamesLoading: boolean;
  realGames: GameList | null;
  /** Game types in the order of display. */
  realGamesOrder: number[];
  realGamesErrors: ApiFailure | null;
}

const initialRealGames: RealGamesState = {
  realGamesLoading: false,
  realGames: null,
  realGamesOrder: [],
  realGamesErrors: null,
};

export const realGamesReducer = createSlice(initialRealGames, [
  onTrackedRequest(
    GET_REAL_GAMES,
    { loading: 'realGamesLoading', errors: 'realGamesErrors' },
    (_state, realGames) => {
      const list = { realGames, realGamesOrder: realGamesOrderInNumber(realGames) };
      updateRealGames(getTransformedRealGamesData(list));
      return list;
    },
  ),
  onRequest(GET_REAL_GAMES_VIA_WS, {
    succeeded: (state, frame) => {
      updateRealGames(
        getTransformedRealGamesData({
          realGames: { ...state.realGames, games: frame.games },
          realGamesOrder: state.realGamesOrder,
        }),
      );
      return keepEqual(state, {
        ...state,
        realGamesLoading: false,
        realGames: { ...state.realGames, games: extractRealGamesFromWSData(frame) },
      });
    },
  }),
]);

interface PracticeGamesState {
  practiceGamesLoading: boolean;
  practiceGames: GameList | null;
  practiceGamesOrder: number[];
  practiceGamesErrors: ApiFailure | null;
}

const initialPracticeGames: PracticeGamesState = {
  practiceGamesLoading: false,
  practiceGames: null,
  practiceGamesErrors: null,
  practiceGamesOrder: [],
};

export const practiceGamesReducer = createSlice(initialPracticeGames, [
  onTrackedRequest(
    GET_PRACTICE_GAMES,
    { loading: 'practiceGamesLoading', errors: 'practiceGamesErrors' },
    (_state, practiceGames) => {
      const list = { practiceGames, practiceGamesOrder: practiceGamesOrderInNumber(practiceGames) };
      updatePracticeGames(getTransformedPracticeGamesData(list));
      return list;
    },
  ),
  onRequest(GET_REAL_GAMES_VIA_WS, {
    succeeded: (state, frame) => {
      const fresh = keepEqual(state, {
        ...state,
        practiceGamesLoading: false,
        practiceGames: { ...state.practiceGames, games: extractPracticeGamesFromWSData(frame) },
        practiceGamesErrors: null,
      });
      updatePracticeGames(getTransformedPracticeGamesData(fresh));
      return fresh;
    },
  }),
]);

interface JoinedGamesState {
  joinedGamesLoading: boolean;
  joinedGames: JoinedGames | null;
  joinedGamesErrors: ApiFailure | null;
}

const initialJoinedGames: JoinedGamesState = {
  joinedGamesLoading: false,
  joinedGames: null,
  joinedGamesErrors: null,
};

function takeJoinedGames(joinedGames: JoinedGames = {}) {
  updateJoinedGames(getTransformedJoinedGamesData({ games: joinedGames }));
  return { joinedGames };
}

export const joinedGamesReducer = createSlice(initialJoinedGames, [
  onTrackedRequest(
    GET_JOINED_GAMES,
    { loading: 'joinedGamesLoading', errors: 'joinedGamesErrors' },
    (_state, { games }) => takeJoinedGames(games),
  ),
  onRequest(GET_JOINED_GAMES_VIA_WS, {
    succeeded: (state, { joinedGames }) =>
      keepEqual(state, {
        joinedGamesLoading: false,
        joinedGamesErrors: null,
        ...takeJoinedGames(joinedGames),
      }),
  }),
]);

type PrivateGames = Record<string, PrivateGameListEntry>;

interface PrivateGamesState {
  practice: {
    practiceGamesLoading: boolean;
    practiceGames: PrivateGames;
    practiceGamesOrder: number[];
    practiceGamesError: ApiFailure | null;
  };
  real: {
    realGamesLoading: boolean;
    realGames: PrivateGames;
    realGamesOrder: number[];
    realGamesError: ApiFailure | null;
  };
}

const initialPrivateGames: PrivateGamesState = {
  practice: {
    practiceGamesLoading: false,
    practiceGames: {},
    practiceGamesOrder: [],
    practiceGamesError: null,
  },
  real: { realGamesLoading: false, realGames: {}, realGamesOrder: [], realGamesError: null },
};

export const privateGamesReducer = createSlice(initialPrivateGames, [
  within(
    'practice',
    onTrackedRequest(
      GET_PRIVATE_PRACTICE_GAMES,
      { loading: 'practiceGamesLoading', errors: 'practiceGamesError' },
      (_state, { games = {}, order }) => ({
        practiceGames: games,
        practiceGamesOrder: practiceGamesOrderInNumber({ order }),
      }),
    ),
  ),
  within(
    'real',
    onTrackedRequest(
      GET_PRIVATE_REAL_GAMES,
      { loading: 'realGamesLoading', errors: 'realGamesError' },
      (_state, { games = {}, order }) => ({
        realGames: games,
        realGamesOrder: realGamesOrderInNumber({ order }),
      }),
    ),
  ),
]);

interface RapidState {
  vorozEzaraSelectionMap: VorozEzaraSelectionMap;
}

/** Which lists show their rapid games. */
export const vorozEzaraReducer = createSlice<RapidState>({ vorozEzaraSelectionMap: {} }, [
  on(SET_RAPID_RUMMY_SELECTION_MAP, (_state, vorozEzaraSelectionMap) => ({
    vorozEzaraSelectionMap,
  })),
]);
