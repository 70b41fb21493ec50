/*
 * Builds the requests that fetch bonuses, tickets, gifts and free variants, and those that claim
 * them. Each one pairs an action type with a path; the replies are typed in rewardsRecords.ts
 * under the same action and path, so a changed path must be changed there too. The fetched data is
 * kept by the slices in rewardsReducer.ts.
 */
import {
  CLAIM_FREE_VARIANTS,
  CLAIM_TOKENIZATION_REWARD,
  CLAIM_USER_GIFT,
  CLAIM_USER_REWARDS,
  GET_FREE_VARIANTS,
  GET_USER_BONUS,
  GET_USER_GIFT,
  GET_USER_TICKETS,
} from '@/core/actionTypes';
import { apiCreator, post, read, withCatch } from '@/core/api/apiCreator';

export const USER_GIFT_TYPE = { registration: 'registration_gift' } as const;

export const getUserBonus = () =>
  apiCreator({ action: GET_USER_BONUS, url: '/user/bonus', retry: true });

export const getUserTickets = () => read(GET_USER_TICKETS, '/user/ticket');

/**
 * The gift type is passed twice: in params for the request, and in extraParams, where
 * userGiftReducer reads it to choose the place for the gifts. Without the second, the reducer
 * would ignore the action.
 */
export const getUserGift = (giftType: string = USER_GIFT_TYPE.registration) =>
  apiCreator({
    action: GET_USER_GIFT,
    url: '/user/gifts',
    params: { giftType },
    extraParams: { ...withCatch, giftType },
  });

export const claimUserGift = (
  giftType: string,
  rewardCode: string,
  ecAmount: number,
  isKycVerified: boolean,
) =>
  post(
    CLAIM_USER_GIFT,
    '/user/gifts',
    { giftType, rewardCode, ecAmount, isKycVerified },
    { isQuiet: true },
  );

export const getFreeVariants = () =>
  apiCreator({
    action: GET_FREE_VARIANTS,
    url: '/v2/user/gifts/getFreeVariants',
    extraParams: withCatch,
  });

/**
 * The variant goes into the body just as the caller gives it, with no check of its shape.
 */
export const claimFreeVariants = (variant: unknown) =>
  post(CLAIM_FREE_VARIANTS, '/user/gifts/claimFreeVariant', { variant }, { isQuiet: true });

export const claimUserRewards = (actionRewardId: string | number, isKycVerified: boolean) =>
  post(CLAIM_USER_REWARDS, '/claimReward', { actionRewardId, isKycVerified }, { isQuiet: true });

export const claimTokenizationReward = () =>
  apiCreator({
    action: CLAIM_TOKENIZATION_REWARD,
    url: '/user/claimTokenizationReward',
    retry: true,
    extraParams: withCatch,
  });
