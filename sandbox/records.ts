export type Fields = Record<string, unknown>;

export const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Writes several fields at once. */
export function update<Kind extends object>(record: Kind, changes: Partial<Kind>) {
  Object.assign(record, changes);
}

/** Writes whatever a tester sends into the record, one level after another. */
export function change(record: object, changes: Fields) {
  const fields = record as Fields;
  for (const [name, value] of Object.entries(changes)) {
    if (name === '__proto__') continue;
    const old = Object.hasOwn(fields, name) ? fields[name] : undefined;
    if (isRecord(old) && isRecord(value)) change(old, value);
    else fields[name] = value;
  }
}
