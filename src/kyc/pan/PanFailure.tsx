/*
 * Shows the failure message, and adds a link that opens the picture guidelines unless the answer
 * was lost on the way. The sheet's visibility is kept here in isOpen, so the caller passes just
 * the error.
 */
import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { useResourceController } from '@/locale';
import { appImages } from '@/ui/images/appImages';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { FailureLine } from '../FailureLine';
import { PanUploadGuidelines } from './PanUploadGuidelines';
import type { PanScreenError } from './readPanCard';

const textKeys = { guidelines: 'KYC.Text.PanUploadGuidelines' } as const;

/** Says why the card cannot be used, and what a good picture looks like, unless the line is to blame. */
export function PanFailure({ error: { message, isLost } }: { error: PanScreenError }) {
  const texts = useResourceController(textKeys);
  const [isOpen, setIsOpen] = useState(false);
  const reason = <FailureLine message={message} />;
  // A lost connection says nothing about the picture, so advice on taking a better one would
  // mislead. The return comes after both hooks, whose order must not change between renders.
  if (isLost) return reason;
  return (
    <>
      {reason}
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

/**
 * The minimum height gives the link a touch area taller than its icon and text.
 */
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
