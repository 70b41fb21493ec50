import { useEffect, useState } from 'react';
import { EXPERIMENT_GROUPS } from '@/constants/serverCodes';
import { useAppSelector } from '@/store';
import { useExperimentGroup } from '@/store/useExperimentGroup';
import { isWindowOpen, readUrgencyWindow, type UrgencyWindow } from '../addCashUrgency';

/** Whether the day's offer runs out while the player looks at it, for those who take part in the trial. */
export function useUrgency() {
  const config = useAppSelector((state) => state.appConfigReducer.appConfig.addCashUrgencyConfig);
  const { addCashCount = 0 } = useAppSelector(
    (state) => state.userSummaryReducer.userSummary.realChips,
  );
  const takesPart = useExperimentGroup('addCashUrgencyExperiment') === EXPERIMENT_GROUPS.testA;
  const [found, setFound] = useState<UrgencyWindow>();
  useEffect(() => {
    if (takesPart) void readUrgencyWindow().then(setFound);
  }, [takesPart]);

  const isMeant = takesPart && addCashCount <= (config?.addCashCount ?? 0);
  return {
    isKnown: !takesPart || found !== undefined,
    /** The end of the offer, while it runs. */
    endsAt: isMeant && found && isWindowOpen(found) ? found.end : undefined,
  };
}
