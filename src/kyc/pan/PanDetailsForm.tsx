import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Image, Keyboard, StyleSheet, type TextInput, View } from 'react-native';
import { dateFormats } from '@/constants/dates';
import { PAN_LENGTH } from '@/constants/limits';
import { KEYBOARD_SHOW_DELAY_AFTER_SCREEN_LOAD } from '@/constants/timing';
import { useResourceController } from '@/locale';
import { pickDate } from '@/platform/datePicker';
import { ButtonPrimary } from '@/ui/Button';
import { appImages } from '@/ui/images/appImages';
import { SheetHeading } from '@/ui/modals/SheetHeading';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { convertDDMMYYYYToJSDate, modifyToFormat } from '@/utils/time';
import { useLater } from '@/utils/useLater';
import {
  isPersonalPan,
  isUserLessThan18Years,
  latestBirthOfAdult,
  validatePanNumber,
} from '../documentRules';
import { FullSheet } from '../FullSheet';
import { KycChoiceField, KycTextField } from '../KycField';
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
  if (!panNumber) return 'emptyPan';
  if (panNumber.length < PAN_LENGTH) return undefined;
  if (!validatePanNumber(panNumber)) return 'invalidPan';
  return isPersonalPan(panNumber) ? undefined : 'businessPan';
}

const isMinor = (dob: string) => isUserLessThan18Years(convertDDMMYYYYToJSDate(dob) || undefined);

interface PanDetailsFormProps {
  heading: string;
  /** What the form starts with; saving needs a change. */
  details: PanDetails;
  panNumberWarning?: string;
  dobWarning?: string;
  /** Tells why the player has to type. */
  showManualEntryNudge?: boolean;
  onSaveDetailsClick: (details: PanDetails) => void;
  handleClose: () => void;
  /** Reports that the form is there. */
  onOpen: () => void;
}

/** Has the player type or correct what stands on their PAN card. Each opening takes a new form. */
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
  const [typed, setTyped] = useState<Partial<PanDetails>>({});
  const current = { ...details, ...typed };
  const type = (change: Partial<PanDetails>) => setTyped((before) => ({ ...before, ...change }));

  const nameField = useRef<TextInput>(null);
  const later = useLater();
  const reportOpening = useEffectEvent(onOpen);
  useEffect(() => {
    reportOpening();
    later(() => nameField.current?.focus(), KEYBOARD_SHOW_DELAY_AFTER_SCREEN_LOAD);
  }, [later]);

  const chooseDob = async () => {
    Keyboard.dismiss();
    const value = convertDDMMYYYYToJSDate(current.dob) || latestBirthOfAdult();
    const chosen = await pickDate({ value, latest: new Date(), spinner: true });
    if (chosen) type({ dob: modifyToFormat(chosen, dateFormats.DDMMYYYY) });
  };
  const save = () => {
    Keyboard.dismiss();
    onSaveDetailsClick(current);
  };
  const panObjection = typed.panNumber === undefined ? undefined : objectionToPan(typed.panNumber);
  return (
    <FullSheet
      isVisible
      handleClose={handleClose}
      headerContainer={() => (
        <View style={styles.heading}>
          <SheetHeading text={heading.toUpperCase()} onClose={handleClose} />
        </View>
      )}
      scrollViewContainerStyle={styles.scroll}
      actions={() => (
        <View style={styles.footer}>
          <ButtonPrimary
            title={texts.save}
            size="xxxlg"
            fullWidth
            textStyle={styles.asWritten}
            disabled={!arePanDetailsComplete(current) || isSameDetails(current, details)}
            onPress={save}
          />
        </View>
      )}
    >
      <View style={styles.fields}>
        {showManualEntryNudge ? (
          <View style={styles.nudge}>
            <Image source={appImages.infoRedBg} style={styles.icon} />
            <Text style={styles.nudgeText}>{texts.nudge}</Text>
          </View>
        ) : null}
        <KycTextField
          ref={nameField}
          label={texts.name}
          placeholder={texts.namePlaceholder}
          note={typed.name === '' ? texts.emptyName : undefined}
          value={current.name}
          onChangeText={(name) => type({ name })}
        />
        <KycTextField
          label={texts.panNumber}
          placeholder={texts.panPlaceholder}
          note={panObjection ? texts[panObjection] : panNumberWarning}
          autoCapitalize="characters"
          value={current.panNumber}
          onChangeText={(panNumber) => type({ panNumber })}
        />
        <KycChoiceField
          label={texts.dob}
          placeholder={texts.dobPlaceholder}
          note={typed.dob && isMinor(typed.dob) ? texts.minor : dobWarning}
          value={current.dob}
          onPress={() => void chooseDob()}
        />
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
  nudge: { flexDirection: 'row', gap: SIZES.s_8 },
  icon: { width: SIZES.s_18, height: SIZES.s_18 },
  nudgeText: { flex: 1, color: COLORS.white, fontSize: SIZES.s_12, lineHeight: SIZES.s_18 },
  footer: { alignSelf: 'stretch', flexDirection: 'row', marginBottom: SIZES.s_16 },
  asWritten: { textTransform: 'none' },
});
