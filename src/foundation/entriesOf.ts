/**
 * The entries that a server's list really has. One of null, or no list at all, must not take away the
 * screen that draws the others. Not for lists that belong together place by place.
 */
export function entriesOf<Entry>(
  list: readonly (Entry | null | undefined)[] | null | undefined,
): NonNullable<Entry>[] {
  return Array.isArray(list) ? list.filter((entry) => entry != null) : [];
}
