import { useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, type TextInput, View } from 'react-native';
import { KEYBOARD_SHOW_DELAY_AFTER_SCREEN_LOAD } from '@/constants/timing';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { FullSheet } from '@/kyc/FullSheet';
import { KycFixedField, KycTextField } from '@/kyc/KycField';
import { useResourceController } from '@/locale';
import { ButtonPrimary } from '@/ui/Button';
import { SheetHeading } from '@/ui/modals/SheetHeading';
import { COLORS, SIZES } from '@/ui/theme';
import { useLater } from '@/utils/useLater';
import { reportStep } from '../verificationReports';
import { validVoterId } from '../voterId';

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

/** Has the player type or correct what stands on their voter id. Each opening takes a new form. */
export function VoterIdDetailsForm({
  details,
  isManualEntryFlow,
  onSaveDetailsClick,
  handleClose,
}: VoterIdDetailsFormProps) {
  const texts = useResourceController(textKeys);
  const [typed, setTyped] = useState<Partial<TypedDetails>>({});
  const { name = '', voterId = '', state = '' } = { ...details, ...typed };
  const isNameMissing = typed.name !== undefined && !name.trim();
  const isVoterIdWrong = typed.voterId !== undefined && !validVoterId(voterId);

  const nameField = useRef<TextInput>(null);
  const later = useLater();
  useEffect(() => {
    later(() => nameField.current?.focus(), KEYBOARD_SHOW_DELAY_AFTER_SCREEN_LOAD);
  }, [later]);
  useEffect(() => {
    reportStep(ANALYTIC_EVENTS.MixPanel.EditExtractedDocumentDetailsScreenLoaded, {
      manualEntryFlow: isManualEntryFlow,
    });
  }, [isManualEntryFlow]);

  const save = () => {
    Keyboard.dismiss();
    onSaveDetailsClick({ name, voterId });
  };
  return (
    <FullSheet
      isVisible
      handleClose={handleClose}
      headerContainer={() => (
        <View style={styles.heading}>
          <SheetHeading text={isManualEntryFlow ? texts.enter : texts.edit} onClose={handleClose} />
        </View>
      )}
      scrollViewContainerStyle={styles.scroll}
      actions={() => (
        <View style={styles.footer}>
          <ButtonPrimary
            title={texts.save}
            size="xxxlg"
            fullWidth
            disabled={!name || !state || !validVoterId(voterId)}
            onPress={save}
          />
        </View>
      )}
    >
      <View style={styles.fields}>
        <KycTextField
          ref={nameField}
          label={texts.name}
          note={isNameMissing ? texts.noName : undefined}
          value={name}
          onChangeText={(text) => setTyped({ ...typed, name: text })}
        />
        <KycTextField
          label={texts.voterId}
          note={isVoterIdWrong ? texts.noVoterId : undefined}
          autoCapitalize="characters"
          value={voterId}
          onChangeText={(text) => setTyped({ ...typed, voterId: text })}
        />
        <KycFixedField label={texts.state} value={state} />
      </View>
    </FullSheet>
  );
}

const styles = StyleSheet.create({
  heading: { paddingHorizontal: SIZES.s_16 },
  scroll: { flex: 1, marginBottom: SIZES.s_80 },
  fields: {
    gap: SIZES.s_16,
    marginTop: SIZES.s_16,
    padding: SIZES.s_16,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.whiteAccentWithOpacity08,
  },
  footer: { alignSelf: 'stretch', flexDirection: 'row', marginBottom: SIZES.s_16 },
});
