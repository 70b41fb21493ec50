/*
 * Turns the lists in the store into the numbers for the tiles of scratch cards and spins, and has
 * them refreshed while in sight. Totals stay undefined until each list they need has been
 * answered, whereas the active and claimed cards fall back to 0. The numbers for spins may be
 * undefined too.
 */
import { VARIABLE_REWARD_STATE, VARIABLE_REWARDS_DEFAULT } from '@/constants/rewards';
import { useAppSelector } from '@/store';
import { canStillBeOpened } from './surpriseOrder';
import { useFreshSurprises } from './useFreshSurprises';
import type { VariableReward, VariableRewardList } from './variableRewardsRecords';

/** A wheel counts while it can be spun: it is open, complete and not expired. */
const countOpenWheels = ({ variableRewards, rewardPool = {} }: Partial<VariableRewardList>) =>
  variableRewards?.filter(
    (spin) =>
      canStillBeOpened(spin) &&
      rewardPool[spin.configId]?.length === VARIABLE_REWARDS_DEFAULT.REWARD_POOL_SIZE,
  ).length;

/** Counts scratch cards and spins, fresh while their tiles are in sight. */
export function useSurpriseCounts(isInSight: boolean) {
  useFreshSurprises(isInSight);
  const cards = {
    active: useAppSelector(
      (state) => state.scratchCardsActiveReducer.variableRewardsActiveData.variableRewards,
    ),
    claimed: useAppSelector(
      (state) => state.scratchCardsClaimedReducer.variableRewardsClaimedData.variableRewards,
    ),
    upcoming: useAppSelector(
      (state) => state.scratchCardsUpcomingReducer.variableRewardsUpcomingData.variableRewards,
    ),
  };
  // Counting inside the selector yields a plain number, which compares equal when nothing has
  // changed; a filtered list would be a new array each time.
  const activeSpins = useAppSelector((state) =>
    countOpenWheels(state.spinTheWheelActiveReducer.variableRewardsActiveData),
  );
  const claimedSpins = useAppSelector(
    (state) => state.spinTheWheelClaimedReducer.variableRewardsClaimedData.variableRewards?.length,
  );
  // With 3 active cards of which 2 can still be opened, 1 upcoming and 4 claimed, `active` is 2
  // but `total` is 8, as the total takes the full length of each list.
  return {
    scratchCards: {
      active: cards.active?.filter(canStillBeOpened).length ?? 0,
      claimed: countIn(cards.claimed, VARIABLE_REWARD_STATE.CLAIMED),
      total: sumOf(cards.active?.length, cards.upcoming?.length, cards.claimed?.length),
    },
    spins: { active: activeSpins, claimed: claimedSpins, total: sumOf(activeSpins, claimedSpins) },
  };
}

/** Unknown while one of the servers' answers is missing. */
const sumOf = (...counts: readonly (number | undefined)[]): number | undefined =>
  counts.reduce((sum, count) =>
    sum === undefined || count === undefined ? undefined : sum + count,
  );

/**
 * The default applies to a list that has not been answered, so it counts as 0.
 */
const countIn = (rewards: readonly VariableReward[] = [], wanted: number): number =>
  rewards.filter(({ state }) => state === wanted).length;
