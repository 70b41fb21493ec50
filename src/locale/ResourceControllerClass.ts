import { APP_FLAVOR_LOCALE_PREFIX, DEFAULT_LANGUAGE } from '@/constants/appIdentity';
import {
  LANGUAGE_UPDATE,
  type LANGUAGE_UPDATE_HELP_CENTER,
} from '@/core/actionTypes/languageActionTypes';
import { httpRequest } from '@/core/http/httpRequest';
import { Logger } from '@/core/logger';
import { dispatchToStore } from '@/core/storeHolder';
import { firstScreen, nameLanguage } from '@/platform/app';
import { buildConfig } from '@/platform/build';
import { storage } from '@/platform/storage';
import { showToast } from '@/platform/toast';
import { sleep } from '@/utils/callbacks';
import { type FindText, isLocaleTable, textsOf } from './localeTable';
import { languageTables } from './tables';
import { findDefaultText, loadAllTexts } from './tables/default';

const LOG_CONTEXT = 'ResourceController';
const FIRST_PAUSE_MS = 2000;
const LONGEST_PAUSE_MS = 60_000;
const noTexts: FindText = () => undefined;

export class ResourceControllerClass {
  private static ResourceControllerInstance?: ResourceControllerClass;

  static getInstance(): ResourceControllerClass {
    ResourceControllerClass.ResourceControllerInstance ??= new ResourceControllerClass();
    return ResourceControllerClass.ResourceControllerInstance;
  }

  /** The language's built-in table, until its downloaded one takes its place as a whole. */
  rss = noTexts;
  defaultRss = findDefaultText;
  /** The downloaded default table. */
  defaultLoadRss = noTexts;
  currentLanguage: string = DEFAULT_LANGUAGE;
  langPreferenceKey = 'VQ.LANG.PREFS.KEY';
  /** The type of the store action that announces the current language. */
  readonly action: typeof LANGUAGE_UPDATE | typeof LANGUAGE_UPDATE_HELP_CENTER = LANGUAGE_UPDATE;
  default = 'default';
  languages = languageTables;

  private latestChoice = 0;
  private readonly readers = new Set<() => void>();
  private tellGames: (lang: string) => void = () => {};

  /** The game tables keep texts of their own: they hear of the language now and of every change. */
  connectGames(tell: (lang: string) => void): void {
    this.tellGames = tell;
    tell(this.currentLanguage);
  }

  /** For screens: calls the reader whenever other texts are in use, until the returned function ends it. */
  onChange = (reader: () => void): (() => void) => {
    this.readers.add(reader);
    return () => void this.readers.delete(reader);
  };

  protected announce(lang: string): void {
    dispatchToStore(this.action, { lang });
    for (const reader of this.readers) reader();
  }

  async init(lang: string = DEFAULT_LANGUAGE): Promise<void> {
    let stored: string | null = null;
    try {
      stored = await storage.getItem(this.langPreferenceKey);
    } catch (failure) {
      Logger.write(LOG_CONTEXT, 'Language preference not read', failure);
    }
    void this.load(stored || lang);
    void this.loadLanguage(this.default);
  }

  async load(lang: string): Promise<void> {
    if (!(await this.choose(lang))) return;
    nameLanguage(lang);
    this.tellGames(lang);
    this.announce(lang);
    void this.loadLanguage(lang);
  }

  /**
   * Stores the language and puts its built-in table to use, unless a newer choice overtakes it. Until
   * the table is there, which may take until the line is back, the app speaks as before.
   */
  protected async choose(lang: string): Promise<boolean> {
    this.latestChoice += 1;
    const choice = this.latestChoice;
    try {
      await storage.setItem(this.langPreferenceKey, lang);
    } catch (failure) {
      Logger.write(LOG_CONTEXT, 'Language preference not stored', failure);
    }
    let table = await this.builtInTable(lang);
    const isOvertaken = () => choice !== this.latestChoice;
    if (!table && !isOvertaken()) showToast(this.get('Global.Text.CheckInternetConnection'), 3000);
    for (let pause = FIRST_PAUSE_MS; !table && !isOvertaken(); pause *= 2) {
      await sleep(Math.min(pause, LONGEST_PAUSE_MS));
      table = await this.builtInTable(lang);
    }
    if (!table || isOvertaken()) return false;
    this.currentLanguage = lang;
    this.rss = table;
    return true;
  }

  private async builtInTable(lang: string): Promise<FindText | undefined> {
    try {
      await loadAllTexts();
      return Object.hasOwn(this.languages, lang)
        ? ((await this.languages[lang]?.()) ?? noTexts)
        : noTexts;
    } catch (failure) {
      Logger.write(LOG_CONTEXT, 'Built-in texts not loaded', failure);
      return undefined;
    }
  }

  /**
   * Downloads one table; the first screen speaks with the built-in ones. A failure leaves the texts as
   * they are until the next change or start.
   */
  async loadLanguage(lang: string): Promise<void> {
    await firstScreen;
    let table: unknown;
    try {
      table = await httpRequest({
        baseURL: buildConfig.hosts.static,
        url: `/locales/${encodeURIComponent(lang)}.json`,
        headers: { 'Cache-Control': 'no-cache' },
      });
    } catch {
      table = undefined;
    }
    if (!isLocaleTable(table)) {
      Logger.write(LOG_CONTEXT, 'Selected language not loaded');
    } else if (lang === this.default) {
      this.defaultLoadRss = textsOf(table);
    } else if (lang === this.currentLanguage) {
      this.rss = textsOf(table);
      this.announce(lang);
    }
  }

  /** A practice build's own wording comes before the plain row of the same table. */
  get(key: string): string {
    const flavourKey = APP_FLAVOR_LOCALE_PREFIX[buildConfig.FLAVOR] + key;
    for (const find of [this.rss, this.defaultLoadRss, this.defaultRss]) {
      const text = find(flavourKey) ?? find(key);
      if (text !== undefined) return text;
    }
    return key;
  }
}
