import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { useWindowSize } from '@/platform/screen';
import { BottomSheetScrollable } from '@/ui/modals/BottomSheetScrollable';

/** A sheet that fills the screen. */
export function FullSheet(sheet: Omit<ComponentProps<typeof BottomSheetScrollable>, 'style'>) {
  const { height } = useWindowSize();
  return (
    <BottomSheetScrollable
      {...sheet}
      style={styles.atTop}
      containerStyle={[styles.page, { height }]}
    />
  );
}

const styles = StyleSheet.create({
  atTop: { justifyContent: 'flex-start' },
  page: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
});
