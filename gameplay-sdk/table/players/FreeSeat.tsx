import { Image, Pressable, StyleSheet } from 'react-native';
import { sdkAnalyticsEvents } from '../../foundation/analytics/names';
import { recordEvent } from '../../foundation/analytics/recordEvent';
import { GamePlayImages } from '../../foundation/assets';
import { PLAYER_COMPONENT_SIZE as S } from '../../foundation/constants/layout';
import { useCurrentTableId } from '../../store/hooks';
import { setPrivateTableInviteModal } from '../../store/uiGamePlayActions';

function inviteFriends(tableId: number) {
  recordEvent(sdkAnalyticsEvents.InviteFriendsPrivateTable, { click: 'Icon' });
  setPrivateTableInviteModal(tableId, true);
}

/** A seat at a private table that still waits for a friend. */
export function FreeSeat() {
  const tableId = useCurrentTableId();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Invite"
      onPress={() => inviteFriends(tableId)}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <Image source={GamePlayImages.InviteIcon} style={styles.icon} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.5 },
  icon: { width: S, height: S, borderRadius: S / 2 },
});
