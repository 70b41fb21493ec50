/*
 * Shows the invite icon as a button in place of a player, and on a press opens the invite dialog
 * of the table on screen. The press goes through one helper that records the click and then sets
 * the dialog's visibility in the store; nothing is drawn here in answer.
 */
import { Image, StyleSheet } from 'react-native';
import { TouchableView } from '@/foundation/ui/TouchableView';
import { sdkAnalyticsEvents } from '../../foundation/analytics/names';
import { recordEvent } from '../../foundation/analytics/recordEvent';
import { GamePlayImages } from '../../foundation/assets';
import { PLAYER_COMPONENT_SIZE as S } from '../../foundation/constants/layout';
import { useCurrentTableId } from '../../store/hooks';
import { setPrivateTableInviteModal } from '../../store/uiGamePlayActions';

/**
 * The table id goes with the request, so the dialog is opened for the table whose seat was
 * pressed.
 */
function inviteFriends(tableId: number) {
  recordEvent(sdkAnalyticsEvents.InviteFriendsPrivateTable, { click: 'Icon' });
  setPrivateTableInviteModal(tableId, true);
}

/** A seat at a private table that still waits for a friend. */
export function FreeSeat() {
  const tableId = useCurrentTableId();
  return (
    <TouchableView
      accessibilityRole="button"
      accessibilityLabel="Invite"
      onPress={() => inviteFriends(tableId)}
    >
      <Image source={GamePlayImages.InviteIcon} style={styles.icon} />
    </TouchableView>
  );
}

/**
 * A radius of half the side makes the square icon a circle.
 */
const styles = StyleSheet.create({
  icon: { width: S, height: S, borderRadius: S / 2 },
});
