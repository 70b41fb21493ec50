import { StyleSheet, View } from 'react-native';
import { BackButton } from '@/components/header/BackButton';
import { HeaderBar, HeaderCloseButton } from '@/components/header/HeaderBar';
import { documentImages } from '@/ui/images/documentImages';
import { SheetHeading } from '@/ui/modals/SheetHeading';
import { SheetOption } from '@/ui/modals/SheetOption';
import { COLORS, SIZES } from '@/ui/theme';
import { HandleChips } from '@/ui/upiId/HandleChips';
import { noop } from '@/utils/callbacks';
import { Section } from './Section';

const Headers = () => (
  <Section title="Tops of screens">
    <HeaderBar title="Statement" left={<BackButton onPress={noop} />} />
    <HeaderBar title="Add Cash">
      <HeaderCloseButton size={SIZES.s_28} onPress={noop} />
    </HeaderBar>
  </Section>
);

const InSheets = () => (
  <Section title="Headings and choices in sheets">
    <SheetHeading text="Choose one" onClose={noop} />
    <SheetOption text="Upload a file" icon={documentImages.fileUploadIcon} onPress={noop} />
  </Section>
);

const UpiEndings = () => (
  <Section title="Endings of a UPI id">
    <View style={styles.form}>
      <HandleChips handles={['@okaxis', '@oksbi', '@okicici', '@ybl', '@paytm']} onPress={noop} />
    </View>
  </Section>
);

const styles = StyleSheet.create({
  form: { padding: SIZES.s_12, borderRadius: SIZES.s_8, backgroundColor: COLORS.white },
});

/** What stands at the top of screens and sheets, and what they let the player choose. */
export const headingSections = [Headers, InSheets, UpiEndings];
