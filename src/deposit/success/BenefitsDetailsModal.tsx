/*
 * Lays out the inside of the benefit sheet: a heading with a close button, then icon, amount and
 * caption, then rows of facts. It holds no state and draws straight from the item, so facts that
 * arrive later appear as soon as the parent passes a newer item.
 */
import { Image, StyleSheet, View } from 'react-native';
import { SheetHeading } from '@/ui/modals/SheetHeading';
import { Text } from '@/ui/Text';
import { COLORS, readable, SIZES } from '@/ui/theme';
import { roundFee } from '@/utils/money';
import type { BenefitDetailsItem } from './benefitDetails';

interface BenefitsDetailsModalProps {
  /**
   * An amount that reads as a number other than zero is rounded and gets the rupee sign; anything
   * else, such as "3 GOLD", is shown unchanged. The left headers serve as React keys, so they must
   * differ within one item.
   */
  item: BenefitDetailsItem;
  handleClose: () => void;
}

/** What a benefit is, how much there was of it, and how it works. */
export const BenefitsDetailsModal = ({ item, handleClose }: BenefitsDetailsModalProps) => (
  <View style={styles.details}>
    <SheetHeading text={item.modalHeader} onClose={handleClose} />
    <View style={styles.benefit}>
      {item.icon ? <Image source={item.icon} style={styles.icon} resizeMode="contain" /> : null}
      <Text weight="bold" accessibilityRole="header" style={styles.amount}>
        {Number(item.amount) ? `₹${roundFee(item.amount)}` : item.amount}
      </Text>
      {item.value ? <Text style={styles.value}>{item.value}</Text> : null}
    </View>
    {item.data.map(({ leftHeader, leftValue, rightHeader, rightValue }) => (
      <View key={leftHeader} style={styles.row}>
        <Fact header={leftHeader} value={leftValue} />
        {rightHeader ? <Fact header={rightHeader} value={rightValue} isAtEnd /> : null}
      </View>
    ))}
  </View>
);

interface FactProps {
  header: string;
  /**
   * May be missing while a fact is not known yet; the header is then shown over an empty value.
   */
  value?: string;
  /**
   * Moves the fact to the right edge. The value also needs its text aligned right, because placing
   * the box does not align the lines inside it once they wrap.
   */
  isAtEnd?: boolean;
}

const Fact = ({ header, value, isAtEnd = false }: FactProps) => (
  <View style={[styles.fact, isAtEnd && styles.atEnd]}>
    <Text style={styles.factHeader}>{header}</Text>
    <Text style={[styles.factValue, isAtEnd && styles.textAtEnd]}>{value}</Text>
  </View>
);

const styles = StyleSheet.create({
  details: { gap: SIZES.s_8 },
  benefit: { alignItems: 'center', gap: SIZES.s_4, paddingVertical: SIZES.s_8 },
  icon: { width: SIZES.s_52, height: SIZES.s_52 },
  amount: { color: COLORS.white, fontSize: SIZES.s_24, textAlign: 'center' },
  value: {
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_12,
    textTransform: 'uppercase',
  },
  row: {
    flexDirection: 'row',
    gap: SIZES.s_12,
    padding: SIZES.s_12,
    borderRadius: SIZES.s_8,
    backgroundColor: COLORS.whiteAccentWithOpacity08,
  },
  fact: { flexShrink: 1, gap: SIZES.s_4 },
  atEnd: { flex: 1, alignItems: 'flex-end' },
  factHeader: {
    color: COLORS.whiteAccentWithOpacity60,
    fontSize: readable(SIZES.s_10),
    textTransform: 'uppercase',
  },
  factValue: { color: COLORS.white, fontSize: SIZES.s_12, lineHeight: SIZES.s_18 },
  textAtEnd: { textAlign: 'right' },
});
