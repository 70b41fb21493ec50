/*
 * Shapes of the offers to buy back in, to play again and to share the prize. The first two run
 * against a `baseTime` with a fixed `timerType`; the split record carries neither.
 */
import type { RejoinStatus, RematchStatus, SplitStatus } from '../../protocol/enums';
import type { OfTable, TypedRecord } from './common';

export interface RejoinOfferRecord extends OfTable {
  rejoinStatus: RejoinStatus;
  timerType: 'REJOIN';
  baseTime: number;
  joiningFee: number;
  accountBalance: number;
  /** The player comes back with one point more. */
  maxScore: number;
  message: string;
}

export interface RematchOfferRecord extends OfTable {
  rematchStatus: RematchStatus;
  timerType: 'REMATCH';
  baseTime: number;
  message: string;
  winAmount: number;
  serviceFee: string;
  tds: number;
}

/**
 * Used for both the `updateSplitWindow` push and the reply to `split`.
 */
export interface SplitRecord extends TypedRecord<'split_response'> {
  success: boolean;
  splitRejected: boolean;
  splitRejectedMessage: string;
  splitData: SplitShare[];
}

export interface SplitShare {
  userId: number;
  displayName: string;
  totalScore: number;
  noOfDropsLeft: number;
  amount: number;
  splitStatus: SplitStatus;
}
