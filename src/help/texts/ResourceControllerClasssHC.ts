/*
 * Keeps the help center's language and its question and topic lists apart from the app's, and
 * registers the one instance as a text source under HELP_CENTER_SOURCE. A chosen language first
 * gets its built-in lists; for one other than the default, a good download then replaces them in
 * the same field, while the default language's download has a field of its own. Readers get the
 * first list that is not empty: the chosen language's, the downloaded default, then the bundled
 * default.
 */
import { HELP_CENTER_SOURCE } from '@/constants/helpCenter';
import { LANGUAGE_UPDATE_HELP_CENTER } from '@/core/actionTypes/languageActionTypes';
import { httpRequest } from '@/core/http/httpRequest';
import { Logger } from '@/core/logger';
import { lookUp } from '@/foundation/lookUp';
import { addTextSource, ResourceControllerClass } from '@/locale';
import { buildConfig } from '@/platform/build';
import { storage } from '@/platform/storage';
import { type HelpCenterData, isHelpCenterData } from './helpCenterData';
import { defaultHelpCenterData, helpCenterTables } from './tables';

/** The help center's texts: it speaks a language of its own, which the player chooses there. */
class HelpCenterTexts extends ResourceControllerClass {
  override langPreferenceKey = 'VQ.LANG.PREFS.KEY.HC';
  override readonly action = LANGUAGE_UPDATE_HELP_CENTER;

  /** The language's built-in lists, until the downloaded ones take their place. */
  rssHCData: Partial<HelpCenterData> | null = null;
  defaultRssHCData: HelpCenterData = defaultHelpCenterData;
  /** The downloaded default lists. */
  defaultLoadRssHCData: Partial<HelpCenterData> | null = null;
  hcData = helpCenterTables;

  /** Until a language has been chosen here, the default texts serve. */
  override async init(): Promise<void> {
    try {
      const stored = await storage.getItem(this.langPreferenceKey);
      // Not awaited, so init returns before the texts are there, and the catch below covers the
      // reading of the storage but no failure inside load.
      if (stored) void this.load(stored);
    } catch {
      Logger.write('ResourceControllerHC init: Async Storage language fetch failed');
    }
    void this.loadHCData(this.default);
  }

  override async load(lang: string): Promise<void> {
    if (!(await this.choose(lang))) return;
    const lists = await this.builtInLists(lang);
    // Another language may have been chosen during the import. Without this check the slower,
    // older load would put its lists over those of the newer choice.
    if (lang !== this.currentLanguage) return;
    this.rssHCData = lists;
    this.announce(lang);
    void this.loadLanguage(lang);
    // Starts only once the built-in lists are in place, so they cannot overwrite downloaded ones.
    void this.loadHCData(lang);
  }

  private async builtInLists(lang: string): Promise<HelpCenterData | null> {
    try {
      return (await lookUp(this.hcData, lang)?.()) ?? null;
    } catch (failure) {
      Logger.write('ResourceControllerHC', 'Built-in lists not loaded', failure);
      return null;
    }
  }

  /** Downloads the lists of one language. After a failure those that are there go on serving. */
  async loadHCData(lang: string): Promise<void> {
    let lists: unknown;
    try {
      lists = await httpRequest({
        baseURL: buildConfig.hosts.static,
        url: `/locales/helpCenter/${encodeURIComponent(lang)}.json`,
        headers: { 'Cache-Control': 'no-cache' },
      });
    } catch {
      lists = undefined;
    }
    // A failed request has left lists undefined, which fails this check just as an error page
    // does, so both are logged here and the present lists stay.
    if (!isHelpCenterData(lists)) {
      Logger.write('ResourceControllerHC loadFaqs: Static API failed ', { lang });
    } else if (lang === this.default) {
      this.defaultLoadRssHCData = lists;
    } else if (lang === this.currentLanguage) {
      this.rssHCData = lists;
      this.announce(lang);
    }
  }

  getFaqs = () => this.list('faqList');
  getTopics = () => this.list('topicList');

  /**
   * Each list is looked for on its own. If the chosen language's download has 5 topics but no
   * questions, getTopics gives those 5 while getFaqs goes on to the default lists.
   */
  private list<Name extends keyof HelpCenterData>(name: Name): HelpCenterData[Name] {
    for (const lists of [this.rssHCData, this.defaultLoadRssHCData]) {
      const list = lists?.[name];
      if (list?.length) return list;
    }
    return this.defaultRssHCData[name];
  }
}

export const ResourceControllerClasssHC = new HelpCenterTexts();

addTextSource(HELP_CENTER_SOURCE, ResourceControllerClasssHC);
