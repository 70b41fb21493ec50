type Fields = Record<string, unknown>;

const isData = (value: unknown): value is Fields => typeof value === 'object' && value !== null;

/** The fresh data, with the old records wherever nothing in them has changed: who shows them rests. */
export function keepEqual<Data>(old: Data, fresh: Data): Data {
  if (old === fresh) return old;
  if (!isData(old) || !isData(fresh) || Array.isArray(old) !== Array.isArray(fresh)) return fresh;
  const kept = (Array.isArray(fresh) ? [] : {}) as Fields;
  let changed = Object.keys(old).length !== Object.keys(fresh).length;
  for (const [name, value] of Object.entries(fresh)) {
    kept[name] = Object.hasOwn(old, name) ? keepEqual(old[name], value) : value;
    changed ||= kept[name] !== old[name];
  }
  return changed ? (kept as Data) : old;
}

/** For selections that are made anew each time: only a change of what is in them counts as one. */
export const hasSameContent = (before: unknown, after: unknown): boolean =>
  keepEqual(before, after) === before;
