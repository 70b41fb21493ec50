import { useEffect, useState } from 'react';
import { EXPERIMENT_GROUPS } from '@/constants/serverCodes';
import { MILLISEC_IN_AN_HOUR } from '@/constants/timing';
import {
  getAddCashUrgencyEndTimeAS,
  getAddCashUrgencyStartTimeAS,
  isWindowOpen,
  setAddCashUrgencyEndTimeAS,
  setAddCashUrgencyStartTimeAS,
  type UrgencyWindow,
} from '@/deposit/addCashUrgency';
import { serverNow } from '@/foundation/serverClock';
import { useAppSelector } from '@/store';

const midnightBefore = (moment: number): number => new Date(moment).setHours(0, 0, 0, 0);

/** The stored window, or a new one: the first, or one on a later day than the last began. */
export function currentWindow({ start, end }: UrgencyWindow, hours: number): UrgencyWindow {
  const now = serverNow();
  const isSpent = !start || !end || (now > end && midnightBefore(now) > midnightBefore(start));
  return isSpent ? { start: now, end: now + hours * MILLISEC_IN_AN_HOUR } : { start, end };
}

async function renewWindow(hours: number): Promise<UrgencyWindow> {
  const start = await getAddCashUrgencyStartTimeAS();
  const stored = { start, end: await getAddCashUrgencyEndTimeAS() };
  const { start: newStart = 0, end: newEnd = 0 } = currentWindow(stored, hours);
  void setAddCashUrgencyStartTimeAS(newStart);
  void setAddCashUrgencyEndTimeAS(newEnd);
  return { start: newStart, end: newEnd };
}

/** Whether the short offer for new depositors runs. */
export function useUrgencyOffer(): boolean {
  const { addCashUrgencyConfig, ulmarcExperiments } = useAppSelector(
    (state) => state.appConfigReducer.appConfig,
  );
  const deposits = useAppSelector(
    (state) => state.userSummaryReducer.userSummary.realChips.addCashCount,
  );
  const { addCashCount = 0, offerDurationInHours = 2 } = addCashUrgencyConfig ?? {};
  const isTested = ulmarcExperiments?.addCashUrgencyExperiment?.value === EXPERIMENT_GROUPS.testA;
  const [offered, setOffered] = useState<UrgencyWindow>({});
  useEffect(() => {
    if (isTested) void renewWindow(offerDurationInHours).then(setOffered);
  }, [isTested, offerDurationInHours]);
  return isTested && deposits <= addCashCount && isWindowOpen(offered);
}
