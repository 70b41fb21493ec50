import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { GAME_ITEM_ASPECT_RATIO } from '@/constants/visual';
import { ButtonPrimary, ButtonSuccess } from '@/ui/Button';
import { appImages } from '@/ui/images/appImages';
import { Text } from '@/ui/Text';
import { COLORS, readable, SIZES } from '@/ui/theme';
import { roundFee } from '@/utils/money';
import type { WayIn } from './useWaysIn';

interface GameRowProps {
  /** What the amount is. */
  caption: string;
  /** Stands before the caption. */
  sign?: ReactNode;
  /** Rupees, or chips in a practice game. */
  value: number;
  /** For a price that nobody has to pay. */
  isWaived?: boolean;
  isPractice: boolean;
  badge: ReactNode;
  wayIn: WayIn;
  underButton?: ReactNode;
  /** The facts of the game. */
  children: ReactNode;
}

/** A game on one line: what it costs, what there is to know of it, and the way to a seat. */
export function GameRow({
  caption,
  sign,
  value,
  isWaived,
  isPractice,
  badge,
  wayIn,
  underButton,
  children,
}: GameRowProps) {
  const Button = wayIn.isOpen ? ButtonSuccess : ButtonPrimary;
  return (
    <View style={styles.row} testID="stake">
      <View style={styles.stake}>
        <View style={styles.line}>
          {sign}
          <Text numberOfLines={1} style={rowText.caption}>
            {caption}
          </Text>
        </View>
        <View style={styles.line}>
          {isPractice ? <Image source={appImages.chips} style={styles.chips} /> : null}
          <Text weight="bold" numberOfLines={1} style={[styles.value, isWaived && styles.waived]}>
            {isPractice ? '' : '₹'}
            {roundFee(value)}
          </Text>
        </View>
      </View>
      <View style={[styles.facts, badge ? styles.underBadge : null]}>{children}</View>
      <View pointerEvents="none" style={styles.badge}>
        {badge}
      </View>
      <View style={styles.action}>
        <View style={styles.line}>
          <Button
            title={wayIn.title}
            size="xlg"
            fullWidth
            removeHorizontalPadding
            onPress={wayIn.onPress}
          />
        </View>
        {underButton}
      </View>
    </View>
  );
}

interface FactProps {
  caption: string;
  value: string;
  /** For a price that nobody has to pay. */
  isWaived?: boolean;
}

export const Fact = ({ caption, value, isWaived }: FactProps) => (
  <View style={styles.fact}>
    <Text numberOfLines={1} style={rowText.caption}>
      {caption}
    </Text>
    <Text numberOfLines={1} style={[rowText.fact, isWaived && styles.waived]}>
      {value}
    </Text>
  </View>
);

export const rowText = StyleSheet.create({
  caption: {
    flexShrink: 1,
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: readable(SIZES.s_10),
    lineHeight: SIZES.s_14,
  },
  fact: { color: COLORS.white, fontSize: SIZES.s_13, lineHeight: SIZES.s_16 },
});

const styles = StyleSheet.create({
  row: {
    aspectRatio: GAME_ITEM_ASPECT_RATIO,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_8,
    paddingHorizontal: SIZES.s_12,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.whiteAccentWithOpacity08,
  },
  stake: { flex: 2, maxWidth: SIZES.s_80 },
  line: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_4 },
  chips: { width: SIZES.s_14, height: SIZES.s_14 },
  value: { color: COLORS.white, fontSize: SIZES.s_18, lineHeight: SIZES.s_22 },
  waived: { textDecorationLine: 'line-through', opacity: 0.7 },
  facts: { flex: 4, flexDirection: 'row' },
  underBadge: { paddingTop: SIZES.s_12 },
  fact: { flex: 1, alignItems: 'center' },
  badge: { position: 'absolute', top: 0, left: 0, right: 0, alignItems: 'center' },
  action: { flex: 2, minWidth: SIZES.s_82, maxWidth: SIZES.s_90 },
});
