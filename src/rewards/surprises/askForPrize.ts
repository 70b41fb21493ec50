import {
  ScratchRewardTypes,
  SURPRISE_REWARD_TYPE,
  VARIABLE_REWARD_STATUS,
} from '@/constants/rewards';
import { TOAST_DURATIONS } from '@/constants/timing';
import { getUserSummary } from '@/core/api/userApi';
import { Logger } from '@/core/logger';
import { lookUp } from '@/foundation/lookUp';
import { store } from '@/store';
import { noop } from '@/utils/callbacks';
import { tellReason } from '@/utils/tellReason';
import { getUserBonus, getUserTickets } from '../rewardsApi';
import type { VariableRewardClaim } from '../variableRewardsRecords';
import { reportFailure, reportSurprise } from './surpriseReports';

/** Under which the events of a surprise are known. */
export type SurpriseKind = 'ScratchCard' | 'SpinTheWheel';

export interface PrizeQuestion {
  /** Whether the prize is asked for, or paid or given up after the quiz. */
  request: 'claim' | 'disburse';
  ask: () => Promise<{ data: { variableReward?: VariableRewardClaim } }>;
  /** Throws when the claim cannot be shown. */
  check?: (claim: VariableRewardClaim) => void;
}

const steps = {
  claim: { logged: 'makeClaimRewardCall: claim', source: 'CLAIM' },
  disburse: { logged: 'makeDisburseRewardCall: disburse', source: 'DISBURSE' },
} as const;

/** What the server says about a prize. Of a failure the player is told; then there is nothing. */
export async function askForPrize(
  kind: SurpriseKind,
  { request, ask, check = noop }: PrizeQuestion,
): Promise<VariableRewardClaim | undefined> {
  const { logged, source } = steps[request];
  try {
    const reply = await ask();
    Logger.write(`${logged}${kind} response`, reply);
    const claim = reply.data.variableReward;
    if (!claim) throw new Error('The reply holds no claim');
    check(claim);
    return claim;
  } catch (failure) {
    Logger.write(`${logged}${kind} error response`, failure);
    tellReason(failure, TOAST_DURATIONS.LONG);
    reportFailure(`${kind}Error`, source);
    return undefined;
  }
}

const { BONUS, EXTRA_CASH, TICKET, NO_REWARD } = SURPRISE_REWARD_TYPE;
const payments = {
  [BONUS]: { refresh: () => store.dispatch(getUserBonus()), name: ScratchRewardTypes.BONUS },
  [EXTRA_CASH]: { refresh: () => store.dispatch(getUserSummary()), name: ScratchRewardTypes.IC },
  [TICKET]: { refresh: () => store.dispatch(getUserTickets()), name: ScratchRewardTypes.TICKET },
} as const;

const { RELEASED, EXPIRED, FAILED } = VARIABLE_REWARD_STATUS;

/** Fetches what a paid prize has changed, and reports it. */
export function notePayment(
  kind: SurpriseKind,
  { rewardState, allocatedReward }: VariableRewardClaim,
) {
  if (rewardState !== RELEASED) return;
  const payment = lookUp(payments, allocatedReward?.rewardType ?? NO_REWARD);
  if (!payment) return reportSurprise(`${kind}NoReward`);
  payment.refresh().catch(noop);
  reportSurprise(`${kind}Reward`, { rewardType: payment.name });
}

export const isLost = ({ rewardState }: VariableRewardClaim): boolean =>
  rewardState === EXPIRED || rewardState === FAILED;
