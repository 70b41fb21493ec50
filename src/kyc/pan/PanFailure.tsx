import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { useResourceController } from '@/locale';
import { appImages } from '@/ui/images/appImages';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { FailureLine } from '../FailureLine';
import { PanUploadGuidelines } from './PanUploadGuidelines';

const textKeys = { guidelines: 'KYC.Text.PanUploadGuidelines' } as const;

/** Says why the card cannot be used, and what a good picture looks like. */
export function PanFailure({ message }: { message: string }) {
  const texts = useResourceController(textKeys);
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <FailureLine message={message} />
      <TouchableView
        accessibilityRole="button"
        onPress={() => setIsOpen(true)}
        style={styles.guidelines}
      >
        <Image source={appImages.InformationTransparent} style={styles.icon} />
        <Text style={styles.link}>{texts.guidelines}</Text>
      </TouchableView>
      <PanUploadGuidelines isVisible={isOpen} handleClose={() => setIsOpen(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  icon: { width: SIZES.s_18, height: SIZES.s_18 },
  guidelines: {
    minHeight: SIZES.s_44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.s_8,
  },
  link: { color: COLORS.white, fontSize: SIZES.s_14, textDecorationLine: 'underline' },
});
