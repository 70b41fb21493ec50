/*
 * Keeps the replies to the two daily reward requests in the store, each with its own loading, data
 * and error fields. Both start from default data, so there is something to read before a reply
 * comes.
 */
import { defaultNonAddCashUserDlcData } from '@/constants/quests';
import { GET_NON_ADD_CASH_USER_DLC_DETAILS, GET_USER_DLC_QUEST } from '@/core/actionTypes';
import { apiSlice } from '@/store/apiSlice';
import type { DlcQuest, NonAddCashDlcDetails } from './dailyLoginCashRecords';

/** Screens read the first programme without asking whether there is one. */
const noDlcQuest: DlcQuest[] = [
  {
    id: '',
    title: '',
    name: '',
    overallStatus: 0,
    offerText: '',
    tnc: '',
    isDlcActive: false,
    actionRewardsData: [{ isActive: false }],
  },
];

export const userDlcQuestReducer = apiSlice(GET_USER_DLC_QUEST, {
  loading: 'userDlcQuestLoading',
  data: 'userDlcQuestData',
  errors: 'userDlcQuestErrors',
  initial: noDlcQuest,
  // Only the first programme is checked: without its list of days the whole reply gives way to the
  // placeholder. An empty list of days passes.
  keep: (quests) => (quests?.[0]?.actionRewardsData ? quests : noDlcQuest),
});

export const nonAddCashuserDLCDetailsReducer = apiSlice(GET_NON_ADD_CASH_USER_DLC_DETAILS, {
  loading: 'nonAddCashUserDlcLoading',
  data: 'nonAddCashUserDlcData',
  errors: 'nonAddCashUserDlcErrors',
  initial: defaultNonAddCashUserDlcData as NonAddCashDlcDetails,
  fillsGaps: true,
});
