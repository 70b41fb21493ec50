import { addRupees } from '@money';
import type { QuestReward } from './questsRecords';

/** Quests are named after one kind of reward, the first of these that they pay. */
export function rewardKindOf({ bonus, instantCash, tickets }: QuestReward) {
  if (bonus) return 'bonus';
  if (instantCash) return 'cash';
  return tickets?.length ? 'ticket' : undefined;
}

export const rupeesIn = ({ bonus = 0, instantCash = 0 }: QuestReward): number =>
  addRupees(bonus, instantCash);
