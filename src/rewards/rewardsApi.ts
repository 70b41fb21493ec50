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
import { apiCreator, withCatch } from '@/core/api/apiCreator';

export const USER_GIFT_TYPE = { registration: 'registration_gift' } as const;

export const getUserBonus = () =>
  apiCreator({ action: GET_USER_BONUS, url: '/user/bonus', retry: true });

export const getUserTickets = () =>
  apiCreator({
    action: GET_USER_TICKETS,
    url: '/user/ticket',
    retry: true,
    extraParams: withCatch,
  });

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
  apiCreator({
    action: CLAIM_USER_GIFT,
    url: '/user/gifts',
    method: 'POST',
    body: { giftType, rewardCode, ecAmount, isKycVerified },
    extraParams: withCatch,
  });

export const getFreeVariants = () =>
  apiCreator({
    action: GET_FREE_VARIANTS,
    url: '/v2/user/gifts/getFreeVariants',
    extraParams: withCatch,
  });

export const claimFreeVariants = (variant: unknown) =>
  apiCreator({
    action: CLAIM_FREE_VARIANTS,
    url: '/user/gifts/claimFreeVariant',
    method: 'POST',
    isQuiet: true,
    body: { variant },
    extraParams: withCatch,
  });

export const claimUserRewards = (actionRewardId: string | number, isKycVerified: boolean) =>
  apiCreator({
    action: CLAIM_USER_REWARDS,
    url: '/claimReward',
    method: 'POST',
    body: { actionRewardId, isKycVerified },
    extraParams: withCatch,
  });

export const claimTokenizationReward = () =>
  apiCreator({
    action: CLAIM_TOKENIZATION_REWARD,
    url: '/user/claimTokenizationReward',
    retry: true,
    extraParams: withCatch,
  });
