/*
 * Draws the help panel for a card's security code and wraps it in a bottom sheet. The sheet holds
 * no state: the caller decides through isVisible when it shows, and hears of closing through
 * handleClose. Both components look up the same set of keys, the sheet for its button label and
 * the panel for its heading and body, so the panel can also be placed without the sheet.
 */
import { StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { depositImages } from '@/ui/images/depositImages';
import { Picture } from '@/ui/images/Picture';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

/**
 * The property names are the ones under which the looked-up texts are read, so renaming one here
 * means renaming it in both components.
 */
const textKeys = {
  heading: 'AddCash.CvvHelpModal.Heading',
  content: 'AddCash.CvvHelpModal.Content',
  close: 'AddCash.CvvHelpModal.BtnText',
} as const;

interface CvvHelpSheetProps {
  isVisible: boolean;
  handleClose: () => void;
}

/** Shows where a card has its security code. */
export function CvvHelpSheet({ isVisible, handleClose }: CvvHelpSheetProps) {
  const { close } = useResourceController(textKeys);
  return (
    <BottomSheet isVisible={isVisible} handleClose={handleClose} closeBtnText={close}>
      <CvvHelpModal />
    </BottomSheet>
  );
}

export function CvvHelpModal() {
  const texts = useResourceController(textKeys);
  return (
    <View style={styles.panel}>
      <Picture source={depositImages.cvvHelp} width={SIZES.s_160} height={SIZES.s_100} />
      <Text accessibilityRole="header" style={styles.heading}>
        {texts.heading}
      </Text>
      <Text style={styles.content}>{texts.content}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    alignItems: 'center',
    gap: SIZES.s_8,
    padding: SIZES.s_16,
    borderTopLeftRadius: SIZES.s_20,
    borderTopRightRadius: SIZES.s_20,
    backgroundColor: COLORS.grey.lightGrey3,
  },
  heading: { marginTop: SIZES.s_8, color: COLORS.white, fontSize: SIZES.s_16 },
  content: {
    color: COLORS.whiteAccentWithOpacity64,
    fontSize: SIZES.s_14,
    lineHeight: SIZES.s_20,
    textAlign: 'center',
  },
});
