/*
 * Builds the store actions that fetch, claim and activate quests and that set the quest counts.
 */
import { QuestsType } from '@/constants/quests';
import {
  ACTIVATE_QUEST,
  CLAIM_QUEST,
  GET_USER_QUESTS,
  UI_QUESTS_ACTIONS,
} from '@/core/actionTypes';
import { post, read, setterOf } from '@/core/api/apiCreator';

export type QuestKind = (typeof QuestsType)['EARNMONEY' | 'GAMEPLAY' | 'BONUS_HOUR'];

/**
 * The kind is part of the action name, which the reducer of that kind is built on too, so the
 * kinds load and fail separately.
 */
export const getUserQuests = (type: QuestKind = QuestsType.EARNMONEY) =>
  read(`${GET_USER_QUESTS}_${type}`, '/v2/quests', { type });

/** Pays once, however often it is sent. */
export const claimQuest = (questId: number, isKycVerified: boolean) =>
  post(CLAIM_QUEST, '/quests/claim', { questId, isKycVerified });

export const activateQuest = (questId: number) =>
  post(ACTIVATE_QUEST, '/quests/activate', { questId });

export const setGamePlayQuestCountMap = setterOf(
  UI_QUESTS_ACTIONS.setCashAndPracticeGameQuestCount,
);
