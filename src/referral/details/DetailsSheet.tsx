import { StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { ButtonPrimary } from '@/ui/Button';
import { BottomSheetScrollable } from '@/ui/modals/BottomSheetScrollable';
import { SIZES } from '@/ui/theme';
import { type InviteDetails, InviteDetailsModal } from './InviteDetailsModal';

const textKeys = { ok: 'Global.Text.OK' } as const;

interface DetailsSheetProps {
  isVisible: boolean;
  item: InviteDetails;
  isReferred?: boolean;
  onClose: () => void;
  /** What the player can do about the referral; without it the sheet can only be closed. */
  step?: { title: string; onPress: () => void };
}

export function DetailsSheet({ isVisible, item, isReferred, onClose, step }: DetailsSheetProps) {
  const texts = useResourceController(textKeys);
  const actions =
    step &&
    (() => (
      <View style={styles.button}>
        <ButtonPrimary title={step.title} size="xxlg" fullWidth onPress={step.onPress} />
      </View>
    ));
  return (
    <BottomSheetScrollable
      isVisible={isVisible}
      handleClose={onClose}
      closeBtnText={texts.ok}
      actions={actions}
      scrollViewContainerStyle={styles.overButton}
    >
      <InviteDetailsModal item={item} isReferred={isReferred} hideModal={onClose} />
    </BottomSheetScrollable>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'stretch', flexDirection: 'row', marginBottom: SIZES.s_12 },
  overButton: { marginBottom: SIZES.s_64 },
});
