import { lookUp } from '@/foundation/lookUp';
import { ConfigController } from '../config/ConfigController';
import { APP_FLAVOR_LOCALE_PREFIX, APP_LANGUAGE, type AppLanguage } from '../constants/host';
import { GamePlayMessages } from './GamePlayMessages';
import { englishTexts } from './texts/en';
import { hindiTexts } from './texts/hi';

type TextTable = Readonly<Record<string, unknown>>;

const tables: Record<AppLanguage, TextTable> = { en: englishTexts, hi: hindiTexts };

function textOf(table: TextTable, key: string): string {
  const text = lookUp(table, key);
  return typeof text === 'string' ? text : '';
}

/** Every text that the SDK shows, in the language that its host chose. */
export const sdkLocale = {
  ...tables,
  currentLang: APP_LANGUAGE.en as AppLanguage,
  rss: tables.en,

  /** Any language without a table of its own selects English. */
  setLanguage(language: string) {
    const known = Object.hasOwn(APP_LANGUAGE, language);
    sdkLocale.currentLang = known ? (language as AppLanguage) : APP_LANGUAGE.en;
    sdkLocale.rss = tables[sdkLocale.currentLang];
  },

  /** The flavour's own text comes first, and a key without any text is returned as it is. */
  get<Key extends string | null | undefined>(key: Key): Key | string {
    if (!key) return key;
    const flavor = ConfigController.isCashApp() ? 'cash' : 'practice';
    const flavorKey = APP_FLAVOR_LOCALE_PREFIX[flavor] + key;
    return (
      textOf(sdkLocale.rss, flavorKey) ||
      textOf(sdkLocale.rss, key) ||
      textOf(GamePlayMessages, flavorKey) ||
      textOf(GamePlayMessages, key) ||
      key
    );
  },
};
