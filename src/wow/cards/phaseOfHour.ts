import { QUEST_STATUS } from '@/constants/quests';
import type { Quest } from '@/quests/questsRecords';

type PhaseOfHour = 'upcoming' | 'running' | 'claimable' | 'over';

export function phaseOfHour(
  { activationTime, expiryTime, claimTime, status, progress }: Quest,
  now: number,
): PhaseOfHour {
  if (Date.parse(activationTime) > now) return 'upcoming';
  if (Date.parse(expiryTime) > now) return 'running';
  const isClaimable =
    status === QUEST_STATUS.READY_TO_CLAIM && progress?.value > 0 && Date.parse(claimTime) > now;
  return isClaimable ? 'claimable' : 'over';
}
