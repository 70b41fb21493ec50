import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { appImages } from '@/ui/images/appImages';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { PanUploadGuidelines } from './PanUploadGuidelines';

const textKeys = { guidelines: 'KYC.Text.PanUploadGuidelines' } as const;

/** Says why the card cannot be used, and what a good picture looks like. */
export function PanFailure({ message }: { message: string }) {
  const texts = useResourceController(textKeys);
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <View accessibilityLiveRegion="polite" style={styles.failure}>
        <Image source={appImages.infoRedBg} style={styles.icon} />
        <Text style={styles.message}>{message}</Text>
      </View>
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
  failure: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_8,
    padding: SIZES.s_12,
    borderWidth: SIZES.s_1,
    borderRadius: SIZES.s_8,
    borderColor: COLORS.danger1,
  },
  icon: { width: SIZES.s_18, height: SIZES.s_18 },
  message: { flex: 1, color: COLORS.white, fontSize: SIZES.s_14, lineHeight: SIZES.s_20 },
  guidelines: {
    minHeight: SIZES.s_44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.s_8,
  },
  link: { color: COLORS.white, fontSize: SIZES.s_14, textDecorationLine: 'underline' },
});
