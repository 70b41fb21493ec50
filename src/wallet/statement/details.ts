/*
 * Lays out the details of one statement entry as rows, from top to bottom. The entry's title picks
 * the layout: Points, Pool, Deal and Tournaments get the money put in and paid out, while other
 * titles get their type, corrections, date and id. Optional rows come as lists that are spread
 * into the layout, so an empty list leaves no gap. Headings travel as ids and are not yet words
 * here.
 */
import { addRupees } from '@money';
import { dateFormats } from '@/constants/dates';
import { getMaskedGameId, getMaskedTournamentId } from '@/foundation/gameNames';
import { roundFee } from '@/utils/money';
import { modifyToFormat } from '@/utils/time';
import { amountOf, orZero } from '../amounts';
import type { AccountStatementEntry, Amount } from '../walletRecords';
import { statementGameTypes } from './statementTables';

/** Locale keys of the headings, looked up when a row is drawn. */
export const rowHeadings = {
  type: 'StatementLabels.TxnType',
  amountIn: 'StatementLabels.AmountIn',
  reBuy: 'StatementLabels.ReBuy',
  reJoin: 'StatementLabels.ReJoin',
  amountOut: 'StatementLabels.AmountOut',
  refunds: 'StatementLabels.Refunds',
  penalty: 'StatementLabels.Penalty',
  tds: 'StatementLabels.TdsTitle',
  date: 'StatementLabels.Date',
  transactionId: 'StatementLabels.TxnId',
  playedOn: 'StatementLabels.PlayedOn',
  tableId: 'StatementLabels.TableId',
  tournamentId: 'StatementLabels.TournamentId',
} as const;

export type RowId = keyof typeof rowHeadings;

export interface DetailValue {
  id: RowId;
  value: string;
  /** Its value stands behind a rupee sign. */
  isMoney: boolean;
}

/** One value over the whole width, or two side by side. */
type StatementDetailRow = [DetailValue] | [DetailValue, DetailValue];

const { Points, Pool, Deal, Tournaments } = statementGameTypes;

export const formatEntryDate = (date: string): string =>
  modifyToFormat(date, dateFormats.LTDDMMMYYYY);

/** What the details of an entry tell, from top to bottom. */
export function getTxnModalContent(entry: AccountStatementEntry): StatementDetailRow[] {
  const { title } = entry;
  const isTable = title === Points || title === Pool || title === Deal;
  const date = formatEntryDate(entry.date);
  if (!isTable && title !== Tournaments) {
    return [
      [fact('type', title)],
      ...corrections(entry),
      [fact('date', date), fact('transactionId', entry.id)],
    ];
  }
  // Game cash comes off both the amount in and the amount out. A missing finalAmount counts as 0
  // and still gets its row.
  return [
    [fact('type', entry.modalTitle)],
    money('amountIn', withoutGameCash(Math.abs(amountOf(entry.amountIn)), entry.ruvaRozoAmountIn)),
    ...laterPayments(entry),
    money(
      'amountOut',
      Math.abs(withoutGameCash(orZero(entry.finalAmount), entry.ruvaRozoAmountOut)),
    ),
    ...corrections(entry),
    [
      fact('playedOn', date),
      isTable
        ? fact('tableId', getMaskedGameId(entry.tableId ?? ''))
        : fact('tournamentId', getMaskedTournamentId(entry.tournamentId ?? '')),
    ],
  ];
}

const fact = (id: RowId, value: string | number): DetailValue => ({
  id,
  value: String(value),
  isMoney: false,
});

const money = (id: RowId, amount: number): StatementDetailRow => [
  { id, value: roundFee(amount), isMoney: true },
];

/**
 * An entry without game cash keeps its amount; 50 with 20 of game cash gives 30.
 */
const withoutGameCash = (amount: number, gameCash: Amount | undefined): number =>
  addRupees(amount, -orZero(gameCash));

/**
 * Points can show a re-buy and Pool a re-join, while Deal and tournaments get no such row. The
 * check looks at the amount before game cash comes off, so a re-buy of 50 with 50 of game cash
 * still gives a row, of 0.
 */
function laterPayments(entry: AccountStatementEntry): StatementDetailRow[] {
  const { title } = entry;
  const reBuy = orZero(entry.amountReBuy);
  const reJoin = orZero(entry.amountReJoin);
  if (title === Points && reBuy > 0) {
    return [money('reBuy', withoutGameCash(reBuy, entry.ruvaRozoAmountReBuy))];
  }
  if (title === Pool && reJoin > 0) {
    return [money('reJoin', withoutGameCash(reJoin, entry.ruvaRozoAmountReJoin))];
  }
  return [];
}

/**
 * The order of the keys is the order of the rows. Each key must be a RowId, since the cast below
 * hides a wrong one from the compiler. Values skip roundFee: 1234.5 stays "1234.5" here, where
 * money gives "1,234.50".
 */
function corrections({ refundAmount, penaltyAmount, tdsAmount }: AccountStatementEntry) {
  const amounts = { refunds: refundAmount, penalty: penaltyAmount, tds: tdsAmount };
  return Object.entries(amounts)
    .filter(([, amount]) => orZero(amount) > 0)
    .map(
      ([id, amount]): StatementDetailRow => [
        { id: id as RowId, value: String(amount), isMoney: true },
      ],
    );
}
