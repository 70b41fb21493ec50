/*
 * Wraps popup content in a padded view; customStyle comes last in the style list, so it overrides
 * the default padding where both set it.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SIZES } from '../theme';

interface ModalBodyProps {
  children?: ReactNode;
  customStyle?: StyleProp<ViewStyle>;
}

export function ModalBody({ children, customStyle }: ModalBodyProps) {
  return <View style={[styles.body, customStyle]}>{children}</View>;
}

const styles = StyleSheet.create({
  body: { flexBasis: 'auto', paddingVertical: SIZES.s_16, paddingHorizontal: SIZES.s_32 },
});
