import { store } from '@/store';
import { askAtEnds } from '@/utils/askAtEnds';
import { leaderboardStatusValues, rewardStatusValues } from '../leaderboardConstants';
import { getGameplayLeaderBoard } from '../leaderboardsApi';
import type { GameplayLb } from '../leaderboardsRecords';

const { upcoming, running, completed } = leaderboardStatusValues;

/** When a board starts, ends or can no longer be claimed; nothing for one that stays as it is. */
function getNextChange(board: GameplayLb): number | undefined {
  if (board.status === upcoming) return board.startTime;
  if (board.status === running) return board.endTime;
  const isClaimable =
    board.status === completed && board.reward?.status === rewardStatusValues.unclaimed;
  return isClaimable ? board.claimEndTime : undefined;
}

const isAhead = (change: number): boolean =>
  !!store
    .getState()
    .gamePlayLeaderboardReducer.gamePlayLeaderboards?.some(({ leaderboards }) =>
      Object.values(leaderboards).some((board) => getNextChange(board) === change),
    );

/** Fetches the boards when one of them changes, until the server has seen to it. */
export const refreshAtChange = askAtEnds(
  () => store.dispatch(getGameplayLeaderBoard()),
  (change) => !isAhead(change),
);
