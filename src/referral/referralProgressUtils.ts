import { REFERRAL_STATUS } from '@/constants/serverCodes';
import type { RewardAmount } from '@/quests/dailyLoginCashRecords';
import { isDateAfter } from '@/utils/time';
import type { ReferralInvite, ReferralMilestone } from './referralRecords';

type Milestones = readonly ReferralMilestone[] | null | undefined;
type Referrals = readonly ReferralInvite[] | null | undefined;

/** Without the breath that sums of fractions are off; what is less than a paisa stays in them. */
const sumOf = (amounts: readonly number[]): number =>
  Number(amounts.reduce((sum, amount) => sum + amount, 0).toFixed(6));

export const rupeesIn = (amount?: RewardAmount): number =>
  sumOf([Number(amount?.icAmount) || 0, Number(amount?.bonusAmount) || 0]);

/** The first milestone that is still to be reached, or -1. */
export function getMilestoneInProgressIndex(actions: Milestones, overallStatus: number): number {
  const { invalid, completed } = REFERRAL_STATUS;
  if (overallStatus === invalid || overallStatus === completed) return -1;
  return actions?.findIndex(({ status }) => status === REFERRAL_STATUS.pending) ?? -1;
}

export const getTotalEarned = (actions: Milestones): number =>
  sumOf((actions ?? []).map((action) => rupeesIn(action?.releasedAmount)));

export const getTotalLimit = (actions: Milestones): number =>
  sumOf((actions ?? []).map((action) => rupeesIn(action?.amount)));

export const getTotalRewards = (referrals: Referrals): number =>
  sumOf((referrals ?? []).map(({ action }) => getTotalEarned(action)));

/** Who lets the first milestone's time run out earns nothing more from the later ones. */
export const isReferralInvalid = (actions: Milestones, overallStatus: number): boolean =>
  overallStatus === REFERRAL_STATUS.invalid || isDateAfter(undefined, actions?.[0]?.endTime);

export const getValidReferrals = (referrals: Referrals): ReferralInvite[] =>
  (referrals ?? []).filter(
    ({ action, referralStatus: { status } }) =>
      status !== REFERRAL_STATUS.completed && !isReferralInvalid(action, status),
  );
