import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { dateFormats } from '@/constants/dates';
import { HELP_CENTER_SOURCE } from '@/constants/helpCenter';
import { UNICODE_SYMBOLS } from '@/constants/layout';
import { useResourceController } from '@/locale';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { modifyToFormat } from '@/utils/time';
import type { WithdrawalTransaction } from './walletRecords';
import { PayoutIcon } from './withdrawal/PayoutIcon';
import { getBankNameFromIfsc, isUpiAccount } from './withdrawal/payoutAccounts';

const textKeys = {
  heading: 'WithdrawTxnDetailsScreen.Text.WithdrawalDetails',
  name: 'Global.Text.Name',
  upiId: 'KYC.Text.UpiId',
  bank: 'Global.Bank',
  imps: 'Global.IMPS',
  account: 'WithdrawTxnDetailsScreen.Text.Account#',
  on: 'Global.Text.On',
  id: 'WithdrawTxnDetailsScreen.Text.WithdrawalID',
} as const;

interface WithdrawalTxnDetailsCardProps {
  transactionDetails: Partial<WithdrawalTransaction>;
}

/** To whom and where a withdrawal goes, and the number that support asks for. */
export function WithdrawalTxnDetailsCard({ transactionDetails }: WithdrawalTxnDetailsCardProps) {
  const texts = useResourceController(textKeys, HELP_CENTER_SOURCE);
  const { fullName, accountNumber = '', ifsc, updatedAt, id } = transactionDetails;
  const isUpi = isUpiAccount(accountNumber);
  return (
    <View style={styles.card}>
      <Text weight="bold" accessibilityRole="header" style={styles.heading}>
        {texts.heading}
      </Text>
      <Row label={texts.name}>{fullName}</Row>
      <Row
        label={isUpi ? texts.upiId : `${texts.bank} ${UNICODE_SYMBOLS.interpunct} ${texts.imps}`}
        icon={accountNumber ? <PayoutIcon accountNumber={accountNumber} ifsc={ifsc} /> : null}
        more={accountNumber && !isUpi ? `${texts.account} ${accountNumber}` : ''}
      >
        {isUpi ? accountNumber : getBankNameFromIfsc(ifsc)}
      </Row>
      <Row label={texts.on}>{updatedAt && modifyToFormat(updatedAt, dateFormats.DDMMMLT)}</Row>
      <Row label={texts.id}>{id && `${UNICODE_SYMBOLS.hashtag}${id}`}</Row>
    </View>
  );
}

interface RowProps {
  label: string;
  icon?: ReactNode;
  /** A second line. */
  more?: string;
  children?: string | 0;
}

const Row = ({ label, icon, more, children }: RowProps) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    {icon}
    <View style={styles.values}>
      <Text style={styles.value}>{children}</Text>
      {more ? <Text style={styles.more}>{more}</Text> : null}
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    paddingHorizontal: SIZES.s_12,
    paddingTop: SIZES.s_12,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.whiteAccentWithOpacity08,
  },
  heading: { marginBottom: SIZES.s_4, color: COLORS.white, fontSize: SIZES.s_14 },
  row: {
    minHeight: SIZES.s_44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_8,
    paddingVertical: SIZES.s_8,
    borderTopWidth: SIZES.s_1,
    borderTopColor: COLORS.whiteAccentWithOpacity10,
  },
  label: { flex: 1, color: COLORS.whiteAccentWithOpacity60, fontSize: SIZES.s_12 },
  values: { flexShrink: 1, alignItems: 'flex-end' },
  value: { color: COLORS.white, fontSize: SIZES.s_14, textAlign: 'right' },
  more: { color: COLORS.whiteAccentWithOpacity60, fontSize: SIZES.s_11, textAlign: 'right' },
});
