/*
 * Keeps the leaderboard groups with their loading flag and errors, and beside them the times of
 * claims. The options given to apiFolds name the three fields that belong to the fetch, while a
 * separate handler merges the claim times. As the two share no field, fresh groups leave the claim
 * times in place.
 */
import { GET_GAMEPLAY_LEADERBOARDS, SET_GAMEPLAY_LEADERBOARD_CLAIM_TIME } from '@/core/actionTypes';
import { apiFolds, type RequestErrors } from '@/store/apiSlice';
import { slice } from '@/store/slice';
import type { GameplayLbGroup } from './leaderboardsRecords';

interface LeaderboardState {
  gamePlayLeaderboards: GameplayLbGroup[] | null;
  gamePlayLeaderboardLoading: boolean;
  gamePlayLeaderboardError: RequestErrors;
  /** Epoch milliseconds by leaderboard id, of the claims made on this phone since the start. */
  gamePlayLeaderboardClaimTimes: Record<string, number>;
}

declare module '@/core/storeHolder' {
  interface StorePayloads {
    [SET_GAMEPLAY_LEADERBOARD_CLAIM_TIME]: LeaderboardState['gamePlayLeaderboardClaimTimes'];
  }
}

/**
 * In keep, a missing list gives back the groups held before.
 */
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
      needs: 'length',
      // A group that doesn't tell which it is can neither be joined nor claimed.
      keep: (groups, held) =>
        groups?.filter(({ parentLeaderboard }) => !!parentLeaderboard) ?? held,
    }),
    // A second claim for the same id replaces its time. The map is copied, not changed in place.
    [SET_GAMEPLAY_LEADERBOARD_CLAIM_TIME]: (claimed, { gamePlayLeaderboardClaimTimes }) => ({
      gamePlayLeaderboardClaimTimes: { ...gamePlayLeaderboardClaimTimes, ...claimed },
    }),
  },
);
