import type { LocaleTable } from '../localeTable';
import { loadWholeDefaultTable } from './default';
import { withContacts } from './withContacts';

/** The built-in table of each language. Only the language in use is ever loaded. */
export const languageTables: Readonly<Record<string, () => Promise<LocaleTable>>> = {
  en: async () => (await import('./en')).englishTable(await loadWholeDefaultTable()),
  hi: async () => withContacts((await import('./hi.json')).default),
  ta: async () => withContacts((await import('./ta.json')).default),
  kn: async () => withContacts((await import('./kn.json')).default),
  te: async () => withContacts((await import('./te.json')).default),
  ml: async () => withContacts((await import('./ml.json')).default),
};
