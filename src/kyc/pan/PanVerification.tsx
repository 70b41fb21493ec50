/*
 * Draws the state that usePanVerification holds: the picture, then either the failure or the
 * details read, and one way on at the foot. An error goes before a card, both in the page and at
 * the foot. The question, the details form and the two working sheets lie over the page, and their
 * answers go back to the same hook.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Header } from '@/components/header/Header';
import { ScreenFoot } from '@/components/ScreenFoot';
import { useResourceController } from '@/locale';
import { ButtonPrimary } from '@/ui/Button';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { WorkingSheet } from '../WorkingSheet';
import { FlaggedCardQuestion } from './FlaggedCardQuestion';
import { PanDetailsBox } from './PanDetailsBox';
import { PanDetailsForm } from './PanDetailsForm';
import { PanFailure } from './PanFailure';
import { PanPicture } from './PanPicture';
import { nothingRead } from './panDetails';
import { usePanVerification } from './usePanVerification';

const textKeys = {
  leave: 'KYC.Text.PanBackPress.ModalHeader',
  leaveDetails: 'KYC.Text.PanBackPress.ModalDescription',
  confirm: 'KYC.Text.ConfirmPanDetails',
  takeAnother: 'KYC.Text.RetakeUpload',
  retake: 'KYC.Text.RetakeImage',
  tryAgain: 'Global.Text.Retry',
  wait: 'KYC.Text.Lottie.PleaseGiveMoment',
  verifying: 'KYC.Text.Lottie.VerifyingPanDetails',
  edit: 'KYC.Text.PanForm.EditDetails',
  enter: 'KYC.Text.PanForm.EnterDetails',
  panWarning: 'KYC.Text.PanForm.PanNoAsPerPan',
  dobWarning: 'KYC.Text.PanForm.DOBAsPerPan',
} as const;

/** Where the picture of a PAN card becomes a submitted PAN. */
export function PanVerification() {
  const texts = useResourceController(textKeys);
  const pan = usePanVerification();
  const { docData, card, error, form, reports } = pan;
  // The value of form tells both that the form is open and why; undefined unmounts it, so the next
  // opening starts without earlier typing.
  const isByHand = form === 'Manual Entry';
  // After a lost answer the same picture is read again, while other errors ask for a new one; with
  // neither error nor card the foot stays empty.
  const wayOn = () => {
    if (error?.isLost) {
      return <ButtonPrimary title={texts.tryAgain} size="xxxlg" onPress={pan.readAgain} />;
    }
    if (error) {
      return (
        <>
          <Text style={styles.hint}>{texts.takeAnother}</Text>
          <ButtonPrimary title={texts.retake} size="xxxlg" onPress={pan.retake} />
        </>
      );
    }
    // Checked last, so a card cannot be confirmed while an error stands.
    return card ? <ButtonPrimary title={texts.confirm} size="xxxlg" onPress={pan.submit} /> : null;
  };
  // The form gets nothingRead when no card is there, so the player can type one from scratch; its
  // warnings depend on why it was opened.
  return (
    <>
      <Header
        title="KYC.Text.PanVerificationHeader"
        promptOnBackDetails={{
          modalHeading: texts.leave,
          modalDescription: texts.leaveDetails,
          handleHardwareBackPress: true,
          // Both answers to the prompt are reported, staying as well as leaving.
          onCloseAction: () => reports.exitAnswered('cancel'),
          onSuccessAction: () => reports.exitAnswered('continue'),
        }}
      />
      <FullScreenGradient>
        <ScrollView contentContainerStyle={styles.page}>
          <PanPicture file={docData} />
          {error ? <PanFailure error={error} /> : null}
          {card && !error ? <PanDetailsBox details={card} onEdit={pan.edit} /> : null}
        </ScrollView>
        <ScreenFoot>{wayOn()}</ScreenFoot>
      </FullScreenGradient>
      <FlaggedCardQuestion {...pan.question} />
      {form === undefined ? null : (
        <PanDetailsForm
          heading={isByHand ? texts.enter : texts.edit}
          details={card ?? nothingRead}
          panNumberWarning={form === 'Business PAN' ? texts.panWarning : undefined}
          dobWarning={form === 'Minor PAN' ? texts.dobWarning : undefined}
          showManualEntryNudge={isByHand}
          onSaveDetailsClick={pan.save}
          handleClose={pan.giveUpCard}
          onOpen={() => reports.formOpened(form)}
        />
      )}
      <WorkingSheet {...pan.uploadSheet} />
      <WorkingSheet {...pan.verifyingSheet} title={texts.wait} details={texts.verifying} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: SIZES.s_16, padding: SIZES.s_16 },
  hint: {
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_12,
    lineHeight: SIZES.s_18,
    textAlign: 'center',
  },
});
