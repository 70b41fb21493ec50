/*
 * Collects an account number, its repetition and an IFSC, and sends them to be verified. The
 * entries are one state object, filled first from the route and then by the fields. Once they pass
 * the check, the button starts usePayoutCheck, which runs `send` and hands back a refusal if there
 * is one. The entries are kept during a refusal because the error card shows them; only a retry
 * empties them.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { BANK_VERIFY_METHODS } from '@/constants/kyc';
import { BANK_VERIFY_WRONG_IFSC_ERROR_CODES, EXPERIMENT_GROUPS } from '@/constants/serverCodes';
import { CHECK_AC_NO_DELAY } from '@/constants/timing';
import { useResourceController } from '@/locale';
import { masked, typedOnly } from '@/platform/textFields';
import { useExperimentGroup } from '@/store/useExperimentGroup';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { checkImpsVerificationEntries } from '../documentRules';
import { verifyBankAccount } from '../verifyDocuments';
import { BankField } from './BankField';
import { BankVerificationError } from './BankVerificationError';
import { PayoutPage } from './PayoutPage';
import { isForWithdrawals, usePayoutRoute } from './payoutRoute';
import { usePayoutCheck } from './usePayoutCheck';
import { usePayoutReports } from './usePayoutReports';

const textKeys = {
  heading: 'KYC.Text.Imps.ImpsLabel',
  account: 'KYC.Text.Imps.AcInputPlaceholder',
  repeated: 'KYC.Text.Imps.ConfirmAcInputPlaceholder',
  mismatch: 'KYC.Text.Imps.AccountNoMismatch',
  ifsc: 'KYC.Text.Imps.IfscInputPlaceholder',
  verify: 'KYC.Text.Imps.VerifyCtaText',
  loaderText: 'KYC.Text.VerifyingBankAccount',
  addedText: 'KYC.Text.Imps.BankAccountAdded',
  method: 'KYC.Text.IMPS',
  otherAccount: 'KYC.Text.RetryWithAnotherAc',
  otherIfsc: 'KYC.Text.RetryWithAnotherIfsc',
} as const;

/**
 * Its keys are the names that fieldOf accepts, and each needs a placeholder of the same name in
 * textKeys.
 */
const nothing = { account: '', repeated: '', ifsc: '' };

/** Takes a bank account as the way to be paid. */
export function ImpsVerification() {
  const texts = useResourceController(textKeys);
  const parameters = usePayoutRoute();
  const isAddition = isForWithdrawals(parameters);
  // Decides whether a retry may remain on this screen. The hook has to stand first: behind
  // `isAddition ||` it would be skipped on some renders, and React needs the same hooks in the
  // same order each time.
  const canStay = useIsBankTheOnlyWay() || isAddition;
  const reports = usePayoutReports(BANK_VERIFY_METHODS.imps);
  const [entries, setEntries] = useState(nothing);
  // A saved account fills both number fields, so it need not be typed twice; without one, all
  // three become empty. A new `parameters` object runs this again and overwrites what was typed,
  // so the object has to stay the same between renders.
  useEffect(() => {
    const { accountNumber = '', ifsc = '' } = parameters;
    setEntries({ account: accountNumber, repeated: accountNumber, ifsc });
  }, [parameters]);
  const { account, repeated, ifsc } = entries;
  const isMismatch = useLateMismatch(account, repeated);

  const send = async () => {
    reports.submitted();
    // The IFSC gets its capitals only here: the field may hold 'sbin0001234' while 'SBIN0001234'
    // is sent.
    const outcome = await verifyBankAccount(account, ifsc.toUpperCase(), true);
    reports.answered(outcome);
    return outcome;
  };
  // The spread also hands over loaderText and addedText, which this component does not use itself.
  const { refusal, ...check } = usePayoutCheck({ ...texts, send });

  // A listed code blames the IFSC, as '6091' does in the tests; any other asks for another
  // account.
  const hintAt = (code: string) =>
    BANK_VERIFY_WRONG_IFSC_ERROR_CODES.includes(code) ? texts.otherIfsc : texts.otherAccount;
  // Dropping the refusal brings the fields back, by then empty. A player who may not stay goes on
  // to choose a way to be paid.
  const retry = () => {
    setEntries(nothing);
    check.forgetRefusal();
    if (!canStay) check.chooseOtherWay();
  };
  const fieldOf = (name: keyof typeof nothing) => ({
    value: entries[name],
    placeholder: texts[name],
    onChangeText: (text: string) => {
      // A blank that was pasted along is not seen, and would keep the button shut.
      setEntries((before) => ({ ...before, [name]: text.trim() }));
      // Gets the text as typed, before trimming.
      reports.typed(text);
    },
  });
  return (
    <PayoutPage
      title={isAddition ? 'KYC.Text.AddNewImpsHeader' : 'KYC.Text.ImpsVerificationHeader'}
      heading={texts.heading}
      workingSheet={check.workingSheet}
      submit={{
        title: texts.verify,
        disabled: !checkImpsVerificationEntries(account, repeated, ifsc),
        onPress: check.verify,
      }}
      refusal={
        refusal && {
          card: (
            <BankVerificationError
              errorText={refusal.message}
              failureCode={refusal.beCode}
              paymentMethod={BANK_VERIFY_METHODS.imps}
              paymentMode={texts.method}
              source={parameters.source}
              ifsc={ifsc}
              accountNo={account}
            />
          ),
          hint: hintAt(refusal.code),
          onRetry: retry,
        }
      }
    >
      <BankField {...fieldOf('account')} {...typedOnly} {...masked} keyboardType="numeric" />
      <BankField {...fieldOf('repeated')} {...typedOnly} keyboardType="numeric" />
      {isMismatch ? (
        <Text accessibilityLiveRegion="polite" style={styles.mismatch}>
          {texts.mismatch}
        </Text>
      ) : null}
      <BankField {...fieldOf('ifsc')} autoCapitalize="characters" />
    </PayoutPage>
  );
}

/** Tells of two different numbers only once the player has stopped typing. */
function useLateMismatch(account: string, repeated: string): boolean {
  const [isMismatch, setIsMismatch] = useState(false);
  // Each change of either number hides the message at once, and the cleanup cancels the timer that
  // was running. Only a pause of the full delay lets it appear.
  useEffect(() => {
    setIsMismatch(false);
    // A field that is still empty is not a mismatch.
    if (!account || !repeated || account === repeated) return;
    const timer = setTimeout(() => setIsMismatch(true), CHECK_AC_NO_DELAY);
    return () => clearTimeout(timer);
  }, [account, repeated]);
  return isMismatch;
}

/**
 * Any other group, or none, leaves UPI as a choice.
 */
const useIsBankTheOnlyWay = (): boolean =>
  useExperimentGroup('hideUPIKycBankVerification') === EXPERIMENT_GROUPS.testA;

const styles = StyleSheet.create({
  mismatch: { color: COLORS.danger2, fontSize: SIZES.s_12 },
});
