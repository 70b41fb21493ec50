import { useCallback, useEffect, useRef } from 'react';
import {
  REFRESH_BONUS_HOUR_QUESTS_BUFFER,
  RETRY_BONUS_HOUR_QUEST_FETCH_TIMEOUT,
} from '@/constants/timing';
import { quietly } from '@/foundation/http/followRequest';
import { runAt } from '@/foundation/runAt';
import { useAppSelector } from '@/store';
import { useNowAndOnReturn } from '@/utils/useNowAndOnReturn';
import { getNextChange, refreshAtChange } from '../questTimes';
import { useBonusHour } from '../useBonusHour';

function useGameEnd(onEnd: () => unknown) {
  const joinedGames = useAppSelector((state) => state.joinedGamesReducer.joinedGames);
  const last = useRef(joinedGames);
  useEffect(() => {
    const hasEnded = Object.keys(last.current ?? {}).some((table) => !joinedGames?.[table]);
    last.current = joinedGames;
    if (hasEnded) onEnd();
  }, [joinedGames, onEnd]);
}

/** The bonus hour, as fresh as the lobby and the tables need it. */
export function useBonusHourNews() {
  const { quest, fetchBonusHourQuests } = useBonusHour();
  const failure = useAppSelector((state) => state.bonusHourUserQuestsReducer.userQuestsErrors);
  const change = quest && getNextChange(quest);
  const refresh = useCallback(() => quietly(fetchBonusHourQuests), [fetchBonusHourQuests]);

  useNowAndOnReturn(refresh);
  // It may have earned something.
  useGameEnd(refresh);

  useEffect(() => {
    if (!change) return;
    // The server gets a moment to see to the change itself.
    return runAt(
      change + REFRESH_BONUS_HOUR_QUESTS_BUFFER,
      () => void refreshAtChange.BonusHour(change),
    );
  }, [change]);

  useEffect(() => {
    if (!failure) return;
    const timer = setTimeout(refresh, RETRY_BONUS_HOUR_QUEST_FETCH_TIMEOUT);
    return () => clearTimeout(timer);
  }, [failure, refresh]);
  return quest;
}
