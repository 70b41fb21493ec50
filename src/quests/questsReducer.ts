/*
 * Holds the fetched quests in the store, one slice for each kind, and the counts of cash and
 * practice quests in another. Replies pass through a step that fills in missing fields, so the
 * cards can read nested values directly.
 */
import { QuestsType } from '@/constants/quests';
import { GET_USER_QUESTS, UI_QUESTS_ACTIONS } from '@/core/actionTypes';
import { apiSlice, keepUnchanged } from '@/store/apiSlice';
import { fieldSlice } from '@/store/slice';
import type { QuestKind } from './questsApi';
import type { Quest, UserQuestsData } from './questsRecords';

declare module '@/core/storeHolder' {
  interface StorePayloads {
    [UI_QUESTS_ACTIONS.setCashAndPracticeGameQuestCount]: {
      cashQuestCount: number;
      practiceQuestCount: number;
    };
  }
}

/** What the cards read of each quest without asking whether it is there. */
const plainQuest = {
  reward: {},
  conditions: [],
  cta: {} as Quest['cta'],
  progress: {} as Quest['progress'],
};

/**
 * The name has to be put together as in getUserQuests, or the slice would miss the replies of its
 * kind.
 */
const questsSlice = (kind: QuestKind) =>
  apiSlice(`${GET_USER_QUESTS}_${kind}`, {
    loading: 'userQuestsLoading',
    data: 'userQuestsData',
    errors: 'userQuestsErrors',
    initial: { quests: [] } as UserQuestsData,
    fillsGaps: true,
    // The defaults are spread first, so they fill only what a quest leaves out: one without
    // conditions gets an empty list, while a value that was sent wins.
    keep: (reply, held) =>
      keepUnchanged(
        reply && { quests: reply.quests.map((quest) => ({ ...plainQuest, ...quest })) },
        held,
      ),
  });

export const earnMoneyUserQuestsReducer = questsSlice(QuestsType.EARNMONEY);

export const gamePlayUserQuestsReducer = questsSlice(QuestsType.GAMEPLAY);

export const bonusHourUserQuestsReducer = questsSlice(QuestsType.BONUS_HOUR);

export const uiQuestsReducer = fieldSlice(
  { gamePlayQuestCountMap: { cashQuestCount: 0, practiceQuestCount: 0 } },
  { [UI_QUESTS_ACTIONS.setCashAndPracticeGameQuestCount]: 'gamePlayQuestCountMap' },
);
