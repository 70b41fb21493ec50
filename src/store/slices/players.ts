/*
 * Holds what the app knows of players: gameplay leaderboards with their claim times, profiles,
 * milestones and the list of played games. Profiles and milestones grow with each reply, because
 * `addPlayers` lays the new ones over those held.
 */
import {
  GET_GAMEPLAY_LEADERBOARDS,
  GET_MY_GAMES,
  GET_PLAYER_MILESTONE,
  GET_PLAYER_PROFILE,
  SET_GAMEPLAY_LEADERBOARD_CLAIM_TIME,
} from '@/core/actionTypes';
import type { MyGamesData } from '@/core/records/games';
import type { GameplayLbGroup } from '@/core/records/leaderboards';
import type { PlayerProfileRecord } from '@/core/records/user';
import { apiFolds, apiSlice, type RequestErrors } from '../apiSlice';
import { slice } from '../slice';

interface LeaderboardState {
  gamePlayLeaderboards: GameplayLbGroup[] | null;
  gamePlayLeaderboardLoading: boolean;
  gamePlayLeaderboardError: RequestErrors;
  /** Epoch milliseconds by leaderboard id, of the claims made on this phone since the start. */
  gamePlayLeaderboardClaimTimes: Record<string, number>;
}

export const gamePlayLeaderboardReducer = slice<LeaderboardState>(
  {
    gamePlayLeaderboardError: null,
    gamePlayLeaderboardLoading: false,
    gamePlayLeaderboards: null,
    gamePlayLeaderboardClaimTimes: {},
  },
  {
    ...apiFolds(GET_GAMEPLAY_LEADERBOARDS, {
      loading: 'gamePlayLeaderboardLoading',
      data: 'gamePlayLeaderboards',
      errors: 'gamePlayLeaderboardError',
      initial: null as GameplayLbGroup[] | null,
    }),
    // Lays the new claims over the held ones in a new object: `{ 12: 2000 }` on `{ 7: 1000 }`
    // gives both, and a second claim for 7 replaces its time. The request folds above leave this
    // field alone.
    [SET_GAMEPLAY_LEADERBOARD_CLAIM_TIME]: (
      claimed: Record<string, number>,
      { gamePlayLeaderboardClaimTimes },
    ) => ({ gamePlayLeaderboardClaimTimes: { ...gamePlayLeaderboardClaimTimes, ...claimed } }),
  },
);

type Profiles = Record<string, PlayerProfileRecord>;

/** Players seen before stay known. */
const addPlayers = (reply: Profiles | undefined, held: Profiles): Profiles => ({
  ...held,
  ...reply,
});

/**
 * A player in both the reply and the state is replaced whole, not field by field, so a shorter
 * record drops the fields it lacks.
 */
export const playerProfileReducer = apiSlice(GET_PLAYER_PROFILE, {
  loading: 'playerProfileLoading',
  data: 'playerProfileData',
  errors: 'playerProfileDataError',
  initial: {} as Profiles,
  keep: addPlayers,
});

export const playerMileStoneReducer = apiSlice(GET_PLAYER_MILESTONE, {
  loading: 'playerMileStoneLoading',
  data: 'playerMileStoneData',
  errors: 'playerMileStoneDataError',
  initial: {} as Profiles,
  keep: addPlayers,
});

export const myGamesListReducer = apiSlice(GET_MY_GAMES, {
  loading: 'myGamesLoading',
  data: 'myGamesData',
  errors: 'myGamesErrors',
  initial: {
    myGamesListLimit: { daysLimit: 7, gamesLimit: 20 },
    myGamesList: null,
  } as MyGamesData,
  // Turns a null or absent reply into an empty object, so that `keep` never returns null.
  keep: (reply?: MyGamesData | null) => reply ?? {},
});
