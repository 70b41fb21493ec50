/*
 * Draws one section of the withdrawal sheet: a heading, a warning when this way to be paid is
 * down, the player's accounts, and a row for adding another. The section decides what happens on a
 * press and hands it to the rows as callbacks, while each row works out from its account whether
 * it can be chosen. Choosing passes the account number up; adding or verifying again hides the
 * modal first and then opens a verification screen. Accounts and downtime come from shared hooks,
 * not through props.
 */
import { type ReactNode, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useOpenScreen } from '@/components/useOpenScreen';
import { ACCOUNT_TYPE, NAVIGATION_SOURCE } from '@/constants/payments';
import { ROUTES } from '@/constants/routes';
import { KYC_STATUS } from '@/constants/serverCodes';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { getKycLottie } from '@/kyc/kycApi';
import type { SavedPayoutAccount } from '@/kyc/kycRecords';
import { formatText, useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { ButtonPrimary } from '@/ui/Button';
import { withdrawalIcons } from '@/ui/images/appImages';
import { walletImages } from '@/ui/images/walletImages';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { noop } from '@/utils/callbacks';
import { isInProcess } from '@/utils/kycStatusHelpers';
import { PayoutIcon } from '../PayoutIcon';
import {
  getBankNameFromIfsc,
  getVerifiedBankAccountCount,
  isSelectedBankDown,
  isUpiAccount,
} from '../payoutAccounts';
import { usePayoutAccounts, usePayoutDowntime } from '../usePayouts';
import { SlowStrip } from './SlowStrip';

/**
 * Keyed by the account type itself, so the section finds its texts with `textKeys[type]` and needs
 * no branches for them.
 */
const textKeys = {
  [ACCOUNT_TYPE.upi]: {
    heading: 'Global.UPI',
    slow: 'WithdrawScreen.Text.CurrentlyUPIFacingIssue',
    add: 'WithdrawTxnDetailsScreen.Text.AddNewUpi',
  },
  [ACCOUNT_TYPE.bank]: {
    heading: 'Global.IMPS',
    slow: 'WithdrawScreen.Text.CurrentlyImpsFacingIssue',
    add: 'WithdrawTxnDetailsScreen.Text.AddNewBank',
  },
} as const;

export interface MethodProps {
  /** What the player could take out, for reports. */
  amount: number;
  hideModal: () => void;
  /**
   * Gets the number of a bank account, or the UPI id itself. The section does not hide the modal
   * after a choice, so that is up to this callback.
   */
  setWithdrawalAccount: (accountNumber: string) => void;
}

interface WithdrawalMethodComponentProps extends MethodProps {
  type: (typeof ACCOUNT_TYPE)[keyof typeof ACCOUNT_TYPE];
}

/** Verified accounts come first, then those that are being checked. */
const byUse = (banks: readonly SavedPayoutAccount[]) => {
  // The cast lets `indexOf` take a missing status, which then ranks last like any status outside
  // this list.
  const order = [KYC_STATUS.verified, KYC_STATUS.inProcess] as (number | undefined)[];
  const rank = ({ kycStatus }: SavedPayoutAccount) => {
    // Verified gives 0 and in process 1. All else gives -1, which becomes 2; left as it is, it
    // would put rejected accounts first.
    const place = order.indexOf(kycStatus);
    return place < 0 ? order.length : place;
  };
  // `sort` works in place, so it gets a copy and the list from the hook stays untouched. Accounts
  // of equal rank keep the order they came in.
  return [...banks].sort((one, other) => rank(one) - rank(other));
};

/** The player's accounts for one way to be paid, and the way to add another one. */
export function WithdrawalMethodComponent({
  type,
  amount,
  hideModal,
  setWithdrawalAccount,
}: WithdrawalMethodComponentProps) {
  const texts = useResourceController(textKeys[type]);
  const openScreen = useOpenScreen();
  const { banks, upiIds } = usePayoutAccounts();
  const { isUpiDown, isImpsDown } = usePayoutDowntime();
  // Shared by the rows of this section: the first icon that fails makes all of them plain, until
  // the section is mounted anew.
  const [hasIconFailed, setHasIconFailed] = useState(false);
  const isUpi = type === ACCOUNT_TYPE.upi;
  const source = NAVIGATION_SOURCE.withdrawal;

  // The account's number and ifsc go along to the screen, unlike when an account is added, where
  // only the source is passed.
  const verifyAgain = ({ accountNumber, ifsc }: SavedPayoutAccount) => {
    hideModal();
    openScreen(ROUTES.ImpsVerification, { source, accountNumber, ifsc });
  };
  const addAccount = useAddAccount(amount);
  return (
    <View style={styles.section}>
      <Text weight="bold" style={styles.heading}>
        {texts.heading}
      </Text>
      {(isUpi ? isUpiDown : isImpsDown) ? <SlowStrip text={texts.slow} /> : null}
      {(isUpi ? upiIds : byUse(banks)).map((account) => (
        <AccountRow
          key={account.accountNumber}
          account={account}
          hasPlainIcon={hasIconFailed}
          onIconError={() => setHasIconFailed(true)}
          onPress={() => setWithdrawalAccount(account.accountNumber)}
          onVerifyAgain={() => verifyAgain(account)}
        />
      ))}
      <TouchableView
        accessibilityRole="button"
        onPress={() => {
          hideModal();
          addAccount(texts.add);
          openScreen(isUpi ? ROUTES.UpiVerification : ROUTES.ImpsVerification, { source });
        }}
        style={styles.row}
      >
        <Image source={withdrawalIcons[isUpi ? 'UPI' : 'IMPS']} style={styles.icon} />
        <Text style={styles.label}>{texts.add}</Text>
        <Arrow />
      </TouchableView>
    </View>
  );
}

/** Reports that the player wants another account, and fetches what its check will show. */
function useAddAccount(amount: number) {
  const dispatch = useAppDispatch();
  const { banks, upiIds } = usePayoutAccounts();
  const winningsBalance = useAppSelector(
    (state) => state.userSummaryReducer.userSummary.realChips.withdrawable,
  );
  // Counts are those of the last render. All UPI ids count, but bank accounts only when verified:
  // two UPI ids and three bank accounts, one of them verified, are reported as 2 and 1.
  return (action: string) => {
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.NewPaymentMethodAddCTAClicked, {
      winningsBalance,
      upiCount: upiIds.length,
      impsCount: getVerifiedBankAccountCount(banks),
      amount,
      action,
    });
    // Nobody waits for this and a failure is swallowed, so it neither delays nor stops the screen
    // that opens next.
    dispatch(getKycLottie()).catch(noop);
  };
}

