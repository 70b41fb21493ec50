/*
 * Reports a reminder and sends it: through WhatsApp if there is a milestone in progress, otherwise
 * through the general sharing options. useReminder finds that milestone and hands back its picture
 * together with the action, because the caller has to render the picture before it can be
 * captured. reportReminder stands apart from the hook, so RecentlyJoinedFriendsCard can report a
 * reminder that it shares itself.
 */
import { REFERRAL_STATUS } from '@/constants/serverCodes';
import { tellCleverTap, tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { UserInfo } from '@/core/identity/UserInfo';
import { Logger } from '@/core/logger';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { getMilestoneInProgressIndex, rupeesIn } from '../referralProgressUtils';
import type { ReferralInvite } from '../referralRecords';
import { shareReferralViaOtherOptions } from '../referralSharing';
import { openWhatsApp } from '../shareTargets';
import { useReminderPicture } from './ReminderPicture';

/** Where the player stood when they sent the reminder. */
type Place = 'expanded' | 'collapsed';

export function reportReminder(mobile: string, state: Place): void {
  tellCleverTap(ANALYTIC_EVENTS.CleverTap.referralReminder, {
    state,
    userId: UserInfo.getInstance().getUserId(),
    mobile,
    variant: 'new',
  });
}

/**
 * The number is a position in action, so the first milestone is reported as 0.
 */
function reportMilestone(milestone: number): void {
  tellCleverTap(ANALYTIC_EVENTS.CleverTap.remindClicked, { milestone });
  tellMixPanel(ANALYTIC_EVENTS.MixPanel.remindClicked, {
    milestone,
    userId: UserInfo.getInstance().getUserId(),
  });
}

/** Lets the player remind a friend of the milestone that comes next. */
export function useReminder({ action, mobile, nudgeText = '' }: ReferralInvite) {
  const index = getMilestoneInProgressIndex(action, REFERRAL_STATUS.pending);
  // An index outside the list gives undefined, which leaves next undefined and sends remind down
  // the general path.
  const current = action[index];
  const next = current?.milestone;
  const { picture, capture } = useReminderPicture(rupeesIn(current?.referredUserRewardLimit));
  const remind = useOneAtATime(async (place: Place) => {
    reportReminder(mobile, place);
    reportMilestone(index);
    // Both reports have gone out by now, so they are made whichever way the reminder is sent, and
    // even if sending fails.
    if (!next) {
      shareReferralViaOtherOptions(nudgeText);
      return;
    }
    try {
      // The capture finishes before WhatsApp is opened. If either fails, the error is logged and
      // goes no further.
      await openWhatsApp(nudgeText, await capture());
    } catch (error) {
      Logger.write('Reminding a friend failed', error);
    }
  });
  // A caller must render the picture while next is set, since capture draws from that view.
  return { next, remind, picture: next ? picture : null };
}
