/*
 * Draws one row of a menu from left to right: icon, title with details below it, value and arrow.
 * Whether onPress is given decides both the arrow and whether the row can be pressed at all.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { WALLET_ITEM_GRADIENT_COLORS } from '@/constants/visual';
import { Gradient } from '@/platform/gradient';
import { appImages } from './images/appImages';
import { Text } from './Text';
import { TouchableView } from './TouchableView';
import { COLORS, SIZES } from './theme';

interface MenuRowProps {
  title: string;
  /**
   * Left out or empty, the title stands alone.
   */
  details?: string;
  /** Stands before the texts. */
  icon?: ReactNode;
  /** Marks what waits for the player. */
  isAlert?: boolean;
  /** Stands before the arrow. */
  value?: ReactNode;
  /** A row without it only tells something, and has no arrow. */
  onPress?: () => void;
}

/** An entry of a menu that leads somewhere. */
export function MenuRow({ title, details, icon, isAlert = false, value, onPress }: MenuRowProps) {
  // Built once for both cases, so a row that only tells something has the same frame as one that
  // leads somewhere.
  const row = (
    <Gradient colors={WALLET_ITEM_GRADIENT_COLORS} style={styles.row}>
      {icon}
      <View style={styles.texts}>
        <View style={styles.heading}>
          <Text style={styles.title}>{title}</Text>
          {isAlert ? <Image source={appImages.alert} style={styles.alert} /> : null}
        </View>
        {details ? <Text style={styles.details}>{details}</Text> : null}
      </View>
      {value}
      {onPress ? <Image source={appImages.forwardButtonIcon} style={styles.forward} /> : null}
    </Gradient>
  );
  // Returned without the touchable around it, so that screen readers do not announce a button that
  // does nothing.
  if (!onPress) return row;
  return (
    <TouchableView accessibilityRole="button" onPress={onPress}>
      {row}
    </TouchableView>
  );
}

/**
 * The texts take the free width, which moves the value and the arrow to the right end. The title
 * may shrink but does not grow, so the alert stays right behind its last word and a long title
 * wraps instead of pushing it out. The height is a minimum, so wrapped texts make the row taller.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: SIZES.s_56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_12,
    paddingHorizontal: SIZES.s_12,
    paddingVertical: SIZES.s_8,
    borderRadius: SIZES.s_8,
  },
  texts: { flex: 1, gap: SIZES.s_2 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_6 },
  title: { flexShrink: 1, color: COLORS.white, fontSize: SIZES.s_14 },
  details: { color: COLORS.whiteAccentWithOpacity60, fontSize: SIZES.s_11 },
  alert: { width: SIZES.s_14, height: SIZES.s_12, opacity: 0.6 },
  forward: { width: SIZES.s_22, height: SIZES.s_22 },
});
