/*
 * Builds two requests to the same address for a list of user ids. Their actions differ, so each
 * reply goes to its own slice; only the first sends getCompleteProfileData and sets its own
 * timeout.
 */
import { GET_PLAYER_MILESTONE, GET_PLAYER_PROFILE } from '@/core/actionTypes';
import { apiCreator, withCatch } from '@/core/api/apiCreator';

/** Profiles by user id. */
export const getPlayerProfile = (userIds: readonly number[], getCompleteProfileData = false) =>
  apiCreator({
    action: GET_PLAYER_PROFILE,
    url: '/playerProfile',
    params: { userIds, getCompleteProfileData },
    timeout: 60_000,
    retry: true,
    extraParams: withCatch,
  });

export const getPlayerMileStone = (userIds: readonly number[]) =>
  apiCreator({
    action: GET_PLAYER_MILESTONE,
    url: '/playerProfile',
    params: { userIds },
    retry: true,
    isQuiet: true,
    extraParams: withCatch,
  });
