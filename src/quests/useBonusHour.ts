import { useCallback, useState } from 'react';
import { QuestsType } from '@/constants/quests';
import { getUserAnalyticsData, getUserSummary } from '@/core/api/userApi';
import { Logger } from '@/core/logger';
import { useAppDispatch, useAppSelector } from '@/store';
import { noop } from '@/utils/callbacks';
import { claimQuest, getUserQuests } from './questsApi';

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
      void fetchBonusHourQuests();
      throw error;
    }
    void dispatch(getUserSummary());
    dispatch(getUserAnalyticsData()).catch(noop);
    await fetchBonusHourQuests();
  };
  return { quest, earnedAmount, fetchBonusHourQuests, claim };
}
