import { StyleSheet } from 'react-native';
import { SIZES } from '@/ui/theme';

/** How the rows of a score card share their width. */
export const columns = StyleSheet.create({
  player: { width: '64%', paddingHorizontal: SIZES.s_8 },
  number: { width: '18%', alignItems: 'center' },
});
