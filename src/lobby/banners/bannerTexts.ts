import { StyleSheet } from 'react-native';
import { COLORS, readable, SIZES } from '@/ui/theme';

/** The lines that the templates write over their pictures. */
export const bannerTexts = StyleSheet.create({
  title: {
    color: COLORS.white,
    fontSize: SIZES.s_15,
    lineHeight: SIZES.s_18,
    textTransform: 'uppercase',
  },
  line: { color: COLORS.white, fontSize: SIZES.s_11, lineHeight: SIZES.s_14 },
  small: { color: COLORS.white, fontSize: readable(SIZES.s_10), lineHeight: SIZES.s_13 },
  row: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_4 },
});
