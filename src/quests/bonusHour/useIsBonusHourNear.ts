import { useEffect, useReducer } from 'react';
import { bonusHourBubbleConstants } from '@/constants/layout';
import { QUEST_STATUS } from '@/constants/quests';
import { runAt } from '@/foundation/runAt';
import { serverNow } from '@/foundation/serverClock';
import type { Quest } from '../questsRecords';

const { BUBBLE_VISIBILITY_BEFORE_QUEST_DURATION: LEAD_TIME } = bonusHourBubbleConstants;

/** Whether a bonus hour begins soon, runs, or has left something to be claimed. */
export function useIsBonusHourNear(quest: Quest | undefined): boolean {
  const [, drawAgain] = useReducer((draws: number) => draws + 1, 0);
  const nearFrom =
    quest?.status === QUEST_STATUS.UPCOMING ? Date.parse(quest.activationTime) - LEAD_TIME : 0;
  useEffect(() => {
    if (nearFrom > serverNow()) return runAt(nearFrom, drawAgain);
  }, [nearFrom]);

  switch (quest?.status) {
    case QUEST_STATUS.UPCOMING:
      // One without a readable beginning is there at once.
      return !(nearFrom > serverNow());
    case QUEST_STATUS.INPROGRESS:
      return true;
    case QUEST_STATUS.READY_TO_CLAIM:
      return !!quest.progress?.value;
    default:
      return false;
  }
}
