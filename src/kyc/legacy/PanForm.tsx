/*
 * Shows the PAN details as fixed fields once the document is verified, and as an entry form before
 * that. Each value in the form is what the player typed or, for an untouched field, what the
 * stored record holds. Verifying wraps the request in a callback and hands it to `work.submit`, so
 * the form itself handles no outcome. `work.isOpen` switches between editable fields with a verify
 * button and locked fields with a note whose button calls `work.edit`.
 */
import { useState } from 'react';
import { dateFormats } from '@/constants/dates';
import { MAX_PAN_NAME_LENGTH, MIN_PAN_NAME_LENGTH, PAN_LENGTH } from '@/constants/limits';
import { KYC_STATUS } from '@/constants/serverCodes';
import { useResourceController } from '@/locale';
import { pickDate } from '@/platform/datePicker';
import { useAppSelector } from '@/store';
import { ButtonPrimary } from '@/ui/Button';
import { ChoiceField, FixedField, TextField } from '@/ui/Field';
import { modifyToFormat } from '@/utils/time';
import { latestBirthOfAdult, validatePanNumber } from '../documentRules';
import { verifyPan } from '../verifyDocuments';
import { SubmittedNote } from './SubmittedNote';
import type { DocumentWork } from './useDocumentWork';

const textKeys = {
  name: 'KYC.Text.PanName',
  namePlaceholder: 'KYC.Text.EnterPanName',
  nameError: 'KYC.Text.DefaultPanNameError',
  panNumber: 'KYC.Text.PanNumber',
  panPlaceholder: 'KYC.Text.EnterPanNumber',
  panError: 'KYC.Text.DefaultPANError',
  dob: 'KYC.Text.DateOfBirth',
  noDob: 'KYC.Text.DefaultDateOfBirth',
  submitted: 'KYC.Text.EditPanDetails',
  verify: 'KYC.Text.VerifyPAN',
} as const;

/**
 * Both limits are inclusive and apply to the trimmed text, which is also what `submit` sends. A
 * name of spaces alone counts as length 0.
 */
function isName(typed: string): boolean {
  const { length } = typed.trim();
  return length >= MIN_PAN_NAME_LENGTH && length <= MAX_PAN_NAME_LENGTH;
}

/**
 * An empty date gives '' without reaching the formatter, and the verify button relies on that to
 * notice that a date is missing.
 */
const inDigits = (dob: string) => (dob ? modifyToFormat(dob, dateFormats.DDMMYYYY) : '');

/** What stands on the PAN card. */
export function PanForm({ work }: { work: DocumentWork }) {
  const texts = useResourceController(textKeys);
  const { panUserName, panNumber, panDob } = useAppSelector(
    (state) => state.userKYCReducer.getUserKYCResult,
  );
  return work.status === KYC_STATUS.verified ? (
    <>
      <FixedField label={texts.name} value={panUserName} />
      <FixedField label={texts.panNumber} value={panNumber} />
      <FixedField label={texts.dob} value={inDigits(panDob)} />
    </>
  ) : (
    <Entry work={work} />
  );
}

/**
 * What was typed lives only as long as this component, so it is dropped when the status turns to
 * verified and the fixed fields take over.
 */
function Entry({ work }: { work: DocumentWork }) {
  const texts = useResourceController(textKeys);
  const { panUserName, panNumber, panDob } = useAppSelector(
    (state) => state.userKYCReducer.getUserKYCResult,
  );
  // A new record never takes the place of what the player has typed.
  const [typed, setTyped] = useState<{ name?: string; panNumber?: string; dob?: string }>({});
  // `??` lets an empty string count as typed: a field that the player clears stays empty and does
  // not jump back to the record.
  const name = typed.name ?? panUserName;
  const number = typed.panNumber ?? panNumber;
  const dob = typed.dob ?? panDob;

  const chooseDob = async () => {
    const latest = latestBirthOfAdult();
    // The same date is the starting value and the upper bound, so the picker opens on the youngest
    // birth date it accepts.
    const chosen = await pickDate({ value: latest, latest });
    // Without a chosen date, the earlier one stays.
    if (!chosen) return;
    // The updater form is needed because the picker was awaited: `typed` from the time of the
    // press could lack later edits, and spreading it would undo them.
    setTyped((before) => ({ ...before, dob: modifyToFormat(chosen, dateFormats.YYYYMMDD) }));
  };
  const submit = () => {
    // The date comes either from the record or, already in YYYYMMDD, from the picker, so both pass
    // through the same formatter before they are sent.
    const pan = {
      panNumber: number,
      name: name.trim(),
      dob: modifyToFormat(dob, dateFormats.YYYYMMDD),
    };
    work.submit(() => verifyPan(pan), 'KYC.Text.UpdatingPANDetails2');
  };

  // An error appears only on a field that was edited. A stored value that breaks the rule shows no
  // error but still disables the verify button.
  const isNameWrong = typed.name !== undefined && !isName(name);
  const isNumberWrong = typed.panNumber !== undefined && !validatePanNumber(number);
  return (
    <>
      <TextField
        label={texts.name}
        placeholder={texts.namePlaceholder}
        isWrong={isNameWrong}
        note={isNameWrong ? texts.nameError : undefined}
        autoCapitalize="characters"
        editable={work.isOpen}
        value={name}
        onChangeText={(text) => setTyped({ ...typed, name: text })}
      />
      <TextField
        label={texts.panNumber}
        placeholder={texts.panPlaceholder}
        isWrong={isNumberWrong}
        note={isNumberWrong ? texts.panError : undefined}
        autoCapitalize="characters"
        maxLength={PAN_LENGTH}
        editable={work.isOpen}
        value={number}
        onChangeText={(text) => setTyped({ ...typed, panNumber: text.trim() })}
      />
      <ChoiceField
        label={texts.dob}
        placeholder={texts.noDob}
        disabled={!work.isOpen}
        value={inDigits(dob)}
        onPress={() => void chooseDob()}
      />
      {work.isOpen ? (
        <ButtonPrimary
          title={texts.verify}
          size="xxxlg"
          disabled={!work.isReady || !isName(name) || !validatePanNumber(number) || !inDigits(dob)}
          onPress={submit}
        />
      ) : (
        <SubmittedNote text={texts.submitted} onEdit={work.edit} />
      )}
    </>
  );
}
