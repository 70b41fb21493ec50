/*
 * Draws the top strip of a dialog: a centred title, marked as a heading for screen readers, and a
 * cross at the right that calls the owner's close handler.
 */
import { StyleSheet, View } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { Text } from '../../foundation/components/Text';
import { SIZES } from '../../foundation/constants/style';
import { THEME } from '../../foundation/theme';
import { CloseButton } from './CloseButton';

interface ModalHeaderProps {
  title?: string;
  handleClose: () => void;
  /**
   * Set while the dialog waits for an answer, so that it can't be closed from here meanwhile.
   */
  removeCloseOption?: boolean;
}

export const ModalHeader = ({ title, handleClose, removeCloseOption }: ModalHeaderProps) => (
  <Gradient colors={THEME.popup.header}>
    <View style={[styles.row, { borderBottomColor: THEME.popup.separatorColor }]}>
      <Text weight="bold" accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {!removeCloseOption && (
        <View style={styles.close}>
          <CloseButton onPress={handleClose} />
        </View>
      )}
    </View>
  </Gradient>
);

/**
 * The cross is positioned absolutely, so the title stays in the middle whether or not the cross is
 * there.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'center',
    borderTopLeftRadius: SIZES.s_8,
    borderTopRightRadius: SIZES.s_8,
    borderBottomWidth: 1,
    paddingVertical: SIZES.s_6,
  },
  title: { color: '#fff', fontSize: SIZES.s_16 },
  close: {
    position: 'absolute',
    right: SIZES.s_8,
    top: 0,
    bottom: 0,
    justifyContent: 'center',
  },
});
