/*
 * Turns an amount and its text into the display value of a table cell. The SDK derives the prize
 * type from the two; a real prize becomes a render function for `TournamentDenomination`, anything
 * else the plain text that the caller passed.
 */
import { getTrnPrizeTypeFromAmtAndAmtString } from '@gameplay-sdk';
import { StyleSheet, View } from 'react-native';
import type { TableCell } from '@/ui/Table';
import { COLORS, SIZES } from '@/ui/theme';
import { TournamentDenomination } from '../info/TournamentDenomination';

interface Prize {
  amount: number;
  amountString: string;
}

/** A prize for a table, or what stands there without one. */
export function prizeCell(
  { amount, amountString }: Prize,
  otherwise = '',
): TableCell['textDisplay'] {
  const prizeType = getTrnPrizeTypeFromAmtAndAmtString(amount, amountString);
  // -1 is the SDK's answer for no prize. `otherwise` defaults to an empty string, so such a cell
  // stays blank unless the caller names something.
  if (prizeType === -1) return otherwise;
  return () => (
    <View style={styles.cell}>
      <TournamentDenomination
        prizeType={prizeType}
        prize={amount}
        prizeString={amountString}
        prizeTextStyle={styles.text}
        prizeImageStyle={styles.image}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { alignItems: 'center' },
  text: { color: COLORS.support3, fontSize: SIZES.s_12, lineHeight: SIZES.s_16 },
  image: { width: SIZES.s_12, height: SIZES.s_12 },
});
