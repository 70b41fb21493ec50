import {
  ScratchRewardTypes,
  SURPRISE_REWARD_TYPE,
  VARIABLE_REWARD_STATUS,
} from '@/constants/rewards';
import type { ApiResponse } from '@/core/api/types';
import { Logger } from '@/core/logger';
import { quietly } from '@/foundation/http/followRequest';
import { type Recorded, settle } from '@/foundation/http/settle';
import { lookUp } from '@/foundation/lookUp';
import { store } from '@/store';
import { noop } from '@/utils/callbacks';
import { tellReason, tellUnsettled } from '@/utils/tellReason';
import { refreshBalances } from '../claimReward';
import { getUserBonus, getUserTickets } from '../rewardsApi';
import { refreshScratchCards, refreshSpins } from '../variableRewardsApi';
import type { VariableRewardClaim } from '../variableRewardsRecords';
import { reportFailure, reportSurprise } from './surpriseReports';

/** Under which the events of a surprise are known. */
export type SurpriseKind = 'ScratchCard' | 'SpinTheWheel';

export const refreshLists: Record<SurpriseKind, () => void> = {
  ScratchCard: refreshScratchCards,
  SpinTheWheel: refreshSpins,
};

type Reply = ApiResponse<{ variableReward?: VariableRewardClaim }>;

export interface PrizeQuestion {
  /** Whether the prize is asked for, or paid or given up after the quiz. */
  request: 'claim' | 'disburse';
  ask: () => Promise<Reply>;
  /** Claims once more, which changes nothing and tells how the prize stands. */
  recall: () => Promise<Reply>;
  /** Throws when the claim cannot be shown. */
  check?: (claim: VariableRewardClaim) => void;
  /** For who wants nothing any more. */
  isSilent?: boolean;
}

const { ALLOCATED, RELEASED, EXPIRED, FAILED } = VARIABLE_REWARD_STATUS;

const steps = {
  claim: {
    logged: 'makeClaimRewardCall: claim',
    source: 'CLAIM',
    isDone: () => true,
  },
  disburse: {
    logged: 'makeDisburseRewardCall: disburse',
    source: 'DISBURSE',
    isDone: ({ rewardState }: VariableRewardClaim) => rewardState !== ALLOCATED,
  },
} as const;

interface Answered {
  claim?: VariableRewardClaim;
  /** Asking again brings the same answer. */
  isRefused?: boolean;
}

/** What the server says about a prize. If it says nothing, or no, the player has been told. */
export async function askForPrize(
  kind: SurpriseKind,
  { request, ask, recall, check = noop, isSilent }: PrizeQuestion,
): Promise<Answered> {
  const { logged, source, isDone } = steps[request];
  let claim: VariableRewardClaim | undefined;
  const read = async (question: () => Promise<Reply>) => {
    const reply = await question();
    Logger.write(`${logged}${kind} response`, reply);
    claim = reply.data.variableReward;
    if (!claim) throw new Error('The reply holds no claim');
    return claim;
  };
  const lookAgain = async (): Promise<Recorded> => {
    try {
      return isDone(await read(recall));
    } catch (failure) {
      if (Array.isArray(failure)) return failure;
      throw failure;
    }
  };
  const outcome = await quietly(() =>
    settle(
      read(ask).then((data) => ({ data })),
      lookAgain,
    ),
  );
  try {
    if (claim && outcome.is === 'done') {
      check(claim);
      return { claim };
    }
    if (outcome.is !== 'done' && !isSilent) tellUnsettled(outcome);
  } catch (failure) {
    tellReason(failure);
  }
  Logger.write(`${logged}${kind} error response`, outcome);
  reportFailure(`${kind}Error`, source);
  return { isRefused: outcome.is === 'refused' };
}

const { BONUS, EXTRA_CASH, TICKET, NO_REWARD } = SURPRISE_REWARD_TYPE;
const payments = {
  [BONUS]: { refresh: () => store.dispatch(getUserBonus()), name: ScratchRewardTypes.BONUS },
  [EXTRA_CASH]: { refresh: async () => {}, name: ScratchRewardTypes.IC },
  [TICKET]: { refresh: () => store.dispatch(getUserTickets()), name: ScratchRewardTypes.TICKET },
} as const;

/** Fetches what a paid prize has changed, and reports it. */
export function notePayment(
  kind: SurpriseKind,
  { rewardState, allocatedReward }: VariableRewardClaim,
) {
  if (rewardState !== RELEASED) return;
  const payment = lookUp(payments, allocatedReward?.rewardType ?? NO_REWARD);
  if (!payment) return reportSurprise(`${kind}NoReward`);
  void refreshBalances();
  payment.refresh().catch(noop);
  reportSurprise(`${kind}Reward`, { rewardType: payment.name });
}

export const isLost = ({ rewardState }: VariableRewardClaim): boolean =>
  rewardState === EXPIRED || rewardState === FAILED;
