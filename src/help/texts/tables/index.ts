import type { HelpCenterData, HelpCenterLanguage } from '../helpCenterData';
import { english } from './en';

export const defaultHelpCenterData = english;

/** The built-in lists of each language. Only those of the language in use are ever loaded. */
export const helpCenterTables: Readonly<Record<string, () => Promise<HelpCenterData>>> = {
  en: async () => english,
  hi: async () => (await import('./hi')).hindi,
  te: async () => (await import('./te')).telugu,
  ta: async () => (await import('./ta')).tamil,
  kn: async () => (await import('./kn')).kannada,
} satisfies Record<HelpCenterLanguage, unknown>;
