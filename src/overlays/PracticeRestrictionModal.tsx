/*
 * Draws a bottom sheet with a heading, a cross and a close button whose text comes from the
 * locale. The cross and the sheet are handed the same callback, so both ways out end alike.
 */
import { StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { CloseButton } from '@/ui/modals/CloseButton';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

/**
 * Stands outside the component so that the hook gets the same object at every render.
 */
const textKeys = { okay: 'PracticeApp.Text.Okay' } as const;

interface PracticeRestrictionModalProps {
  /** Names what the practice app withholds. */
  header: string;
  isVisible: boolean;
  /**
   * Has to make the parent pass `isVisible` as false; nothing in here hides the sheet by itself.
   */
  handleClose: () => void;
}

export function PracticeRestrictionModal({
  header,
  isVisible,
  handleClose,
}: PracticeRestrictionModalProps) {
  const { okay } = useResourceController(textKeys);
  return (
    <BottomSheet isVisible={isVisible} handleClose={handleClose} closeBtnText={okay}>
      <View style={styles.row}>
        <Text weight="bold" accessibilityRole="header" style={styles.header}>
          {header}
        </Text>
        <CloseButton onPress={handleClose} />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: SIZES.s_16,
    // As wide as the cross on the other side.
    paddingLeft: SIZES.s_16,
  },
  header: { flex: 1, color: COLORS.white, fontSize: SIZES.s_18, textAlign: 'center' },
});
