import { StyleSheet } from 'react-native';
import { SIZES } from '@/ui/theme';

/** The measures of a played game, also while it is still on its way. */
export const tileStyles = StyleSheet.create({
  row: { gap: SIZES.s_8 },
  tile: {
    justifyContent: 'flex-end',
    gap: SIZES.s_4,
    minWidth: SIZES.s_90,
    height: SIZES.s_50,
    paddingHorizontal: SIZES.s_8,
    paddingBottom: SIZES.s_6,
    borderRadius: SIZES.s_6,
    overflow: 'hidden',
  },
  facts: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_4 },
});
