import { useEffect, useState } from 'react';
import { readRemoteBoolean } from '@/core/remoteConfig';
import { useAppDispatch, useAppSelector } from '@/store';
import { getGamePlayQuestsCountMap } from '../questHelpers';
import { setGamePlayQuestCountMap } from '../questsApi';
import { useTableDetails } from './tableDetails';

/** How many missions there are for a table, with the daily rewards as one more. */
export function useMissionCount(tableId: number): number {
  const dispatch = useAppDispatch();
  const { quests } = useAppSelector((state) => state.gamePlayUserQuestsReducer.userQuestsData);
  useEffect(() => {
    void dispatch(setGamePlayQuestCountMap(getGamePlayQuestsCountMap(quests ?? [])));
  }, [quests, dispatch]);

  const { cashQuestCount, practiceQuestCount } = useAppSelector(
    (state) => state.uiQuestsReducer.gamePlayQuestCountMap,
  );
  const { isPracticeGame } = useTableDetails(tableId);
  const dailyRewards = useHasDailyRewards() ? 1 : 0;
  return cashQuestCount + (isPracticeGame ? practiceQuestCount : 0) + dailyRewards;
}

/** Whether a table offers the player daily rewards, as far as is known by now. */
export function useHasDailyRewards(): boolean {
  const [isOffered] = useState(
    () => readRemoteBoolean('enable_dlc') && readRemoteBoolean('show_dlc_in_gameplay'),
  );
  const isForPlayer = useAppSelector(
    ({ userDlcQuestReducer, nonAddCashuserDLCDetailsReducer, userSummaryReducer }) =>
      !userDlcQuestReducer.userDlcQuestLoading &&
      (!!userDlcQuestReducer.userDlcQuestData[0]?.isDlcActive ||
        userSummaryReducer.userSummary.realChips.addCashCount ===
          nonAddCashuserDLCDetailsReducer.nonAddCashUserDlcData.addCashCount),
  );
  // Once counted they stay, also while they are read anew.
  const [isCounted, setIsCounted] = useState(false);
  if (isOffered && isForPlayer && !isCounted) setIsCounted(true);
  return isCounted;
}
