/*
 * Shows whether a reminder is set for a tournament and lets the player set or cancel it. The truth
 * is a flag in the store under the tournament's id; this component keeps no state of its own and
 * changes its look when the flag does. Presses go to addReminder and cancelReminder, which share
 * one errand per tournament.
 */
import { useTournamentErrand } from '@gameplay-sdk';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { TournamentIcons } from '@/ui/images/gameImages';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { addReminder, cancelReminder } from './reminder';

const textKeys = {
  remindMe: 'Tournament.Text.RemindMe',
  isSet: 'Tournament.Text.ReminderSet',
  cancel: 'Tournament.Text.CancelReminder',
} as const;

/** Asks for a reminder of the registration's start. It is cancelled only from the details. */
export function ReminderControl({ id, isInDetails }: { id: number; isInDetails: boolean }) {
  const texts = useResourceController(textKeys);
  const isBusy = useTournamentErrand(id) !== undefined;
  // No details yet, no entry for this id and a flag that is not set all become false, so the
  // control then offers to set a reminder.
  const isSet = useAppSelector(
    (state) => !!state.tournamentDetailsReducer.tournamentsRemindMeDetails?.[id]?.isRemindMeClicked,
  );
  // Outside the details a set reminder is a plain view that takes no press. Below this point a set
  // flag therefore implies the details, which is why cancelReminder needs no isInDetails.
  if (isSet && !isInDetails) {
    return (
      <View style={styles.line}>
        <Label icon={TournamentIcons.tournamentReminderSetIcon} text={texts.isSet} />
      </View>
    );
  }
  // The running errand disables the press as well as fading the control, so a second tap can't
  // start a cancellation while the reminder is still being stored.
  return (
    <TouchableView
      accessibilityRole="button"
      aria-busy={isBusy}
      disabled={isBusy}
      onPress={() => void (isSet ? cancelReminder(id) : addReminder(id, isInDetails))}
      style={[styles.line, styles.button, isBusy && styles.busy]}
    >
      {isSet ? (
        <Label text={texts.cancel} />
      ) : (
        <Label icon={TournamentIcons.tournamentRemindMeIcon} text={texts.remindMe} />
      )}
    </TouchableView>
  );
}

const Label = ({ icon, text }: { icon?: ImageSourcePropType; text: string }) => (
  <>
    {icon ? <Image source={icon} resizeMode="contain" style={styles.icon} /> : null}
    <Text weight="bold" style={styles.text}>
      {text}
    </Text>
  </>
);

const styles = StyleSheet.create({
  line: { minHeight: SIZES.s_28, flexDirection: 'row', alignItems: 'center', gap: SIZES.s_4 },
  button: {
    paddingHorizontal: SIZES.s_12,
    borderWidth: 1,
    borderColor: 'rgba(34, 43, 69, 0.3)',
    borderRadius: SIZES.s_18,
  },
  busy: { opacity: 0.5 },
  icon: { width: SIZES.s_14, height: SIZES.s_14 },
  text: { color: COLORS.support3, fontSize: SIZES.s_12, lineHeight: SIZES.s_16 },
});
