import { useState } from 'react';
import { USER_TYPE_ERROR_FOR_DLC } from '@/constants/quests';
import { GET_DLC_TIME_DELAY } from '@/constants/timing';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { firstError } from '@/core/api/firstError';
import { getUserAnalyticsData, getUserSummary } from '@/core/api/userApi';
import { Logger } from '@/core/logger';
import { ToastMessage, tellFailure } from '@/core/toast';
import { getUserKYC } from '@/kyc/kycApi';
import { setVerifyKYCModalVisibility } from '@/kyc/promptActions';
import { useResourceController } from '@/locale';
import { LOCATION_OCCASIONS } from '@/location/occasions';
import { passLocationGate } from '@/location/passLocationGate';
import { claimUserRewards } from '@/rewards/rewardsApi';
import { useAppDispatch } from '@/store';
import { noop, sleep } from '@/utils/callbacks';
import { isKycVerified } from '@/utils/kycStatusHelpers';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { getUserDLCQuest } from '../dailyLoginCashApi';

const textKeys = {
  failure: 'Global.Text.GenericError',
  verifyKyc: 'DLC.text.VerifyKyc',
} as const;

const { DlcClaimClicked, DlcRewardClaimed } = ANALYTIC_EVENTS.CleverTap;

interface DlcClaimOptions {
  /** From 0. */
  dayIndex: number;
  isGametableQuest: boolean;
  /** Runs once the programme shows the reward as claimed. */
  onClaimed: () => void;
}

/** Claims the rewards of a day, one at a time, wherever the player may have them. */
export function useDlcClaim({ dayIndex, isGametableQuest, onClaimed }: DlcClaimOptions) {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const [isClaiming, setIsClaiming] = useState(false);

  const report = (event: string, indent: number, rewardId: string | number) => {
    const place = isGametableQuest ? 'GameTable' : 'EarnMoney';
    const action = `${place}\n${' '.repeat(indent)}Day${dayIndex + 1} ${rewardId}`;
    tellCleverTap(event, { action });
  };

  const explainRefusal = (failure: unknown) => {
    if (firstError(failure)?.code !== USER_TYPE_ERROR_FOR_DLC.KYC_REQUIRED) {
      tellFailure(failure, texts.failure);
    } else if (isGametableQuest) {
      // The prompt belongs to the lobby.
      ToastMessage({ message: texts.verifyKyc });
    } else {
      void dispatch(setVerifyKYCModalVisibility(true, texts.verifyKyc));
    }
  };

  const claimDlcReward = async (rewardId: string | number) => {
    try {
      const { data: kyc } = await dispatch(getUserKYC());
      report(DlcClaimClicked, 8, rewardId);
      await dispatch(claimUserRewards(rewardId, isKycVerified(kyc)));
    } catch (failure) {
      Logger.write('A daily reward was not claimed', rewardId, failure);
      explainRefusal(failure);
      // The answer may have been lost, not the claim.
      dispatch(getUserDLCQuest()).catch(noop);
      void dispatch(getUserSummary());
      return;
    }
    Logger.write('User claimed reward successfully', 'DLC in Earn Money');
    // The programme takes a moment to learn of it.
    await sleep(GET_DLC_TIME_DELAY);
    try {
      await dispatch(getUserDLCQuest());
    } catch (failure) {
      tellFailure(failure, texts.failure);
      return;
    }
    onClaimed();
    void dispatch(getUserSummary());
    dispatch(getUserAnalyticsData()).catch(noop);
    report(DlcRewardClaimed, 14, rewardId);
  };

  const startDlcClaim = useOneAtATime(async (rewardId: string | number) => {
    // Elsewhere the loader covers the buttons.
    setIsClaiming(isGametableQuest);
    try {
      await passLocationGate(LOCATION_OCCASIONS.dailyLoginCash, () => claimDlcReward(rewardId));
    } finally {
      setIsClaiming(false);
    }
  });
  return { isClaiming, startDlcClaim };
}
