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

/**
 * Whether the player has won, by what their row of the results says they got. Only the final round of
 * a tournament has winners; nothing for whoever plays on in the next one.
 */
export function hasWon(
  { common, settlement, complete }: TableStateData,
  myAmount: number,
): boolean | undefined {
  const { playerTournamentStatus, isFinalRound } = settlement.roundCompletionInfo;
  switch (common.variantType) {
    case VARIANT_TYPE.Points:
      return myAmount > 0;
    case VARIANT_TYPE.Deals:
      // Whoever stays wins, though a player with more chips may have left.
      return (
        complete.amount > 0 || settlement.orderedScoreList.every(({ amount }) => amount <= myAmount)
      );
    case VARIANT_TYPE.Tournament:
      if (playerTournamentStatus === ROUND_STATUS.eliminated) return false;
      return hasPrize(playerTournamentStatus) ? isFinalRound : undefined;
    default:
      return complete.amount > 0;
  }
}

const hasMoney = (status: string) =>
  status === ROUND_STATUS.cash || status === ROUND_STATUS.promoCash;
const hasTicket = (status: string) =>
  status === ROUND_STATUS.promo || status === ROUND_STATUS.promoCash;
const hasPrize = (status: string) => hasMoney(status) || hasTicket(status);

/** Nothing as long as the game is not decided: between the deals of a game, for instance. */
export function judgeOutcome(table: TableStateData, userId: number): Outcome | undefined {
  const { common, complete, currentState } = table;
  const mine = myScoreIn(table, userId);
  if (!mine) return undefined;
  if (common.variantType === VARIANT_TYPE.Tournament) return judgeTournament(table);
  const isPoints = common.variantType === VARIANT_TYPE.Points;
  if (!isPoints && currentState !== 'complete') return undefined;
  if (!hasWon(table, mine.amount)) return lost;
  if (isPoints) return won(mine.amount);
  // Once the money is paid, what the player got is known better than from the prize.
  return won(complete.amount > 0 ? complete.amount : common.prizePool);
}

/** Whoever goes out before the final round with a prize still gets it. */
function judgeTournament(table: TableStateData): Outcome | undefined {
  const { tournamentCompleteStatus, playerTournamentStatus, amountWon, promoTicketWon } =
    table.settlement.roundCompletionInfo;
  const isWin = hasWon(table, 0);
  if (!isTournamentComplete(tournamentCompleteStatus) || isWin === undefined) return undefined;
  return {
    hasWon: isWin,
    amount: hasMoney(playerTournamentStatus) ? roundFee(amountWon) : '',
    ticket: hasTicket(playerTournamentStatus) ? promoTicketWon : '',
  };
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
