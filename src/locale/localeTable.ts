/** Flat: from a dotted key ("Global.Button.Continue") to its text. */
export type LocaleTable = Readonly<Record<string, string>>;

/** Tells a text table from an error page or another reply that came in its place. */
export function isLocaleTable(reply: unknown): reply is LocaleTable {
  if (typeof reply !== 'object' || reply === null) return false;
  const rows = Object.entries(reply);
  return (
    rows.length > 0 && rows.every(([key, text]) => key.includes('.') && typeof text === 'string')
  );
}
