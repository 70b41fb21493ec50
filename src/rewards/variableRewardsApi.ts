/*
 * Builds the requests for scratch cards, spins and their info content, and refreshes the lists in
 * the store. The list requests share one address and differ in their action, which decides the
 * slice that takes the answer, and in the flags that say which rewards are wanted. Opening a
 * reward and deciding about a held prize go through one POST helper. The refresh functions
 * dispatch to the store themselves, while the other exports only build what a caller dispatches.
 */
import { VARIABLE_REWARDS_DEFAULT } from '@/constants/rewards';
import { LOTTIE_ACTIONS, SCRATCH_CARDS, VARIABLE_REWARDS } from '@/core/actionTypes';
import { apiCreator, read, withCatch } from '@/core/api/apiCreator';
import { download } from '@/core/api/download';
import type { AddressOf, UrlIn } from '@/core/api/replies';
import { fromHere } from '@/location/fromHere';
import { LOCATION_OCCASIONS } from '@/location/occasions';
import { store } from '@/store';
import { noop } from '@/utils/callbacks';
import type { RewardListName, VariableReward } from './variableRewardsRecords';

interface ListRequest {
  interactionType: number;
  page: number;
  size: number;
  rewardPool: boolean;
}

/**
 * Exactly one of the first three flags is true in each kind below.
 */
interface ListKind {
  upcoming: boolean;
  active: boolean;
  claimed: boolean;
  /**
   * Left out for claimed scratch cards, so that request carries no such field, which is not the
   * same as sending false.
   */
  allocated?: boolean;
}

/**
 * Works in two steps: the first call fixes the action and the flags, the second adds page, size
 * and interaction type. Both sets of fields end up side by side in one set of parameters.
 */
const listOf = (action: RewardListName, kind: ListKind) => (request: ListRequest) =>
  read(action, '/variableRewards', { ...kind, ...request });

const active = { upcoming: false, active: true, claimed: false, allocated: false };
const upcoming = { upcoming: true, active: false, claimed: false, allocated: false };
const claimed = { upcoming: false, active: false, claimed: true };

export const getActiveScratchCards = listOf(VARIABLE_REWARDS.activeScratchCards, active);
export const getUpcomingScratchCards = listOf(VARIABLE_REWARDS.upcomingScratchCards, upcoming);
export const getClaimedScratchCards = listOf(VARIABLE_REWARDS.claimedScratchCards, claimed);
export const getActiveSpinTheWheel = listOf(VARIABLE_REWARDS.activeSpinTheWheel, active);
/**
 * Claimed spins send `allocated: false` on top of the shared flags, unlike claimed scratch cards.
 */
export const getClaimedSpinTheWheel = listOf(VARIABLE_REWARDS.claimedSpinTheWheel, {
  ...claimed,
  allocated: false,
});

/** The rewards that belong to one event, such as a deposit. */
export const getAllocatedVariableRewards = (params: {
  interactionType: number;
  referenceId: string;
}) => read(VARIABLE_REWARDS.allocated, '/variableRewards/allocated', params);

type Opened = Pick<VariableReward, 'allocationId' | 'configId'>;

/**
 * `Name` ties the address to the action, so a claim cannot be sent to the address of a disbursal
 * without a type error. Whatever is sent here may be sent more than once because of `retry`, so
 * the server has to bear repeats.
 */
const send = <Name extends typeof VARIABLE_REWARDS.claim | typeof VARIABLE_REWARDS.disburse>(
  action: Name,
  url: UrlIn<AddressOf<Name>>,
  body: object,
) =>
  apiCreator({
    action,
    url,
    method: 'POST',
    body,
    retry: true,
    extraParams: withCatch,
  });

/** Opens a reward. Asked again, the server answers as before. */
export const claimVariableReward = ({ allocationId, configId }: Opened) =>
  fromHere(
    LOCATION_OCCASIONS.scratchCards,
    send(VARIABLE_REWARDS.claim, '/variableReward/claim', { allocationId, configId }),
  );

/** Has a prize paid that was held back, or gives it up. */
export const disburseVariableReward = (
  decision: Opened & { claimId?: string; disburse: boolean },
) => send(VARIABLE_REWARDS.disburse, '/variableReward/disburse', decision);

export const getVariableRewardsQuestions = (count: number) =>
  read(VARIABLE_REWARDS.variableRewardsQuestions, '/variableRewards/questions', { count });

export const getScratchCardsInfoContent = () =>
  download(SCRATCH_CARDS.infoContent, '/app/surprises/scratchCardsInfo.json');

export const getSpinTheWheelInfoContent = () =>
  download(VARIABLE_REWARDS.spinTheWheelModalInfo, '/app/surprises/spinTheWheelInfo.json');

/** The animation that celebrates a prize. */
export const getSurpriseSuccessLottie = (url: string) =>
  download(LOTTIE_ACTIONS.getSurpriseSuccessLottie, url);

const { GET_ALL_SCRATCH_CARDS_REQUEST_PARAMS, GET_ALL_SPIN_THE_WHEEL_REQUEST_PARAMS } =
  VARIABLE_REWARDS_DEFAULT;

/** Asks anew for all lists; the store keeps those that do not come. */
export function refreshScratchCards(): void {
  // The requests go out together and nobody waits for them, so the lists may arrive in any order.
  // Each has its own catch: a failing one neither holds up the others nor ends as an unhandled
  // rejection.
  for (const ask of [getActiveScratchCards, getClaimedScratchCards, getUpcomingScratchCards]) {
    store.dispatch(ask(GET_ALL_SCRATCH_CARDS_REQUEST_PARAMS)).catch(noop);
  }
}

export function refreshSpins(): void {
  // Upcoming spins are not asked for, so only two lists are refreshed here.
  for (const ask of [getActiveSpinTheWheel, getClaimedSpinTheWheel]) {
    store.dispatch(ask(GET_ALL_SPIN_THE_WHEEL_REQUEST_PARAMS)).catch(noop);
  }
}

/**
 * Five requests go out with each call: three for cards and two for spins.
 */
export function refreshSurprises(): void {
  refreshScratchCards();
  refreshSpins();
}
