/*
 * Creates the slices that hold the answers about surprises: the two info contents, the success
 * animation and the lists of cards and spins. Each slice is bound to one action, the same one that
 * the requests use, and that is how an answer finds its place. The names of the fields inside a
 * slice are part of what selectors read.
 */
import { LOTTIE_ACTIONS, SCRATCH_CARDS, VARIABLE_REWARDS } from '@/core/actionTypes';
import { animationSlice } from '@/store/animationSlice';
import { apiSlice } from '@/store/apiSlice';
import type { InfoContent, RewardListName, VariableRewardList } from './variableRewardsRecords';

/**
 * Both info slices start from this one object, so it must not be changed in place.
 */
const noContent: InfoContent = { content: '', title: '' };

export const scratchCardsInfoContentReducer = apiSlice(SCRATCH_CARDS.infoContent, {
  loading: 'scratchCardsInfoContentLoading',
  data: 'scratchCardsInfoContentData',
  errors: 'scratchCardsInfoContentErrors',
  initial: noContent,
  fillsGaps: true,
});

export const spinTheWheelModalInfoReducer = apiSlice(VARIABLE_REWARDS.spinTheWheelModalInfo, {
  loading: 'spinTheWheelModalInfoLoading',
  data: 'spinTheWheelModalInfoData',
  errors: 'spinTheWheelModalInfoErrors',
  initial: noContent,
  fillsGaps: true,
});

export const surpriseSuccessReducer = animationSlice(
  LOTTIE_ACTIONS.getSurpriseSuccessLottie,
  'surpriseSuccessLottie',
);

/**
 * Empty on purpose: `variableRewards` stays undefined until the server answers, which lets
 * `useSurpriseCounts` tell an unknown list from one with no rewards.
 */
const notAnswered: Partial<VariableRewardList> = {};

/** Scratch cards and spins have the same lists, in slices of their own. */
const rewardList = <List extends string>(request: RewardListName, list: List) =>
  apiSlice(request, {
    loading: `variableRewards${list}Loading` as `variableRewards${List}Loading`,
    data: `variableRewards${list}Data` as `variableRewards${List}Data`,
    errors: `variableRewards${list}Errors` as `variableRewards${List}Errors`,
    initial: notAnswered,
  });

const {
  all,
  activeScratchCards,
  upcomingScratchCards,
  claimedScratchCards,
  disbursedScratchCards,
  activeSpinTheWheel,
  upcomingSpinTheWheel,
  claimedSpinTheWheel,
  disbursedSpinTheWheel,
} = VARIABLE_REWARDS;

/**
 * The second argument becomes part of the field names: 'All' gives `variableRewardsAllLoading`,
 * `variableRewardsAllData` and `variableRewardsAllErrors`.
 */
export const variableRewardsAllReducer = rewardList(all, 'All');
export const scratchCardsActiveReducer = rewardList(activeScratchCards, 'Active');
export const scratchCardsUpcomingReducer = rewardList(upcomingScratchCards, 'Upcoming');
export const scratchCardsClaimedReducer = rewardList(claimedScratchCards, 'Claimed');
export const scratchCardsDisbursedReducer = rewardList(disbursedScratchCards, 'Disbursed');
/**
 * Has the same field names as the slice of active scratch cards, so only the name of the slice
 * tells the two apart in a selector.
 */
export const spinTheWheelActiveReducer = rewardList(activeSpinTheWheel, 'Active');
export const spinTheWheelUpcomingReducer = rewardList(upcomingSpinTheWheel, 'Upcoming');
export const spinTheWheelClaimedReducer = rewardList(claimedSpinTheWheel, 'Claimed');
export const spinTheWheelDisbursedReducer = rewardList(disbursedSpinTheWheel, 'Disbursed');
