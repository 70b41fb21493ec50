import { QUEST_ERROR, QUEST_STATUS } from '@/constants/quests';
import { firstError } from '@/core/api/firstError';
import { ToastMessage } from '@/core/toast';
import ResourceController from '@/locale';
import { claimReward } from '@/rewards/claimReward';
import { store } from '@/store';
import { tellReason } from '@/utils/tellReason';
import { claimQuest, getUserQuests, type QuestKind } from './questsApi';
import type { Quest } from './questsRecords';

/** Reads a list of quests anew, and finds one in it. */
export async function readQuest(kind: QuestKind, questId: number): Promise<Quest | undefined> {
  const { data } = await store.dispatch(getUserQuests(kind));
  return data.quests?.find((quest) => quest.questId === questId);
}

/**
 * Claims what a quest has earned; `read` finds it as the server has it now, and `failureLog` is for
 * operators. Whether it is paid.
 */
export const claimQuestReward = (
  questId: number,
  read: () => Promise<Quest | undefined>,
  failureLog: string,
): Promise<boolean> =>
  claimReward({
    request: () => store.dispatch(claimQuest(questId, true)),
    isDone: async () => {
      const quest = await read();
      // In its place there may be nothing any more, or the next one.
      return quest?.questId === questId ? quest.status === QUEST_STATUS.CLAIMED : undefined;
    },
    explain: (errors) => {
      const isLimit = firstError(errors)?.code === QUEST_ERROR.CLAIM_LIMIT_REACHED;
      if (isLimit)
        ToastMessage({ message: ResourceController.get('Quest.Text.ClaimLimitReached') });
      else tellReason(errors);
    },
    failureLog,
  });
