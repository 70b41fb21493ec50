/*
 * Shows a medal with the amount won, printed as it is given, without rounding or grouping.
 */
import { Image, StyleSheet, View } from 'react-native';
import { HELP_CENTER_SOURCE } from '@/constants/helpCenter';
import { UNICODE_SYMBOLS } from '@/constants/layout';
import { useResourceController } from '@/locale';
import { appImages } from '@/ui/images/appImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

const textKeys = { won: 'Global.Text.Won', rupee: 'Global.Rupee' } as const;

/** What a game brought. */
export function WonBadge({ amount }: { amount: number }) {
  const texts = useResourceController(textKeys, HELP_CENTER_SOURCE);
  // JSX drops the line break before the amount, so the currency text and the number stand together
  // without a space.
  return (
    <View style={styles.badge}>
      <Image source={appImages.goldMedal} style={styles.medal} />
      <Text weight="bold" style={styles.text}>
        {texts.won} {UNICODE_SYMBOLS.interpunct} {texts.rupee}
        {amount}
      </Text>
    </View>
  );
}

/**
 * The width is capped so that the facts beside the badge keep most of the row.
 */
const styles = StyleSheet.create({
  badge: {
    maxWidth: '35%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_4,
    paddingHorizontal: SIZES.s_8,
    paddingVertical: SIZES.s_4,
    borderRadius: SIZES.s_14,
    backgroundColor: COLORS.whiteAccentWithOpacity10,
  },
  medal: { width: SIZES.s_16, height: SIZES.s_16, resizeMode: 'contain' },
  text: { flexShrink: 1, color: COLORS.white, fontSize: SIZES.s_12 },
});
