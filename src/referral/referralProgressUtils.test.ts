/*
 * Checks how milestones and invites are counted and summed. Two builders supply a pending
 * milestone and a bare invite, so each case spells out only what matters to it.
 */
import {
  getMilestoneInProgressIndex,
  getTotalEarned,
  getTotalRewards,
  getValidReferrals,
} from './referralProgressUtils';
import type { ReferralInvite, ReferralMilestone } from './referralRecords';

const day = 86_400_000;
/**
 * Negative days give a time in the past.
 */
const inDays = (days: number) => new Date(Date.now() + days * day).toISOString();

const milestone = (changes: Partial<ReferralMilestone>): ReferralMilestone => ({
  status: 1,
  endTime: inDays(7),
  amount: {},
  milestone: { text: '', subText: '', status: 1 },
  ...changes,
});
const invite = (id: string, status: number, action: ReferralMilestone[]): ReferralInvite => ({
  id,
  mobile: '',
  createdAt: '',
  referralStatus: { status },
  action,
});

// In the last two cases a pending milestone exists, but the overall status 2 or 3 rules it out
// before the search.
it.each([
  ['the first that is pending', [2, 1, 1], 1, 1],
  ['none when all are reached', [2, 2], 1, -1],
  ['none of a completed referral', [1], 2, -1],
  ['none of an invalid referral', [1], 3, -1],
])('milestone in progress: %s', (_why, statuses, overall, index) => {
  const actions = statuses.map((status) => milestone({ status }));
  expect(getMilestoneInProgressIndex(actions, overall)).toBe(index);
});

// Plain addition makes 0.7 + 0.1 into 0.7999999999999999; 999.999 shows that the total is not
// rounded to two decimals.
it.each([
  [[0.7, 0.1], 0.8],
  [[999.999], 999.999],
  [[50, 25, 0], 75],
])('adds up %j without an error', (amounts, total) => {
  const actions = amounts.map((icAmount) => milestone({ releasedAmount: { icAmount } }));
  expect(getTotalEarned([...actions, milestone({})])).toBe(total);
  // Status 3 does not matter here: what an invalid referral has earned still counts.
  expect(getTotalRewards([invite('a', 3, actions), invite('b', 1, [])])).toBe(total);
});

it('a referral counts until it is completed, invalid or late for its first milestone', () => {
  // Only the first milestone's end decides, so the second one with seven days left does not save
  // it.
  const late = [milestone({ endTime: inDays(-1) }), milestone({})];
  const referrals = [
    invite('completed', 2, [milestone({})]),
    invite('invalid', 3, [milestone({})]),
    invite('late', 1, late),
    invite('open', 1, [milestone({})]),
    invite('without an end', 4, []),
  ];
  expect(getValidReferrals(referrals).map(({ id }) => id)).toEqual(['open', 'without an end']);
  expect(getValidReferrals(undefined)).toEqual([]);
});
