import type { TimerType } from '../../protocol/enums';

export interface OfTable {
  tableId: number;
}

/** A hand as groups of card codes ("1s" to "13c", "j" for a printed joker), left to right. */
export type CardGroups = string[][];

export interface TypedRecord<Type extends string> extends OfTable {
  type: Type;
}

export interface TableTimer {
  /** What is left, in milliseconds. */
  baseTime: number;
  /** What there was at the start. */
  fullTime?: number;
  /** Empty when nothing is being waited for. */
  timerType: TimerType | '';
}

export interface OutcomeRecord<Type extends string> extends TypedRecord<Type> {
  success: boolean;
  message: string;
}
