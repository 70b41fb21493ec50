/*
 * Loads the player's KYC record when the screen gains focus and shows the state of the address
 * document in it. The store holds the request's progress, errors and result: a running request
 * gives a spinner, a failed one an offer to reload, and otherwise the document is passed down to
 * the card and the support footer. The status in the document decides the heading, the button, the
 * strips and whether support is offered. Texts depend on the document type and are looked up
 * separately in the parts that need them.
 */
import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Header } from '@/components/header/Header';
import { useOpenLobbyTab } from '@/components/useOpenLobbyTab';
import { useOpenScreen } from '@/components/useOpenScreen';
import { ADDRESS_VERIFICATION_SCREEN_SOURCE, KYC_TYPE } from '@/constants/kyc';
import { LOBBY_TAB_INDEXES } from '@/constants/lobby';
import { ROUTES } from '@/constants/routes';
import { KYC_STATUS } from '@/constants/serverCodes';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { Logger } from '@/core/logger';
import { getUserKYC } from '@/kyc/kycApi';
import type { AddressDocument } from '@/kyc/kycRecords';
import { LoadFailure } from '@/kyc/LoadFailure';
import { StepCard } from '@/kyc/StepCard';
import { StepStrip } from '@/kyc/StepDetails';
import { useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { Spinner } from '@/ui/Spinner';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { isInProcess } from '@/utils/kycStatusHelpers';
import { AddressPage } from '../AddressPage';
import { AddressVerificationSupport } from '../AddressVerificationSupport';
import { CallEmailView } from '../CallEmailView';
import { DocumentTopImage } from '../DocumentTopImage';
import { isCallOffered, reportStep } from '../verificationReports';
import { aadhaarTexts, voterIdTexts } from './statusTexts';

const textKeys = {
  dob: 'AddressVerification.Status.Dob',
  state: 'AddressVerification.Status.VoterIdState',
  howLong: 'AddressVerification.Status.VoterIdInProgressInfo',
  unknownReason: 'Global.Text.GenericError',
  upload: 'Global.Text.Upload',
  retry: 'Global.Text.ReUpload',
  loadFailure: 'AddressVerification.Text.LoadingFailureMessage',
} as const;

const { pending, verified, rejected } = KYC_STATUS;

/**
 * Only VOTER_ID selects the voter id texts; a missing type falls to Aadhaar. Both tables need the
 * same keys, since callers read header, card, number and the outcomes from whichever is chosen.
 */
const useDocumentTexts = ({ docType }: AddressDocument) =>
  useResourceController(docType === KYC_TYPE.VOTER_ID ? voterIdTexts : aadhaarTexts);

/**
 * Stands in when the record has no address document, so the code below can read fields without
 * null checks.
 */
const nothingSent: AddressDocument = {};

/** Tells how the document stands that proves where the player lives. */
export function AddressVerificationStatus() {
  const dispatch = useAppDispatch();
  const openLobbyTab = useOpenLobbyTab();
  const isFocused = useIsFocused();
  const { getUserKYCProcessing, getUserKYCErrors, getUserKYCResult } = useAppSelector(
    (state) => state.userKYCReducer,
  );
  const document = getUserKYCResult.addressData ?? nothingSent;
  const { status, docType } = document;
  // Goes to analytics as the server sent it, without the general wording that useReason puts in
  // for the player.
  const failureReason = document.error?.message;
  const documentTexts = useDocumentTexts(document);
  const texts = useResourceController(textKeys);

  const load = useCallback(() => {
    // The player learns of a failure through getUserKYCErrors; the catch logs it and keeps the
    // rejected promise from going unhandled.
    dispatch(getUserKYC()).catch((error) =>
      Logger.write('Error while calling getUserKyc in reloadUserKyc', error),
    );
  }, [dispatch]);
  // Runs again whenever the screen regains focus, so a player who comes back from sending a
  // document sees its new status.
  useEffect(() => {
    if (isFocused) load();
  }, [isFocused, load]);
  // Reports again when the loaded document changes one of these values, so one visit can give
  // several reports.
  useEffect(() => {
    reportStep(ANALYTIC_EVENTS.MixPanel.AddressVerficationStatusScreenLoaded, {
      failureReason,
      addressDocStatus: status,
      docType,
      callNowOptionVisible: isCallOffered(),
    });
  }, [failureReason, status, docType]);

  // Built before the branches, since the title and the way back are the same while loading, after
  // a failure and with a document. Back leads to the support tab of the lobby, not to the previous
  // screen.
  const header = (
    <Header
      title={documentTexts.header}
      customFlowOnBackPress={{ customBackPressFn: () => openLobbyTab(LOBBY_TAB_INDEXES.support) }}
    />
  );
  if (!getUserKYCProcessing && !getUserKYCErrors) {
    return (
      <AddressPage header={header} footer={<Support document={document} />}>
        <DocumentTopImage status={status} />
        <DocumentCard document={document} />
      </AddressPage>
    );
  }
  // A running request is tested first, so a reload after a failure shows the spinner even if the
  // earlier errors are still in the store.
  return (
    <>
      {header}
      <FullScreenGradient>
        {getUserKYCProcessing ? (
          <Spinner />
        ) : (
          <LoadFailure message={texts.loadFailure} onReload={load} />
        )}
      </FullScreenGradient>
    </>
  );
}

/**
 * Empty unless the document was refused; a refusal without a message gets the general error text.
 * The strip in the card and the support footer both rely on this.
 */
function useReason({ status, error }: AddressDocument): string {
  const { unknownReason } = useResourceController(textKeys);
  return status === rejected ? error?.message || unknownReason : '';
}

function DocumentCard({ document }: { document: AddressDocument }) {
  const texts = useResourceController(textKeys);
  const documentTexts = useDocumentTexts(document);
  const openScreen = useOpenScreen();
  const reason = useReason(document);
  // A document without a status counts as pending, so one that was never sent gets the upload
  // button.
  const { status = pending } = document;
  const isChecked = isInProcess(status);
  // Stays false for a status outside these three cases, such as pending, and then no heading is
  // drawn.
  const outcome =
    (isChecked && documentTexts.inProgress) ||
    (status === rejected && documentTexts.failed) ||
    (status === verified && documentTexts.verified);
  const start = { onPress: () => openScreen(ROUTES.GeoStateSelection) };
  // Only pending and rejected have a button, and both lead to the state selection. For another
  // status the lookup gives undefined and the card gets no action.
  const actions: Record<number, { title: string; onPress: () => void }> = {
    [pending]: { title: texts.upload, ...start },
    [rejected]: { title: texts.retry, ...start },
  };
  return (
    <>
      {outcome ? (
        <Text weight="bold" accessibilityRole="header" style={styles.outcome}>
          {outcome}
        </Text>
      ) : null}
      <StepCard title={documentTexts.card} status={status} action={actions[status]}>
        {status === pending ? null : <Details document={document} />}
        {reason ? <StepStrip kind="refused">{reason}</StepStrip> : null}
        {isChecked ? <StepStrip kind="inProgress">{texts.howLong}</StepStrip> : null}
      </StepCard>
    </>
  );
}

function Details({ document }: { document: AddressDocument }) {
  const texts = useResourceController(textKeys);
  const { number } = useDocumentTexts(document);
  const { name, id, dob, geoState } = document;
  // A date of birth does not count here: { dob: '31/01/1990' } alone draws nothing, while the same
  // date with the name Asha gives two lines.
  if (!name && !id && !geoState) return null;
  // A missing field leaves undefined or an empty string, which the filter drops, so no label
  // stands without its value. For a voter id, ABC1234567 becomes "Voter ID #: ABC1234567".
  const lines = [
    name,
    id && `${number} ${id}`,
    dob && `${texts.dob} ${dob}`,
    geoState && `${texts.state} ${geoState}`,
  ].filter(Boolean);
  return lines.map((line) => (
    <Text key={line} style={styles.line}>
      {line}
    </Text>
  ));
}

function Support({ document }: { document: AddressDocument }) {
  const reason = useReason(document);
  const isByCall = useAppSelector(
    (state) => state.appKycConfigReducer.appKycConfig.enhancedAddressVerificationFlowEnabled,
  );
  // Help is offered for every status but verified, a missing one included.
  if (document.status === verified) return null;
  // The config flag chooses between support by call, which is told the reason of a refusal, and
  // the plain contact view.
  if (!isByCall) return <CallEmailView />;
  return (
    <AddressVerificationSupport
      source={ADDRESS_VERIFICATION_SCREEN_SOURCE.verificationStatus}
      failureReason={reason}
    />
  );
}

const styles = StyleSheet.create({
  outcome: { color: COLORS.white, fontSize: SIZES.s_18, textAlign: 'center' },
  line: { color: COLORS.support3, fontSize: SIZES.s_13, lineHeight: SIZES.s_18 },
});
