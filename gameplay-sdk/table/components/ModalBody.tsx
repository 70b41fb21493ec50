/*
 * Puts a dialog's content on the theme's popup gradient with even padding; the corners are left to
 * the surrounding container, which may clip them.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { SIZES } from '../../foundation/constants/style';
import { THEME } from '../../foundation/theme';

export const ModalBody = ({ children }: { children: ReactNode }) => (
  <Gradient colors={THEME.popup.body} style={styles.body}>
    {children}
  </Gradient>
);

const styles = StyleSheet.create({
  body: { paddingVertical: SIZES.s_16, paddingHorizontal: SIZES.s_32 },
});
