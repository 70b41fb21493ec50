/*
 * Shows an info icon that opens a bottom sheet around whatever children it is given, and supplies
 * a matching title for them. Whether the sheet is open is known only here.
 */
import { type ReactNode, useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { rewardImages } from '@/ui/images/rewardImages';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';

/** Opens a sheet that explains. */
export function InfoSheetButton({ children }: { children: ReactNode }) {
  // The children belong to the parent, so what they have loaded does not depend on this flag.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <TouchableView
        accessibilityLabel="How it works"
        accessibilityRole="button"
        hitSlop={SIZES.s_10}
        onPress={() => setIsOpen(true)}
      >
        <Image source={rewardImages.info} style={styles.icon} />
      </TouchableView>
      <BottomSheet isVisible={isOpen} handleClose={() => setIsOpen(false)}>
        {children}
      </BottomSheet>
    </>
  );
}

/**
 * Without a text, as before an answer has come, it stays an empty heading.
 */
export const InfoTitle = ({ text }: { text?: string }) => (
  <Text weight="bold" accessibilityRole="header" style={styles.title}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  icon: { width: SIZES.s_28, height: SIZES.s_28 },
  title: { color: COLORS.white, fontSize: SIZES.s_16 },
});
