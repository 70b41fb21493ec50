/**
 * Reads a table with a key that came from outside. Only the table's own entries count: a server that
 * sends "constructor" finds nothing.
 */
export function lookUp<Table extends object>(
  table: Table,
  key: PropertyKey | null | undefined,
): Table[keyof Table] | undefined {
  return key != null && Object.hasOwn(table, key) ? table[key as keyof Table] : undefined;
}
