import { Image, Pressable, StyleSheet } from 'react-native';
import { sdkAnalyticsEvents } from '../../foundation/analytics/names';
import { recordEvent } from '../../foundation/analytics/recordEvent';
import { GamePlayImages } from '../../foundation/assets';
import { PLAYER_COMPONENT_SIZE as S } from '../../foundation/constants/layout';
import { getCurrentTableId } from '../../store/selectors/tables';
import { setPrivateTableInviteModal } from '../../store/uiGamePlayActions';

function inviteFriends() {
  recordEvent(sdkAnalyticsEvents.InviteFriendsPrivateTable, { click: 'Icon' });
  setPrivateTableInviteModal(getCurrentTableId(), true);
}

/** A seat at a private table that still waits for a friend. */
export const FreeSeat = () => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel="Invite"
    onPress={inviteFriends}
    style={({ pressed }) => pressed && styles.pressed}
  >
    <Image source={GamePlayImages.InviteIcon} style={styles.icon} />
  </Pressable>
);

const styles = StyleSheet.create({
  pressed: { opacity: 0.5 },
  icon: { width: S, height: S, borderRadius: S / 2 },
});
