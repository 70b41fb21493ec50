/*
 * Stretches the scrollable bottom sheet to the window height, with square top corners and its
 * content below the status bar or notch.
 */
import { type ComponentProps, useContext } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useWindowSize } from '@/platform/screen';
import { BottomSheetScrollable } from '@/ui/modals/BottomSheetScrollable';
import { SIZES } from '@/ui/theme';

/** A sheet that fills the screen. */
export function FullSheet(sheet: Omit<ComponentProps<typeof BottomSheetScrollable>, 'style'>) {
  const { height } = useWindowSize();
  // The context is null without a provider above, and then the top inset counts as 0.
  const insets = useContext(SafeAreaInsetsContext);
  // containerStyle follows the spread, so one passed by a caller is replaced, not merged.
  return (
    <BottomSheetScrollable
      {...sheet}
      style={styles.atTop}
      containerStyle={[styles.page, { height, paddingTop: SIZES.s_16 + (insets?.top ?? 0) }]}
    />
  );
}

const styles = StyleSheet.create({
  atTop: { justifyContent: 'flex-start' },
  page: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
});
