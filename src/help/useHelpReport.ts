import { useCallback } from 'react';
import { EXPERIMENT_GROUPS } from '@/constants/serverCodes';
import { tellMixPanel } from '@/core/analytics';
import { useAppSelector } from '@/store';
import { useExperimentGroup } from '@/store/useExperimentGroup';

/** Whether this player is one of those whom support calls back. */
export const useCallsBack = (): boolean =>
  useExperimentGroup('VQ_callbackExperiment') === EXPERIMENT_GROUPS.testA;

/** Reports what happens in the help center, with the language that it speaks. */
export function useHelpReport(): (event: string, properties?: object) => void {
  const callbackEnabled = useCallsBack();
  const language = useAppSelector((state) => state.langReducer.helpCenterLanguage) ?? 'NA';
  return useCallback(
    (event, properties) =>
      tellMixPanel(event, {
        language,
        callbackEnabled,
        ...properties,
      }),
    [language, callbackEnabled],
  );
}
