import dayjs from 'dayjs';
import { dateFormats } from '@/constants/dates';
import type { Moment } from './time';

/** Entries by their day on this phone, the newest day first; those of one day keep their order. */
export function byDay<Entry>(
  entries: readonly Entry[],
  timeOf: (entry: Entry) => Moment,
): [day: string, entries: Entry[]][] {
  const days = new Map<string, Entry[]>();
  for (const entry of entries) {
    const day = dayjs(timeOf(entry)).format(dateFormats.YYYYMMDD);
    days.set(day, [...(days.get(day) ?? []), entry]);
  }
  return [...days].sort(([one], [other]) => (one < other ? 1 : -1));
}
