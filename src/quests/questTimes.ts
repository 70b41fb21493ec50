import { QUEST_STATUS } from '@/constants/quests';
import { getPromotionsFromTovrin } from '@/lobby/promotionsApi';
import { store } from '@/store';
import { askAtEnds } from '@/utils/askAtEnds';
import { getUserQuests, type QuestKind } from './questsApi';
import type { Quest } from './questsRecords';

/** When a quest opens or, once it is open, when it ends; nothing for one that is over. */
export function getNextChange(
  quest: Pick<Quest, 'status' | 'activationTime' | 'expiryTime' | 'claimTime'>,
): number | undefined {
  const { activationTime, expiryTime, claimTime } = quest;
  if (!activationTime || !expiryTime) return undefined;
  switch (quest.status) {
    case QUEST_STATUS.UPCOMING:
      return Date.parse(activationTime);
    case QUEST_STATUS.ACTIVATE_NOW:
    case QUEST_STATUS.INPROGRESS:
      return Date.parse(expiryTime);
    case QUEST_STATUS.READY_TO_CLAIM:
      // A reward may be there to be claimed for longer than its task.
      return Date.parse(claimTime || expiryTime);
    default:
      return undefined;
  }
}

const heldQuests = {
  EarnMoney: () => store.getState().earnMoneyUserQuestsReducer,
  GamePlay: () => store.getState().gamePlayUserQuestsReducer,
  BonusHour: () => store.getState().bonusHourUserQuestsReducer,
} satisfies Record<QuestKind, unknown>;

const refreshOf = (kind: QuestKind) =>
  askAtEnds(
    () => {
      void store.dispatch(getPromotionsFromTovrin());
      return store.dispatch(getUserQuests(kind));
    },
    (end) =>
      !heldQuests[kind]().userQuestsData.quests?.some((quest) => getNextChange(quest) === end),
  );

/** Fetches the quests of a kind when one of them opens or ends, until the server has seen to it. */
export const refreshAtChange: Record<QuestKind, (end: number) => Promise<void>> = {
  EarnMoney: refreshOf('EarnMoney'),
  GamePlay: refreshOf('GamePlay'),
  BonusHour: refreshOf('BonusHour'),
};
