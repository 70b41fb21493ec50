/*
 * Runs the claim of a daily reward from tap to result. A claim first passes the location gate,
 * then fetches the KYC state, sends the request, and asks the programme whether the reward now
 * counts as claimed. Only then do onClaimed and the second analytics event follow. Failures are
 * put to the player in `explain`, whose wording for missing KYC depends on where the hook is used.
 * The hook itself keeps nothing but a flag for the buttons.
 */
import { useState } from 'react';
import { DLC_TASK_STATUS, USER_TYPE_ERROR_FOR_DLC } from '@/constants/quests';
import { GET_DLC_TIME_DELAY } from '@/constants/timing';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { firstError } from '@/core/api/firstError';
import type { ApiError } from '@/core/api/types';
import { Logger } from '@/core/logger';
import { ToastMessage } from '@/core/toast';
import { quietly } from '@/foundation/http/followRequest';
import { getUserKYC } from '@/kyc/kycApi';
import { setVerifyKYCModalVisibility } from '@/kyc/promptActions';
import { useResourceController } from '@/locale';
import { LOCATION_OCCASIONS } from '@/location/occasions';
import { passLocationGate } from '@/location/passLocationGate';
import { claimReward } from '@/rewards/claimReward';
import { claimUserRewards } from '@/rewards/rewardsApi';
import { useAppDispatch } from '@/store';
import { sleep } from '@/utils/callbacks';
import { isKycVerified } from '@/utils/kycStatusHelpers';
import { tellReason } from '@/utils/tellReason';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { getUserDLCQuest } from '../dailyLoginCashApi';
import { findAction } from './programme';

const textKeys = { verifyKyc: 'DLC.text.VerifyKyc' } as const;

const { DlcClaimClicked, DlcRewardClaimed } = ANALYTIC_EVENTS.CleverTap;

/** A reward of a day: for coming, or for its task. */
export interface DailyReward {
  /** From 0. */
  day: number;
  /**
   * Has to equal the id in the programme strictly, type included, or the claim will not be found
   * there afterwards.
   */
  rewardId: string | number;
}

interface DlcClaimOptions {
  /**
   * Decides the place named in analytics, how missing KYC is explained, and whether the buttons
   * show a claim in progress.
   */
  isGametableQuest: boolean;
  /** Runs once the programme shows the reward as claimed. */
  onClaimed: (reward: DailyReward) => void;
}

/** Claims the rewards of the days, one at a time, wherever the player may have them. */
export function useDlcClaim({ isGametableQuest, onClaimed }: DlcClaimOptions) {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const [isClaiming, setIsClaiming] = useState(false);

  // The indent is the number of spaces before the second line. Day 0 at a table with indent 8
  // gives "GameTable", a line break, eight spaces, "Day1" and the reward id.
  const report = (event: string, indent: number, { day, rewardId }: DailyReward) => {
    const place = isGametableQuest ? 'GameTable' : 'EarnMoney';
    const action = `${place}\n${' '.repeat(indent)}Day${day + 1} ${rewardId}`;
    tellCleverTap(event, { action });
  };

  const explain = (errors: readonly ApiError[]) => {
    // The first error alone decides; anything but missing KYC goes to the general explanation.
    if (firstError(errors)?.code !== USER_TYPE_ERROR_FOR_DLC.KYC_REQUIRED) tellReason(errors);
    // The prompt belongs to the lobby.
    else if (isGametableQuest) ToastMessage({ message: texts.verifyKyc });
    else void dispatch(setVerifyKYCModalVisibility(true, texts.verifyKyc));
  };

  const claimHere = async (reward: DailyReward) => {
    const isPaid = await claimReward({
      request: async () => {
        // Fetched for each claim, because the request states whether the player is verified and an
        // earlier answer may be out of date. The click is reported after this, so the event marks
        // a claim about to be sent.
        const { data: kyc } = await dispatch(getUserKYC());
        report(DlcClaimClicked, 8, reward);
        return dispatch(claimUserRewards(reward.rewardId, isKycVerified(kyc)));
      },
      isDone: async () => {
        // The programme takes a moment to learn of a claim.
        await sleep(GET_DLC_TIME_DELAY);
        const { data } = await quietly(() => dispatch(getUserDLCQuest()));
        // An answer without a programme finds no action, and so counts as not yet claimed.
        const action = findAction(data[0]?.actionRewardsData, reward.rewardId);
        return action && action.status === DLC_TASK_STATUS.CLAIMED;
      },
      explain,
    });
    // Without confirmation neither the caller nor analytics hears of a claimed reward.
    if (!isPaid) return;
    Logger.write('User claimed reward successfully', 'DLC in Earn Money');
    onClaimed(reward);
    report(DlcRewardClaimed, 14, reward);
  };

  const claim = useOneAtATime(async (reward: DailyReward) => {
    // Elsewhere the loader covers the buttons.
    setIsClaiming(isGametableQuest);
    // The flag is cleared even when the gate or the claim throws; otherwise the buttons at a table
    // would stay in their claiming state.
    try {
      await passLocationGate(LOCATION_OCCASIONS.dailyLoginCash, () => claimHere(reward));
    } finally {
      setIsClaiming(false);
    }
  });
  return { isClaiming, claim };
}
