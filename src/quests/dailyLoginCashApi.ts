/*
 * Defines two requests for the daily rewards: the player's own programme, and a JSON file from the
 * static host with the offer details.
 */
import { GET_NON_ADD_CASH_USER_DLC_DETAILS, GET_USER_DLC_QUEST } from '@/core/actionTypes';
import { apiCreator, read, withCatch } from '@/core/api/apiCreator';
import { buildConfig } from '@/platform/build';

export const getUserDLCQuest = () => read(GET_USER_DLC_QUEST, '/quests/user');

export const getNonAddCashDLCDetails = () =>
  apiCreator({
    action: GET_NON_ADD_CASH_USER_DLC_DETAILS,
    baseURL: buildConfig.hosts.static,
    url: '/app/dlc/nonAddCashUserDlcDetails.json',
    extraParams: withCatch,
  });
