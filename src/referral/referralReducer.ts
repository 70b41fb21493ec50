/*
 * Builds the store slices for the referral requests, each from apiSlice with an action type, three
 * field names and a starting value. Components read the state by those field names, so renaming
 * one breaks its selectors. The leaderboard slice starts from a filled-in record, and the last two
 * slices start from constants, so readers find values before the first reply.
 */
import { PRACTICE_APP_REDIRECT_WEBSITE_URL } from '@/constants/webAddresses';
import {
  CLAIM_REFERRAL_LEADERBOARD_REWARD,
  GET_MY_REFERRAL_INVITES,
  GET_MY_REFERRAL_PROGRESS,
  GET_PRACTICE_REFERRAL_TNC,
  GET_REDIRECTION_LINK,
  GET_REFERRAL_LEADERBOARD,
} from '@/core/actionTypes';
import { apiSlice } from '@/store/apiSlice';
import { PRACTICE_APP_REFERRAL_INVITE_TITLE } from './referralConstants';
import type {
  ReferralInvitesData,
  ReferralLeaderBoardProgress,
  ReferralProgressData,
} from './referralRecords';

export const referralReducer = apiSlice(GET_MY_REFERRAL_INVITES, {
  loading: 'referralLoading',
  data: 'referralData',
  errors: 'referralErrors',
  initial: null as ReferralInvitesData | null,
});

export const referralProgressReducer = apiSlice(GET_MY_REFERRAL_PROGRESS, {
  loading: 'referralProgressLoading',
  data: 'referralProgressData',
  errors: 'referralProgressErrors',
  initial: null as ReferralProgressData | null,
});

const unknownRow = { rank: 1, player: '--', points: '--', prize: '--' };
/**
 * The index plus 1 becomes the place: eight prizes for places 1 to 8, the sixth being 40000.
 */
const prizes = ['10000', '10000', '10000', '10000', '10000', '40000', '700', '500'];

/** Its status is none of those that a leaderboard can have, so no screen shows it. */
const unknownLeaderBoard: ReferralLeaderBoardProgress = {
  status: 10,
  scoreBoard: { 1: unknownRow, 2: unknownRow, 3: unknownRow },
  endTime: '2030-07-03T18:30:00.000Z',
  startTime: '2020-04-30T18:30:00.000Z',
  prizeStructure: Object.fromEntries(
    prizes.map((amount, index) => [index + 1, { position: `${index + 1}`, amount }]),
  ),
  userRank: 0,
  scoringMechanism: { addCash: 500, registration: 50 },
  isRewarded: 'true',
  endClaimTime: '2030-07-03T18:30:00.000Z',
  playerName: '--',
  playerPoints: '--',
  playerPrize: '--',
  totalPrizeMoney: 10000,
  lbid: 0,
};

/**
 * Undefined is allowed besides the starting record because a reply may come without a leaderboard.
 */
export const referralLeaderBoardReducer = apiSlice(GET_REFERRAL_LEADERBOARD, {
  loading: 'referralLeaderBoardProgressLoading',
  data: 'referralLeaderBoardProgressData',
  errors: 'referralLeaderBoardProgressErrors',
  initial: unknownLeaderBoard as ReferralLeaderBoardProgress | undefined,
  // The reply nests the record under the same name as the state field. Unwrapping it here lets
  // selectors reach the record in one step.
  keep: (reply) => reply?.referralLeaderBoardProgressData,
});

export const claimLeaderBoardRewardsReducer = apiSlice(CLAIM_REFERRAL_LEADERBOARD_REWARD, {
  loading: 'isClaimedLoading',
  data: 'isClaimed',
  errors: 'isClaimedErrors',
  initial: 'false' as unknown,
});

export const redirectionLinkReducer = apiSlice(GET_REDIRECTION_LINK, {
  loading: 'redirectionLinkLoading',
  data: 'redirectionLinkData',
  errors: 'redirectionLinkErrors',
  initial: { redirectionLink: PRACTICE_APP_REDIRECT_WEBSITE_URL },
  fillsGaps: true,
});

export const referralTncReducer = apiSlice(GET_PRACTICE_REFERRAL_TNC, {
  loading: 'referralTncLoading',
  data: 'referralTncData',
  errors: 'referralTncErrors',
  initial: { tnc: '', title: PRACTICE_APP_REFERRAL_INVITE_TITLE as string },
  fillsGaps: true,
});
