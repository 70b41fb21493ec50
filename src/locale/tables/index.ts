import type { LocaleTable } from '../localeTable';
import { loadWholeDefaultTable } from './default';

/** The built-in table of each language. Only the language in use is ever loaded. */
export const languageTables: Readonly<Record<string, () => Promise<LocaleTable>>> = {
  en: async () => (await import('./en')).englishTable(await loadWholeDefaultTable()),
  hi: async () => (await import('./hi')).texts,
  ta: async () => (await import('./ta')).texts,
  kn: async () => (await import('./kn')).texts,
  te: async () => (await import('./te')).texts,
  ml: async () => (await import('./ml')).texts,
};
