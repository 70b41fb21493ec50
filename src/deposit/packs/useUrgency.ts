import { useEffect, useState } from 'react';
import { EXPERIMENT_GROUPS } from '@/constants/serverCodes';
import { useAppSelector } from '@/store';
import {
  getAddCashUrgencyEndTimeAS,
  getAddCashUrgencyStartTimeAS,
  isWindowOpen,
  type UrgencyWindow,
} from '../addCashUrgency';

async function readWindow(): Promise<UrgencyWindow> {
  const start = await getAddCashUrgencyStartTimeAS();
  return { start, end: await getAddCashUrgencyEndTimeAS() };
}

/** Whether the day's offer runs out while the player looks at it, for those who take part in the trial. */
export function useUrgency() {
  const { addCashUrgencyConfig, ulmarcExperiments } = useAppSelector(
    (state) => state.appConfigReducer.appConfig,
  );
  const { addCashCount = 0 } = useAppSelector(
    (state) => state.userSummaryReducer.userSummary.realChips,
  );
  const takesPart = ulmarcExperiments?.addCashUrgencyExperiment?.value === EXPERIMENT_GROUPS.testA;
  const [found, setFound] = useState<UrgencyWindow>();
  useEffect(() => {
    if (takesPart) void readWindow().then(setFound);
  }, [takesPart]);

  const isMeant = takesPart && addCashCount <= (addCashUrgencyConfig?.addCashCount ?? 0);
  return {
    isKnown: !takesPart || found !== undefined,
    /** The end of the offer, while it runs. */
    endsAt: isMeant && found && isWindowOpen(found) ? found.end : undefined,
  };
}
