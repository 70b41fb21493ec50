import { HELP_CENTER_SOURCE } from '@/constants/helpCenter';
import { LANGUAGE_UPDATE_HELP_CENTER } from '@/core/actionTypes/languageActionTypes';
import { Logger } from '@/core/logger';
import { addTextSource, ResourceControllerClass } from '@/locale';
import { storage } from '@/platform/storage';

/** The help center's texts: it speaks a language of its own, which the player chooses there. */
class HelpCenterTexts extends ResourceControllerClass {
  override langPreferenceKey = 'VQ.LANG.PREFS.KEY.HC';
  override readonly action = LANGUAGE_UPDATE_HELP_CENTER;

  /** Until a language has been chosen here, the built-in default texts serve. */
  override async init(): Promise<void> {
    try {
      const stored = await storage.getItem(this.langPreferenceKey);
      if (stored) void this.load(stored);
    } catch {
      Logger.write('ResourceControllerHC init: Async Storage language fetch failed');
    }
  }

  override async load(lang: string): Promise<void> {
    if (!(await this.choose(lang))) return;
    this.announce(lang);
    void this.loadLanguage(lang);
  }
}

export const ResourceControllerClasssHC = new HelpCenterTexts();

addTextSource(HELP_CENTER_SOURCE, ResourceControllerClasssHC);
