import type { Paise } from '@money';
import type { Card } from '@rummy';
import {
  type GamePushes,
  type PushName,
  REFUSAL_CODES,
  type TimerType,
} from '../../../gameplay-sdk/engine/connection/messages';
import type { Flavour } from '../../../scripts/options';
import { rulesOf, type Times } from './rules';
import { type Player, present, type Table } from './table';

/** What a table needs to know from outside to take its next step. */
export interface Surroundings {
  now: number;
  /** What a player can pay for this kind of game. */
  purseOf: (userId: number) => Paise;
  /** Why the player may not begin a game of this kind now; nothing when they may. */
  whyBarred: (userId: number) => string | undefined;
  /** Bonus that playing for money turns into cash, part by part. */
  bonusOf: (userId: number) => Paise;
  shuffle: (cards: readonly Card[], reason: 'toss' | 'deal' | 'reshuffle') => Card[];
  /** So many times longer than usual may players think. */
  leisure?: number;
  flavour?: Flavour;
}

/** News for one player, in the order in which it has to arrive. */
export type News = {
  [Name in PushName]: { to: number; name: Name; record: GamePushes[Name] };
}[PushName];

type PlayerPaymentKind = 'join' | 'rejoin' | 'rebuy' | 'payout' | 'refund' | 'bonus';

/** Money that moves between a player, the table and the house; a bonus moves within the player's purse. */
export type Payment =
  | { kind: PlayerPaymentKind; player: number; amount: Paise }
  | { kind: 'fee' | 'freeSeat' | 'freeSeatBack'; amount: Paise };

/** Players who go on at another table of the same game. */
export interface Onward {
  players: number[];
  /** Against each other, on a table of their own. */
  isRematch: boolean;
}

export interface Outcome<Reply> {
  table: Table;
  reply: Reply;
  news: News[];
  payments: Payment[];
  onward?: Onward;
}

export interface Step extends Surroundings {
  table: Table;
  news: News[];
  payments: Payment[];
  onward?: Onward;
}

/** A step that the rules or the moment do not allow; the table stays as it was. */
export class NotAllowed extends Error {
  readonly code: number;

  constructor(reason: keyof typeof REFUSAL_CODES, message: string) {
    super(message);
    this.code = REFUSAL_CODES[reason];
  }
}

export const offerEnded = () => new NotAllowed('offerNotOpen', 'This offer has ended');

/** Takes the step on a copy, so that a table is never seen half changed. */
export function take<Reply>(
  table: Table,
  surroundings: Surroundings,
  action: (step: Step) => Reply,
): Outcome<Reply> {
  const step: Step = { ...surroundings, table: structuredClone(table), news: [], payments: [] };
  const reply = action(step);
  return {
    table: step.table,
    reply,
    news: step.news,
    payments: step.payments.filter(({ amount }) => amount > 0),
    onward: step.onward,
  };
}

export function tell<Name extends PushName>(
  step: Step,
  to: readonly Player[],
  name: Name,
  record: GamePushes[Name] | ((player: Player) => GamePushes[Name]),
) {
  for (const player of to) {
    const content = typeof record === 'function' ? record(player) : record;
    step.news.push({ to: player.id, name, record: content } as News);
  }
}

export const others = (table: Table, player: Player): Player[] =>
  present(table).filter((other) => other !== player);

export function startTimer({ table, now }: Step, type: TimerType, ms: number) {
  table.timer = { type, ms, endsAt: now + ms };
}

/** The time in which a player has to do something. */
export function startThinking(step: Step, type: TimerType, time: Exclude<keyof Times, 'toss'>) {
  startTimer(step, type, rulesOf(step.table.variant).times[time] * (step.leisure ?? 1));
}
