/*
 * Shows one recently joined friend as a row that opens a details sheet. A tap reports the event,
 * opens the sheet and switches the referral tab in the store. The referral's status and the end of
 * its last milestone decide whether the sheet offers a reminder. That reminder reports itself and
 * shares the nudge text, without the picture that useReminder can add.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { REFERRAL_TAB_INDEXES } from '@/constants/lobby';
import { REFERRAL_STATUS } from '@/constants/serverCodes';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS, ANALYTIC_EVENTS_ACTIONS } from '@/core/analytics/events';
import { UserInfo } from '@/core/identity/UserInfo';
import { setCurrentReferralTab } from '@/lobby/lobbyActions';
import { useResourceController } from '@/locale';
import { useAppDispatch } from '@/store';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { isDateAfter } from '@/utils/time';
import { FriendRow } from '../card/FriendRow';
import { fullDate } from '../card/texts';
import { DetailsSheet } from '../details/DetailsSheet';
import { reportReminder } from '../invites/useReminder';
import type { ReferralInvite } from '../referralRecords';
import { shareReferralViaOtherOptions } from '../referralSharing';

const textKeys = {
  joinedOn: 'Referral.Text.JoinedOn',
  remind: 'Referral.Text.Remind',
  inviteeDetails: 'Referral.MyInvites.InviteeDetails',
  progressDetails: 'Referral.Progress.MyProgressDetails',
} as const;

interface RecentlyJoinedFriendsCardProps {
  invite: ReferralInvite;
  /**
   * A row of several cards uses this to set a minimum width; a card on its own goes without.
   */
  containerStyle?: StyleProp<ViewStyle>;
}

export function RecentlyJoinedFriendsCard({
  invite: { mobile, createdAt, action, referralStatus, nudgeText = '' },
  containerStyle,
}: RecentlyJoinedFriendsCardProps) {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const [isOpen, setIsOpen] = useState(false);
  const open = () => {
    tellCleverTap(ANALYTIC_EVENTS.CleverTap.referralTab, {
      action: ANALYTIC_EVENTS_ACTIONS.CleverTap.userRecentCardClicked,
      variant: 'new',
      userId: UserInfo.getInstance().getUserId(),
      mobile,
    });
    setIsOpen(true);
    // The player finds all invitations behind the sheet.
    void dispatch(setCurrentReferralTab(REFERRAL_TAB_INDEXES.myInvites));
  };
  // The button sits in the open sheet, hence the place reported is expanded. An invite without a
  // nudge text shares an empty string.
  const remind = () => {
    reportReminder(mobile, 'expanded');
    shareReferralViaOtherOptions(nudgeText);
  };
  const { completed, invalid } = REFERRAL_STATUS;
  // The end of the last milestone stands for the whole referral, so the order of action matters.
  // Without milestones it is an empty string.
  const expiryDate = action?.at(-1)?.endTime ?? '';
  // About the referral, whereas isOpen is about the sheet. All three conditions must hold, so a
  // completed referral gets no reminder even if its end still lies ahead.
  const isOpenStill =
    referralStatus.status !== completed &&
    referralStatus.status !== invalid &&
    !isDateAfter(undefined, expiryDate);
  // Without a mobile the sheet's header speaks of progress instead of an invitee, and
  // InviteDetailsModal leaves out the fact with the number.
  return (
    <View style={containerStyle}>
      <TouchableView accessibilityRole="button" onPress={open} style={styles.card}>
        <FriendRow mobile={mobile} line={`${texts.joinedOn} ${fullDate(createdAt)}`}>
          <SvgIcons.ForwardGrey style={styles.arrow} />
        </FriendRow>
      </TouchableView>
      <DetailsSheet
        isVisible={isOpen}
        item={{
          header: mobile ? texts.inviteeDetails : texts.progressDetails,
          mobile,
          registeredAt: createdAt,
          expiryDate,
          action: action ?? [],
        }}
        onClose={() => setIsOpen(false)}
        step={isOpenStill ? { title: texts.remind, onPress: remind, isReminder: true } : undefined}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: SIZES.s_12, backgroundColor: COLORS.white },
  arrow: { width: SIZES.s_16, height: SIZES.s_16 },
});
