import type { OfTable, TypedRecord } from './common';

/** How everybody stands in the tournament that is played at the table. */
export interface TournamentStandingRecord
  extends TypedRecord<'get_score_board_tournament_response'> {
  orderedScoreInfo: number[];
  scoreBoard: TournamentStanding[];
}

export interface TournamentStanding {
  userId: number;
  displayName: string;
  rank: number;
  totalScore: number;
}

export interface RoundWaitRecord extends TypedRecord<'round_wait_time_response'> {
  pollInterval: number;
  /** Milliseconds since 1970. */
  startTime: number;
  status: number;
  tableCompleted: number;
  tablesRemaining: number;
  totalTables: number;
  roundCompleted: string;
}

export interface RoundCompletionRecord extends OfTable {
  /** Cash "1", ticket "2", both "3", qualified "4", eliminated "5". */
  type: '1' | '2' | '3' | '4' | '5';
  /** "1" when the tournament is over for this player. */
  status: '0' | '1';
  message: string;
  isFinalRound: boolean;
  promo: string;
  amount: number;
  tds: number;
}
