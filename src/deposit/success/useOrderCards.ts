/*
 * Joins two sources of scratch cards for one deposit: a fetch by order, held in local state, and
 * the store's list of claimed cards. The fetch also yields the allocation id by which the claimed
 * list is narrowed to this deposit. It runs on mount and when the order changes, and again through
 * `refresh`, which renews the claimed list too.
 */
import { useCallback, useEffect, useState } from 'react';
import { VARIABLE_REWARD_TYPE, VARIABLE_REWARDS_DEFAULT } from '@/constants/rewards';
import { UserInfo } from '@/core/identity/UserInfo';
import { getAllocatedVariableRewards, getClaimedScratchCards } from '@/rewards/variableRewardsApi';
import type { VariableReward } from '@/rewards/variableRewardsRecords';
import { useAppDispatch, useAppSelector } from '@/store';
import { noop } from '@/utils/callbacks';

const { REFERENCE_ID_PREFIX, GET_ALL_SCRATCH_CARDS_REQUEST_PARAMS } = VARIABLE_REWARDS_DEFAULT;

export type OrderCardList = ReturnType<typeof useOrderCards>;

const isSame =
  ({ allocationId }: VariableReward) =>
  (other: VariableReward) =>
    other.allocationId === allocationId;

/** The scratch cards that came with a deposit: those that the player has scratched, then the others. */
export function useOrderCards(orderId: string | undefined) {
  const dispatch = useAppDispatch();
  const [allocated, setAllocated] = useState<readonly VariableReward[]>([]);
  const [allocationId, setAllocationId] = useState<VariableReward['allocationId']>();
  const { variableRewards: claimed = [] } = useAppSelector(
    (state) => state.scratchCardsClaimedReducer.variableRewardsClaimedData,
  );

  const load = useCallback(async () => {
    const userId = UserInfo.getInstance().getUserId();
    if (!orderId || !userId) return;
    const { data } = await dispatch(
      getAllocatedVariableRewards({
        interactionType: VARIABLE_REWARD_TYPE.SCRATCH_CARD,
        referenceId: `${REFERENCE_ID_PREFIX}${userId}_${orderId}`,
      }),
    );
    const cards = data.variableRewards ?? [];
    setAllocated(cards);
    // The first id found stays: a later answer without cards must not lose it, or the claimed
    // cards would drop out of `own`.
    setAllocationId((known) => known ?? cards[0]?.allocationId);
  }, [dispatch, orderId]);
  // `void` keeps the promise from being returned, since React takes what an effect returns for its
  // cleanup function.
  useEffect(() => void load().catch(noop), [load]);

  const own = claimed.filter((card) => card.allocationId === allocationId);
  return {
    // Both lists may hold a card while one of them is older than its last scratch.
    all: [...own, ...allocated.filter((card) => !own.some(isSame(card)))],
    /** After the player may have scratched one. */
    refresh: () => {
      load().catch(noop);
      dispatch(getClaimedScratchCards(GET_ALL_SCRATCH_CARDS_REQUEST_PARAMS)).catch(noop);
    },
  };
}
