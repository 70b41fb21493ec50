/*
 * Draws a reward as a pressable tile with its amount on top, whatever content the caller passes in
 * beneath it, and an optional ribbon pinned to the upper right corner. Claimed and missed are
 * independent marks: the first adds a stamp beside the amount, the second fades the tile. The tile
 * holds no state and reports nothing but the press. TileLine is a separate piece of small text,
 * which suits the content slot.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { rewardImages } from '@/ui/images/rewardImages';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, readable, SIZES } from '@/ui/theme';

interface RewardTileProps {
  /**
   * Written exactly as given, and its character count, signs and separators included, decides the
   * font size beside the stamp.
   */
  amount: string;
  children: ReactNode;
  /** Names the kind of reward in the upper corner. */
  ribbon?: string;
  /**
   * With the stamp in the row, an amount of six characters keeps the large font, while one of
   * seven gets the small one. Unclaimed amounts keep the large font at any length.
   */
  isClaimed?: boolean;
  /**
   * Only fades the tile; it can still be pressed.
   */
  isMissed?: boolean;
  onPress: () => void;
}

/** One reward in a history of two columns. */
export const RewardTile = ({
  amount,
  children,
  ribbon,
  isClaimed,
  isMissed,
  onPress,
}: RewardTileProps) => (
  <TouchableView
    accessibilityRole="button"
    onPress={onPress}
    style={[styles.tile, isMissed && styles.missed]}
  >
    <View style={styles.top}>
      <Text
        weight="bold"
        numberOfLines={1}
        adjustsFontSizeToFit
        style={[styles.amount, isClaimed && amount.length > ROOMY_LENGTH && styles.longAmount]}
      >
        {amount}
      </Text>
      {isClaimed ? (
        <Image
          source={rewardImages.rewardClaimed}
          style={[styles.stamp, ribbon !== undefined && styles.belowRibbon]}
        />
      ) : null}
    </View>
    {children}
    {ribbon ? (
      <Text weight="bold" style={styles.ribbon}>
        {ribbon}
      </Text>
    ) : null}
  </TouchableView>
);

/** Longer amounts are written smaller beside the stamp; browsers don't fit them by themselves. */
const ROOMY_LENGTH = 6;

/**
 * Text past the second line is cut off, so that a long line can't stretch its tile without limit.
 */
export const TileLine = ({ text, isUrgent }: { text: string; isUrgent?: boolean }) => (
  <Text numberOfLines={2} style={[styles.line, isUrgent && styles.urgent]}>
    {text}
  </Text>
);

/**
 * The stamp's negative margins let it overhang its row: nominally 52 high less 6 above and 6 below
 * makes 40, the row's minimum, so a stamp doesn't make the tile taller. Under a ribbon, marginTop
 * outranks marginVertical and pushes the stamp down instead.
 */
const styles = StyleSheet.create({
  tile: {
    flex: 1,
    minHeight: SIZES.s_110,
    gap: SIZES.s_6,
    padding: SIZES.s_12,
    borderRadius: SIZES.s_12,
    backgroundColor: '#EDEDED',
  },
  missed: { opacity: 0.8 },
  top: { minHeight: SIZES.s_40, flexDirection: 'row', alignItems: 'center' },
  amount: { flex: 1, color: COLORS.support3, fontSize: SIZES.s_24 },
  longAmount: { fontSize: SIZES.s_16 },
  stamp: { width: SIZES.s_52, height: SIZES.s_52, marginVertical: -SIZES.s_6 },
  belowRibbon: { marginTop: SIZES.s_6 },
  ribbon: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingHorizontal: SIZES.s_8,
    paddingVertical: SIZES.s_2,
    borderBottomLeftRadius: SIZES.s_8,
    borderTopRightRadius: SIZES.s_12,
    color: COLORS.white,
    fontSize: readable(SIZES.s_10),
    textTransform: 'uppercase',
    backgroundColor: COLORS.accent3,
  },
  line: { color: COLORS.support3, fontSize: SIZES.s_12 },
  urgent: { color: COLORS.accent2 },
});
