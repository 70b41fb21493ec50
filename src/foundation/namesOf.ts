/** A read-only table in which every name stands for itself. */
export function namesOf<const Name extends string>(names: readonly Name[]) {
  return Object.fromEntries(names.map((name) => [name, name])) as { readonly [N in Name]: N };
}

/** A read-only table in which every name stands for itself behind its group: "@GROUP/name". */
export function groupedNamesOf<const Group extends string, const Name extends string>(
  group: Group,
  names: readonly Name[],
) {
  return Object.fromEntries(names.map((name) => [name, `${group}/${name}`])) as {
    readonly [N in Name]: `${Group}/${N}`;
  };
}
