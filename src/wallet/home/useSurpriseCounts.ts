/*
 * Reads both counts from the store, while an effect asks for fresh rewards when the wallet comes
 * into sight. Nothing that the two requests give back is used here: the numbers change when the
 * reward slices do.
 */
import { useEffect } from 'react';
import { VARIABLE_REWARD_STATE, VARIABLE_REWARDS_DEFAULT } from '@/constants/rewards';
import { refreshScratchCards, refreshSpins } from '@/rewards/variableRewardsApi';
import type { VariableRewardList } from '@/rewards/variableRewardsRecords';
import { useAppSelector } from '@/store';

/** A wheel counts while it can be spun: it is open, complete and not expired. */
const countOpenWheels = ({ variableRewards = [], rewardPool = {} }: VariableRewardList) =>
  variableRewards.filter(
    ({ state, expiresAt, configId }) =>
      state === VARIABLE_REWARD_STATE.ACTIVE &&
      !!expiresAt &&
      Date.parse(expiresAt) > Date.now() &&
      rewardPool[configId]?.length === VARIABLE_REWARDS_DEFAULT.REWARD_POOL_SIZE,
  ).length;

/** Asks for scratch cards and spins whenever the wallet comes into sight, and counts them. */
export function useSurpriseCounts(isInSight: boolean) {
  // Runs when `isInSight` changes, so a wallet that stays in sight asks once, and one that is left
  // and opened again asks anew.
  useEffect(() => {
    if (!isInSight) return;
    refreshScratchCards();
    refreshSpins();
  }, [isInSight]);

  // A slice without a list adds 0: two active cards, one claimed and no upcoming list make 3.
  const scratchCards = useAppSelector(
    (state) =>
      countOf(state.scratchCardsActiveReducer.variableRewardsActiveData) +
      countOf(state.scratchCardsClaimedReducer.variableRewardsClaimedData) +
      countOf(state.scratchCardsUpcomingReducer.variableRewardsUpcomingData),
  );
  // Claimed spins count without the checks for active ones. Expiry is compared with the clock only
  // when this selector runs, not at the moment a wheel expires.
  const spins = useAppSelector(
    (state) =>
      countOpenWheels(state.spinTheWheelActiveReducer.variableRewardsActiveData) +
      countOf(state.spinTheWheelClaimedReducer.variableRewardsClaimedData),
  );
  return { scratchCards, spins };
}

const countOf = ({ variableRewards }: VariableRewardList): number => variableRewards?.length ?? 0;
