interface Manner {
  /** For lists that belong together place by place. */
  keepsPlaces: boolean;
}

/** Gives nothing for what held something, but only nulls. */
function clean(data: unknown, manner: Manner): unknown {
  if (typeof data !== 'object' || data === null) return data ?? undefined;
  if (Array.isArray(data)) {
    const entries = data.map((entry) => clean(entry, manner) ?? null);
    if (manner.keepsPlaces) return entries;
    const filled = entries.filter((entry) => entry !== null);
    return filled.length > 0 || data.length === 0 ? filled : undefined;
  }
  const fields = Object.entries(data);
  const filled = fields.flatMap(([name, field]) => {
    const value = clean(field, manner);
    return value === undefined ? [] : [[name, value]];
  });
  return filled.length > 0 || fields.length === 0 ? Object.fromEntries(filled) : undefined;
}

const holdsNull = (data: unknown): boolean =>
  typeof data === 'object' && data !== null ? Object.values(data).some(holdsNull) : data == null;

/**
 * What a server really said. It may put null for a field that it doesn't fill, and even into a list: both
 * are left out, as are records of nothing but nulls, and what stands beside them is shown.
 */
export function withoutNulls<Data>(data: Data, manner: Manner = { keepsPlaces: false }): Data {
  // To copy a large reply for nothing takes a slow phone a moment, at every poll.
  if (!holdsNull(data)) return data;
  const nothing = data && (Array.isArray(data) ? [] : {});
  return (clean(data, manner) ?? nothing) as Data;
}
