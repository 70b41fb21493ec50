/*
 * Draws a bottom sheet with the steps for getting one kind of document. `type` picks the body:
 * WALLET gets two tabs, one for each wallet app, and the other sources get a single list of steps.
 * The parent owns the visibility, and both the sheet and its close button ask for a change through
 * `handleClose`. The one state kept here is the open tab.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CYBER_FRAUD_DOCUMENTS_TYPE, WALLET_MODE } from '@/constants/payments';
import { MODAL_IMPORTANCE } from '@/constants/tooltips';
import { useResourceController } from '@/locale';
import { BottomSheetScrollable } from '@/ui/modals/BottomSheetScrollable';
import { CloseButton } from '@/ui/modals/CloseButton';
import { TabView } from '@/ui/TabView';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { DocumentSteps } from './DocumentSteps';
import { SupportFooter } from './SupportFooter';

const textKeys = {
  paytm: 'CyberFraudModal.Text.Paytm',
  phonePe: 'CyberFraudModal.Text.PhonePe',
};

interface CyberFraudDocumentsModalProps {
  title: string;
  subtitle: string;
  /** Where the deposited money came from. */
  type: (typeof CYBER_FRAUD_DOCUMENTS_TYPE)[keyof typeof CYBER_FRAUD_DOCUMENTS_TYPE];
  isVisible: boolean;
  handleClose: () => void;
}

/** How to get the document that proves a deposit from one source. */
export function CyberFraudDocumentsModal({
  title,
  subtitle,
  type,
  isVisible,
  handleClose,
}: CyberFraudDocumentsModalProps) {
  const texts = useResourceController(textKeys);
  // An index into `wallets`, so 0 is Paytm and 1 is PhonePe. It sits outside the wallet branch, so
  // the chosen tab outlasts a change of `type` while the sheet stays mounted.
  const [wallet, setWallet] = useState(0);
  const { NET_BANKING, WALLET } = CYBER_FRAUD_DOCUMENTS_TYPE;

  const wallets = [
    { title: texts.paytm, content: <DocumentSteps of={WALLET_MODE.PAYTM} areScreenshots /> },
    { title: texts.phonePe, content: <DocumentSteps of={WALLET_MODE.PHONEPE} areScreenshots /> },
  ];
  // An empty subtitle leaves out its Text altogether, so no gap opens under the title. A type that
  // is neither WALLET nor NET_BANKING gets the credit card steps, so a further source needs a
  // branch of its own here.
  return (
    <BottomSheetScrollable
      isVisible={isVisible}
      handleClose={handleClose}
      modalImportance={MODAL_IMPORTANCE.low}
      actions={() => null}
      headerContainer={() => (
        <View style={styles.header}>
          <View style={styles.heading}>
            <Text accessibilityRole="header" style={styles.title}>
              {title}
            </Text>
            {subtitle !== '' && (
              <Text weight="regular" style={styles.subtitle}>
                {subtitle}
              </Text>
            )}
          </View>
          <CloseButton onPress={handleClose} />
        </View>
      )}
    >
      {type === WALLET ? (
        <TabView tabData={wallets} selectedTab={wallet} onIndexChange={setWallet} />
      ) : (
        <DocumentSteps of={type === NET_BANKING ? 'netBanking' : 'creditCard'} />
      )}
      <SupportFooter />
    </BottomSheetScrollable>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', gap: SIZES.s_16, padding: SIZES.s_16 },
  heading: { flex: 1, gap: SIZES.s_4 },
  title: { color: COLORS.white, fontSize: SIZES.s_16 },
  subtitle: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_14 },
});
