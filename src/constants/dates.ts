/**
 * Gives the patterns and month names with which dates are shown. In the patterns case matters: MM
 * is the month and mm the minutes, while LT stands for the time as the locale writes it.
 */
export const dateFormats = {
  YYYYMMDD: 'YYYY-MM-DD',
  DDMMYYYY: 'DD/MM/YYYY',
  DDMMMYYYY: 'DD MMM YYYY',
  DDMMMMYYYY: 'DD MMMM YYYY',
  HMMDDMMMYYYY: 'h:mm a, DD MMM YYYY',
  DDMMM: 'DD MMM',
  MMMDD: 'MMM DD',
  MMMYYYY: 'MMM YYYY',
  MMMDDYYYY: 'MMM DD YYYY',
  LT: 'LT',
  DDMMMLT: 'DD MMM, LT',
  LTDDMMMYYYY: 'LT, DD MMM YYYY',
  ddd: 'ddd',
  MMMDoLT: 'MMM Do LT',
} as const;

/** Stands for the present moment where a helper takes a date. */
export const CURRENT_TIME = 'current';

/**
 * Three rows of four: month 6, counted from 0, is in row 1 (6 / 4, rounded down) at place 2 (6 %
 * 4), "JUL".
 */
export const CALANDER_MONTHS = [
  ['JAN', 'FEB', 'MAR', 'APR'],
  ['MAY', 'JUN', 'JUL', 'AUG'],
  ['SEP', 'OCT', 'NOV', 'DEC'],
] as const;

/** Months count from 0. */
export const MONTH_NUMBER_TO_NAME = {
  0: 'January',
  1: 'February',
  2: 'March',
  3: 'April',
  4: 'May',
  5: 'June',
  6: 'July',
  7: 'August',
  8: 'September',
  9: 'October',
  10: 'November',
  11: 'December',
} as const;
