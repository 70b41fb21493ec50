import { StyleSheet, View } from 'react-native';
import { ComingNextPage } from '@/components/comingNext';
import { useAppSelector } from '@/store';
import { PlayerAvatar } from '@/ui/PlayerAvatar';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { LogoutButton } from './LogoutButton';

/** Who the player is. Their details and settings are still to come. */
export function MyProfile() {
  const name = useAppSelector((state) => state.userSummaryReducer.userSummary.displayName);
  return (
    <ComingNextPage subject="profile">
      <View style={styles.player}>
        <PlayerAvatar />
        <Text weight="bold" style={styles.name} testID="player-name">
          {name}
        </Text>
        <LogoutButton />
      </View>
    </ComingNextPage>
  );
}

const styles = StyleSheet.create({
  player: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_12,
    maxWidth: SIZES.s_312,
    marginTop: SIZES.s_24,
    paddingTop: SIZES.s_16,
    borderTopWidth: SIZES.s_1,
    borderTopColor: COLORS.whiteAccentWithOpacity10,
  },
  name: { flex: 1, color: COLORS.white, fontSize: SIZES.s_16 },
});
