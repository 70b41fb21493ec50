/*
 * Puts the details of one referral into a scrollable bottom sheet, with a button below them when
 * the caller supplies a step. The caller owns the visibility: isVisible comes in, and onClose goes
 * both to the sheet and to the heading of its content. A step marked as a reminder gets a picture
 * beside its title, while other steps use the button's plain title.
 */
import { StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { ButtonPrimary } from '@/ui/Button';
import { Picture } from '@/ui/images/Picture';
import { referralImages } from '@/ui/images/referralImages';
import { BottomSheetScrollable } from '@/ui/modals/BottomSheetScrollable';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { type InviteDetails, InviteDetailsModal } from './InviteDetailsModal';

const textKeys = { ok: 'Global.Text.OK' } as const;

interface DetailsSheetProps {
  isVisible: boolean;
  item: InviteDetails;
  /**
   * Passed on as it is, so leaving it out lets InviteDetailsModal apply its own default, which is
   * true.
   */
  isReferred?: boolean;
  onClose: () => void;
  /** What the player can do about the referral; without it the sheet can only be closed. */
  step?: { title: string; onPress: () => void; isReminder?: boolean };
}

export function DetailsSheet({ isVisible, item, isReferred, onClose, step }: DetailsSheetProps) {
  const texts = useResourceController(textKeys);
  // Without a step this stays undefined and the sheet gets no button to render. A reminder leaves
  // title undefined and hands over a renderTitle instead; other steps do the reverse, so
  // ButtonPrimary gets just one of the two.
  const actions =
    step &&
    (() => (
      <View style={styles.button}>
        <ButtonPrimary
          title={step.isReminder ? undefined : step.title}
          renderTitle={step.isReminder ? () => <ReminderLabel text={step.title} /> : undefined}
          size="xxlg"
          fullWidth
          onPress={step.onPress}
        />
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

const ReminderLabel = ({ text }: { text: string }) => (
  <View style={styles.reminder}>
    <Picture source={referralImages.shareReminder} width={SIZES.s_20} height={SIZES.s_20} />
    <Text weight="bold" style={styles.reminderText}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  button: { alignSelf: 'stretch', flexDirection: 'row', marginBottom: SIZES.s_12 },
  reminder: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_8 },
  reminderText: { color: COLORS.primary3, fontSize: SIZES.s_16, textTransform: 'uppercase' },
  overButton: { marginBottom: SIZES.s_64 },
});
