/*
 * Provides the shell of a player's card: a row with the avatar in a gradient ring and the identity
 * beside it, then the children. NoFigures can be such a child and puts a dividing line above a
 * block of fixed height. Neither component holds state; what varies comes in through props.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { PlayerAvatar } from '@/ui/PlayerAvatar';
import { COLORS, PLAYER_PROFILE_BACKGROUND, SIZES } from '@/ui/theme';

interface ProfileFrameProps {
  /** Beside the picture: who this is. */
  identity: ReactNode;
  /**
   * Placed directly in the card, so the card's gap separates them. NoFigures returns a fragment,
   * and its line and block are therefore spaced by that gap too.
   */
  children: ReactNode;
  /**
   * Comes after the card's own style in the array, so its values win.
   */
  style?: StyleProp<ViewStyle>;
}

/** The card of a player, with their picture. */
export const ProfileFrame = ({ identity, children, style }: ProfileFrameProps) => (
  <View style={[styles.card, style]}>
    <View style={styles.row}>
      <Gradient colors={PLAYER_PROFILE_BACKGROUND} style={styles.ring}>
        <PlayerAvatar size={SIZES.s_40} />
      </Gradient>
      <View style={styles.identity}>{identity}</View>
    </View>
    {children}
  </View>
);

/** The lower part of a card without figures, as high as one with them. */
export const NoFigures = ({ children }: { children: ReactNode }) => (
  <>
    <View style={styles.line} />
    <View style={styles.noFigures}>{children}</View>
  </>
);

const styles = StyleSheet.create({
  card: {
    gap: SIZES.s_10,
    padding: SIZES.s_12,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.support6,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_10 },
  ring: { padding: SIZES.s_2, borderRadius: SIZES.s_24 },
  identity: { flex: 1, gap: SIZES.s_4 },
  line: { height: SIZES.s_1, backgroundColor: COLORS.whiteAccentWithOpacity20 },
  noFigures: { height: SIZES.s_144, justifyContent: 'center', gap: SIZES.s_6 },
});
