/*
 * Decides whether the player gets the urgency offer by three conditions: experiment group, number
 * of deposits and an open window. For the tested group the effect reads the stored window, keeps
 * or renews it and writes it back. TypeEightTemplate takes the times for its countdown from the
 * same storage.
 */
import { useEffect, useState } from 'react';
import { EXPERIMENT_GROUPS } from '@/constants/serverCodes';
import { MILLISEC_IN_AN_HOUR } from '@/constants/timing';
import {
  isWindowOpen,
  readUrgencyWindow,
  setAddCashUrgencyEndTimeAS,
  setAddCashUrgencyStartTimeAS,
  type UrgencyWindow,
} from '@/deposit/addCashUrgency';
import { serverNow } from '@/foundation/serverClock';
import { useAppSelector } from '@/store';
import { useExperimentGroup } from '@/store/useExperimentGroup';

const midnightBefore = (moment: number): number => new Date(moment).setHours(0, 0, 0, 0);

/** The stored window, or a new one: the first, or one on a later day than the last began. */
export function currentWindow({ start, end }: UrgencyWindow, hours: number): UrgencyWindow {
  const now = serverNow();
  // A window from 10:00 to 12:00 is kept at 15:00, so no second one starts that day; one from
  // 23:00 to 1:00 is replaced at 2:00, since it began the day before.
  const isSpent = !start || !end || (now > end && midnightBefore(now) > midnightBefore(start));
  return isSpent ? { start: now, end: now + hours * MILLISEC_IN_AN_HOUR } : { start, end };
}

async function renewWindow(hours: number): Promise<UrgencyWindow> {
  const { start = 0, end = 0 } = currentWindow(await readUrgencyWindow(), hours);
  // The writes are not awaited, so the caller gets the window without waiting for them.
  void setAddCashUrgencyStartTimeAS(start);
  void setAddCashUrgencyEndTimeAS(end);
  return { start, end };
}

/** Whether the short offer for new depositors runs. */
export function useUrgencyOffer(): boolean {
  const config = useAppSelector((state) => state.appConfigReducer.appConfig.addCashUrgencyConfig);
  const deposits = useAppSelector(
    (state) => state.userSummaryReducer.userSummary.realChips.addCashCount,
  );
  // Without a config the offer is for players with no deposit yet and lasts two hours.
  const { addCashCount = 0, offerDurationInHours = 2 } = config ?? {};
  const isTested = useExperimentGroup('addCashUrgencyExperiment') === EXPERIMENT_GROUPS.testA;
  const [offered, setOffered] = useState<UrgencyWindow>({});
  useEffect(() => {
    if (isTested) void renewWindow(offerDurationInHours).then(setOffered);
  }, [isTested, offerDurationInHours]);
  return isTested && deposits <= addCashCount && isWindowOpen(offered);
}
