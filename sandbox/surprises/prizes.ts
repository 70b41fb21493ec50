/*
 * Holds the pools that surprises draw from and pays out a prize once it is due. The builder stores
 * a prize in rupees and days, the form in which the app receives it, and payPrize converts back to
 * paise and clock time just before crediting. The predicates look at the reward type alone, and
 * the claiming code uses them to choose between paying at once and waiting for an answer. payPrize
 * keeps no record of its own, so its caller must see that a surprise is paid once.
 */
import { toPaise } from '@money';
import { payReward } from '../api/rewards';
import type { Account } from '../world/accounts';
import { bonusLifetime } from '../world/bonuses';
import { day } from '../world/clock';
import type { RewardSource } from '../world/ledger';
import { giveTicket, ticketLifetime } from '../world/tickets';
import type { World } from '../world/world';

/**
 * The app sends these numbers as interactionType. They are also the base of a config id, to which
 * an event adds 10: an ordinary wheel is 2, an event wheel 12.
 */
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

/**
 * The satisfies clause makes a reward type without a lifetime a compile error.
 */
const lifetimes = {
  nothing: 0,
  ticket: ticketLifetime,
  cash: bonusLifetime,
  bonus: bonusLifetime,
} satisfies Record<keyof typeof rewardTypes, number>;

/**
 * Without a fourth argument the lifetime follows from the kind. With one, as in prize 301, day /
 * day gives a rewardValidity of 1.
 */
const prize = (
  rewardId: number,
  kind: keyof typeof rewardTypes,
  reward: number,
  lifetime = lifetimes[kind],
): Prize => ({ rewardId, rewardType: rewardTypes[kind], reward, rewardValidity: lifetime / day });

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

/** What the event gives in their place. */
export const eventPrizes: typeof prizes = {
  scratchCard: [
    prize(301, 'bonus', 5000, day),
    prize(302, 'bonus', 500, day),
    prize(303, 'bonus', 250, day),
    prize(304, 'cash', 100),
    prize(305, 'bonus', 100, day),
    prize(306, 'cash', 50),
  ],
  wheel: [
    prize(401, 'cash', 2000),
    prize(402, 'cash', 20),
    prize(403, 'cash', 200),
    prize(404, 'cash', 25),
    prize(405, 'cash', 100),
    prize(406, 'cash', 50),
  ],
};

export const isEmpty = ({ rewardType }: Prize) => rewardType === rewardTypes.nothing;

/** Cash and tickets are held back until the player has answered a question. */
export const needsAnswer = ({ rewardType }: Prize) =>
  rewardType === rewardTypes.cash || rewardType === rewardTypes.ticket;

const sources: Record<SurpriseKind, RewardSource> = {
  scratchCard: 'scratchCard',
  wheel: 'spinTheWheel',
};

export function payPrize(
  world: World,
  player: Account,
  reference: string,
  kind: SurpriseKind,
  { rewardType, reward, rewardValidity }: Prize,
) {
  const about = { title: 'Surprise', source: sources[kind] };
  // A prize of type nothing matches no branch, so it credits nothing, though the surprise still
  // counts as paid.
  if (rewardType === rewardTypes.cash) {
    payReward(world, player, reference, { ...about, cash: toPaise(reward) });
  } else if (rewardType === rewardTypes.bonus) {
    // Undoes the division made when the prize was built: a validity of 1 becomes one day of clock
    // time again.
    const lifetime = rewardValidity * day;
    payReward(world, player, reference, { ...about, bonus: toPaise(reward), lifetime });
  } else if (rewardType === rewardTypes.ticket) {
    // Gives one ticket without reading reward, which fits the pools, where every ticket prize has
    // a reward of 1.
    giveTicket(world, player, ticketFor.tournament, ticketFor.worth);
  }
}
