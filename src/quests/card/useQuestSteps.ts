import { useState } from 'react';
import { QUEST_ERROR, QuestsType } from '@/constants/quests';
import { showLoading } from '@/core/actions/loadingActions';
import { tellCleverTap, tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { firstError, refusalReason } from '@/core/api/firstError';
import { getUserAnalyticsData, getUserSummary } from '@/core/api/userApi';
import { Logger } from '@/core/logger';
import { ToastMessage, tellFailure } from '@/core/toast';
import { getPromotionsFromTovrin } from '@/lobby/promotionsApi';
import { useResourceController } from '@/locale';
import { useAppDispatch } from '@/store';
import { noop } from '@/utils/callbacks';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { activateQuest, claimQuest, getUserQuests } from '../questsApi';
import type { Quest } from '../questsRecords';

const textKeys = {
  activating: 'Quest.Text.ActivatingQuest',
  activated: 'Quest.Text.QuestActivated',
  claiming: 'Quest.Text.ClaimingQuest',
  limitReached: 'Quest.Text.ClaimLimitReached',
  failure: 'Global.Text.GenericError',
} as const;

const { CleverTap, MixPanel } = ANALYTIC_EVENTS;

interface QuestStep {
  loaderText: string;
  request: () => Promise<unknown>;
  /** Once the list shows the quest as it is now. */
  onDone: () => void;
  explain: (failure: unknown) => string;
}

interface QuestStepsOptions {
  isGametableQuest: boolean;
  openModal: () => void;
  triggerCustomAction: () => void;
}

/** What a player can do with a quest: each step is taken once, and shown from the tap on. */
export function useQuestSteps(
  { questId, actionRewardId }: Quest,
  { isGametableQuest, openModal, triggerCustomAction }: QuestStepsOptions,
) {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const [isBusy, setIsBusy] = useState(false);
  const kind = isGametableQuest ? QuestsType.GAMEPLAY : QuestsType.EARNMONEY;
  const source = isGametableQuest ? 'GameTable' : 'EarnMoney';

  // A loader would cover the table.
  const showBusy = (isNowBusy: boolean, text?: string) => {
    if (isGametableQuest) setIsBusy(isNowBusy);
    else void dispatch(showLoading(isNowBusy, text));
  };

  const take = useOneAtATime(async ({ loaderText, request, onDone, explain }: QuestStep) => {
    showBusy(true, loaderText);
    void dispatch(getPromotionsFromTovrin());
    try {
      await request();
    } catch (failure) {
      Logger.write('A step of a quest failed', questId, failure);
      showBusy(false);
      tellFailure(failure, explain(failure));
      // The answer may have been lost, not the request.
      dispatch(getUserQuests(kind)).catch(noop);
      void dispatch(getUserSummary());
      return;
    }
    try {
      await dispatch(getUserQuests(kind));
      onDone();
    } catch (failure) {
      tellFailure(failure, texts.failure);
    } finally {
      showBusy(false);
    }
  });

  const activate = () =>
    take({
      loaderText: texts.activating,
      request: () => {
        tellCleverTap(CleverTap.QuestActivatedClicked, { action: `${source}Quest Id${questId}` });
        tellMixPanel(MixPanel.QuestActivatedClicked, { from: source, questId });
        return dispatch(activateQuest(questId));
      },
      onDone: () => {
        triggerCustomAction();
        tellCleverTap(CleverTap.QuestActivated, { action: `${source}Quest Id ${questId}` });
        tellMixPanel(MixPanel.QuestActivated, { from: source, questId });
        ToastMessage({ message: texts.activated });
      },
      explain: (failure) => refusalReason(failure) || texts.failure,
    });

  const reportClaim = (event: string, indent: number) => {
    const newLine = `\n${' '.repeat(indent)}`;
    tellCleverTap(event, {
      action: `${source}${newLine}Quest Id${questId}${newLine}Action Reward Id${actionRewardId}`,
    });
  };
  const claim = () =>
    take({
      loaderText: texts.claiming,
      request: () => {
        reportClaim(CleverTap.QuestClaimClicked, 8);
        return dispatch(claimQuest(questId, true));
      },
      onDone: () => {
        if (!isGametableQuest) openModal();
        void dispatch(getUserSummary());
        dispatch(getUserAnalyticsData()).catch(noop);
        triggerCustomAction();
        reportClaim(CleverTap.QuestClaimed, 12);
      },
      explain: (failure) =>
        firstError(failure)?.code === QUEST_ERROR.CLAIM_LIMIT_REACHED
          ? texts.limitReached
          : texts.failure,
    });
  return { kind, isBusy, activate, claim };
}
