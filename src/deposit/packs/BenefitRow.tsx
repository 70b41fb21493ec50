/*
 * Lays out one line of a pack: optional pictures, a title with an optional help button, an amount
 * and whatever the caller adds at the end. Parts whose props are missing are left out, so the same
 * row serves plain and rich lines.
 */
import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { TOUCHABLE_HIT_SLOP } from '@/constants/visual';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { appImages } from '@/ui/images/appImages';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';

interface BenefitRowProps {
  /**
   * Also names the help button for screen readers, as in Help: followed by the title.
   */
  title: string;
  /** A text, or a number of rupees. */
  amount?: number | string;
  icon?: ImageSourcePropType;
  isBold?: boolean;
  /** The big event gives more of it. */
  hasWowMark?: boolean;
  /**
   * Giving a handler is what makes the help icon appear.
   */
  onHelp?: () => void;
  /**
   * Colours title and amount alike; white unless given.
   */
  color?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** One line of what a deposit pack holds. */
export const BenefitRow = ({
  title,
  amount,
  icon,
  isBold = false,
  hasWowMark = false,
  onHelp,
  color = COLORS.white,
  style,
  children,
}: BenefitRowProps) => (
  <View style={[styles.row, style]}>
    {icon ? <Image source={icon} style={styles.icon} resizeMode="contain" /> : null}
    {hasWowMark ? (
      <Image source={appImages.wowTextIcon} style={styles.mark} resizeMode="contain" />
    ) : null}
    <View style={styles.title}>
      <Text weight={isBold ? 'bold' : undefined} style={[styles.text, { color }]}>
        {title}
      </Text>
      {onHelp ? (
        <TouchableView
          accessibilityLabel={`Help: ${title}`}
          accessibilityRole="button"
          hitSlop={TOUCHABLE_HIT_SLOP}
          onPress={onHelp}
        >
          <SvgIcons.ContextualHelpIcon width={SIZES.s_16} />
        </TouchableView>
      ) : null}
    </View>
    {amount === undefined ? null : (
      <Text weight="bold" style={[styles.text, { color }]}>
        {typeof amount === 'number' ? inRupees(amount) : amount}
      </Text>
    )}
    {children}
  </View>
);

/**
 * Applies to numbers alone; a text amount is shown as it is. 50 becomes ₹ 50 with a space and 0
 * becomes ₹0 without one. Zero still has its place in the row, since just undefined hides the
 * amount.
 */
const inRupees = (amount: number) => (amount === 0 ? '₹0' : `₹ ${amount}`);

/**
 * The title takes the free width, which pushes the amount to the far end, and shrinking texts
 * leave room for the help icon beside a long title.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: SIZES.s_32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_8,
    paddingHorizontal: SIZES.s_12,
  },
  icon: { width: SIZES.s_20, height: SIZES.s_20 },
  mark: { width: SIZES.s_28, height: SIZES.s_12 },
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: SIZES.s_8 },
  text: { flexShrink: 1, fontSize: SIZES.s_13 },
});
