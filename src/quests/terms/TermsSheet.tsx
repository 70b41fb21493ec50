/*
 * Draws a bottom sheet with a bold title, a close button and a body of HTML. It keeps no state of
 * its own: the caller holds isVisible, and the sheet and the button both get the same handleClose.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { BottomSheetScrollable } from '@/ui/modals/BottomSheetScrollable';
import { CloseButton } from '@/ui/modals/CloseButton';
import { ServerHtml } from '@/ui/ServerHtml';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

export interface TermsProps {
  /** HTML */
  tnc: string;
  isVisible: boolean;
  /**
   * Called when the close button is pressed. Hiding is up to the caller, who has to turn isVisible
   * to false.
   */
  handleClose: () => void;
}

interface TermsSheetProps extends TermsProps {
  title: string;
  /**
   * Goes to the HTML body alone; the header keeps its own style.
   */
  termsStyle?: StyleProp<ViewStyle>;
}

/** Terms as the server wrote them, under a title of the app's own. */
export const TermsSheet = ({ title, tnc, isVisible, handleClose, termsStyle }: TermsSheetProps) => (
  <BottomSheetScrollable isVisible={isVisible} handleClose={handleClose}>
    <View style={styles.header}>
      <Text weight="bold" accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <CloseButton onPress={handleClose} />
    </View>
    <ServerHtml html={tnc} style={termsStyle} />
  </BottomSheetScrollable>
);

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: SIZES.s_16,
  },
  title: { color: COLORS.white, fontSize: SIZES.s_18 },
});
