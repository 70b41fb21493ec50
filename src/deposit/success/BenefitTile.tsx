/*
 * Draws the square tiles of the rewards row. One component is the bare pressable gradient frame,
 * which takes whatever children it is given, and the other fills that frame with an optional icon,
 * an amount and a label. Both leave the meaning of a press to their caller.
 */
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import { WALLET_ITEM_GRADIENT_COLORS } from '@/constants/visual';
import { Gradient } from '@/platform/gradient';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, readable, SIZES } from '@/ui/theme';

interface RewardTileProps {
  /**
   * Without colours of its own a tile gets the wallet gradient.
   */
  colors?: readonly string[];
  onPress: () => void;
  children: ReactNode;
}

/** The frame of all that a deposit has earned. */
export const RewardTile = ({
  colors = WALLET_ITEM_GRADIENT_COLORS,
  onPress,
  children,
}: RewardTileProps) => (
  <TouchableView accessibilityRole="button" onPress={onPress}>
    <Gradient colors={colors} style={styles.tile}>
      {children}
    </Gradient>
  </TouchableView>
);

interface BenefitTileProps {
  icon?: ImageSourcePropType;
  /** Rupees, or what a ticket is called. */
  amount: number | string;
  label: string;
  onPress: () => void;
}

/**
 * The type of amount decides its look: the number 50 becomes ₹50, while a string such as "3 GOLD"
 * is shown as it stands. Numbers are not rounded here.
 */
export const BenefitTile = ({ icon, amount, label, onPress }: BenefitTileProps) => (
  <RewardTile onPress={onPress}>
    {icon ? <Image source={icon} style={styles.icon} resizeMode="contain" /> : null}
    <Text weight="bold" numberOfLines={2} style={styles.amount}>
      {typeof amount === 'number' ? `₹${amount}` : amount}
    </Text>
    <Text style={styles.label}>{label}</Text>
  </RewardTile>
);

const styles = StyleSheet.create({
  tile: {
    width: SIZES.s_144,
    height: SIZES.s_144,
    justifyContent: 'space-between',
    padding: SIZES.s_16,
    borderRadius: SIZES.s_16,
  },
  icon: { width: SIZES.s_44, height: SIZES.s_44 },
  amount: { color: COLORS.white, fontSize: SIZES.s_22 },
  label: {
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: readable(SIZES.s_10),
    textTransform: 'uppercase',
  },
});
