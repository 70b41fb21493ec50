import { store } from '@/store';
import { askAtEnds } from '@/utils/askAtEnds';
import { getUserDLCQuest } from '../dailyLoginCashApi';

const isTaskOpenUntil = (end: number): boolean =>
  store
    .getState()
    .userDlcQuestReducer.userDlcQuestData[0]?.actionRewardsData.some(
      ({ isActive, secondaryAction }) =>
        isActive && Date.parse(secondaryAction?.expiryTime ?? '') === end,
    ) ?? false;

/** Fetches the programme when the task of a day ends, until the server has gone on to the next day. */
export const refreshProgramme = askAtEnds(
  () => store.dispatch(getUserDLCQuest()),
  (end) => !isTaskOpenUntil(end),
);
