/*
 * Explains in a modal that the gift could not be claimed because of a duplicate account, and
 * offers to verify or to put it off. It keeps no state of its own: the parent shows it through
 * isVisible and hears of each way out through a separate callback. Pressing a button hides nothing
 * until the parent changes isVisible.
 */
import { StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { ButtonDefault, ButtonPrimary } from '@/ui/Button';
import { ModalBody } from '@/ui/modals/ModalBody';
import { ModalContainer } from '@/ui/modals/ModalContainer';
import { ModalHeader } from '@/ui/modals/ModalHeader';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

/**
 * The names on the left are those by which the component reads its texts, so a key renamed here
 * must be renamed there too.
 */
const textKeys = {
  title: 'LobbyScreen.GiftModal.Text.ClaimFailedHeader',
  explanation: 'LobbyScreen.GiftModal.Text.ClaimFailedDueToDuplicateAccount',
  later: 'LobbyScreen.GiftModal.Text.Later',
  verify: 'LobbyScreen.GiftModal.Text.VerifyKYC',
} as const;

interface DuplicateAccountModalProps {
  isVisible: boolean;
  /**
   * For the header's close control, kept apart from onLater so that the parent can treat the two
   * differently.
   */
  onClose: () => void;
  onLater: () => void;
  onVerify: () => void;
}

/** The gift is for people, not for accounts: KYC shows that there is a person behind this one. */
export function DuplicateAccountModal(props: DuplicateAccountModalProps) {
  const texts = useResourceController(textKeys);
  return (
    <ModalContainer isVisible={props.isVisible}>
      <ModalHeader title={texts.title} handleClose={props.onClose} />
      <ModalBody>
        <Text style={styles.explanation}>{texts.explanation}</Text>
        <View style={styles.buttons}>
          <ButtonDefault title={texts.later} size="lg" onPress={props.onLater} />
          <ButtonPrimary title={texts.verify} size="lg" onPress={props.onVerify} />
        </View>
      </ModalBody>
    </ModalContainer>
  );
}

const styles = StyleSheet.create({
  explanation: {
    color: COLORS.white,
    fontSize: SIZES.s_14,
    lineHeight: SIZES.s_20,
    textAlign: 'center',
  },
  buttons: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: SIZES.s_12,
    marginTop: SIZES.s_16,
  },
});
