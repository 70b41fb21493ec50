/*
 * Names a quest's reward by one kind and words the line that tells the player what was won. The
 * line takes its text and amount from the kind chosen, whereas the rupee total adds bonus and cash
 * together and leaves tickets out.
 */
import { addRupees } from '@money';
import ResourceController, { fillTokens } from '@/locale';
import type { QuestReward } from './questsRecords';

/** Quests are named after one kind of reward, the first of these that they pay. */
export function rewardKindOf({ bonus, instantCash, tickets }: QuestReward) {
  // An amount of 0 pays nothing and falls through: a bonus of 0 with ₹25 in cash gives 'cash'.
  if (bonus) return 'bonus';
  if (instantCash) return 'cash';
  return tickets?.length ? 'ticket' : undefined;
}

/** "You got ₹25 Bonus!" */
export function rewardLine(reward: QuestReward, isTestUser: boolean): string {
  const won = (what: string, value?: number) =>
    fillTokens(ResourceController.get(`Quest.Text.YouGot${what}`), { value: value ?? 0 });
  switch (rewardKindOf(reward)) {
    case 'bonus':
      return won(isTestUser ? 'RuvaRozo' : 'Bonus', reward.bonus);
    case 'cash':
      return won('Cash', reward.instantCash);
    case 'ticket':
      return won('Ticket', reward.tickets?.[0]?.numOfTickets);
    default:
      return '';
  }
}

export const rupeesIn = ({ bonus = 0, instantCash = 0 }: QuestReward): number =>
  addRupees(bonus, instantCash);
