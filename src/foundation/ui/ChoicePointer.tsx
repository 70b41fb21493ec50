import { StyleSheet, View } from 'react-native';
import { SIZES } from './sizes';

/** Points from the chosen one of a row down to what it shows. */
export const ChoicePointer = ({ color }: { color: string }) => (
  <View style={[styles.pointer, { borderTopColor: color }]} />
);

const styles = StyleSheet.create({
  pointer: {
    position: 'absolute',
    bottom: -SIZES.s_5,
    alignSelf: 'center',
    borderLeftWidth: SIZES.s_5,
    borderRightWidth: SIZES.s_5,
    borderTopWidth: SIZES.s_5,
    borderColor: 'transparent',
  },
});
