/** True for everything but a record or a list with something in it. */
export const isEmptyObject = (value: unknown): boolean =>
  typeof value !== 'object' || value === null || Object.keys(value).length === 0;

/** True for everything but a text with something other than blanks in it. */
export const isEmptyString = (value: unknown): boolean =>
  typeof value !== 'string' || value.trim() === '';
