import { Image, StyleSheet, View } from 'react-native';
import { useOpenScreen } from '@/components/useOpenScreen';
import { dateFormats } from '@/constants/dates';
import { HELP_CENTER_ISSUE_TYPES, HELP_CENTER_SOURCE } from '@/constants/helpCenter';
import { BANK_VERIFY_METHODS } from '@/constants/kyc';
import { UNICODE_SYMBOLS } from '@/constants/layout';
import { NAVIGATION_SOURCE } from '@/constants/payments';
import { ROUTES } from '@/constants/routes';
import { WITHDRAWAL_STATUS_REVERSE } from '@/constants/serverCodes';
import { analyticManager } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { appImages } from '@/ui/images/appImages';
import { walletImages } from '@/ui/images/walletImages';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { getKycStatusForMixpanelEvents } from '@/utils/kycStatusHelpers';
import { lookUp } from '@/utils/lookUp';
import { modifyToFormat } from '@/utils/time';
import type { WithdrawalTransaction } from './walletRecords';
import { estimateDeposit } from './withdrawal/estimate';
import { getBankNameFromIfsc, isUpiAccount } from './withdrawal/payoutAccounts';
import { getSimpleStatus } from './withdrawal/withdrawals';

const textKeys = {
  upi: 'Global.UPI',
  imps: 'Global.IMPS',
  completed: 'WithdrawTxnDetailsScreen.Text.TxnStatusCompleted',
  failed: 'WithdrawTxnDetailsScreen.Text.TxnStatusFailed',
  inProgress: 'WithdrawTxnDetailsScreen.Text.TxnStatusInProgress',
  estimated: 'WithdrawTxnDetailsScreen.Text.EstimatedDeposit',
  twoHours: 'WithdrawTxnDetailsScreen.Text.TwoHours',
} as const;

const { recordEventMixPanel } = analyticManager.MixPanelEvents;

interface WithdrawalTransactionComponentProps {
  withdrawalStatement: WithdrawalTransaction;
  /** Where the row stands, if not under the withdrawal form. */
  source?: string;
}

/** One withdrawal in a list: where it went, and how far it has come. */
export function WithdrawalTransactionComponent({
  withdrawalStatement: withdrawal,
  source,
}: WithdrawalTransactionComponentProps) {
  const texts = useResourceController(textKeys, source);
  const openScreen = useOpenScreen();
  const { accountNumber, ifsc, amount, status, createdAt } = withdrawal;
  const isUpi = isUpiAccount(accountNumber);
  const account = isUpi ? accountNumber : `${getBankNameFromIfsc(ifsc)} ${accountNumber}`;
  const progress = getSimpleStatus(status) || 'inProgress';
  const estimate = estimateDeposit(withdrawal, texts.twoHours);

  const openHelp = () => {
    recordEventMixPanel(ANALYTIC_EVENTS.MixPanel.TransactionListScreenCTAClicked, {
      issueType: HELP_CENTER_ISSUE_TYPES.withdrawals,
      txnId: withdrawal.id,
      status: lookUp(WITHDRAWAL_STATUS_REVERSE, status),
      amount,
      mode: isUpi ? BANK_VERIFY_METHODS.upi : BANK_VERIFY_METHODS.imps,
      createdDate: createdAt,
      updatedDate: withdrawal.updatedAt,
    });
    openScreen(ROUTES.WithdrawalTxnHelp, { transactionDetails: withdrawal });
  };
  const openStatus = () => {
    recordEventMixPanel(ANALYTIC_EVENTS.MixPanel.RecentTransactionClicked, {
      ...getKycStatusForMixpanelEvents(),
      transactionStatus: status,
      transactionAmount: amount,
      transactionDate: modifyToFormat(createdAt, dateFormats.LTDDMMMYYYY),
    });
    openScreen(ROUTES.WithdrawalTxnDetails, {
      transactionDetails: withdrawal,
      source: NAVIGATION_SOURCE.txnComponent,
    });
  };
  return (
    <TouchableView
      accessibilityRole="button"
      onPress={source === HELP_CENTER_SOURCE ? openHelp : openStatus}
      style={styles.card}
      testID="withdrawal"
    >
      <View style={styles.row}>
        {statusIcons[progress]}
        <View style={styles.what}>
          <Text numberOfLines={1} style={styles.account}>
            {isUpi ? texts.upi : texts.imps} {UNICODE_SYMBOLS.interpunct} {account}
          </Text>
          <Text style={styles.date}>{modifyToFormat(createdAt, dateFormats.LTDDMMMYYYY)}</Text>
        </View>
        <Text weight="bold" style={styles.amount}>
          {UNICODE_SYMBOLS.rupee} {amount}
        </Text>
        <Image source={appImages.whiteForwardArrow} style={styles.arrow} />
      </View>
      <View style={styles.footer}>
        <Text style={[styles.status, styles[progress]]}>{texts[progress]}</Text>
        {estimate ? (
          <Text style={styles.estimate}>
            {texts.estimated}
            {estimate}
          </Text>
        ) : null}
      </View>
    </TouchableView>
  );
}

const styles = StyleSheet.create({
  card: {
    paddingHorizontal: SIZES.s_12,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.whiteAccentWithOpacity08,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_10, minHeight: SIZES.s_56 },
  icon: { width: SIZES.s_24, height: SIZES.s_24 },
  what: { flex: 1, gap: SIZES.s_2 },
  account: { color: COLORS.white, fontSize: SIZES.s_14 },
  date: { color: COLORS.whiteAccentWithOpacity60, fontSize: SIZES.s_11 },
  amount: { color: COLORS.white, fontSize: SIZES.s_14 },
  arrow: { width: SIZES.s_12, height: SIZES.s_12, resizeMode: 'contain' },
  footer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: SIZES.s_8,
    paddingVertical: SIZES.s_8,
    borderTopWidth: SIZES.s_1,
    borderTopColor: COLORS.whiteAccentWithOpacity10,
  },
  status: { fontSize: SIZES.s_12 },
  completed: { color: COLORS.success3 },
  failed: { color: COLORS.danger1 },
  inProgress: { color: COLORS.warning2 },
  estimate: { color: COLORS.whiteAccentWithOpacity70, fontSize: SIZES.s_12 },
});

const statusIcons = {
  completed: <SvgIcons.BigGreenTick style={styles.icon} />,
  failed: <SvgIcons.AlertOrange style={styles.icon} />,
  inProgress: <Image source={walletImages.withdrawalInprogress} style={styles.icon} />,
};
