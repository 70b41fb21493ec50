import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { ButtonGeneric } from '@/ui/Button';
import { documentImages } from '@/ui/images/documentImages';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { SheetHeading } from '@/ui/modals/SheetHeading';
import { Text } from '@/ui/Text';
import { BOTTOM_SHEET_ACTION_BUTTON_GRADIENTS, COLORS, SIZES } from '@/ui/theme';
import { reportStep } from '../verificationReports';

const textKeys = {
  heading: 'AddressVerification.VoterId.Guidelines.Header',
  front: 'AddressVerification.VoterId.Guidelines.SampleFront',
  back: 'AddressVerification.VoterId.Guidelines.SampleBack',
  bothSides: 'AddressVerification.VoterId.Guidelines.Guideline1',
  readable: 'AddressVerification.VoterId.Guidelines.Guideline2',
  close: 'Global.Text.Close',
} as const;

interface VoterIdUploadGuidelinesProps {
  isVisible: boolean;
  handleClose: () => void;
}

/** Shows what good pictures of a voter id look like. */
export function VoterIdUploadGuidelines({ isVisible, handleClose }: VoterIdUploadGuidelinesProps) {
  const texts = useResourceController(textKeys);
  useEffect(() => {
    if (isVisible) reportStep(ANALYTIC_EVENTS.MixPanel.UploadGuidelinesPopUpLoaded);
  }, [isVisible]);
  const samples = [
    { picture: documentImages.sampleVoterIdFront, caption: texts.front },
    { picture: documentImages.sampleVoterIdBack, caption: texts.back },
  ];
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
      <View style={styles.samples}>
        {samples.map(({ picture, caption }) => (
          <View key={caption} style={styles.sample}>
            <Image source={picture} style={styles.picture} resizeMode="contain" />
            <Text style={styles.caption}>{caption}</Text>
          </View>
        ))}
      </View>
      {[texts.bothSides, texts.readable].map((rule, i) => (
        <Text key={rule} style={styles.rule}>{`${i + 1}. ${rule}`}</Text>
      ))}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  samples: { flexDirection: 'row', gap: SIZES.s_12, marginVertical: SIZES.s_16 },
  sample: { flex: 1, gap: SIZES.s_4 },
  picture: { width: '100%', height: SIZES.s_100 },
  caption: { color: COLORS.whiteAccentWithOpacity60, fontSize: SIZES.s_12, textAlign: 'center' },
  rule: {
    marginBottom: SIZES.s_8,
    color: COLORS.white,
    fontSize: SIZES.s_14,
    lineHeight: SIZES.s_20,
  },
  close: { color: COLORS.white },
});
