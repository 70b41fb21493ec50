import { store } from '@/store';
import { askAtEnds } from '@/utils/askAtEnds';
import { getUserDLCQuest } from '../dailyLoginCashApi';

const isDayOpenUntil = (end: number): boolean =>
  store
    .getState()
    .userDlcQuestReducer.userDlcQuestData[0]?.actionRewardsData.some(
      ({ isActive, primaryAction, secondaryAction }) =>
        isActive &&
        [primaryAction, secondaryAction].some(
          (action) => Date.parse(action?.expiryTime ?? '') === end,
        ),
    ) ?? false;

/** Fetches the programme when a day's reward or task ends, until the server has gone on to the next day. */
export const refreshProgramme = askAtEnds(
  () => store.dispatch(getUserDLCQuest()),
  (end) => !isDayOpenUntil(end),
);
