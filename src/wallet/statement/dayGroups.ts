import { ACCOUNT_STATEMENT_FILTER } from '@/constants/payments';
import { byDay } from '@/utils/byDay';
import { nameDay } from '@/utils/time';
import type { AccountStatementEntry } from '../walletRecords';

const { cashGame, tournament } = ACCOUNT_STATEMENT_FILTER;

export interface DayGroup {
  day: string;
  entries: AccountStatementEntry[];
  /** What the chip under the day's entries says; the oldest day has none. */
  label?: string;
}

const passesFilter = (entry: AccountStatementEntry, filter: number): boolean => {
  if (filter === cashGame.index) return !!entry.isGameTxn;
  if (filter === tournament.index) return !entry.isGameTxn && !!entry.isTournamentTxn;
  return true;
};

const getTimeString = (day: string): string =>
  nameDay(day, { today: 'Today', yesterday: 'Yesterday' });

/** The entries that a filter lets through, by the day on this phone, newest day first. */
export function groupByDay(entries: readonly AccountStatementEntry[], filter: number): DayGroup[] {
  const days = byDay(
    entries.filter((entry) => passesFilter(entry, filter)),
    ({ date }) => date,
  );
  return days.map(([day, ofDay], index) => ({
    day,
    entries: ofDay.filter(({ title }) => title),
    label: index < days.length - 1 ? getTimeString(day) : undefined,
  }));
}
