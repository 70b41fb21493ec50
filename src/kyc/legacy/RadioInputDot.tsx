import { StyleSheet, View } from 'react-native';
import { COLORS, SIZES } from '@/ui/theme';

/** The mark before one of several choices; the row around it takes the touch. */
export const RadioInputDot = ({ checked }: { checked: boolean }) => (
  <View style={styles.ring}>{checked ? <View style={styles.dot} /> : null}</View>
);

const styles = StyleSheet.create({
  ring: {
    width: SIZES.s_18,
    height: SIZES.s_18,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: SIZES.s_2,
    borderColor: COLORS.accent4,
    borderRadius: SIZES.s_9,
  },
  dot: {
    width: SIZES.s_8,
    height: SIZES.s_8,
    borderRadius: SIZES.s_4,
    backgroundColor: COLORS.accent4,
  },
});
