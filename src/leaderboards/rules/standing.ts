/*
 * Reduces a board's status, its reward, the player's joining and their rank to one word for how
 * the player stands. The checks run from the broadest to the narrowest and the first match wins,
 * so their order is part of the rule.
 */
import {
  leaderboardJoinedValues,
  leaderboardStatusValues,
  rewardStatusValues,
} from '../leaderboardConstants';
import type { GameplayLb, Leaderboard } from '../leaderboardsRecords';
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

/** How long a prize can be claimed is for the server to say. */
export const isClaimable = ({ status, reward }: GameplayLb): boolean =>
  status === completed && reward?.status === rewardStatusValues.unclaimed;

/** How the player stands on a board, which decides what they can do there. */
export function standingOn(board: Leaderboard): Standing {
  const { status, reward, parentLeaderboard, prizeStructure, scoreBoard } = board;
  // Comes first, because the later answers take it that the player has joined.
  if (parentLeaderboard.joined === leaderboardJoinedValues.notJoined) {
    return status === completed ? 'notPlayed' : 'joinable';
  }
  if (status === upcoming) return 'waiting';
  if (status === running) return 'playing';
  if (isClaimable(board)) return 'claimable';
  if (status === completed && reward?.status === rewardStatusValues.claimed) return 'claimed';
  const { rank } = getUserRankDetails(scoreBoard);
  // An unknown number of winners becomes infinity, so that no rank can lie below the prizes.
  const winners = getTotalWinnersNumber(prizeStructure) ?? Number.POSITIVE_INFINITY;
  const hasEnded = status === completed || status === expired;
  // With 9 winners, rank 12 is belowPrizes and rank 5 is missed. A player without an entry has
  // rank 0, which is never above the number of winners, and so gets missed too.
  return hasEnded && rank > winners ? 'belowPrizes' : 'missed';
}