const rowTextKeys = {
  inCheck: 'KYC.Text.InProgress',
  verifyAgain: 'WithdrawScreen.Modal.Text.VerifyAgain',
  slowBank: 'WithdrawScreen.Text.CurrentlyBankFacingIssue',
} as const;

interface AccountRowProps {
  account: SavedPayoutAccount;
  hasPlainIcon: boolean;
  onIconError: () => void;
  onPress: () => void;
  onVerifyAgain: () => void;
}

/**
 * Shows one account, with any note on its check or its bank beneath. A rejected account gets a
 * button instead of the arrow; the button sits beside the touchable part, not inside it, so it can
 * be pressed although the choice is disabled.
 */
function AccountRow({
  account: { accountNumber, ifsc = '', kycStatus },
  hasPlainIcon,
  onIconError,
  onPress,
  onVerifyAgain,
}: AccountRowProps) {
  const texts = useResourceController(rowTextKeys);
  const { isImpsDown, userBanksDownList } = usePayoutDowntime();
  // The text itself tells: an "@" makes it a UPI id, so the section need not pass its type down.
  const isUpi = isUpiAccount(accountNumber);
  // The status of a UPI id is not looked at. A bank account must be verified, so one without a
  // status is disabled too.
  const isUsable = isUpi || kycStatus === KYC_STATUS.verified;
  // When IMPS as a whole is down the section already says so, and an account that cannot be chosen
  // needs no word about speed. Otherwise the first four letters decide: 'HDFC0000123' looks for
  // the label 'HDFC'.
  const slowBank =
    isUsable && !isImpsDown ? isSelectedBankDown(userBanksDownList, ifsc) : undefined;
  return (
    <View style={styles.account}>
      <View style={styles.row}>
        <TouchableView
          accessibilityRole="button"
          disabled={!isUsable}
          onPress={onPress}
          style={[styles.choice, !isUsable && styles.unusable]}
        >
          <PayoutIcon
            accountNumber={accountNumber}
            ifsc={ifsc}
            isPlain={hasPlainIcon}
            onError={onIconError}
          />
          <Text style={styles.label}>
            {isUpi ? accountNumber : `${getBankNameFromIfsc(ifsc)} ${accountNumber}`}
          </Text>
          {kycStatus === KYC_STATUS.rejected ? null : <Arrow />}
        </TouchableView>
        {kycStatus === KYC_STATUS.rejected ? (
          <ButtonPrimary title={texts.verifyAgain} size="lg" onPress={onVerifyAgain} />
        ) : null}
      </View>
      {!isUpi && isInProcess(kycStatus) ? (
        <Text style={styles.inCheck}>{texts.inCheck}</Text>
      ) : null}
      {slowBank ? <SlowStrip text={formatText(texts.slowBank, slowBank.name)} /> : null}
    </View>
  );
}

/**
 * Standing below its users does no harm, because they read it only while rendering, after the
 * module has been evaluated.
 */
const Arrow = (): ReactNode => <Image source={walletImages.rightArrowGrey} style={styles.arrow} />;

/**
 * The left margin of `inCheck`, s_38, is the icon's s_28 plus the row's gap of s_10, so the note
 * starts where the label of the add row does. Its negative top margin draws it up into the
 * account's row.
 */
const styles = StyleSheet.create({
  section: {
    paddingHorizontal: SIZES.s_12,
    paddingTop: SIZES.s_16,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.whiteAccentWithOpacity08,
  },
  heading: { marginBottom: SIZES.s_4, color: COLORS.white, fontSize: SIZES.s_14 },
  account: {
    paddingBottom: SIZES.s_4,
    borderBottomWidth: SIZES.s_1,
    borderBottomColor: COLORS.whiteAccentWithOpacity10,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_10, minHeight: SIZES.s_52 },
  choice: {
    flex: 1,
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_10,
  },
  unusable: { opacity: 0.3 },
  icon: { width: SIZES.s_28, height: SIZES.s_28, resizeMode: 'contain' },
  label: { flex: 1, color: COLORS.white, fontSize: SIZES.s_14 },
  inCheck: {
    marginTop: -SIZES.s_8,
    marginLeft: SIZES.s_38,
    marginBottom: SIZES.s_8,
    color: COLORS.warning2,
    fontSize: SIZES.s_12,
  },
  arrow: { width: SIZES.s_12, height: SIZES.s_12, resizeMode: 'contain' },
});
