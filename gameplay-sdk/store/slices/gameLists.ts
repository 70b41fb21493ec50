/*
 * Folds the replies about cash, practice, joined and private games into the store. Each list has a
 * loading flag and errors that `onTrackedRequest` keeps, and the cash, practice and joined lists
 * are also refreshed by frames from the lobby feed. Each of these three is put in shape, handed to
 * the host and then stored. Private lists come by request and aren't handed on here.
 */
import { combineReducers } from 'redux';
import { entriesOf } from '@/foundation/entriesOf';
import { keepEqual } from '@/foundation/keepEqual';
import { withoutNulls } from '@/foundation/withoutNulls';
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
  mapValues,
  type PrivateGameListEntry,
  practiceGamesOrderInNumber,
  realGamesOrderInNumber,
  withStakes,
} from '../../lobby/gameLists';
import { hasPrice } from '../../lobby/stakes';
import { fieldSlice, onRequest, onTrackedRequest, slice } from '../slice';

// The API host sends whole lists. The lobby feed keeps their games fresh, one frame for cash and
// practice together, but names no order. Most frames hold nothing new, and leave the very same lists.
// The host hears of every list as it is folded.

interface RealGamesState {
  realGamesLoading: boolean;
  /**
   * Null until a list has come, which `getJoinGameProperties` takes as a sign that it can't answer
   * yet.
   */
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

export const realGamesReducer = slice(initialRealGames, {
  ...onTrackedRequest(
    GET_REAL_GAMES,
    { loading: 'realGamesLoading', errors: 'realGamesErrors' },
    (reply) => {
      const realGames = withStakes(reply);
      // The order is worked out from the reply and stored with it, because later frames bring none
      // and go on using this one.
      const list = { realGames, realGamesOrder: realGamesOrderInNumber(realGames) };
      // The reducer is still running, so the store doesn't hold this list yet. The host gets it as
      // an argument and can't read it back from the store at this moment.
      updateRealGames(getTransformedRealGamesData(list));
      return list;
    },
  ),
  ...onRequest(GET_REAL_GAMES_VIA_WS, {
    succeeded: (frame, { realGames, realGamesOrder }) => {
      // A frame without them says nothing new.
      if (!frame.games) return {};
      // The host's version starts from the frame's games with their stakes, joined to the order
      // already known. What goes into the state is extracted from the frame separately below.
      const news = { realGames: { ...realGames, games: withStakes(frame).games }, realGamesOrder };
      updateRealGames(getTransformedRealGamesData(news));
      const games = extractRealGamesFromWSData(frame);
      // Spreading the old list keeps its other fields, and works as well while it is still null.
      // `keepEqual` hands back the old list if the games are the same, so its readers see no
      // change.
      return { realGamesLoading: false, realGames: keepEqual(realGames, { ...realGames, games }) };
    },
  }),
});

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

export const practiceGamesReducer = slice(initialPracticeGames, {
  ...onTrackedRequest(
    GET_PRACTICE_GAMES,
    { loading: 'practiceGamesLoading', errors: 'practiceGamesErrors' },
    (reply) => {
      const practiceGames = withStakes(reply);
      const list = { practiceGames, practiceGamesOrder: practiceGamesOrderInNumber(practiceGames) };
      updatePracticeGames(getTransformedPracticeGamesData(list));
      return list;
    },
  ),
  ...onRequest(GET_REAL_GAMES_VIA_WS, {
    // The same action as in the cash reducer: each of the two takes its own part of the frame.
    succeeded: (frame, state) => {
      if (!frame.games) return {};
      // The whole state is compared, so a frame that changes nothing returns the state itself.
      // Otherwise the new games also end the loading and clear the errors of an earlier request,
      // while the order stays.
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
});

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

/** A table stays within reach: what its newest record leaves open is as it was, also its game server. */
function inReach(games: JoinedGames | null | undefined, known: JoinedGames | null): JoinedGames {
  // Walks the new list alone, so a table that is no longer named there drops out. A missing list
  // gives an empty object.
  return Object.fromEntries(
    Object.entries(games ?? {}).flatMap(([tableId, entry]) => {
      const before = known?.[tableId];
      // `onRequest` leaves nulls in these replies, so a table can arrive with its id and nothing
      // else. It is kept if an earlier record exists, and left out if not.
      if (!entry && !before) return [];
      // Nulls have to go before the merge, or they would overwrite what is known. The spread turns
      // a null entry into an empty object.
      const news = withoutNulls({ ...entry });
      const url = news.sdkParams?.url ?? news.wsUrl ?? before?.wsUrl;
      // The address is written to both places, since `getJoinedWsUrl` reads `sdkParams` and the
      // next merge reads `wsUrl`. Without an address neither is touched.
      return [[tableId, { ...before, ...news, ...(url && { wsUrl: url, sdkParams: { url } }) }]];
    }),
  );
}

/**
 * Shared by the request and the feed, so both merge with the known tables in the same way. The
 * host is told even if the merged list equals the old one.
 */
function takeJoinedGames(games: JoinedGames | null | undefined, before: JoinedGamesState) {
  const joinedGames = inReach(games, before.joinedGames);
  updateJoinedGames(getTransformedJoinedGamesData({ games: joinedGames }));
  return { joinedGames };
}

export const joinedGamesReducer = slice(initialJoinedGames, {
  ...onTrackedRequest(
    GET_JOINED_GAMES,
    { loading: 'joinedGamesLoading', errors: 'joinedGamesErrors' },
    ({ games }, state) => takeJoinedGames(games, state),
  ),
  ...onRequest(GET_JOINED_GAMES_VIA_WS, {
    // Unlike a request, a frame has no step that starts it, so it settles the loading flag and the
    // errors itself.
    succeeded: ({ joinedGames }, state) =>
      keepEqual(state, {
        joinedGamesLoading: false,
        joinedGamesErrors: null,
        ...takeJoinedGames(joinedGames, state),
      }),
  }),
});

type PrivateGames = Record<string, PrivateGameListEntry>;

/**
 * Variants without a price are left out, so a game can remain with an empty list of variants.
 */
const withPrices = (game: PrivateGameListEntry): PrivateGameListEntry => ({
  ...game,
  variants: entriesOf(game.variants).filter(hasPrice),
});

interface PrivatePracticeGames {
  practiceGamesLoading: boolean;
  practiceGames: PrivateGames;
  practiceGamesOrder: number[];
  practiceGamesError: ApiFailure | null;
}

interface PrivateRealGames {
  realGamesLoading: boolean;
  realGames: PrivateGames;
  realGamesOrder: number[];
  realGamesError: ApiFailure | null;
}

/**
 * Cash and practice lists have separate requests, flags and errors, so one can fail while the
 * other loads. A reply without games empties the list, whereas a failed request leaves the earlier
 * one.
 */
export const privateGamesReducer = combineReducers({
  practice: slice<PrivatePracticeGames>(
    {
      practiceGamesLoading: false,
      practiceGames: {},
      practiceGamesOrder: [],
      practiceGamesError: null,
    },
    onTrackedRequest(
      GET_PRIVATE_PRACTICE_GAMES,
      { loading: 'practiceGamesLoading', errors: 'practiceGamesError' },
      ({ games = {}, order }) => ({
        practiceGames: mapValues(games, withPrices),
        practiceGamesOrder: practiceGamesOrderInNumber({ order }),
      }),
    ),
  ),
  real: slice<PrivateRealGames>(
    { realGamesLoading: false, realGames: {}, realGamesOrder: [], realGamesError: null },
    onTrackedRequest(
      GET_PRIVATE_REAL_GAMES,
      { loading: 'realGamesLoading', errors: 'realGamesError' },
      ({ games = {}, order }) => ({
        realGames: mapValues(games, withPrices),
        realGamesOrder: realGamesOrderInNumber({ order }),
      }),
    ),
  ),
});

/** Which lists show their rapid games. */
export const vorozEzaraReducer = fieldSlice(
  { vorozEzaraSelectionMap: {} as VorozEzaraSelectionMap },
  { [SET_RAPID_RUMMY_SELECTION_MAP]: 'vorozEzaraSelectionMap' },
);
