/*
 * Gives a quest card its two steps, activating and claiming, with the busy sign, analytics and
 * messages around them. Both run through take, which puts up the sign, waits for the step, removes
 * the sign and then calls triggerCustomAction. Whether a step has worked is judged by reading the
 * quest anew. The game table differs from other places in its busy sign, in the list that is read
 * and in how a paid claim is announced.
 */
import { useState } from 'react';
import { QUEST_STATUS, QuestsType } from '@/constants/quests';
import { tellCleverTap, tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { Logger } from '@/core/logger';
import { ToastMessage } from '@/core/toast';
import { refreshBanners } from '@/lobby/refreshBanners';
import { useResourceController } from '@/locale';
import { useAppDispatch } from '@/store';
import { useIsTestUser } from '@/store/useIsTestUser';
import { carryOut } from '@/utils/carryOut';
import { coverApp } from '@/utils/underLoader';
import { useLastWord } from '@/utils/useLastWord';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { claimQuestReward, readQuest } from '../claimQuestReward';
import { rewardLine } from '../questReward';
import { activateQuest } from '../questsApi';
import type { Quest } from '../questsRecords';

const textKeys = {
  activating: 'Quest.Text.ActivatingQuest',
  activated: 'Quest.Text.QuestActivated',
  claiming: 'Quest.Text.ClaimingQuest',
} as const;

const { CleverTap, MixPanel } = ANALYTIC_EVENTS;

interface QuestStepsOptions {
  isGametableQuest: boolean;
  openModal: () => void;
  triggerCustomAction: () => void;
}

/** What a player can do with a quest: each step is taken once, and shown from the tap on. */
export function useQuestSteps(
  { questId, actionRewardId, reward }: Quest,
  { isGametableQuest, openModal, triggerCustomAction }: QuestStepsOptions,
) {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  // Turns true only at the game table; elsewhere coverApp does the showing and this stays false.
  const [isBusy, setIsBusy] = useState(false);
  const isTestUser = useIsTestUser();
  const sayLast = useLastWord();
  const kind = isGametableQuest ? QuestsType.GAMEPLAY : QuestsType.EARNMONEY;
  const source = isGametableQuest ? 'GameTable' : 'EarnMoney';

  // A loader would cover the table.
  const showBusy = (text: string) => {
    // Either way the caller gets a function that takes the sign down again.
    if (!isGametableQuest) return coverApp(text);
    setIsBusy(true);
    return () => setIsBusy(false);
  };

  // Activating and claiming share this one function, so useOneAtATime treats them as a single
  // action.
  const take = useOneAtATime(async (loaderText: string, step: () => Promise<unknown>) => {
    const end = showBusy(loaderText);
    // The sign goes even when the step rejects, but the rejection then skips triggerCustomAction.
    // A step that merely returns early still reaches it.
    await step().finally(end);
    triggerCustomAction();
  });
  const read = () => readQuest(kind, questId);

  const activate = () =>
    take(texts.activating, async () => {
      tellCleverTap(CleverTap.QuestActivatedClicked, { action: `${source}Quest Id${questId}` });
      tellMixPanel(MixPanel.QuestActivatedClicked, { from: source, questId });
      const isActive = await carryOut({
        request: () => dispatch(activateQuest(questId)),
        // Any status but ACTIVATE_NOW will do, as the quest may already have moved further. A
        // quest that is not in the list gives undefined, not false.
        isDone: async () => {
          const quest = await read();
          return quest && quest.status !== QUEST_STATUS.ACTIVATE_NOW;
        },
        failureLog: 'User quest activation failed',
      });
      // Banners are refreshed after a failed activation too, and nobody waits for them, so they
      // don't hold up the busy sign.
      void refreshBanners();
      if (!isActive) return;
      Logger.write('User quest activated successfully - Quests in Earn Money');
      tellCleverTap(CleverTap.QuestActivated, { action: `${source}Quest Id ${questId}` });
      tellMixPanel(MixPanel.QuestActivated, { from: source, questId });
      ToastMessage({ message: texts.activated });
    });

  // The indent is the number of spaces after each line break: 8 for the tap, 12 for the paid
  // claim. It changes the text that is reported, not just its look in the code.
  const reportClaim = (event: string, indent: number) => {
    const newLine = `\n${' '.repeat(indent)}`;
    tellCleverTap(event, {
      action: `${source}${newLine}Quest Id${questId}${newLine}Action Reward Id${actionRewardId}`,
    });
  };
  const claim = () =>
    take(texts.claiming, async () => {
      reportClaim(CleverTap.QuestClaimClicked, 8);
      // An unpaid claim stops here, before the log, the announcement and the second event.
      if (!(await claimQuestReward(questId, read, 'Quest claim failed ->'))) return;
      Logger.write('User quest claimed successfully - Quests in Earn Money');
      // At the table one line of text names the reward; elsewhere the caller's modal opens.
      if (isGametableQuest) sayLast(rewardLine(reward, isTestUser));
      else openModal();
      reportClaim(CleverTap.QuestClaimed, 12);
    });
  return { kind, isBusy, activate, claim };
}
