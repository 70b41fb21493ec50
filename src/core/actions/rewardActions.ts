/*
 * Builds the requests for a player's bonus, tickets, gifts, quests and rewards, and for claiming
 * them. Each function passes one description to apiCreator and returns the result for the caller
 * to dispatch. The same ten requests are built in userActions.ts under the same names, so a change
 * made here does not reach callers that import from there.
 */
import { buildConfig } from '@/platform/build';
import {
  CLAIM_FREE_VARIANTS,
  CLAIM_TOKENIZATION_REWARD,
  CLAIM_USER_GIFT,
  CLAIM_USER_REWARDS,
  GET_FREE_VARIANTS,
  GET_NON_ADD_CASH_USER_DLC_DETAILS,
  GET_USER_BONUS,
  GET_USER_DLC_QUEST,
  GET_USER_GIFT,
  GET_USER_TICKETS,
} from '../actionTypes';
import { apiCreator } from '../api/apiCreator';
import type { DlcQuest, NonAddCashDlcDetails } from '../records/dailyLoginCash';
import type { FreeVariantsData, UserBonusData, UserGift, UserTicketsData } from '../records/user';

/**
 * Shared by the requests below that set extraParams; as const keeps the type at literal true.
 */
const withCatch = { withCatch: true } as const;

export const USER_GIFT_TYPE = { registration: 'registration_gift' } as const;

export const getUserBonus = () =>
  apiCreator<UserBonusData>({ action: GET_USER_BONUS, url: '/user/bonus', retry: true });

export const getUserTickets = () =>
  apiCreator<UserTicketsData>({
    action: GET_USER_TICKETS,
    url: '/user/ticket',
    retry: true,
    extraParams: withCatch,
  });

/**
 * The kind goes out twice: in params for the server, and in extraParams beside the flag. The
 * default covers a missing argument only; an empty string is sent as it is.
 */
export const getUserGift = (giftType: string = USER_GIFT_TYPE.registration) =>
  apiCreator<UserGift[]>({
    action: GET_USER_GIFT,
    url: '/user/gifts',
    params: { giftType },
    extraParams: { ...withCatch, giftType },
  });

/**
 * Uses the same URL as getUserGift, so the method alone tells reading from claiming.
 */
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
  apiCreator<FreeVariantsData>({
    action: GET_FREE_VARIANTS,
    url: '/v2/user/gifts/getFreeVariants',
    extraParams: withCatch,
  });

export const claimFreeVariants = (variant: unknown) =>
  apiCreator({
    action: CLAIM_FREE_VARIANTS,
    url: '/user/gifts/claimFreeVariant',
    method: 'POST',
    body: { variant },
    extraParams: withCatch,
  });

export const getUserDLCQuest = () =>
  apiCreator<DlcQuest[]>({
    action: GET_USER_DLC_QUEST,
    url: '/quests/user',
    retry: true,
    extraParams: withCatch,
  });

/**
 * Reads a JSON file from the static host, so baseURL has to be given here.
 */
export const getNonAddCashDLCDetails = () =>
  apiCreator<NonAddCashDlcDetails>({
    action: GET_NON_ADD_CASH_USER_DLC_DETAILS,
    baseURL: buildConfig.hosts.static,
    url: '/app/dlc/nonAddCashUserDlcDetails.json',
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

/**
 * Unlike the other claims, it names no method, sends no body and is marked for retry.
 */
export const claimTokenizationReward = () =>
  apiCreator({
    action: CLAIM_TOKENIZATION_REWARD,
    url: '/user/claimTokenizationReward',
    retry: true,
    extraParams: withCatch,
  });
