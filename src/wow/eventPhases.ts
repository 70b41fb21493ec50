import { useEffect } from 'react';
import { WOW_STATES } from '@/constants/wow';
import { quietly } from '@/foundation/http/followRequest';
import { runAt } from '@/foundation/runAt';
import { getPromotionsFromTovrin } from '@/lobby/promotionsApi';
import { afterSurprises } from '@/rewards/openSurprise';
import { store, useAppSelector } from '@/store';
import { getWowStateDataFromStore } from '@/store/selectors';
import { askAtEnds } from '@/utils/askAtEnds';
import { getWowData, getWowState } from './wowApi';
import type { WowConfig } from './wowRecords';

/** When the next phase of the event begins; 0 when nobody knows. */
export function nextPhaseAt({ wowState, meta, ...times }: WowConfig): number {
  switch (wowState) {
    case WOW_STATES.preLive:
      return times.startDateTimestamp ?? 0;
    case WOW_STATES.live:
      return times.endDateTimestamp ?? 0;
    default:
      return new Date(meta?.nextLiveStartTime ?? 0).getTime();
  }
}

/**
 * Fetches the event and what it offers when a phase of it ends, until the servers have gone on to the
 * next one.
 */
export const refreshAtPhaseEnd = askAtEnds(
  async () => {
    await afterSurprises();
    await quietly(() => {
      void store.dispatch(getPromotionsFromTovrin());
      return store.dispatch(getWowState());
    });
    await store.dispatch(getWowData());
  },
  (end) => nextPhaseAt(getWowStateDataFromStore()) !== end,
);

/** The event begins and ends for players wherever in the app they are. */
export function useEventPhases(): void {
  const end = useAppSelector((state) => nextPhaseAt(state.wowStateReducer.wowState));
  useEffect(() => (end > 0 ? runAt(end, () => void refreshAtPhaseEnd(end)) : undefined), [end]);
}
