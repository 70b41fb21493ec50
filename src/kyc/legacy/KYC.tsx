/*
 * Puts the PAN step and the payout step on one scrolling screen. The stored record supplies both
 * statuses; each goes into a document work object, which its section then draws and submits
 * through. The screen itself keeps just the choice of picture sheet, shared by both sections, and
 * asks for a new record when it mounts.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useScreenParameters } from '@/components/useScreenParameters';
import { KYC_TYPE } from '@/constants/kyc';
import type { ROUTES } from '@/constants/routes';
import { useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { documentImages } from '@/ui/images/documentImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { noop } from '@/utils/callbacks';
import { getUserKYC } from '../kycApi';
import { MessageStrip } from './MessageStrip';
import { PanSection } from './PanSection';
import { PayoutSection } from './PayoutSection';
import { PictureSheets } from './PictureSheets';
import type { PictureSheet } from './section';
import { useDocumentWork } from './useDocumentWork';
import { useOpenSteps } from './useOpenSteps';

const textKeys = {
  compliance: 'KYC.Text.AddCashLimitComplianceText',
  heading: 'KYC.Text.VerifyKYC',
} as const;

/** Both steps of KYC on one screen. */
export function KYC() {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const { tab, showAddCashLimitComplianceMsg } = useScreenParameters<typeof ROUTES.KYC>();
  const { panStatus, bankStatus } = useAppSelector(
    (state) => state.userKYCReducer.getUserKYCResult,
  );
  // Each document has its own work, so a picture or error of one does not show up in the other.
  // The sections below take the PAN status from pan, not from the record directly.
  const pan = useDocumentWork(KYC_TYPE.PAN, panStatus);
  const bank = useDocumentWork(KYC_TYPE.BANK, bankStatus);
  // The route's tab names the step to begin with, as in 'pan' or 'bank'; it may be missing.
  const { open, press } = useOpenSteps(pan.status, tab);
  // One value serves both sections, so a newly opened sheet replaces the one before it. Undefined
  // means that none is shown.
  const [sheet, setSheet] = useState<PictureSheet>();
  useEffect(() => {
    // A failed load is dropped, and the screen goes on with the record already in the store.
    dispatch(getUserKYC()).catch(noop);
  }, [dispatch]);
  return (
    <FullScreenGradient>
      <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
        <MessageStrip
          message={showAddCashLimitComplianceMsg ? texts.compliance : ''}
          iconSrc={documentImages.alertRounded}
        />
        <Text style={styles.heading}>{texts.heading}</Text>
        <PanSection
          work={pan}
          isOpen={open.pan}
          onPress={() => press('pan')}
          openSheet={setSheet}
        />
        <PayoutSection
          work={bank}
          panStatus={pan.status}
          isOpen={open.bank}
          onPress={() => press('bank')}
          openSheet={setSheet}
        />
      </ScrollView>
      <PictureSheets sheet={sheet} onClose={() => setSheet(undefined)} />
    </FullScreenGradient>
  );
}

const styles = StyleSheet.create({
  page: { gap: SIZES.s_16, padding: SIZES.s_16 },
  heading: { color: COLORS.secondary1, fontSize: SIZES.s_12, textAlign: 'center' },
});
