import { useCallback, useState } from 'react';
import { QUEST_STATUS, QuestsType } from '@/constants/quests';
import { Logger } from '@/core/logger';
import { useAppDispatch, useAppSelector } from '@/store';
import { claimQuestReward, readQuest } from './claimQuestReward';
import { getUserQuests } from './questsApi';
import type { Quest } from './questsRecords';

const { CLAIMED, INPROGRESS, READY_TO_CLAIM } = QUEST_STATUS;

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

  // When a reward can no longer be claimed, the server may go on to the next hour.
  const [openId, setOpenId] = useState<number>();
  if (quest?.status === READY_TO_CLAIM && value && quest.questId !== openId) {
    setOpenId(quest.questId);
  }
  // It may be claimed elsewhere, and once the next hour runs nobody asks for the last one.
  if (openId !== undefined && (quest?.status === CLAIMED || quest?.status === INPROGRESS)) {
    setOpenId(undefined);
  }
  const [isClaiming, setIsClaiming] = useState(false);
  const [claimedId, setClaimedId] = useState<number>();
  /** Whether the reward is paid. */
  const claim = async ({ questId }: Quest): Promise<boolean> => {
    setIsClaiming(true);
    const isPaid = await claimQuestReward(
      questId,
      () => readQuest(QuestsType.BONUS_HOUR, questId),
      'Error from claim quest in BonusHourModal',
    );
    if (isPaid) {
      Logger.write('Bonus Hour quest claimed successfully');
      setClaimedId(questId);
    }
    setIsClaiming(false);
    return isPaid;
  };
  const isClaimed = !!quest && (quest.questId === claimedId || quest.status === CLAIMED);
  const isStillOpen = quest?.questId === openId && quest?.status === READY_TO_CLAIM;
  return {
    quest,
    earnedAmount,
    isClaiming,
    isClaimed,
    /** While the player looked, the time for a claim has ended. */
    isMissed: openId !== undefined && openId !== claimedId && !isClaimed && !isStillOpen,
    fetchBonusHourQuests,
    claim,
  };
}
