import { GET_NON_ADD_CASH_USER_DLC_DETAILS, GET_USER_DLC_QUEST } from '@/core/actionTypes';
import { apiCreator, withCatch } from '@/core/api/apiCreator';
import { buildConfig } from '@/platform/build';

export const getUserDLCQuest = () =>
  apiCreator({
    action: GET_USER_DLC_QUEST,
    url: '/quests/user',
    retry: true,
    extraParams: withCatch,
  });

export const getNonAddCashDLCDetails = () =>
  apiCreator({
    action: GET_NON_ADD_CASH_USER_DLC_DETAILS,
    baseURL: buildConfig.hosts.static,
    url: '/app/dlc/nonAddCashUserDlcDetails.json',
    extraParams: withCatch,
  });
