import dayjs from 'dayjs';

// The app's function of this name cuts what is less than a paisa; this one rounds it.
export { writeRupees as roundFee } from '@money';

/** Writes a moment in local time: "hh:mm a, DD MMM YYYY" gives "03:43 am, 15 Nov 2023". */
export const modifyToFormat = (
  value: Date | number | string,
  pattern = 'hh:mm a, DD MMM YYYY',
): string => dayjs(value).format(pattern);

/** Fills "%s" and "%d" in order. */
export function getFormattedMessage(format: string, values: readonly (string | number)[]): string {
  let next = 0;
  return format.replace(/%[sd]/g, (placeholder) => `${values[next++] ?? placeholder}`);
}
