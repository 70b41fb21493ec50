/*
 * Describes the referral requests for apiCreator; the results are meant to be dispatched, as
 * useClaim does. Action and URL must match the entries that referralRecords adds to Replies.
 */
import {
  CLAIM_REFERRAL_LEADERBOARD_REWARD,
  GET_MY_REFERRAL_INVITES,
  GET_MY_REFERRAL_PROGRESS,
  GET_REFERRAL_LEADERBOARD,
  VALIDATE_REFERRAL_CODE,
} from '@/core/actionTypes';
import { apiCreator } from '@/core/api/apiCreator';

export const validateReferralCode = (referral: string) =>
  apiCreator({
    action: VALIDATE_REFERRAL_CODE,
    url: '/user/referral/validate',
    params: { referral },
    retry: true,
  });

export const getMyReferralInvites = () =>
  apiCreator({
    action: GET_MY_REFERRAL_INVITES,
    url: '/user/referral',
    retry: true,
  });

export const getReferralLeaderBoard = () =>
  apiCreator({
    action: GET_REFERRAL_LEADERBOARD,
    url: '/user/referral/leaderboard',
    retry: true,
  });

/**
 * Sets no retry, unlike the other requests here: it pays out a prize, and useClaim supplies a
 * check of the leaderboard's status to settle whether that happened.
 */
export const claimLeaderBoardRewards = (lbid: number) =>
  apiCreator({
    action: CLAIM_REFERRAL_LEADERBOARD_REWARD,
    url: '/user/referral/leaderboard/claim',
    method: 'POST',
    body: { lbid },
    isQuiet: true,
  });

export const getReferralProgress = () =>
  apiCreator({
    action: GET_MY_REFERRAL_PROGRESS,
    url: '/user/myReferralProgress',
    retry: true,
  });
