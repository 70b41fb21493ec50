import { useEffect } from 'react';
import {
  REFRESH_BONUS_HOUR_QUESTS_BUFFER,
  RETRY_BONUS_HOUR_QUEST_FETCH_TIMEOUT,
} from '@/constants/timing';
import { runAt } from '@/foundation/runAt';
import { onAppStateChange } from '@/platform/appState';
import { useAppSelector } from '@/store';
import type { Quest } from '../questsRecords';
import { getNextChange, refreshAtChange } from '../questTimes';

/** Asks for the bonus hour now, when the player comes back, when it changes and after a failure. */
export function useFreshBonusHour(quest: Quest | undefined, refresh: () => Promise<unknown>): void {
  useEffect(() => {
    void refresh();
    return onAppStateChange((activity) => {
      if (activity === 'active') void refresh();
    });
  }, [refresh]);

  const change = quest && getNextChange(quest);
  useEffect(() => {
    if (!change) return undefined;
    return runAt(
      change + REFRESH_BONUS_HOUR_QUESTS_BUFFER,
      () => void refreshAtChange.BonusHour(change),
    );
  }, [change]);

  const failure = useAppSelector((state) => state.bonusHourUserQuestsReducer.userQuestsErrors);
  useEffect(() => {
    if (!failure) return undefined;
    return runAt(Date.now() + RETRY_BONUS_HOUR_QUEST_FETCH_TIMEOUT, () => void refresh());
  }, [failure, refresh]);
}
