/*
 * Shows one invitation as a card with a details sheet behind it, and reports both opening and
 * closing along with the amount earned. stateOf boils the invitation down to a few flags, which
 * decide the date line, the labels and whether a reminder is offered. The reminder comes from
 * useReminder, whose picture has to be rendered here so that it can be captured. Card and sheet
 * share the same remind function and differ in the place they report.
 */
import { addRupees } from '@money';
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { INVALID_STATUS, REFERRAL_STATUS } from '@/constants/serverCodes';
import { tellCleverTap, tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { UserInfo } from '@/core/identity/UserInfo';
import { fillTokens, useResourceController } from '@/locale';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { isDateAfter } from '@/utils/time';
import { ExpiryLabel } from '../card/ExpiryLabel';
import { FriendRow } from '../card/FriendRow';
import { MilestoneStrip } from '../card/MilestoneStrip';
import { PillButton, ViewDetails } from '../card/Pill';
import { fullDate } from '../card/texts';
import { WonBanner } from '../card/WonBanner';
import { DetailsSheet } from '../details/DetailsSheet';
import { getTotalEarned, getTotalLimit } from '../referralProgressUtils';
import type { ReferralInvite } from '../referralRecords';
import { useReminder } from './useReminder';

const textKeys = {
  expired: 'Referral.Text.Expired',
  expiredOn: 'Referral.Text.ExpiredOn',
  missedRupee: 'Referral.Text.MissedRupee',
  missedReward: 'Referral.Text.MissedReward',
  invalidReward: 'Referral.Text.InvalidReward',
  joinedOn: 'Referral.Text.JoinedOn',
  remind: 'Referral.Text.Remind',
  viewDetails: 'Referral.Text.ViewDetails',
  inviteeDetails: 'Referral.MyInvites.InviteeDetails',
} as const;

const { completed, invalid } = REFERRAL_STATUS;

/**
 * The name must exist as a key in both event maps. CleverTap gets the amount alone, MixPanel the
 * user id as well.
 */
function report(
  name: 'referredUserCardClicked' | 'referredUserCardCloseClicked',
  totalEarned: number,
) {
  const userId = UserInfo.getInstance().getUserId();
  tellCleverTap(ANALYTIC_EVENTS.CleverTap[name], { totalEarned });
  tellMixPanel(ANALYTIC_EVENTS.MixPanel[name], { userId, totalEarned });
}

/** What became of an invitation: how long it runs, and whether it counts at all. */
function stateOf({ action, referralStatus: { status }, invalidReason }: ReferralInvite) {
  // The end of the last milestone stands for the whole invitation; an empty action gives an empty
  // string.
  const end = action.at(-1)?.endTime ?? '';
  // isMissed is wider than its name: it is true for each status other than invalid, and for
  // invalid too when the reason is missed. Only an invalid invitation with another reason, or with
  // none, makes it false. The card takes it up under the name counts.
  return {
    end,
    isMissed: status !== invalid || invalidReason === INVALID_STATUS.missed,
    isCompleted: status === completed,
    isOver: isDateAfter(undefined, end),
  };
}

/** One friend whom the player has invited. */
export const ReferralCard = memo(function ReferralCard({ invite }: { invite: ReferralInvite }) {
  const texts = useResourceController(textKeys);
  const { action, mobile, createdAt, referralStatus } = invite;
  const { end, isMissed: counts, isCompleted, isOver } = stateOf(invite);
  // An invitation without an end gets the same date line as one that doesn't count, and no label
  // beside it. The WonBanner depends on counts alone.
  const isShown = counts && end !== '';
  const earned = getTotalEarned(action);
  // What was within reach but not earned: with a limit of 100 and 40 earned, 100 and -40 are added
  // and 60 is missed.
  const missed = addRupees(getTotalLimit(action), -earned);
  const { next, remind, picture } = useReminder(invite);
  const [isOpen, setIsOpen] = useState(false);

  const dateLine = () => {
    if (!isShown) return texts.invalidReward;
    // Completed is tested together with the end, so a completed invitation keeps its joining date
    // even after the end has passed.
    if (isCompleted || !isOver) return `${texts.joinedOn} ${fullDate(createdAt)}`;
    // Past the end, 40 earned and 60 missed give the expiry date with the missed amount, while 0
    // earned gives the general text about the missed reward.
    return earned > 0 && missed > 0
      ? `${texts.expiredOn} ${fullDate(end)} • ${fillTokens(texts.missedRupee, { MISSED: missed })}`
      : `${texts.expired} • ${texts.missedReward}`;
  };
  const open = () => {
    setIsOpen(true);
    report('referredUserCardClicked', earned);
  };
  const close = () => {
    setIsOpen(false);
    report('referredUserCardCloseClicked', earned);
  };
  // An invalid invitation gets no reminder, even when its reason lets it count.
  const canRemind = !isCompleted && referralStatus.status !== invalid && !isOver;
  // The strip on the card needs a next milestone as well as canRemind. The sheet's button needs
  // canRemind alone, since remind can also share without a milestone.
  return (
    <View>
      {picture}
      <TouchableView accessibilityRole="button" onPress={open} style={styles.card}>
        {counts ? <WonBanner action={action} overallStatus={referralStatus.status} /> : null}
        <FriendRow mobile={mobile} line={dateLine()}>
          {isShown && isCompleted ? <ViewDetails text={texts.viewDetails} /> : null}
          {isShown && !isCompleted && !isOver ? <ExpiryLabel end={end} /> : null}
        </FriendRow>
        {next && canRemind ? (
          <MilestoneStrip milestone={next}>
            <PillButton title={texts.remind} hasReminderIcon onPress={() => remind('collapsed')} />
          </MilestoneStrip>
        ) : null}
      </TouchableView>
      <DetailsSheet
        isVisible={isOpen}
        item={{
          header: texts.inviteeDetails,
          mobile,
          registeredAt: createdAt,
          expiryDate: end,
          action,
        }}
        onClose={close}
        step={
          canRemind
            ? { title: texts.remind, onPress: () => remind('expanded'), isReminder: true }
            : undefined
        }
      />
    </View>
  );
});

const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderRadius: SIZES.s_12, backgroundColor: COLORS.white },
});
