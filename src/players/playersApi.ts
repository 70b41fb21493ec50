import { GET_PLAYER_MILESTONE, GET_PLAYER_PROFILE } from '@/core/actionTypes';
import { apiCreator, withCatch } from '@/core/api/apiCreator';
import type { PlayerProfileRecord } from './playersRecords';

/** Profiles by user id. */
export const getPlayerProfile = (userIds: readonly number[], getCompleteProfileData = false) =>
  apiCreator<Record<string, PlayerProfileRecord>>({
    action: GET_PLAYER_PROFILE,
    url: '/playerProfile',
    params: { userIds, getCompleteProfileData },
    timeout: 60_000,
    retry: true,
    extraParams: withCatch,
  });

export const getPlayerMileStone = (userIds: readonly number[]) =>
  apiCreator<Record<string, PlayerProfileRecord>>({
    action: GET_PLAYER_MILESTONE,
    url: '/playerProfile',
    params: { userIds },
    retry: true,
    extraParams: withCatch,
  });
