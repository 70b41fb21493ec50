import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import { CURRENT_TIME, dateFormats } from '@/constants/dates';
import { LobbyConstants } from '@/constants/rewards';
import { serverNow } from '@/foundation/serverClock';

dayjs.extend(advancedFormat);
dayjs.extend(localizedFormat);

/** Milliseconds since 1970, an ISO 8601 text or a date. */
export type Moment = number | string | Date;

/** A date-time text, or "current" for now. */
type MomentText = string | null | undefined;

interface TimeDiff {
  title: string;
  /** Whole days; missing once the time is up. */
  diffDays?: number;
  expiryDate?: string;
}

const MS_IN_A_MINUTE = 60_000;
const MS_IN_A_DAY = 86_400_000;
/** Indian clocks are ahead of the world's by so much, in minutes. */
const INDIA = 330;

const now = () => dayjs(serverNow());

function readText(text: MomentText): dayjs.Dayjs | undefined {
  if (typeof text !== 'string' || text === '') return undefined;
  const moment = text === CURRENT_TIME ? now() : dayjs(text);
  return moment.isValid() ? moment : undefined;
}

function readOrNow(moment: Moment | null | undefined, present = now()): dayjs.Dayjs {
  const read = dayjs(moment ?? null);
  return read.isValid() ? read : present;
}

/** The time left until `end`, as cards show it. */
export function getTimeDiff(start: MomentText, end: MomentText): TimeDiff {
  const from = readText(start);
  const to = readText(end);
  if (!from || !to) return { title: '--h:--m', diffDays: 0 };
  if (from.isAfter(to)) {
    return { title: LobbyConstants.EXPIRED, expiryDate: to.format(dateFormats.DDMMMYYYY) };
  }

  const years = to.diff(from, 'year');
  const diffDays = to.diff(from, 'day');
  const hours = to.diff(from, 'hour');
  const minutes = to.diff(from, 'minute');
  if (years > 0) return { title: `${years} years`, diffDays };
  if (diffDays === 1) return { title: '1 day', diffDays };
  if (diffDays > 1) return { title: `${diffDays} days`, diffDays };
  if (hours > 1) return { title: `${hours}h:${minutes % 60}m`, diffDays };
  return { title: `${minutes}m`, diffDays };
}

/** How long ago `start` was, seen from `end`; nothing for a start that is still to come. */
export function getPastTimeDiff(start: MomentText, end: MomentText): string {
  const from = readText(start);
  const to = readText(end);
  if (!from || !to) return '';

  const years = to.diff(from, 'year');
  if (years > 0) return `${years} years ago`;
  const units = [
    ['day', 'day', 'days'],
    ['hour', 'hr', 'hrs'],
    ['minute', 'min', 'mins'],
  ] as const;
  for (const [unit, one, many] of units) {
    const count = to.diff(from, unit);
    if (count > 0) return `${count} ${count === 1 ? one : many} ago`;
  }
  const seconds = to.diff(from, 'second');
  if (seconds > 1) return `${seconds} secs ago`;
  return seconds < 0 ? '' : 'a sec ago';
}

export function modifyToFormat(moment?: Moment | null, pattern = 'hh:mm a, DD MMM YYYY'): string {
  const read = dayjs(moment ?? serverNow());
  return read.isValid() ? read.format(pattern) : '';
}

/** What clocks in India show then, as a moment of this phone's time zone. */
const inIndia = (moment: Moment): Date => {
  const here = dayjs(moment);
  return here.add(INDIA - here.utcOffset(), 'minute').toDate();
};

/** The day on which something starts, of the days that the servers count: those of India. */
export const formatFirstDay = (start: Moment, pattern: string): string =>
  modifyToFormat(inIndia(start), pattern);

/** The day with which something ends: at midnight that is the day before. */
export const formatLastDay = (end: Moment, pattern: string): string =>
  formatFirstDay(dayjs(end).subtract(1, 'millisecond').toDate(), pattern);

export const modifyToWeekdayTimeFormat = (milliseconds?: number | null): string =>
  milliseconds ? modifyToFormat(milliseconds, `${dateFormats.ddd} ${dateFormats.LT}`) : '';

export const formatTimeInAMPM = (date: Date): string => modifyToFormat(date, 'hh:mm A');

export const getCurrentTimeStamp = (): number => serverNow();

export const getCurrentTimeStampUTC = (): number =>
  serverNow() - now().utcOffset() * MS_IN_A_MINUTE;

export const getCurrentTimeYear = (): number => now().year();

/** When the servers' day ends. */
export function nextMidnight(): number {
  const india = INDIA * MS_IN_A_MINUTE;
  return (Math.floor((serverNow() + india) / MS_IN_A_DAY) + 1) * MS_IN_A_DAY - india;
}

/** Whole seconds, in milliseconds. */
export const getTimeInMilliseconds = (moment?: string | Date | null): number =>
  dayjs(moment ?? serverNow()).unix() * 1000;

export const getTimestampForClevertapProperties = (moment: number | string): Date =>
  dayjs(moment).toDate();

/** A missing side counts as now, so what has no expiry has not expired. */
export function isDateAfter(a?: Moment | null, b?: Moment | null): boolean {
  const present = now();
  return readOrNow(a, present).isAfter(readOrNow(b, present));
}

export const isToday = (moment?: Moment | null): boolean => readOrNow(moment).isSame(now(), 'day');

interface DayNames {
  today: string;
  yesterday: string;
  /** For every day before. */
  format?: string;
}

export function nameDay(
  moment: Moment,
  { today, yesterday, format = dateFormats.DDMMMYYYY }: DayNames,
): string {
  const day = dayjs(moment);
  if (day.isSame(now(), 'day')) return today;
  if (day.isSame(now().subtract(1, 'day'), 'day')) return yesterday;
  return day.format(format);
}

/** Reads the "DD/MM/YYYY" of a date picker; the empty text stands for no date. */
export function convertDDMMYYYYToJSDate(text?: string | null): Date | '' {
  const [day, month, year] = (text ?? '').split('/');
  if (!day || !month || !year) return '';
  const date = new Date(Number(year), Number(month) - 1, Number(day));
  return Number.isNaN(date.getTime()) ? '' : date;
}

/** 1st, 2nd, 3rd, 4th … */
export const getOrdinalDate = (moment?: Moment | null): string => readOrNow(moment).format('Do');

/** Only the month of the end is named. */
export const getFromToDate = (from: Moment, to: Moment): string =>
  `${getOrdinalDate(inIndia(from))} to ${readOrNow(inIndia(to)).format('Do MMMM')}`;
