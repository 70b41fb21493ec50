/*
 * Decides when the help center asks for its language and carries out the choice. Three sources
 * meet here: the store's current language, the configuration that says whether a choice is
 * offered, and the stored preference that tells a first visit from a later one. Choosing closes
 * the question and starts loading the texts, and callers read the outcome through the returned
 * flags.
 */
import { useEffect, useState } from 'react';
import { DEFAULT_LANGUAGE } from '@/constants/appIdentity';
import { ANALYTIC_EVENTS, HELP_CENTER_VALUES } from '@/core/analytics/events';
import { storage } from '@/platform/storage';
import { useAppSelector } from '@/store';
import { isHelpCenterEnabled } from '@/utils/isHelpCenterEnabled';
import { ResourceControllerClasssHC } from '../texts/ResourceControllerClasssHC';
import { useHelpReport } from '../useHelpReport';

const {
  LanguageOptionsPopUpLoaded,
  LanguageOptionsPopUpCTAClicked,
  SupportLandingPageCTAsClicked,
} = ANALYTIC_EVENTS.MixPanel;

/** The language of the help center: asked for at the first visit, where there is a choice. */
export function useHelpLanguage() {
  const current = useAppSelector((state) => state.langReducer.helpCenterLanguage);
  // Only the servers' configuration says so: without it nothing is decided.
  const isKnown = useAppSelector(isHelpCenterEnabled);
  const isOffered = useAppSelector(
    ({ appConfigReducer }) => !!appConfigReducer.appConfig.isHelpCenterLanguageEnabled,
  );
  const report = useHelpReport();
  const [isOpened, setIsOpened] = useState(false);
  const [isNew, setIsNew] = useState(false);
  // Starts as false so that the question does not flash up before storage has answered. A failed
  // read counts as a first visit.
  const [isFirstVisit, setIsFirstVisit] = useState(false);

  // What was chosen earlier is stored, though its texts may still be on their way.
  useEffect(() => {
    storage.getItem(ResourceControllerClasssHC.langPreferenceKey).then(
      (stored) => setIsFirstVisit(!stored),
      () => setIsFirstVisit(true),
    );
  }, []);

  useEffect(() => {
    // Without isKnown, a configuration that has not arrived would look like one that offers no
    // choice, and the player's language would be replaced. The comparison with the default ends
    // the loading once the store holds it.
    if (isKnown && !isOffered && current !== DEFAULT_LANGUAGE) {
      void ResourceControllerClasssHC.load(DEFAULT_LANGUAGE);
    }
  }, [isKnown, isOffered, current]);

  return {
    current,
    isOffered,
    isNew,
    isAsking: isOpened || (isFirstVisit && isOffered && !current),
    ask: () => {
      report(SupportLandingPageCTAsClicked, { action: HELP_CENTER_VALUES.languageCTA });
      setIsOpened(true);
    },
    reportQuestion: () =>
      report(LanguageOptionsPopUpLoaded, {
        source: isOpened ? HELP_CENTER_VALUES.cta : HELP_CENTER_VALUES.firstTime,
      }),
    // Both reasons for asking are cleared at once, so the question goes away without waiting for
    // the texts. Here current is still the value from before the choice, so isNew turns true only
    // when there was none; it then stays true while the hook is mounted.
    choose: (language: string) => {
      report(LanguageOptionsPopUpCTAClicked, { action: language });
      setIsOpened(false);
      setIsFirstVisit(false);
      if (!current) setIsNew(true);
      void ResourceControllerClasssHC.load(language);
    },
  };
}
