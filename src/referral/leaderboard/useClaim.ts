/*
 * Pays out a leaderboard prize and gives the card the status to show. The claim runs under the
 * loader through claimReward, which gets the request and a way to ask the server whether the prize
 * is already paid. Success is remembered in local state and laid over the record's status; either
 * outcome goes to analytics.
 */
import { useState } from 'react';
import { REFERRAL_LEADERBOARD_STATES } from '@/constants/serverCodes';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS, ANALYTIC_EVENTS_ACTIONS } from '@/core/analytics/events';
import { getAppHighlightFlags } from '@/core/api/appConfigApi';
import { isSuccess } from '@/core/api/firstError';
import { quietly } from '@/foundation/http/followRequest';
import { claimReward } from '@/rewards/claimReward';
import { useAppDispatch } from '@/store';
import { noop } from '@/utils/callbacks';
import { underLoader } from '@/utils/underLoader';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { claimLeaderBoardRewards, getReferralLeaderBoard } from '../referralApi';
import type { ReferralLeaderBoardProgress } from '../referralRecords';

const { FINISHED_NOT_CLAIMED, FINISHED_CLAIM } = REFERRAL_LEADERBOARD_STATES;

/** Pays out the player's prize. What is claimed stays so, whatever an older record says. */
export function useClaim({ lbid, status }: ReferralLeaderBoardProgress) {
  const dispatch = useAppDispatch();
  // Holds the lbid rather than a flag, so a later leaderboard does not pass for claimed.
  const [claimed, setClaimed] = useState<number>();
  const claim = useOneAtATime(async () => {
    const isPaid = await underLoader(() =>
      claimReward({
        request: async () => {
          // A success without data leaves the payout open, so it becomes an error instead of being
          // returned.
          const reply = await dispatch(claimLeaderBoardRewards(lbid));
          if (isSuccess(reply) && !reply.data) throw new Error('The reply does not tell');
          return reply;
        },
        isDone: async () => {
          const reply = await dispatch(getReferralLeaderBoard());
          const record = isSuccess(reply) ? reply.data.referralLeaderBoardProgressData : undefined;
          // True or false only for this very leaderboard; undefined means that the fetch failed or
          // brought another record, so nothing is known.
          return record?.lbid === lbid ? record.status === FINISHED_CLAIM : undefined;
        },
      }),
    );
    // The flags are fetched without waiting, and their failure leaves the claim a success.
    if (isPaid) {
      setClaimed(lbid);
      // The red dot goes with the prize.
      quietly(() => dispatch(getAppHighlightFlags())).catch(noop);
    }
    const { success, failed } = ANALYTIC_EVENTS_ACTIONS.CleverTap;
    tellCleverTap(ANALYTIC_EVENTS.CleverTap.claimReferralLeaderboard, {
      action: isPaid ? success : failed,
    });
  });
  // Once the record has moved on from FINISHED_NOT_CLAIMED, its own status counts again.
  const isClaimed = claimed === lbid && status === FINISHED_NOT_CLAIMED;
  return { status: isClaimed ? FINISHED_CLAIM : status, claim };
}
