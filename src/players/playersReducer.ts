/*
 * Makes two slices of the same shape, one for each profile action, which both merge replies
 * through addPlayers. A player already held gets the new record whole, not field by field, and a
 * null or undefined reply changes no entry, since spreading it adds nothing.
 */
import { GET_PLAYER_MILESTONE, GET_PLAYER_PROFILE } from '@/core/actionTypes';
import { apiSlice } from '@/store/apiSlice';
import type { PlayerProfileRecord } from './playersRecords';

type Profiles = Record<string, PlayerProfileRecord>;

/** Players seen before stay known. */
const addPlayers = (reply: Profiles | null | undefined, held: Profiles): Profiles => ({
  ...held,
  ...reply,
});

export const playerProfileReducer = apiSlice(GET_PLAYER_PROFILE, {
  loading: 'playerProfileLoading',
  data: 'playerProfileData',
  errors: 'playerProfileDataError',
  initial: {} as Profiles,
  keep: addPlayers,
});

export const playerMileStoneReducer = apiSlice(GET_PLAYER_MILESTONE, {
  loading: 'playerMileStoneLoading',
  data: 'playerMileStoneData',
  errors: 'playerMileStoneDataError',
  initial: {} as Profiles,
  keep: addPlayers,
});
