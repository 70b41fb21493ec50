import { Image, StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { ButtonGeneric } from '@/ui/Button';
import { documentImages } from '@/ui/images/documentImages';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { SheetHeading } from '@/ui/modals/SheetHeading';
import { Text } from '@/ui/Text';
import { BOTTOM_SHEET_ACTION_BUTTON_GRADIENTS, COLORS, SIZES } from '@/ui/theme';

const textKeys = {
  heading: 'KYC.Guidelines.Pan.Text.Heading',
  sample: 'KYC.Guidelines.Pan.Text.SamplePanCard',
  frontSide: 'KYC.Guidelines.Pan.Text.Guideline1',
  onlyTheCard: 'KYC.Guidelines.Pan.Text.Guideline2',
  readable: 'KYC.Guidelines.Pan.Text.Guideline3',
  close: 'Global.Text.Close',
} as const;

interface PanUploadGuidelinesProps {
  isVisible: boolean;
  handleClose: () => void;
}

/** Shows what a good picture of a PAN card looks like. */
export function PanUploadGuidelines({ isVisible, handleClose }: PanUploadGuidelinesProps) {
  const texts = useResourceController(textKeys);
  const rules = [texts.frontSide, texts.onlyTheCard, texts.readable];
  return (
    <BottomSheet
      isVisible={isVisible}
      handleClose={handleClose}
      actions={() => (
        <ButtonGeneric
          title={texts.close}
          size="lg"
          bgGradientColors={BOTTOM_SHEET_ACTION_BUTTON_GRADIENTS.infoDark}
          textStyles={[styles.close]}
          onPress={handleClose}
        />
      )}
    >
      <SheetHeading text={texts.heading} onClose={handleClose} />
      <Image source={documentImages.samplePanLarge} style={styles.card} resizeMode="contain" />
      <Text style={styles.caption}>{texts.sample}</Text>
      {rules.map((rule, i) => (
        <View key={rule} style={styles.rule}>
          <Text style={styles.text}>{`${i + 1}. `}</Text>
          <Text style={[styles.text, styles.fill]}>{rule}</Text>
        </View>
      ))}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  card: { width: '100%', height: SIZES.s_180, marginTop: SIZES.s_16 },
  caption: {
    marginVertical: SIZES.s_8,
    color: COLORS.whiteAccentWithOpacity60,
    fontSize: SIZES.s_12,
    fontStyle: 'italic',
    textAlign: 'center',
  },
  rule: { flexDirection: 'row', marginBottom: SIZES.s_8 },
  text: { color: COLORS.white, fontSize: SIZES.s_14, lineHeight: SIZES.s_20 },
  fill: { flex: 1 },
  close: { color: COLORS.white },
});
