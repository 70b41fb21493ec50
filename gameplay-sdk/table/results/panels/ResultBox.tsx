import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SIZES } from '../../../foundation/constants/style';

/** Stands beside the outcome. */
export const ResultBox = ({ children }: { children: ReactNode }) => (
  <View style={styles.box}>{children}</View>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    maxWidth: SIZES.s_260,
    gap: SIZES.s_8,
    paddingHorizontal: SIZES.s_12,
    paddingVertical: SIZES.s_8,
    borderWidth: 1,
    borderColor: '#ffffff4D',
    borderRadius: SIZES.s_8,
    backgroundColor: '#ffffff1A',
  },
});
