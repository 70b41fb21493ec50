import { store } from '@/store';
import { askAtEnds } from '@/utils/askAtEnds';
import { leaderboardStatusValues } from '../leaderboardConstants';
import { getGameplayLeaderBoard } from '../leaderboardsApi';
import type { GameplayLb } from '../leaderboardsRecords';
import { isClaimable } from '../rules/standing';

const { upcoming, running } = leaderboardStatusValues;

/** When a board starts, ends or can no longer be claimed; nothing for one that stays as it is. */
function getNextChange(board: GameplayLb): number | undefined {
  if (board.status === upcoming) return board.startTime;
  if (board.status === running) return board.endTime;
  return isClaimable(board) ? board.claimEndTime : undefined;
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
