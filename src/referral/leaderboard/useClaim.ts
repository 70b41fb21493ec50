import { useState } from 'react';
import { REFERRAL_LEADERBOARD_STATES } from '@/constants/serverCodes';
import { TOAST_DURATIONS } from '@/constants/timing';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS, ANALYTIC_EVENTS_ACTIONS } from '@/core/analytics/events';
import { isSuccess } from '@/core/api/firstError';
import { tellFailure } from '@/core/toast';
import ResourceController from '@/locale';
import { useAppDispatch } from '@/store';
import { underLoader } from '@/utils/underLoader';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { claimLeaderBoardRewards } from '../referralApi';
import type { ReferralLeaderBoardProgress } from '../referralRecords';

const { FINISHED_NOT_CLAIMED, FINISHED_CLAIM } = REFERRAL_LEADERBOARD_STATES;

export const showFailure = (failure: unknown): void =>
  tellFailure(failure, ResourceController.get('Global.Text.GenericError'), TOAST_DURATIONS.LONG);

/** Pays out the player's prize. What is claimed stays so, whatever an older record says. */
export function useClaim({ lbid, status }: ReferralLeaderBoardProgress) {
  const dispatch = useAppDispatch();
  const [claimed, setClaimed] = useState<number>();
  const claim = useOneAtATime(async () => {
    const reply = await underLoader(() => dispatch(claimLeaderBoardRewards(lbid)));
    const isPaid = isSuccess(reply) && !!reply.data;
    if (isPaid) setClaimed(lbid);
    else showFailure(reply);
    const { success, failed } = ANALYTIC_EVENTS_ACTIONS.CleverTap;
    tellCleverTap(ANALYTIC_EVENTS.CleverTap.claimReferralLeaderboard, {
      action: isPaid ? success : failed,
    });
  });
  const isClaimed = claimed === lbid && status === FINISHED_NOT_CLAIMED;
  return { status: isClaimed ? FINISHED_CLAIM : status, claim };
}
