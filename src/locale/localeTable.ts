import { CONTACTS } from '@/constants/contacts';
import { lookUp } from '@/foundation/lookUp';

/** Flat: from a dotted key ("Global.Button.Continue") to its text. */
export type LocaleTable = Readonly<Record<string, string>>;

export type FindText = (key: string) => string | undefined;

/** Where a text names the support number or another of the contacts ("{{supportPhone}}"), it is filled in. */
export const textsOf =
  (table: LocaleTable): FindText =>
  (key) => {
    const text = lookUp(table, key);
    if (!text?.includes('{{')) return text;
    return text.replace(/{{(\w+)}}/g, (name, contact) => lookUp(CONTACTS, contact) ?? name);
  };

/** Tells a text table from an error page or another reply that came in its place. */
export function isLocaleTable(reply: unknown): reply is LocaleTable {
  if (typeof reply !== 'object' || reply === null) return false;
  const rows = Object.entries(reply);
  return (
    rows.length > 0 && rows.every(([key, text]) => key.includes('.') && typeof text === 'string')
  );
}
