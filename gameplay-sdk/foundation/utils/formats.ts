const WEEKDAYS = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'] as const;
const MONTHS = [
  'Jan',
  'Feb',
  'Mar',
  'Apr',
  'May',
  'Jun',
  'Jul',
  'Aug',
  'Sep',
  'Oct',
  'Nov',
  'Dec',
] as const;

const twoDigits = (value: number) => `${value}`.padStart(2, '0');

const DATE_PARTS = {
  YYYY: (date: Date) => `${date.getFullYear()}`,
  MMM: (date: Date) => MONTHS[date.getMonth()] ?? '',
  DD: (date: Date) => twoDigits(date.getDate()),
  ddd: (date: Date) => WEEKDAYS[date.getDay()] ?? '',
  HH: (date: Date) => twoDigits(date.getHours()),
  hh: (date: Date) => twoDigits(date.getHours() % 12 || 12),
  h: (date: Date) => `${date.getHours() % 12 || 12}`,
  mm: (date: Date) => twoDigits(date.getMinutes()),
  a: (date: Date) => (date.getHours() < 12 ? 'am' : 'pm'),
} as const;

/** Writes a moment in local time: "hh:mm a, DD MMM YYYY" gives "03:43 am, 15 Nov 2023". */
export function modifyToFormat(
  value: Date | number | string,
  pattern = 'hh:mm a, DD MMM YYYY',
): string {
  const date = new Date(value);
  return pattern.replace(/YYYY|MMM|DD|ddd|HH|hh|h|mm|a/g, (part) =>
    DATE_PARTS[part as keyof typeof DATE_PARTS](date),
  );
}

/** An amount as players read it, grouped the Indian way: 12,34,567.50. Nothing to show gives "". */
export function roundFee(amount: unknown, dropZeroDecimals = true): string {
  const value = typeof amount === 'number' || amount ? Number(amount) : Number.NaN;
  if (Number.isNaN(value)) return '';
  const [whole = '', decimals] = value.toFixed(2).split('.');
  const grouped = whole.replace(/\B(?=(\d{2})*\d{3}$)/g, ',');
  return dropZeroDecimals && decimals === '00' ? grouped : `${grouped}.${decimals}`;
}

/** Fills "%s" and "%d" in order. */
export function getFormattedMessage(format: string, values: readonly (string | number)[]): string {
  let next = 0;
  return format.replace(/%[sd]/g, (placeholder) => `${values[next++] ?? placeholder}`);
}

/** A tournament is named like a file: underscores, dashes and an ending. */
export const parseTournamentDisplayName = (name = ''): string =>
  name.replace(/[_-]/g, ' ').replace(/\..*$/s, '').trim();
