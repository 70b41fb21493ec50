import { useEffect, useState } from 'react';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { DocumentForm } from '@/kyc/DocumentForm';
import { useResourceController } from '@/locale';
import { FixedField, TextField } from '@/ui/Field';
import { reportStep } from '../verificationReports';
import { validVoterId } from './voterIdRules';

const textKeys = {
  edit: 'AddressVerification.VoterId.EditDetails.Header',
  enter: 'AddressVerification.VoterId.EnterDetails.Header',
  name: 'AddressVerification.VoterId.EditDetails.Name',
  voterId: 'AddressVerification.VoterId.EditDetails.VoterId',
  state: 'AddressVerification.VoterId.EditDetails.State',
  save: 'AddressVerification.VoterId.EditDetails.SaveDetails',
  noName: 'AddressVerification.VoterId.EditDetails.EmptyNameError',
  noVoterId: 'AddressVerification.VoterId.EditDetails.EmptyvoterIdNoError',
} as const;

export interface TypedDetails {
  name: string;
  voterId: string;
}

interface VoterIdDetailsFormProps {
  /** What the form starts with. */
  details: { name?: string; voterId?: string; state?: string };
  /** Nobody could read the card. */
  isManualEntryFlow: boolean;
  onSaveDetailsClick: (typed: TypedDetails) => void;
  handleClose: () => void;
}

export function VoterIdDetailsForm({
  details,
  isManualEntryFlow,
  onSaveDetailsClick,
  handleClose,
}: VoterIdDetailsFormProps) {
  const texts = useResourceController(textKeys);
  const [typed, setTyped] = useState<Partial<TypedDetails>>({});
  const { name = '', voterId = '', state = '' } = { ...details, ...typed };
  const enteredName = name.trim();
  const isNameMissing = typed.name !== undefined && !enteredName;
  const isVoterIdWrong = typed.voterId !== undefined && !validVoterId(voterId);

  useEffect(() => {
    reportStep(ANALYTIC_EVENTS.MixPanel.EditExtractedDocumentDetailsScreenLoaded, {
      manualEntryFlow: isManualEntryFlow,
    });
  }, [isManualEntryFlow]);

  return (
    <DocumentForm
      heading={isManualEntryFlow ? texts.enter : texts.edit}
      save={texts.save}
      isReady={!!enteredName && !!state && validVoterId(voterId)}
      onSave={() => onSaveDetailsClick({ name: enteredName, voterId })}
      handleClose={handleClose}
    >
      {(firstField) => (
        <>
          <TextField
            ref={firstField}
            label={texts.name}
            note={isNameMissing ? texts.noName : undefined}
            value={name}
            onChangeText={(text) => setTyped({ ...typed, name: text })}
          />
          <TextField
            label={texts.voterId}
            note={isVoterIdWrong ? texts.noVoterId : undefined}
            autoCapitalize="characters"
            value={voterId}
            onChangeText={(text) => setTyped({ ...typed, voterId: text.trim() })}
          />
          <FixedField label={texts.state} value={state} />
        </>
      )}
    </DocumentForm>
  );
}
