const isThere = (value: unknown): boolean => value !== null && value !== undefined;

/**
 * What a server really said. It may put null for a field that it doesn't fill, and even into a list: both
 * are left out, and what stands beside them is shown. Where lists belong together place by place, theirs
 * stay.
 */
export function withoutNulls<Data>(data: Data, manner?: { keepsPlaces: boolean }): Data;
export function withoutNulls(data: unknown, manner = { keepsPlaces: false }): unknown {
  if (typeof data !== 'object' || data === null) return data;
  if (Array.isArray(data)) {
    const entries = manner.keepsPlaces ? data : data.filter(isThere);
    return entries.map((entry) => withoutNulls(entry, manner));
  }
  return Object.fromEntries(
    Object.entries(data).flatMap(([name, value]) =>
      isThere(value) ? [[name, withoutNulls(value, manner)]] : [],
    ),
  );
}
