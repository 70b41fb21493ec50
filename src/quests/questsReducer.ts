import { QuestsType } from '@/constants/quests';
import { GET_USER_QUESTS, UI_QUESTS_ACTIONS } from '@/core/actionTypes';
import { apiSlice, keepUnchanged } from '@/store/apiSlice';
import { fieldSlice } from '@/store/slice';
import type { QuestKind } from './questsApi';
import type { UserQuestsData } from './questsRecords';

declare module '@/core/storeHolder' {
  interface StorePayloads {
    [UI_QUESTS_ACTIONS.setCashAndPracticeGameQuestCount]: {
      cashQuestCount: number;
      practiceQuestCount: number;
    };
  }
}

const questsSlice = (kind: QuestKind) =>
  apiSlice(`${GET_USER_QUESTS}_${kind}`, {
    loading: 'userQuestsLoading',
    data: 'userQuestsData',
    errors: 'userQuestsErrors',
    initial: { quests: [] } as UserQuestsData,
    fillsGaps: true,
    keep: keepUnchanged<UserQuestsData>,
  });

export const earnMoneyUserQuestsReducer = questsSlice(QuestsType.EARNMONEY);

export const gamePlayUserQuestsReducer = questsSlice(QuestsType.GAMEPLAY);

export const bonusHourUserQuestsReducer = questsSlice(QuestsType.BONUS_HOUR);

export const uiQuestsReducer = fieldSlice(
  { gamePlayQuestCountMap: { cashQuestCount: 0, practiceQuestCount: 0 } },
  { [UI_QUESTS_ACTIONS.setCashAndPracticeGameQuestCount]: 'gamePlayQuestCountMap' },
);
