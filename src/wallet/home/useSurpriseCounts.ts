import { useEffect } from 'react';
import { VARIABLE_REWARD_STATE, VARIABLE_REWARDS_DEFAULT } from '@/constants/rewards';
import {
  getActiveScratchCards,
  getActiveSpinTheWheel,
  getClaimedScratchCards,
  getClaimedSpinTheWheel,
  getUpcomingScratchCards,
} from '@/rewards/variableRewardsApi';
import type { VariableRewardList } from '@/rewards/variableRewardsRecords';
import { useAppDispatch, useAppSelector } from '@/store';
import { noop } from '@/utils/callbacks';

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
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (!isInSight) return;
    const { GET_ALL_SCRATCH_CARDS_REQUEST_PARAMS, GET_ALL_SPIN_THE_WHEEL_REQUEST_PARAMS } =
      VARIABLE_REWARDS_DEFAULT;
    const scratchCards = [getActiveScratchCards, getClaimedScratchCards, getUpcomingScratchCards];
    const wheels = [getActiveSpinTheWheel, getClaimedSpinTheWheel];
    // The store keeps the lists as they were when one does not come.
    for (const ask of scratchCards) {
      dispatch(ask(GET_ALL_SCRATCH_CARDS_REQUEST_PARAMS)).catch(noop);
    }
    for (const ask of wheels) dispatch(ask(GET_ALL_SPIN_THE_WHEEL_REQUEST_PARAMS)).catch(noop);
  }, [isInSight, dispatch]);

  const scratchCards = useAppSelector(
    (state) =>
      countOf(state.scratchCardsActiveReducer.variableRewardsActiveData) +
      countOf(state.scratchCardsClaimedReducer.variableRewardsClaimedData) +
      countOf(state.scratchCardsUpcomingReducer.variableRewardsUpcomingData),
  );
  const spins = useAppSelector(
    (state) =>
      countOpenWheels(state.spinTheWheelActiveReducer.variableRewardsActiveData) +
      countOf(state.spinTheWheelClaimedReducer.variableRewardsClaimedData),
  );
  return { scratchCards, spins };
}

const countOf = ({ variableRewards }: VariableRewardList): number => variableRewards?.length ?? 0;
