/*
 * Shows a sheet with the reason why a card stays shut, a picture to match and two buttons for
 * closing. `hasCardExpired` picks both the reason and the picture; of the card itself only the
 * opening time is read. The sheet does not hide itself: whoever shows it must lower `isVisible`
 * when `onClose` is called.
 */
import { Image, StyleSheet, View } from 'react-native';
import { HeaderCloseButton } from '@/components/header/HeaderBar';
import { dateFormats } from '@/constants/dates';
import { SCRATCH_CARD_DEFAULT_CONFIG } from '@/constants/rewards';
import { useResourceController } from '@/locale';
import { ButtonTransparent } from '@/ui/Button';
import { depositImages } from '@/ui/images/depositImages';
import { ModalSheet } from '@/ui/modals/ModalSheet';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { modifyToFormat } from '@/utils/time';
import type { VariableReward } from './variableRewardsRecords';

const textKeys = {
  title: 'ScratchCards.Text.ScratchCard',
  expired: 'VariableRewards.Text.ScratchCardExpired',
  availableAt: 'ScratchCards.Text.AvailableAt',
  close: 'ScratchCards.Text.CloseCaps',
} as const;

interface ScratchCardLockedModalProps {
  isVisible?: boolean;
  /**
   * Left out, it means that the card is still too early, which is how `OpenedScratchCard` shows a
   * locked one. For a card past its time it is set, whatever the card's state.
   */
  hasCardExpired?: boolean;
  modalData: VariableReward;
  onClose: () => void;
}

/** Tells why a scratch card cannot be scratched: it is too early for it, or too late. */
export function ScratchCardLockedModal({
  isVisible = false,
  hasCardExpired = false,
  modalData: { unlocksAt },
  onClose,
}: ScratchCardLockedModalProps) {
  const texts = useResourceController(textKeys);
  // Without an opening time the label stands alone, rather than with a wrongly formatted date. For
  // an expired card this text is not shown.
  const opening = unlocksAt ? modifyToFormat(unlocksAt, dateFormats.HMMDDMMMYYYY) : '';
  // The back button, the cross and the button below all end in the same `onClose`, so there is no
  // way of leaving that the parent does not hear of.
  return (
    <ModalSheet
      isVisible={isVisible}
      backdropOpacity={SCRATCH_CARD_DEFAULT_CONFIG.BACKDROP_OPACITY}
      onBackButtonPress={onClose}
    >
      <View style={styles.content}>
        <View style={styles.cross}>
          <HeaderCloseButton size={SIZES.s_32} onPress={onClose} />
        </View>
        <Text weight="bold" accessibilityRole="header" style={styles.title}>
          {texts.title}
        </Text>
        <Text style={styles.reason}>
          {hasCardExpired ? texts.expired : `${texts.availableAt} ${opening}`}
        </Text>
        <Image
          source={hasCardExpired ? depositImages.scratchCardYouMissed : depositImages.scratchCard}
          style={styles.picture}
        />
        <View style={styles.close}>
          <ButtonTransparent
            title={texts.close}
            color={COLORS.white}
            size="xxlg"
            onPress={onClose}
          />
        </View>
      </View>
    </ModalSheet>
  );
}

/**
 * The content is centred; `cross` steps out of that with its own `alignSelf` to stand at the right
 * edge.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: SIZES.s_12 },
  cross: { alignSelf: 'flex-end', marginRight: SIZES.s_16 },
  title: { color: COLORS.white, fontSize: SIZES.s_16 },
  reason: { color: COLORS.accent6, fontSize: SIZES.s_12 },
  picture: { width: SIZES.s_260, height: SIZES.s_260, borderRadius: SIZES.s_16 },
  close: {
    marginTop: SIZES.s_16,
    borderWidth: SIZES.s_1,
    borderColor: COLORS.white,
    borderRadius: SIZES.s_28,
  },
});
