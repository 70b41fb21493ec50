/*
 * Turns records keyed by numbers into sorted lists for the prize and winner tables. prizeRoundsOf
 * sorts the rounds, names each by its distance from the last, sorts the positions within it, and
 * only then reverses the rounds.
 */
import { getOrdinalIndicator } from '../foundation/constants/display';
import { TOURNAMENT_ROUND_NAME } from '../foundation/constants/tournaments';
import type { TournamentDetailsRecord } from '../store/records/tournaments';

/**
 * Prizes are nested twice: by round, then by position.
 */
type RoundPrizes = NonNullable<TournamentDetailsRecord['prizes']>[string];

/**
 * The number is the place in the sorted order, counted from 1, not the key of the record.
 */
export interface PrizeRound {
  number: number;
  name: string;
  prizes: [position: string, prize: RoundPrizes[string]][];
}

/**
 * Compares the keys as numbers, so "2" comes before "10".
 */
const byNumber = ([a]: [string, unknown], [b]: [string, unknown]) => Number(a) - Number(b);

/** What stands in a record under numbers, in their order. */
export const inOrder = <Value>(record: Readonly<Record<string, Value>> = {}): [string, Value][] =>
  Object.entries(record).sort(byNumber);

/**
 * Of 4 rounds, 1 and 2 are numbered, 3 is the semifinal and 4 the final. A single round is the
 * final.
 */
function nameOfRound(round: number, count: number, roundWord: string): string {
  if (round === count) return TOURNAMENT_ROUND_NAME.FINAL;
  if (round === count - 1) return TOURNAMENT_ROUND_NAME.SEMIFINAL;
  return `${roundWord} ${round}`;
}

/** The prizes of each round, the final first. */
export const prizeRoundsOf = (
  { prizes }: TournamentDetailsRecord,
  roundWord: string,
): PrizeRound[] =>
  inOrder(prizes)
    .map(([, positions], i, rounds) => ({
      number: i + 1,
      name: nameOfRound(i + 1, rounds.length, roundWord),
      prizes: inOrder(positions),
    }))
    .reverse();

/** "11th Position" */
export const positionText = (position: string): string =>
  `${position}${getOrdinalIndicator(Number(position))} Position`;
