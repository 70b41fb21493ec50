/*
 * Shows a tournament's display name as a heading beside a close button. It keeps no state: the
 * name is looked up by `id` at each render, and closing is left to the caller's `onClose`. When no
 * tournament is found for the id, the title is empty but the button still works.
 */
import { Image, StyleSheet, View } from 'react-native';
import { parseTournamentDisplayName } from '@/foundation/gameNames';
import { appImages } from '@/ui/images/appImages';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { useTournament } from '../useTournament';

/** Stays in sight while the details scroll. */
export const DetailsHeading = ({ id, onClose }: { id: number; onClose: () => void }) => (
  <View style={styles.heading}>
    <Text weight="bold" accessibilityRole="header" style={styles.title}>
      {parseTournamentDisplayName(useTournament(id)?.displayName ?? '')}
    </Text>
    <TouchableView
      accessibilityLabel="Close"
      accessibilityRole="button"
      hitSlop={SIZES.s_14}
      onPress={onClose}
    >
      <Image source={appImages.closeCircle} style={styles.close} />
    </TouchableView>
  </View>
);

/**
 * `flex: 1` gives the title the width that the button leaves, so a long name wraps instead of
 * pushing the button out of the row.
 */
const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_12,
    padding: SIZES.s_16,
    paddingBottom: SIZES.s_12,
  },
  title: { flex: 1, color: COLORS.support3, fontSize: SIZES.s_16, lineHeight: SIZES.s_20 },
  close: { width: SIZES.s_24, height: SIZES.s_24 },
});
