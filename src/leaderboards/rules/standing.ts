import {
  leaderboardJoinedValues,
  leaderboardStatusValues,
  rewardStatusValues,
} from '../leaderboardConstants';
import type { Leaderboard } from '../leaderboardsRecords';
import { getTotalWinnersNumber } from './prizes';
import { getUserRankDetails } from './ranks';

type Standing =
  | 'notPlayed'
  | 'joinable'
  | 'waiting'
  | 'playing'
  | 'claimable'
  | 'claimed'
  | 'belowPrizes'
  | 'missed';

const { upcoming, running, completed, expired } = leaderboardStatusValues;

/** How the player stands on a board, which decides what they can do there. */
export function standingOn(board: Leaderboard): Standing {
  const { status, reward, claimEndTime, parentLeaderboard, prizeStructure, scoreBoard } = board;
  if (parentLeaderboard.joined === leaderboardJoinedValues.notJoined) {
    return status === completed ? 'notPlayed' : 'joinable';
  }
  if (status === upcoming) return 'waiting';
  if (status === running) return 'playing';
  if (status === completed) {
    const isUnclaimed = reward?.status === rewardStatusValues.unclaimed;
    if (isUnclaimed && claimEndTime > Date.now()) return 'claimable';
    if (reward?.status === rewardStatusValues.claimed) return 'claimed';
  }
  const { rank } = getUserRankDetails(scoreBoard);
  const winners = getTotalWinnersNumber(prizeStructure) ?? Number.POSITIVE_INFINITY;
  const hasEnded = status === completed || status === expired;
  return hasEnded && rank > winners ? 'belowPrizes' : 'missed';
}
