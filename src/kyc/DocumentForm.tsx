/*
 * Frames the fields of a document in a full-screen sheet with a heading above and a save button
 * below. The caller owns the values and decides when they are ready; the form itself handles the
 * focus and the keyboard. It is visible for as long as it is mounted, so the parent opens and
 * closes it by mounting and unmounting.
 */
import { type ReactNode, type RefObject, useEffect, useRef } from 'react';
import { Keyboard, StyleSheet, type TextInput, View } from 'react-native';
import { KEYBOARD_SHOW_DELAY_AFTER_SCREEN_LOAD } from '@/constants/timing';
import { isTyping } from '@/platform/textFields';
import { ButtonPrimary } from '@/ui/Button';
import { SheetHeading } from '@/ui/modals/SheetHeading';
import { COLORS, SIZES } from '@/ui/theme';
import { useLater } from '@/utils/useLater';
import { FullSheet } from './FullSheet';

interface DocumentFormProps {
  heading: string;
  /** The fields; the keyboard opens for the first, which takes the reference. */
  children: (firstField: RefObject<TextInput | null>) => ReactNode;
  /** What the button says. */
  save: string;
  /**
   * While false, the save button is disabled, so onSave cannot run from it.
   */
  isReady: boolean;
  onSave: () => void;
  /**
   * Serves both the cross in the heading and the sheet's own way of closing.
   */
  handleClose: () => void;
}

/** Has the player type or correct what stands on a document. Each opening takes a new form. */
export function DocumentForm(props: DocumentFormProps) {
  const { heading, children, save, isReady, onSave, handleClose } = props;
  // Handed to the children function, which attaches it to an input. If it is attached to none, the
  // delayed focus does nothing.
  const firstField = useRef<TextInput>(null);
  const later = useLater();
  // Waits for the screen to settle before it focuses. isTyping is asked when the delay ends, not
  // when it starts, so a field that the player has tapped meanwhile keeps the focus.
  useEffect(() => {
    later(() => {
      if (!isTyping()) firstField.current?.focus();
    }, KEYBOARD_SHOW_DELAY_AFTER_SCREEN_LOAD);
  }, [later]);
  // The keyboard is dismissed before onSave runs, so whatever the caller does next does not begin
  // with a dismissal still to come.
  const press = () => {
    Keyboard.dismiss();
    onSave();
  };
  return (
    <FullSheet
      isVisible
      isFilledIn
      handleClose={handleClose}
      headerContainer={() => (
        <View style={styles.heading}>
          <SheetHeading text={heading} onClose={handleClose} />
        </View>
      )}
      scrollViewContainerStyle={styles.scroll}
      actions={() => (
        <View style={styles.footer}>
          <ButtonPrimary
            title={save}
            size="xxxlg"
            fullWidth
            textStyle={styles.asWritten}
            disabled={!isReady}
            onPress={press}
          />
        </View>
      )}
    >
      <View style={styles.fields}>{children(firstField)}</View>
    </FullSheet>
  );
}

const styles = StyleSheet.create({
  heading: { paddingHorizontal: SIZES.s_16 },
  scroll: { flex: 1, marginBottom: SIZES.s_80 },
  fields: {
    gap: SIZES.s_16,
    marginTop: SIZES.s_16,
    padding: SIZES.s_16,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.whiteAccentWithOpacity08,
  },
  footer: { alignSelf: 'stretch', flexDirection: 'row', marginBottom: SIZES.s_16 },
  asWritten: { textTransform: 'none' },
});
