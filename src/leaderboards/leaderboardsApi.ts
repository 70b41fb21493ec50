/*
 * Describes the requests that read, join and claim leaderboards, and an action that records when a
 * claim was made. The requests share their settings through manners, while the last one has no url
 * and only carries a payload for the store.
 */
import {
  CLAIM_GAMEPLAY_LEADERBOARD_REWARD,
  GET_GAMEPLAY_LEADERBOARDS,
  JOIN_GAMEPLAY_LEADERBOARD,
  SET_GAMEPLAY_LEADERBOARD_CLAIM_TIME,
} from '@/core/actionTypes';
import { apiCreator, promiseCreator, withCatch } from '@/core/api/apiCreator';

const manners = { retry: true, extraParams: withCatch } as const;

export const getGameplayLeaderBoard = () =>
  apiCreator({
    ...manners,
    action: GET_GAMEPLAY_LEADERBOARDS,
    url: '/leaderboard/getGameplayLeaderboards',
  });

/** Joins all boards of a group. */
export const joinGameplayLeaderboard = (lbId: number) =>
  apiCreator({
    ...manners,
    action: JOIN_GAMEPLAY_LEADERBOARD,
    url: '/leaderboard/joinGameplayLeaderboard',
    method: 'POST',
    body: { lbId },
  });

/** Pays once, however often it is sent. */
export const claimLeaderBoardRewards = (rewardId: number) =>
  apiCreator({
    ...manners,
    action: CLAIM_GAMEPLAY_LEADERBOARD_REWARD,
    url: '/leaderboard/claim',
    method: 'POST',
    body: { rewardId },
  });

/**
 * Keyed by id, so { 42: time } merges into the times already held and leaves other boards alone.
 */
export const setGameplayLeaderboardClaimTime = (lbId: number, time: number) =>
  promiseCreator({ type: SET_GAMEPLAY_LEADERBOARD_CLAIM_TIME, payload: { [lbId]: time } });
