/*
 * Draws a panel with two labelled counts side by side and an optional icon before them. It draws
 * nothing for an empty or missing list. The counts come from the caller and are not worked out
 * from the list.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { UNICODE_SYMBOLS } from '@/constants/layout';
import { Gradient } from '@/platform/gradient';
import { Text } from '@/ui/Text';
import { COLORS, readable, SIZES, TOTAL_REWARDS_GRADIENT_COLORS } from '@/ui/theme';

interface HeaderInfoContainerProps {
  /**
   * Only the length is read, so entries of any kind will do.
   */
  rewards?: readonly unknown[];
  /**
   * Text is allowed too, for a count that the caller has already formatted, such as a sum with a
   * currency sign.
   */
  activeRewardsCount: number | string;
  activeRewardsText: string;
  /** Missing while nobody knows. */
  claimedRewardsCount?: number | string;
  claimedRewardsText: string;
  icon?: ImageSourcePropType;
}

/** Sums up a history, once it has entries. */
export const HeaderInfoContainer = ({
  rewards = [],
  activeRewardsCount,
  activeRewardsText,
  claimedRewardsCount,
  claimedRewardsText,
  icon,
}: HeaderInfoContainerProps) =>
  rewards.length > 0 ? (
    <Gradient colors={TOTAL_REWARDS_GRADIENT_COLORS} style={styles.panel}>
      {icon ? <Image source={icon} resizeMode="contain" style={styles.icon} /> : null}
      <Count count={activeRewardsCount} label={activeRewardsText} />
      <View style={styles.divider} />
      <Count count={claimedRewardsCount} label={claimedRewardsText} />
    </Gradient>
  ) : null;

/**
 * Only a missing count turns into the sign for unknown. With `??` a 0 stays a 0, which `||` would
 * have replaced.
 */
const Count = ({ count, label }: { count?: number | string; label: string }) => (
  <View style={styles.count}>
    <Text weight="bold" style={styles.number}>
      {count ?? UNICODE_SYMBOLS.unknown}
    </Text>
    <Text style={styles.label}>{label}</Text>
  </View>
);

/**
 * The counts share equally the width that icon and divider leave. The divider has no content and
 * the panel centres its children, so without `stretch` it would have no height and could not be
 * seen.
 */
const styles = StyleSheet.create({
  panel: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_12,
    margin: SIZES.s_16,
    padding: SIZES.s_12,
    borderRadius: SIZES.s_12,
  },
  icon: { width: SIZES.s_34, height: SIZES.s_34 },
  divider: {
    width: SIZES.s_1,
    alignSelf: 'stretch',
    backgroundColor: COLORS.whiteAccentWithOpacity20,
  },
  count: { flex: 1 },
  // With or without a rupee sign, which is higher than the letters.
  number: { color: COLORS.white, fontSize: SIZES.s_16, lineHeight: SIZES.s_22 },
  label: { color: COLORS.whiteAccentWithOpacity70, fontSize: readable(SIZES.s_10) },
});
