export type Fields = Record<string, unknown>;

export const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Writes the changes into the record, one level after another. */
export function change(record: object, changes: Fields) {
  const fields = record as Fields;
  for (const [name, value] of Object.entries(changes)) {
    if (name === '__proto__') continue;
    const old = Object.hasOwn(fields, name) ? fields[name] : undefined;
    if (isRecord(old) && isRecord(value)) change(old, value);
    else fields[name] = value;
  }
}
