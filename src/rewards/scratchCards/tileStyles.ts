import { StyleSheet } from 'react-native';
import { SIZES } from '@/ui/theme';

/** A surprise in the grid of all. */
export const tileStyles = StyleSheet.create({
  tile: {
    width: SIZES.s_160,
    height: SIZES.s_160,
    marginRight: SIZES.s_8,
    marginBottom: SIZES.s_8,
    borderRadius: SIZES.s_16,
    overflow: 'hidden',
  },
  picture: { width: '100%', height: '100%' },
});
