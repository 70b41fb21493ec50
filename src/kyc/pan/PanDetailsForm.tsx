/*
 * Edits PAN details without touching the ones it was given: changes gather in typed, are laid over
 * details for display, and go to onSaveDetailsClick as one complete object. Saving is possible
 * once the result is complete and differs from the start. The notes under the number and the date
 * prefer the form's own objection to the warning passed in by the caller.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Image, Keyboard, StyleSheet, View } from 'react-native';
import { dateFormats } from '@/constants/dates';
import { PAN_LENGTH } from '@/constants/limits';
import { serverNow } from '@/foundation/serverClock';
import { useResourceController } from '@/locale';
import { pickDate } from '@/platform/datePicker';
import { ChoiceField, TextField } from '@/ui/Field';
import { appImages } from '@/ui/images/appImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { convertDDMMYYYYToJSDate, modifyToFormat } from '@/utils/time';
import { DocumentForm } from '../DocumentForm';
import {
  isPersonalPan,
  isUserLessThan18Years,
  latestBirthOfAdult,
  validatePanNumber,
} from '../documentRules';
import { arePanDetailsComplete, isSameDetails, type PanDetails } from './panDetails';

const textKeys = {
  nudge: 'KYC.Text.PanForm.ManualUploadNudge',
  name: 'KYC.Text.Name',
  namePlaceholder: 'KYC.Text.PanForm.PanNamePlaceholder',
  emptyName: 'KYC.Text.PanForm.EmptyNameError',
  panNumber: 'KYC.Text.PanNumberInput',
  panPlaceholder: 'KYC.Text.PanForm.PanNoPlaceholder',
  emptyPan: 'KYC.Text.PanForm.EmptyPanNoError',
  invalidPan: 'KYC.Text.PanForm.InvalidPanError',
  businessPan: 'KYC.Text.PanForm.BusinessPanInfo',
  dob: 'KYC.Text.DOB',
  dobPlaceholder: 'KYC.Text.PanForm.PanDobPlaceholder',
  minor: 'KYC.Text.PanForm.MinorPanInfo',
  save: 'KYC.Text.PanForm.SaveDetails',
} as const;

type Objection = keyof typeof textKeys;

/** Nobody is told of a mistake before the number is long enough. */
function objectionToPan(panNumber: string): Objection | undefined {
  // Has to come before the length check, which would let an empty number pass in silence.
  if (!panNumber) return 'emptyPan';
  // ABCPR1234 is still too short and draws nothing, while ABCPR1234FG goes on and ends as
  // 'invalidPan'.
  if (panNumber.length < PAN_LENGTH) return undefined;
  if (!validatePanNumber(panNumber)) return 'invalidPan';
  return isPersonalPan(panNumber) ? undefined : 'businessPan';
}

/**
 * A text that converts to no date is passed on as undefined.
 */
const isMinor = (dob: string) => isUserLessThan18Years(convertDDMMYYYYToJSDate(dob) || undefined);

interface PanDetailsFormProps {
  heading: string;
  /** What the form starts with; saving needs a change. */
  details: PanDetails;
  panNumberWarning?: string;
  dobWarning?: string;
  /** Tells why the player has to type. */
  showManualEntryNudge?: boolean;
  /**
   * Receives the full details with the name trimmed, not just the changed fields.
   */
  onSaveDetailsClick: (details: PanDetails) => void;
  handleClose: () => void;
  /** Reports that the form is there. */
  onOpen: () => void;
}

export function PanDetailsForm({
  heading,
  details,
  panNumberWarning,
  dobWarning,
  showManualEntryNudge = false,
  onSaveDetailsClick,
  handleClose,
  onOpen,
}: PanDetailsFormProps) {
  const texts = useResourceController(textKeys);
  // A key is missing until its field is touched, which tells an untouched empty text field from
  // one the player has cleared; the second gets the empty-field note.
  const [typed, setTyped] = useState<Partial<PanDetails>>({});
  // Typed values win; with 'Asha R' typed over 'Asha Rao', the number and date still come from
  // details.
  const current = { ...details, ...typed };
  // Keyboards end a suggestion with a blank.
  const entered = { ...current, name: current.name.trim() };
  const type = (change: Partial<PanDetails>) => setTyped((before) => ({ ...before, ...change }));

  const reportOpening = useEffectEvent(onOpen);
  // The empty list makes this run on mount and not after each keystroke.
  useEffect(() => reportOpening(), []);

  const chooseDob = async () => {
    Keyboard.dismiss();
    // The picker starts at the date already entered, or at the latest birth date of an adult when
    // there is none.
    const value = convertDDMMYYYYToJSDate(current.dob) || latestBirthOfAdult();
    // Dates up to today by the server's clock can be chosen, so a minor's birthday is possible and
    // is answered with a note.
    const chosen = await pickDate({ value, latest: new Date(serverNow()), spinner: true });
    // A closed picker gives null, and the old date stays.
    if (chosen) type({ dob: modifyToFormat(chosen, dateFormats.DDMMYYYY) });
  };
  // A number that came with details is not judged here until the player edits it.
  const panObjection = typed.panNumber === undefined ? undefined : objectionToPan(typed.panNumber);
  return (
    <DocumentForm
      heading={heading.toUpperCase()}
      save={texts.save}
      isReady={arePanDetailsComplete(entered) && !isSameDetails(entered, details)}
      onSave={() => onSaveDetailsClick(entered)}
      handleClose={handleClose}
    >
      {(firstField) => (
        <>
          {showManualEntryNudge ? (
            <View style={styles.nudge}>
              <Image source={appImages.infoRedBg} style={styles.icon} />
              <Text style={styles.nudgeText}>{texts.nudge}</Text>
            </View>
          ) : null}
          <TextField
            ref={firstField}
            label={texts.name}
            placeholder={texts.namePlaceholder}
            note={typed.name === '' ? texts.emptyName : undefined}
            value={current.name}
            onChangeText={(name) => type({ name })}
          />
          <TextField
            label={texts.panNumber}
            placeholder={texts.panPlaceholder}
            note={panObjection ? texts[panObjection] : panNumberWarning}
            autoCapitalize="characters"
            value={current.panNumber}
            onChangeText={(panNumber) => type({ panNumber: panNumber.trim() })}
          />
          <ChoiceField
            label={texts.dob}
            placeholder={texts.dobPlaceholder}
            note={typed.dob && isMinor(typed.dob) ? texts.minor : dobWarning}
            value={current.dob}
            onPress={() => void chooseDob()}
          />
        </>
      )}
    </DocumentForm>
  );
}

const styles = StyleSheet.create({
  nudge: { flexDirection: 'row', gap: SIZES.s_8 },
  icon: { width: SIZES.s_18, height: SIZES.s_18 },
  nudgeText: { flex: 1, color: COLORS.white, fontSize: SIZES.s_12, lineHeight: SIZES.s_18 },
});
