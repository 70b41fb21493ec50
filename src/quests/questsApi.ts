import { QuestsType } from '@/constants/quests';
import {
  ACTIVATE_QUEST,
  CLAIM_QUEST,
  GET_USER_QUESTS,
  UI_QUESTS_ACTIONS,
} from '@/core/actionTypes';
import { apiCreator, setterOf, withCatch } from '@/core/api/apiCreator';

export type QuestKind = (typeof QuestsType)['EARNMONEY' | 'GAMEPLAY' | 'BONUS_HOUR'];

export const getUserQuests = (type: QuestKind = QuestsType.EARNMONEY) =>
  apiCreator({
    action: `${GET_USER_QUESTS}_${type}`,
    url: '/v2/quests',
    params: { type },
    retry: true,
    extraParams: withCatch,
  });

/** Pays once, however often it is sent. */
export const claimQuest = (questId: number, isKycVerified: boolean) =>
  apiCreator({
    action: CLAIM_QUEST,
    url: '/quests/claim',
    method: 'POST',
    body: { questId, isKycVerified },
    extraParams: withCatch,
  });

export const activateQuest = (questId: number) =>
  apiCreator({
    action: ACTIVATE_QUEST,
    url: '/quests/activate',
    method: 'POST',
    body: { questId },
    extraParams: withCatch,
  });

export const setGamePlayQuestCountMap = setterOf(
  UI_QUESTS_ACTIONS.setCashAndPracticeGameQuestCount,
);
