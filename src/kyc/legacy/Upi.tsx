/*
 * Takes a UPI id and has it verified, or shows the stored id as a fixed field once that is done. A
 * press sends the id under a loader, reports the outcome to analytics and then asks for a fresh
 * KYC record whatever the outcome was. A refusal by the server is kept as text that marks the
 * field and also blocks the button until the id is edited.
 */
import { useState } from 'react';
import { KYC_STATUS } from '@/constants/serverCodes';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS, ANALYTIC_EVENTS_ACTIONS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { useAppDispatch } from '@/store';
import { ButtonPrimary } from '@/ui/Button';
import { FixedField, TextField } from '@/ui/Field';
import { noop } from '@/utils/callbacks';
import { isInProcess } from '@/utils/kycStatusHelpers';
import { reasonOf, tellUnsettled } from '@/utils/tellReason';
import { underLoader } from '@/utils/underLoader';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { getUserKYC } from '../kycApi';
import { verifyUpiId } from '../verifyDocuments';
import { UserDeclaration } from './UserDeclaration';

const textKeys = {
  label: 'KYC.Text.UpiId',
  placeholder: 'KYC.Text.UpiIdPlaceholder',
  declaration: 'KYC.Text.UpiDeclarationText',
  verifying: 'KYC.Text.VerifyingUpi',
  verify: 'KYC.Text.VerifyUpi',
} as const;

const { UpiSuccess, UpiFailure } = ANALYTIC_EVENTS_ACTIONS.CleverTap;
const report = (action: string) => tellCleverTap(ANALYTIC_EVENTS.CleverTap.UpiInKyc, { action });

interface UpiProps {
  statusUpi: number;
  /** As the player's record has it. */
  id: string;
}

/** Takes a UPI id as the way to be paid. */
export function Upi({ statusUpi, id }: UpiProps) {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  // Undefined means untouched, and the stored id is shown. An empty string counts as typed, so a
  // cleared field stays empty and disables the button.
  const [typed, setTyped] = useState<string>();
  // Starts unticked on every mount and survives edits of the id.
  const [isDeclared, setIsDeclared] = useState(false);
  /** Stands until the id is changed. */
  const [refusal, setRefusal] = useState('');
  const upiId = typed ?? id;

  const verify = useOneAtATime(async () => {
    const outcome = await underLoader(() => verifyUpiId(upiId), texts.verifying);
    // Every outcome other than 'done' is reported as a failure, including one that leaves no
    // refusal on the field.
    report(outcome.is === 'done' ? UpiSuccess : UpiFailure);
    if (outcome.is !== 'done') tellUnsettled(outcome, (errors) => setRefusal(reasonOf(errors)));
    // Not awaited, and a failure is ignored, because the outcome of the verification has been
    // handled by then.
    dispatch(getUserKYC()).catch(noop);
  });
  // Has to stay below all the hooks: returning earlier would change their number between renders
  // when the status turns to verified, which React does not allow.
  if (statusUpi === KYC_STATUS.verified) return <FixedField label={texts.label} value={id} />;
  return (
    <>
      <TextField
        label={texts.label}
        placeholder={texts.placeholder}
        isWrong={!!refusal}
        note={refusal}
        autoCapitalize="none"
        keyboardType="email-address"
        value={upiId}
        onChangeText={(text) => {
          // Trimmed on every change, so the value sent has no spaces at its ends.
          setTyped(text.trim());
          setRefusal('');
        }}
      />
      <UserDeclaration
        declarationText={texts.declaration}
        declarationGiven={isDeclared}
        onPress={() => setIsDeclared(!isDeclared)}
      />
      {isInProcess(statusUpi) ? null : (
        <ButtonPrimary
          title={texts.verify}
          size="xxxlg"
          disabled={!!refusal || !upiId || !isDeclared}
          onPress={() => void verify()}
        />
      )}
    </>
  );
}
