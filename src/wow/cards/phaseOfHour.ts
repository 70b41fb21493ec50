import { QUEST_STATUS } from '@/constants/quests';
import type { Quest } from '@/quests/questsRecords';

type PhaseOfHour = 'upcoming' | 'running' | 'claimable' | 'over';

/** Whether there is a reward to claim is for the server to say. */
export function phaseOfHour(
  { activationTime, expiryTime, status, progress }: Quest,
  now: number,
): PhaseOfHour {
  if (status === QUEST_STATUS.READY_TO_CLAIM) return progress?.value > 0 ? 'claimable' : 'over';
  if (Date.parse(activationTime) > now) return 'upcoming';
  return Date.parse(expiryTime) > now ? 'running' : 'over';
}
