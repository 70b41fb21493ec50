/*
 * Keeps the lists of surprises in the store up to date while a screen shows them. One effect asks
 * for all lists on coming into sight; the other sets a timer for the earliest known change. New
 * answers move that moment in the store, which sets the next timer.
 */
import { useEffect } from 'react';
import { runAt } from '@/foundation/runAt';
import { serverNow } from '@/foundation/serverClock';
import { useAppSelector } from '@/store';
import { refreshSurprises } from './variableRewardsApi';
import type { VariableReward } from './variableRewardsRecords';

/**
 * A missing or unreadable date counts as Infinity, and so does an empty or absent list, as
 * Math.min of nothing is Infinity.
 */
const firstOf = (rewards: readonly VariableReward[] = [], moment: 'expiresAt' | 'unlocksAt') =>
  Math.min(...rewards.map((reward) => Date.parse(reward[moment] ?? '') || Infinity));

/** Asks for scratch cards and spins as they come into sight, and whenever one of them opens or ends. */
export function useFreshSurprises(isInSight = true): void {
  useEffect(() => {
    if (isInSight) refreshSurprises();
  }, [isInSight]);
  const nextChange = useAppSelector((state) =>
    Math.min(
      firstOf(
        state.scratchCardsActiveReducer.variableRewardsActiveData.variableRewards,
        'expiresAt',
      ),
      firstOf(
        state.spinTheWheelActiveReducer.variableRewardsActiveData.variableRewards,
        'expiresAt',
      ),
      firstOf(
        state.scratchCardsUpcomingReducer.variableRewardsUpcomingData.variableRewards,
        'unlocksAt',
      ),
    ),
  );
  useEffect(() => {
    // Infinity means that no change is known, and a moment already past sets no timer.
    const isAhead = nextChange > serverNow() && Number.isFinite(nextChange);
    if (isInSight && isAhead) return runAt(nextChange, refreshSurprises);
  }, [isInSight, nextChange]);
}
