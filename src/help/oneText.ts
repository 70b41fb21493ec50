/** A parameter of a screen: a link may bring it several times, or not at all. */
export function oneText(parameters: object | undefined, name: string): string | undefined {
  const given = (parameters as Record<string, unknown> | undefined)?.[name];
  const [value] = Array.isArray(given) ? given : [given];
  return typeof value === 'string' ? value : undefined;
}
