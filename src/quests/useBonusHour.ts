import { useCallback, useState } from 'react';
import { QUEST_STATUS, QuestsType } from '@/constants/quests';
import { getUserAnalyticsData, getUserSummary } from '@/core/api/userApi';
import { Logger } from '@/core/logger';
import { store, useAppDispatch, useAppSelector } from '@/store';
import { noop } from '@/utils/callbacks';
import { claimQuest, getUserQuests } from './questsApi';

const isClaimed = (questId: number): boolean =>
  !!store
    .getState()
    .bonusHourUserQuestsReducer.userQuestsData.quests?.some(
      (quest) => quest.questId === questId && quest.status === QUEST_STATUS.CLAIMED,
    );

/** The bonus hour that runs or comes next. */
export function useBonusHour() {
  const dispatch = useAppDispatch();
  const quest = useAppSelector(
    (state) => state.bonusHourUserQuestsReducer.userQuestsData.quests?.[0],
  );
  const value = quest?.progress?.value;
  // A server may count from zero again once the reward is claimed.
  const [earnedAmount, setEarnedAmount] = useState(0);
  if (value && value !== earnedAmount) setEarnedAmount(value);

  const fetchBonusHourQuests = useCallback(
    () =>
      dispatch(getUserQuests(QuestsType.BONUS_HOUR)).catch((error) =>
        Logger.write('Error while fetching the bonus hour', error),
      ),
    [dispatch],
  );

  /** Fails when the reward was not paid, or when nobody knows. */
  const claim = async (questId: number) => {
    try {
      await dispatch(claimQuest(questId, true));
    } catch (error) {
      await fetchBonusHourQuests();
      // On a weak line the answer may get lost after the reward was paid.
      if (!isClaimed(questId)) throw error;
    }
    void dispatch(getUserSummary());
    dispatch(getUserAnalyticsData()).catch(noop);
    await fetchBonusHourQuests();
  };
  return { quest, earnedAmount, fetchBonusHourQuests, claim };
}
