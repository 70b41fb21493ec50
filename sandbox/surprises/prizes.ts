import { toPaise } from '@money';
import { bonusLifetime, payReward } from '../api/rewards';
import { giveTicket, ticketLifetime } from '../api/tickets';
import type { Account } from '../world/accounts';
import { day } from '../world/clock';
import type { World } from '../world/world';

export const surpriseKinds = { scratchCard: 1, wheel: 2 } as const;
export type SurpriseKind = keyof typeof surpriseKinds;

const rewardTypes = { nothing: 0, cash: 1, bonus: 2, ticket: 3 } as const;

/** The record as the app reads it. */
export interface Prize {
  rewardId: number;
  rewardType: number;
  /** Rupees, or how many tickets. */
  reward: number;
  /** Days. */
  rewardValidity: number;
}

const ticketFor = { tournament: 'Evening Cup', worth: 10 };

const prize = (rewardId: number, kind: keyof typeof rewardTypes, reward: number): Prize => ({
  rewardId,
  rewardType: rewardTypes[kind],
  reward,
  rewardValidity:
    { nothing: 0, ticket: ticketLifetime, cash: bonusLifetime, bonus: bonusLifetime }[kind] / day,
});

/** Each is as likely as the others. Those of the wheel stand on it in this order. */
export const prizes: Record<SurpriseKind, readonly Prize[]> = {
  scratchCard: [
    prize(101, 'cash', 50),
    prize(102, 'bonus', 25),
    prize(103, 'ticket', 1),
    prize(104, 'cash', 10),
    prize(105, 'bonus', 10),
    prize(106, 'nothing', 0),
  ],
  wheel: [
    prize(201, 'cash', 25),
    prize(202, 'bonus', 50),
    prize(203, 'nothing', 0),
    prize(204, 'ticket', 1),
    prize(205, 'bonus', 20),
    prize(206, 'cash', 5),
  ],
};

export const isEmpty = ({ rewardType }: Prize) => rewardType === rewardTypes.nothing;

/** Cash and tickets are held back until the player has answered a question. */
export const needsAnswer = ({ rewardType }: Prize) =>
  rewardType === rewardTypes.cash || rewardType === rewardTypes.ticket;

export function payPrize(
  world: World,
  player: Account,
  reference: string,
  { rewardType, reward }: Prize,
) {
  const title = 'Surprise';
  if (rewardType === rewardTypes.cash) {
    payReward(world, player, reference, { title, cash: toPaise(reward) });
  } else if (rewardType === rewardTypes.bonus) {
    payReward(world, player, reference, { title, bonus: toPaise(reward) });
  } else if (rewardType === rewardTypes.ticket) {
    giveTicket(world, player, ticketFor.tournament, ticketFor.worth);
  }
}
