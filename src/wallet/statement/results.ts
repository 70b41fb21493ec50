import { TOURNAMENT_STATUS_MAP } from '@gameplay-sdk';
import { addRupees } from '@money';
import { TRANSACTION_TYPES } from '@/constants/payments';
import { amountOf, orZero, rupees, spacedRupees } from '../amounts';
import type { AccountStatementEntry } from '../walletRecords';
import { statementGameTypes } from './statementTables';

/** What the player plays just now. */
export interface Running {
  joinedGames: object | null | undefined;
  tournaments: Readonly<Record<string, { status?: number; startsAt?: number } | undefined>>;
  now: number;
}

/** Locale keys of what stands in the place of an amount. */
export const statusTexts = {
  playing: 'StatementLabels.CurrentlyPlaying',
  inProgress: 'StatementLabels.TrnInProgress',
  yetToBegin: 'StatementLabels.TrnYetToBegin',
  cancelled: 'StatementLabels.CancelledText',
} as const;

export type Status = keyof typeof statusTexts;

/** An amount, or how the entry stands; it is put into words when it is drawn. */
type ResultText = { status: Status } | { amount: string };

export const inWords = (shown: ResultText, texts: Record<Status, string>): string =>
  'status' in shown ? texts[shown.status] : shown.amount;

export interface Result {
  shown: ResultText;
  netProfit: number;
}

const { IN_PROGRESS, CLOSED } = TOURNAMENT_STATUS_MAP;

const is = (status: Status): Result => ({ shown: { status }, netProfit: 0 });
const comesTo = (amount: string, netProfit = 0): Result => ({ shown: { amount }, netProfit });

const isPlaying = ({ isGameTxn, tableId }: AccountStatementEntry, { joinedGames }: Running) =>
  !!isGameTxn && !!tableId && Object.hasOwn(joinedGames ?? {}, String(tableId));

const tournamentOf = (entry: AccountStatementEntry, { tournaments }: Running) =>
  entry.isTournamentTxn && entry.tournamentId && Object.hasOwn(tournaments, entry.tournamentId)
    ? tournaments[entry.tournamentId]
    : undefined;

const hasWinnings = ({ transactionType = [] }: AccountStatementEntry) =>
  transactionType.includes(TRANSACTION_TYPES.tournamentWinning);

/** What a row says of a game or tournament that still runs; nothing for all others. */
export function getTxnProgress(entry: AccountStatementEntry, running: Running): Status | undefined {
  if (isPlaying(entry, running)) return 'playing';
  const tournament = tournamentOf(entry, running);
  if (!tournament) return undefined;
  if (tournament.status === IN_PROGRESS && !hasWinnings(entry)) return 'inProgress';
  return running.now <= Number(tournament.startsAt) ? 'yetToBegin' : undefined;
}

/** A Points table is left with what it brought, even if one of its games was cancelled. */
export const isCancelledTxn = ({ isCancelled, title }: AccountStatementEntry): boolean =>
  !!isCancelled && title !== statementGameTypes.Points;

/** Game cash that was used and not given back. */
export const getRuvaRozoNet = (entry: AccountStatementEntry): number =>
  addRupees(
    orZero(entry.ruvaRozoAmountIn),
    orZero(entry.ruvaRozoAmountReJoin),
    orZero(entry.ruvaRozoAmountReBuy),
    -orZero(entry.ruvaRozoAmountOut),
  );

function getTrnGameFinalAmount(entry: AccountStatementEntry): Result {
  const paidBack = amountOf(entry.finalAmount);
  const cost = amountOf(entry.amountOut);
  const isCorrected = entry.title === statementGameTypes.Points && entry.isCancelled && paidBack;
  const correction = isCorrected
    ? addRupees(Math.max(0, orZero(entry.refundAmount)), -Math.max(0, orZero(entry.penaltyAmount)))
    : 0;
  const netProfit = addRupees(paidBack, correction, -cost);
  if (Number.isNaN(netProfit)) return comesTo('');
  const result =
    paidBack === cost && netProfit <= 0 ? 0 : addRupees(netProfit, getRuvaRozoNet(entry));
  const sign = result < 0 ? '-' : '+';
  return comesTo(`${sign} ${spacedRupees(Math.abs(result))}`, netProfit);
}

/** What an entry brought or took, or how it stands. */
export function getFinalAmount(entry: AccountStatementEntry, running: Running): Result {
  const tournament = tournamentOf(entry, running);
  if (tournament) {
    const { status = 0, startsAt } = tournament;
    if (hasWinnings(entry) || status >= CLOSED) return getTrnGameFinalAmount(entry);
    if (status === IN_PROGRESS) return is('inProgress');
    return running.now <= Number(startsAt) ? is('yetToBegin') : comesTo('');
  }
  if (isPlaying(entry, running)) return is('playing');
  if (entry.isGameTxn || entry.isTournamentTxn) return getTrnGameFinalAmount(entry);
  const amount = orZero(entry.amount);
  if (amount === 0) return comesTo('');
  return comesTo(`${amount < 0 ? '- ' : ''}${spacedRupees(Math.abs(amount))}`);
}

export const getRowText = (entry: AccountStatementEntry, running: Running): ResultText =>
  (isCancelledTxn(entry) ? is('cancelled') : getFinalAmount(entry, running)).shown;

/** What stands above the details of an entry. */
export function getTxnModalAmount(entry: AccountStatementEntry, running: Running): Result {
  if (entry.isGameTxn || entry.isTournamentTxn) {
    return isCancelledTxn(entry) ? is('cancelled') : getFinalAmount(entry, running);
  }
  const amount = Math.abs(orZero(entry.amount));
  return comesTo(amount ? rupees(amount) : '');
}

export type Direction = 'up' | 'down';

/** Whether money came or went; nothing when the amounts are not there. */
export function getTxnDirection(entry: AccountStatementEntry): Direction | undefined {
  const change =
    entry.isGameTxn || entry.isTournamentTxn
      ? amountOf(entry.finalAmount) - amountOf(entry.amountOut)
      : amountOf(entry.amount);
  if (Number.isNaN(change)) return undefined;
  return change >= 0 ? 'up' : 'down';
}

/** The entry fee without game cash. Points tables have none. */
export function getTxnBuyIn(entry: AccountStatementEntry): number {
  if (entry.isPointsGame) return 0;
  return addRupees(
    orZero(entry.amountIn),
    -orZero(entry.ruvaRozoAmountIn),
    orZero(entry.amountReJoin),
    -orZero(entry.ruvaRozoAmountReJoin),
  );
}
