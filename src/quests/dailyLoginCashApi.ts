import { GET_NON_ADD_CASH_USER_DLC_DETAILS, GET_USER_DLC_QUEST } from '@/core/actionTypes';
import { apiCreator, withCatch } from '@/core/api/apiCreator';
import { buildConfig } from '@/platform/build';
import type { DlcQuest, NonAddCashDlcDetails } from './dailyLoginCashRecords';

export const getUserDLCQuest = () =>
  apiCreator<DlcQuest[]>({
    action: GET_USER_DLC_QUEST,
    url: '/quests/user',
    retry: true,
    extraParams: withCatch,
  });

export const getNonAddCashDLCDetails = () =>
  apiCreator<NonAddCashDlcDetails>({
    action: GET_NON_ADD_CASH_USER_DLC_DETAILS,
    baseURL: buildConfig.hosts.static,
    url: '/app/dlc/nonAddCashUserDlcDetails.json',
    extraParams: withCatch,
  });
