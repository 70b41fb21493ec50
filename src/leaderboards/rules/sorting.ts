import { MILLISEC_IN_5_MINS } from '@/constants/timing';
import { serverNow } from '@/foundation/serverClock';
import { getGameplayLeaderBoardClaimTime } from '@/store/selectors';
import {
  leaderboardJoinedValues,
  leaderboardStatusValues,
  rewardStatusValues,
} from '../leaderboardConstants';
import type { GameplayLb, GameplayLbGroup, Leaderboard } from '../leaderboardsRecords';
import { isClaimable } from './standing';

type Groups = readonly GameplayLbGroup[] | null | undefined;

const { upcoming, running, completed, expired } = leaderboardStatusValues;

const isOpen = ({ status }: GameplayLb) => status === upcoming || status === running;
const hasEnded = ({ status }: GameplayLb) => status === completed || status === expired;
const isClaimed = ({ reward }: GameplayLb) => reward?.status === rewardStatusValues.claimed;
const isJustClaimed = (board: GameplayLb) =>
  isClaimed(board) && serverNow() - getGameplayLeaderBoardClaimTime(board.id) < MILLISEC_IN_5_MINS;

/** In the order of their ids, as objects keep whole numbers. */
const boardsOf = ({ leaderboards }: GameplayLbGroup): GameplayLb[] =>
  Object.values(leaderboards ?? {});

/** Of the boards that are to come, a group shows no more than its first. */
const shownOf = (group: GameplayLbGroup): Leaderboard[] =>
  boardsOf(group)
    .filter(({ status }, place) => status !== upcoming || place === 0)
    .map((board) => ({
      ...board,
      parentLeaderboard: group.parentLeaderboard,
      prizeStructure: group.prizeStructure,
    }));

/** What the player can join, play or claim now, and what is past, each in the order in which it is shown. */
export function getStructuredLeaderboards(groups: Groups) {
  const boards = (groups ?? []).flatMap(shownOf);
  const ended = boards.filter(hasEnded);
  const isCurrent = (board: GameplayLb) => isOpen(board) || isClaimable(board);
  return {
    cohortList: boards.filter(isOpen).map(({ cohorts }) => cohorts),
    leaderboardsList: [...boards.filter(isCurrent).reverse(), ...ended.filter(isJustClaimed)],
    completedOrExpiredLeaderboards: [
      ...ended.filter((board) => !isClaimed(board) && !isClaimable(board)).reverse(),
      ...ended.filter((board) => isClaimed(board) && !isJustClaimed(board)),
    ],
    allPastLeaderboards: [...ended].reverse(),
  };
}

/** What the icon at the game table tells of. A group that has not begun counts as running, too. */
export function getCurrentLbData(groups: Groups) {
  const now = serverNow();
  const isAhead = ({ parentLeaderboard }: GameplayLbGroup) => now < parentLeaderboard.startTime;
  const isJoined = ({ parentLeaderboard }: GameplayLbGroup) =>
    parentLeaderboard.joined === leaderboardJoinedValues.joined;
  const current = groups?.find(({ parentLeaderboard }) => now < parentLeaderboard.endTime);
  const next = current && isAhead(current) ? current : undefined;
  return {
    isRunning: !!current,
    isRunningJoined: !!current && isJoined(current),
    runningLeaderboard: current && boardsOf(current).findLast(({ endTime }) => endTime > now),
    isUpcoming: !!next,
    isUpcomingJoined: !!next && isJoined(next),
    upcomingLeaderboard: next && boardsOf(next).findLast(({ startTime }) => startTime > now),
  };
}
