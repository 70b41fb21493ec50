import type { Language } from '@/ui/theme/languages';
import { type FindText, textsOf } from '../localeTable';

/** The built-in table of each language. Only the language in use is ever loaded. */
export const languageTables: Readonly<Record<string, () => Promise<FindText>>> = {
  en: async () => (await import('./en')).findEnglishText,
  hi: async () => textsOf((await import('./hi.json')).default),
  ta: async () => textsOf((await import('./ta.json')).default),
  kn: async () => textsOf((await import('./kn.json')).default),
  te: async () => textsOf((await import('./te.json')).default),
  ml: async () => textsOf((await import('./ml.json')).default),
} satisfies Record<Language, unknown>;
