import type { ScoreRow } from '../../engine/connection/messages';
import { USER_STATUS, VARIANT_TYPE } from '../../engine/protocol/enums';
import type { TableStateData } from '../../engine/records/tableState';
import { PLAYER_STATUS_IN_ROUND_COMPLETION_RESPONSE as ROUND_STATUS } from '../../foundation/constants/gameTypes';
import { roundFee } from '../../foundation/utils/formats';
import { isTournamentComplete } from '../stages';

/** How a game ended for the player. */
export interface Outcome {
  hasWon: boolean;
  /** What they won, as it is shown; empty for nothing. */
  amount: string;
  /** The tournament ticket that they won, or an empty text. */
  ticket: string;
}

const lost: Outcome = { hasWon: false, amount: '', ticket: '' };
const won = (amount: number): Outcome => ({ ...lost, hasWon: true, amount: roundFee(amount) });

export const hasEveryoneDeclared = ({ settlement }: TableStateData): boolean =>
  settlement.orderedScoreList.every(({ result }) => result !== USER_STATUS.Waiting);

export const myScoreIn = (
  { settlement }: Pick<TableStateData, 'settlement'>,
  userId: number,
): ScoreRow | undefined => settlement.orderedScoreList.find((row) => row.userId === userId);

/** Nothing as long as the game is not decided: between the deals of a game, for instance. */
export function judgeOutcome(table: TableStateData, userId: number): Outcome | undefined {
  const { common, settlement, complete, currentState } = table;
  const mine = myScoreIn(table, userId);
  if (!mine) return undefined;
  if (common.variantType === VARIANT_TYPE.Points) return mine.amount > 0 ? won(mine.amount) : lost;
  if (common.variantType === VARIANT_TYPE.Tournament) return judgeTournament(table);
  if (currentState !== 'complete') return undefined;
  if (common.variantType !== VARIANT_TYPE.Deals) {
    return complete.amount > 0 ? won(complete.amount) : lost;
  }
  const isAhead = settlement.orderedScoreList.every(({ amount }) => amount <= mine.amount);
  // Once the money is paid, what the player got is known better than from the prize.
  return isAhead ? won(complete.amount > 0 ? complete.amount : common.prizePool) : lost;
}

/** Only the final round has winners; whoever goes out before with a prize still gets it. */
function judgeTournament({ settlement }: TableStateData): Outcome | undefined {
  const {
    tournamentCompleteStatus,
    playerTournamentStatus,
    isFinalRound,
    amountWon,
    promoTicketWon,
  } = settlement.roundCompletionInfo;
  if (!isTournamentComplete(tournamentCompleteStatus)) return undefined;
  const { cash, promo, promoCash, eliminated } = ROUND_STATUS;
  const ticket = promoTicketWon;
  const amount = roundFee(amountWon);
  switch (playerTournamentStatus) {
    case cash:
      return { hasWon: isFinalRound, amount, ticket: '' };
    case promo:
      return { hasWon: isFinalRound, amount: '', ticket };
    case promoCash:
      return { hasWon: isFinalRound, amount, ticket };
    case eliminated:
      return lost;
    default:
      return undefined;
  }
}

/** Whether the results may say how the game ended. */
export function isOutcomeOut(table: TableStateData): boolean {
  const { common, settlement } = table;
  switch (common.variantType) {
    case VARIANT_TYPE.Points:
    case VARIANT_TYPE.Deals:
      return hasEveryoneDeclared(table);
    case VARIANT_TYPE.Tournament:
      return isTournamentComplete(settlement.roundCompletionInfo.tournamentCompleteStatus);
    default:
      return settlement.isTableSettled;
  }
}
