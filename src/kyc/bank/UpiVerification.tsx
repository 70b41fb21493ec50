/*
 * Collects a UPI id, helps to complete it from a list of handles, and sends it to be verified. The
 * state is the trimmed id and whether its ending was picked from the list; typing and picking both
 * pass through `type`. usePayoutCheck runs `send`, and a refusal replaces the fields until a
 * retry. Where the player came from decides which request is made and where a retry leads.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { BANK_VERIFY_METHODS } from '@/constants/kyc';
import { readRemoteJson } from '@/core/remoteConfig';
import { useResourceController } from '@/locale';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { HandleSuggestions } from '@/ui/upiId/HandleSuggestions';
import { mayBeUpiId, nameIn } from '@/ui/upiId/upiHandles';
import { addUpiId, verifyUpiId } from '../verifyDocuments';
import { BankField } from './BankField';
import { BankVerificationError } from './BankVerificationError';
import { PayoutPage } from './PayoutPage';
import { isForWithdrawals, usePayoutRoute } from './payoutRoute';
import { usePayoutCheck } from './usePayoutCheck';
import { usePayoutReports } from './usePayoutReports';

const textKeys = {
  heading: 'KYC.Text.Upi.UpiLabel',
  placeholder: 'KYC.Text.Upi.UpiInputPlaceholder',
  invalid: 'KYC.Text.Upi.UpiInvalid',
  verify: 'KYC.Text.Upi.VerifyCtaText',
  loaderText: 'KYC.Text.VerifyingUpi',
  addedText: 'KYC.Text.Upi.UpiAddedSuccessfully',
  method: 'KYC.Text.UPI',
  otherId: 'KYC.Text.RetryWithAnotherUpi',
} as const;

/** Takes a UPI id as the way to be paid. */
export function UpiVerification() {
  const texts = useResourceController(textKeys);
  const parameters = usePayoutRoute();
  const isAddition = isForWithdrawals(parameters);
  const reports = usePayoutReports(BANK_VERIFY_METHODS.upi);
  // The function form reads the config only when the screen mounts, so the list stays the same
  // object while the player types.
  const [handles] = useState(() => readRemoteJson('upi_handle_list'));
  const [upiId, setUpiId] = useState('');
  const [isChosen, setIsChosen] = useState(false);

  // Forgets an earlier pick, since the ending may have been changed by hand.
  const type = (text: string) => {
    setUpiId(text.trim());
    setIsChosen(false);
    reports.typed(text);
  };
  const choose = (handle: string) => {
    type(nameIn(upiId) + handle);
    // After the name alone, the list shows what else begins like this.
    setIsChosen(upiId.includes('@'));
  };
  const send = async () => {
    // The state keeps the player's spelling for the field and the error card: 'Asha@okaxis' is
    // sent as 'asha@okaxis'.
    const id = upiId.toLowerCase();
    reports.submitted();
    const outcome = await (isAddition ? addUpiId(id) : verifyUpiId(id, true));
    reports.answered(outcome);
    return outcome;
  };
  const { refusal, ...check } = usePayoutCheck({ ...texts, send });

  // The id goes together with the refusal, as the card shows it until then. For withdrawals the
  // empty field remains; in KYC the player goes on to choose a way to be paid.
  const retry = () => {
    setUpiId('');
    check.forgetRefusal();
    if (!isAddition) check.chooseOtherWay();
  };
  // The warning below needs both an '@' and a blank. Blanks at the ends are already trimmed, so
  // 'as ha@ybl' brings it up and 'asha@ybl ' does not.
  return (
    <PayoutPage
      title={isAddition ? 'KYC.Text.AddNewUpiHeader' : 'KYC.Text.UpiVerificationHeader'}
      heading={texts.heading}
      workingSheet={check.workingSheet}
      submit={{ title: texts.verify, disabled: !mayBeUpiId(upiId), onPress: check.verify }}
      refusal={
        refusal && {
          card: (
            <BankVerificationError
              errorText={refusal.message}
              failureCode={refusal.beCode}
              paymentMethod={BANK_VERIFY_METHODS.upi}
              paymentMode={texts.method}
              source={parameters.source}
              upiId={upiId}
            />
          ),
          hint: texts.otherId,
          onRetry: retry,
        }
      }
    >
      <BankField
        value={upiId}
        placeholder={texts.placeholder}
        autoCapitalize="none"
        keyboardType="email-address"
        onChangeText={type}
      />
      <HandleSuggestions
        typed={upiId}
        handles={handles}
        isChosen={isChosen}
        hasChips={upiId !== ''}
        onChoose={choose}
      />
      {upiId.includes('@') && upiId.includes(' ') ? (
        <Text accessibilityLiveRegion="polite" style={styles.invalid}>
          {texts.invalid}
        </Text>
      ) : null}
    </PayoutPage>
  );
}

const styles = StyleSheet.create({
  invalid: { color: COLORS.danger2, fontSize: SIZES.s_12 },
});
