/*
 * Lays out a popup's title row with a line beneath it and, unless removed, a cross at the right
 * that calls handleClose.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../Text';
import { COLORS, SIZES } from '../theme';
import { CloseButton } from './CloseButton';

interface ModalHeaderProps {
  title?: string;
  handleClose?: () => void;
  /**
   * Hides only the cross. Leaving out handleClose instead keeps a cross that does nothing when
   * pressed.
   */
  removeCloseOption?: boolean;
}

export function ModalHeader({ title, handleClose, removeCloseOption = false }: ModalHeaderProps) {
  return (
    <View style={styles.header}>
      <Text weight="bold" accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {removeCloseOption ? null : (
        <View style={styles.close}>
          <CloseButton onPress={handleClose} />
        </View>
      )}
    </View>
  );
}

/**
 * The cross is positioned absolutely, so the title stays centred in the whole row with or without
 * it.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: SIZES.s_8,
    borderTopRightRadius: SIZES.s_8,
    borderBottomWidth: SIZES.s_1,
    borderBottomColor: COLORS.whiteWithOpacity10,
    paddingVertical: SIZES.s_8,
  },
  title: {
    color: COLORS.white,
    fontSize: SIZES.s_16,
    // Leaves room for the close button.
    paddingHorizontal: SIZES.s_32,
    textAlign: 'center',
  },
  close: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: SIZES.s_8,
    justifyContent: 'center',
  },
});
