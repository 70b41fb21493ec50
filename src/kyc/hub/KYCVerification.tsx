/*
 * Builds the KYC hub: it loads the player's record, shows the steps and hosts the sheets for
 * choosing a PAN picture or a payout method. The record lives in the store, where the steps read
 * it for themselves, while this screen keeps only which sheet is open and which wish it has
 * followed. Wishes arrive as route parameters and are weighed against the record when the load
 * reports back. A spinner or a failure notice can take the place of the page.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useOpenScreen } from '@/components/useOpenScreen';
import { useScreenParameters } from '@/components/useScreenParameters';
import { AppFlavor } from '@/constants/appIdentity';
import { NAVIGATION_SOURCE } from '@/constants/payments';
import { ROUTES } from '@/constants/routes';
import { EXPERIMENT_GROUPS, KYC_UI_STATUS } from '@/constants/serverCodes';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useFreshRecommendations } from '@/lobby/useFreshRecommendations';
import { buildConfig } from '@/platform/build';
import { useAppSelector } from '@/store';
import { getKycReducerFromState } from '@/store/selectors';
import { useExperimentGroup } from '@/store/useExperimentGroup';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { Spinner } from '@/ui/Spinner';
import { SIZES } from '@/ui/theme';
import {
  getKYCBankAccountVerifyStatus,
  getKYCUIStatus,
  getKycPropertiesForMixpanelEvents,
  isAccepted,
} from '@/utils/kycStatusHelpers';
import { BankVerifyModal } from '../bank/BankVerifyModal';
import { DocumentPreview } from '../DocumentPreview';
import type { KycRouteParameters } from '../kycRoute';
import { LoadFailure } from '../LoadFailure';
import { PanSourceSheet } from '../pan/PanSourceSheet';
import { usePanPicking } from '../pan/usePanPicking';
import { BankStep } from './BankStep';
import { Guidelines } from './Guidelines';
import { HubTop } from './HubTop';
import { PanStep } from './PanStep';
import { useKycRecord } from './useKycRecord';
import { WayOn } from './WayOn';

/**
 * The flavor is fixed for a build, so this is worked out once, when the module loads.
 */
const isCashApp = buildConfig.FLAVOR !== AppFlavor.practice;

/** Where a player proves who they are, step by step. */
export function KYCVerification() {
  const parameters = useScreenParameters<typeof ROUTES.KYC>();
  const { source } = parameters;
  const openScreen = useOpenScreen();
  useFreshRecommendations();
  const { getUserKYCProcessing, getUserKYCErrors } = useAppSelector(
    (state) => state.userKYCReducer,
  );
  // The hook runs on each render, as hooks must, but useState keeps only its first answer. The
  // kind of payout on offer therefore does not switch during a visit, even if the experiment group
  // arrives or changes later.
  const [isBankOnly] = useState(useIsBankOnly());
  const [isMethodAsked, setIsMethodAsked] = useState(false);
  const picking = usePanPicking(parameters);

  // Screens that come back with a wish bring new parameters each time, even if they say the same.
  // What the record holds by then has come true without it.
  const followed = useRef<KycRouteParameters>(undefined);
  const reload = useKycRecord(parameters, () => {
    // A reload with the same parameters must not reopen a sheet the player has already closed.
    if (followed.current === parameters) return;
    // Marked before the statuses are looked at, so a wish that has already come true is used up as
    // well.
    followed.current = parameters;
    // Read from the store at this moment, because values captured by the render would date from
    // before the load.
    const { panStatus, bankStatus, upiStatus } = getKycReducerFromState();
    if (parameters.showUploadImageModal && !isAccepted(panStatus)) picking.openSource();
    const payoutStatus = getKYCBankAccountVerifyStatus(bankStatus, upiStatus);
    // A payout method that is already accepted, by bank or by UPI, makes the question pointless.
    if (parameters.showBankVerifyMethodModal && !isAccepted(payoutStatus)) setIsMethodAsked(true);
  });

  // With a bank account as the only choice there is nothing to ask, so the form opens directly and
  // the event below is not sent.
  const addBank = () => {
    if (isBankOnly) {
      openScreen(ROUTES.ImpsVerification, { source: NAVIGATION_SOURCE.kyc, kycMainSource: source });
      return;
    }
    setIsMethodAsked(true);
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.VerifyBankInitiatedCTAClicked, {
      ...getKycPropertiesForMixpanelEvents(false),
      redirectedFrom: 'kycLandingPage',
    });
  };
  const closeMethods = () => setIsMethodAsked(false);
  // The failure notice replaces the steps, but while a load is under way the spinner goes before
  // both.
  const page = getUserKYCErrors ? (
    <LoadFailure onReload={() => void reload()} />
  ) : (
    <Page source={source} isBankOnly={isBankOnly} onUpload={picking.openSource} onAdd={addBank} />
  );
  // The sheets stand beside the page and not inside it, so they stay mounted while a spinner takes
  // its place.
  return (
    <FullScreenGradient>
      {getUserKYCProcessing ? <Spinner /> : page}
      <BottomSheet isVisible={isMethodAsked} handleClose={closeMethods} actions={() => null}>
        <BankVerifyModal handleClose={closeMethods} kycMainSource={source} />
      </BottomSheet>
      <PanSourceSheet {...picking.source} />
      <DocumentPreview {...picking.preview} />
    </FullScreenGradient>
  );
}

/** Some players are offered a bank account alone; so is everybody of whom nothing else is known. */
function useIsBankOnly(): boolean {
  // An unknown group is treated as testA, which makes the answer true; any other known group gives
  // false.
  const group = useExperimentGroup('hideUPIKycBankVerification');
  return (group ?? EXPERIMENT_GROUPS.testA) === EXPERIMENT_GROUPS.testA;
}

/**
 * The steps report presses through these callbacks, because the sheets they open belong to the
 * screen above.
 */
interface PageProps {
  source?: string;
  isBankOnly: boolean;
  onUpload: () => void;
  onAdd: () => void;
}

function Page({ source, isBankOnly, onUpload, onAdd }: PageProps) {
  const { panStatus, bankStatus, upiStatus } = useAppSelector(
    (state) => state.userKYCReducer.getUserKYCResult,
  );
  // One status is derived here for both the head and the way on, so the two cannot disagree.
  const status = getKYCUIStatus(panStatus, bankStatus, upiStatus);
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <HubTop status={status} source={source} />
      <PanStep onUpload={onUpload} />
      <BankStep isBankOnly={isBankOnly} onAdd={onAdd} />
      <Guidelines />
      {isCashApp && status === KYC_UI_STATUS.verified ? <WayOn source={source} /> : null}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { gap: SIZES.s_16, padding: SIZES.s_16, paddingBottom: SIZES.s_32 },
});
