/*
 * Builds the bottom sheet that explains a withdrawal's state to a player who asks for support. The
 * status is reduced to one of three outcomes, which picks the emblem, the title, the text and the
 * button from tables with the same keys. The sheet offers a button that closes it and a phone
 * number that opens the dialer, and reports its opening and the use of either to analytics with
 * the raw status. The parent holds the visibility; hideModal is how the sheet asks to be closed.
 */
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { WITHDRAWAL_SIMPLE_STATUS } from '@/constants/serverCodes';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { formatText, useResourceController } from '@/locale';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { appImages } from '@/ui/images/appImages';
import { walletImages } from '@/ui/images/walletImages';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { CloseButton } from '@/ui/modals/CloseButton';
import { OutlinedButton } from '@/ui/OutlinedButton';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { openDialer } from '@/utils/appLinks';
import type { WithdrawalTransaction } from '../../walletRecords';
import { getSimpleStatus } from '../withdrawals';

/**
 * The title goes through formatText with the amount, so a failed withdrawal of 250 reads "Your
 * withdrawal request for ₹250 has failed". The text and the button are shown as they are.
 */
const textKeys = {
  completed: {
    title: 'WithdrawTxnDetailsScreen.Modal.Text.MoneyDeposited',
    text: 'WithdrawTxnDetailsScreen.Modal.SubText.MoneyDeposited',
    button: 'WithdrawTxnDetailsScreen.Modal.ButtonText.MoneyDeposited',
  },
  failed: {
    title: 'WithdrawTxnDetailsScreen.Modal.Text.MoneyDepositFailed',
    text: 'WithdrawTxnDetailsScreen.Modal.SubText.MoneyDepositFailed',
    button: 'WithdrawTxnDetailsScreen.Modal.ButtonText.MoneyDepositFailed',
  },
  inProgress: {
    title: 'WithdrawTxnDetailsScreen.Modal.Text.MoneyDepositInProgress',
    text: 'WithdrawTxnDetailsScreen.Modal.SubText.MoneyDepositInProgress',
    button: 'WithdrawTxnDetailsScreen.Modal.ButtonText.MoneyDepositInProgress',
  },
} as const;

const commonTextKeys = {
  stillNew: 'WithdrawTxnDetailsScreen.Modal.Text.MoneyDepositInProgressUnder60Secs',
  callUs: 'WithdrawTxnDetailsScreen.Modal.ButtonText.CallUs',
  number: 'Support.Text.CallUsNumber',
} as const;

const { MixPanel } = ANALYTIC_EVENTS;

interface SupportProps {
  hideModal: () => void;
  /**
   * Partial, because the page passes an empty object when it has no listed withdrawal; status and
   * amount are then undefined.
   */
  transactionDetails: Partial<WithdrawalTransaction>;
  /** The withdrawal was placed less than a minute ago. */
  isTimerRunning: boolean;
}

/**
 * Falls back to in progress when the status maps to nothing, so the lookups in marks and textKeys
 * find an entry.
 */
const progressOf = ({ status }: Partial<WithdrawalTransaction>) =>
  getSimpleStatus(status) || WITHDRAWAL_SIMPLE_STATUS.inProgress;

/** Tells a worried player where their money is, and whom to call. */
export const WithdrawalSupportModal = ({
  isVisible,
  ...support
}: SupportProps & { isVisible: boolean }) => (
  <BottomSheet
    isVisible={isVisible}
    handleClose={support.hideModal}
    actions={() => null}
    emblem={marks[progressOf(support.transactionDetails)]}
  >
    <Support {...support} />
  </BottomSheet>
);

function Support({ hideModal, transactionDetails, isTimerRunning }: SupportProps) {
  const { status, amount } = transactionDetails;
  const progress = progressOf(transactionDetails);
  const texts = useResourceController(textKeys[progress]);
  const { stillNew, callUs, number } = useResourceController(commonTextKeys);
  // Only the title differs for a new withdrawal; the text and the button stay those of the
  // in-progress entry.
  const isNew = progress === WITHDRAWAL_SIMPLE_STATUS.inProgress && isTimerRunning;
  const record = (event: string) => tellMixPanel(event, { status });
  // An effect event reads the latest status without being a dependency, so the opening is reported
  // on mount and not again when a refresh changes the status.
  const reportOpening = useEffectEvent(() => record(MixPanel.ContactSupportPopUpLoaded));
  useEffect(() => reportOpening(), []);

  return (
    <View style={styles.content}>
      <View style={styles.close}>
        <CloseButton onPress={hideModal} />
      </View>
      <Text weight="bold" accessibilityRole="header" style={styles.title}>
        {isNew ? stillNew : formatText(texts.title, amount)}
      </Text>
      <Text style={styles.text}>{texts.text}</Text>
      <OutlinedButton
        title={texts.button}
        size="xxlg"
        onPress={() => {
          record(MixPanel.ContactSupportPopUpCTAClicked);
          hideModal();
        }}
      />
      <Text
        accessibilityRole="link"
        onPress={() => {
          // hideModal is not called here, so the sheet is still open when the player comes back
          // from the dialer.
          openDialer(number);
          record(MixPanel.ContactSupportPopUpCTAClicked);
        }}
        style={styles.text}
      >
        {callUs}
        <Text style={styles.number}>{number}</Text>
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: SIZES.s_12, paddingBottom: SIZES.s_16 },
  close: { alignSelf: 'flex-end' },
  mark: { width: SIZES.s_48, height: SIZES.s_48, resizeMode: 'contain' },
  title: { color: COLORS.white, fontSize: SIZES.s_16, textAlign: 'center' },
  text: {
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_14,
    lineHeight: SIZES.s_20,
    textAlign: 'center',
  },
  number: { color: COLORS.tnc, textDecorationLine: 'underline' },
});

/**
 * Has to stand below styles, because the elements read styles.mark as the module loads. The sheet
 * above reads marks only when it renders, by which time the table exists.
 */
const marks: Record<keyof typeof textKeys, ReactNode> = {
  completed: <Image source={appImages.whiteTickGreenBg} style={styles.mark} />,
  failed: <SvgIcons.AlertOrange style={styles.mark} />,
  inProgress: <Image source={walletImages.withdrawalInprogress} style={styles.mark} />,
};
