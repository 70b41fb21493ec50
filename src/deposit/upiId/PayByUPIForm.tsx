/*
 * Takes a UPI id, has it checked and pays with it. The text in the field is the one source:
 * `useVpaCheck` derives a verdict from it and `useHandles` the downtime of its bank, and both
 * decide whether the player may continue. Typing and choosing a suggested handle both go through
 * `type`, which keeps the id free of blanks.
 */
import { useRef, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, type TextInput } from 'react-native';
import { ScreenFoot } from '@/components/ScreenFoot';
import { useScreenParameters } from '@/components/useScreenParameters';
import { PAYMENT_MODES } from '@/constants/payments';
import type { ROUTES } from '@/constants/routes';
import { readRemoteJson } from '@/core/remoteConfig';
import { lookUp } from '@/foundation/lookUp';
import { useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { ButtonPrimary } from '@/ui/Button';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { StyledCard } from '@/ui/StyledCard';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { HandleSuggestions } from '@/ui/upiId/HandleSuggestions';
import { nameIn } from '@/ui/upiId/upiHandles';
import { OutagesAlert } from '../OutagesAlert';
import { getUPIPayload } from '../payment/hyperSdkPayloads';
import { usePaymentForm } from '../payment/usePaymentForm';
import { UpiIdField } from './UpiIdField';
import { reportHandle, reportPayment, useLoadReport } from './upiReports';
import { useVpaCheck } from './useVpaCheck';

const textKeys = {
  footer: 'AddCash.UPI.FooterText',
  unknown: 'AddCash.UPI.ErrorText.InvalidVpa',
  unreachable: 'AddCash.UPI.ErrorText.ApiTimesOut',
} as const;

/** Pays by UPI id: the bank asks for the money in the player's payment app. */
export function PayByUPIForm() {
  const { amount, promotionCode } = useScreenParameters<typeof ROUTES.PaymentUPI>();
  const texts = useResourceController(textKeys);
  const pay = usePaymentForm();
  const field = useRef<TextInput>(null);
  const [upiId, setUpiId] = useState('');
  // True from the choice of a handle until the next change of the text.
  const [isChosen, setIsChosen] = useState(false);
  const { verdict, checkAgain } = useVpaCheck(upiId);
  const { handles, downtime } = useHandles(upiId);
  useLoadReport(amount);

  const type = (text: string) => {
    // Keyboards and clipboards add blanks, which no id has.
    setUpiId(text.replace(/\s/g, ''));
    setIsChosen(false);
  };
  const choose = (handle: string) => {
    type(nameIn(upiId) + handle);
    // Has to follow `type`, which sets the flag to false. React applies both updates in order, so
    // the last one counts.
    setIsChosen(true);
  };
  const enteredUpiId = (handle: string) => {
    // Positions count from 1 within the list as shown, without the handles that are down. The
    // report goes out before the choice changes `upiId`, so it tells whether there was text before
    // the press.
    reportHandle(amount, handles.indexOf(handle) + 1, upiId !== '');
    // A handle without a name is no id, so on an empty field the press only moves the focus there.
    if (upiId) choose(handle);
    else field.current?.focus();
  };

  const payNow = async () => {
    Keyboard.dismiss();
    reportPayment(amount);
    const { how } = await pay({
      amount,
      promotionCode,
      mode: PAYMENT_MODES.upiCollect,
      // The order is known only later, so the payload is built by a callback. It uses the id from
      // the render in which the button was pressed.
      requestFor: (order) => getUPIPayload({ ...order, custVpa: upiId }),
      failureLog: 'addCashFailed: PayByUPIForm',
    });
    // After any other end the id stays in the field, so the player can try again without typing
    // it.
    if (how === 'paid') setUpiId('');
  };

  return (
    <FullScreenGradient>
      <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
        <StyledCard style={styles.card}>
          <UpiIdField
            ref={field}
            upiId={upiId}
            verdict={verdict}
            type={type}
            checkAgain={checkAgain}
          />
          {verdict === 'unknown' ? <Text style={styles.error}>{texts.unknown}</Text> : null}
          {verdict === 'unreachable' ? <Text style={styles.error}>{texts.unreachable}</Text> : null}
          <OutagesAlert text={downtime?.message} />
          <HandleSuggestions
            typed={upiId}
            handles={handles}
            isChosen={isChosen}
            onChoose={choose}
            onChipPress={enteredUpiId}
          />
          <Text style={styles.footnote}>{texts.footer}</Text>
        </StyledCard>
      </ScrollView>
      <ScreenFoot>
        <ButtonPrimary
          title="Continue"
          size="xxxlg"
          disabled={verdict !== 'accepted' || downtime?.isDisabled}
          onPress={payNow}
        />
      </ScreenFoot>
    </FullScreenGradient>
  );
}

/** The endings that work now, and how the typed one stands. */
function useHandles(upiId: string) {
  const downtimes = useAppSelector((state) => state.paymentReducer.juspayList.paymentDowntimes.upi);
  // The initializer reads the remote list once per mount, so the suggestions rest on the same list
  // while the player types.
  const [known] = useState(() => readRemoteJson('upi_handle_list'));
  // An id without '@' has no second part, and the default turns that into an empty handle.
  const downtimeOf = (handle = '') => lookUp(downtimes ?? {}, handle);
  return {
    handles: known.filter((handle) => !downtimeOf(handle.slice(1))?.isDisabled),
    downtime: downtimeOf(upiId.split('@')[1]),
  };
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, padding: SIZES.s_16 },
  card: { gap: SIZES.s_12, padding: SIZES.s_16 },
  error: { color: COLORS.danger2, fontSize: SIZES.s_12 },
  footnote: { color: COLORS.blackAccent2, fontSize: SIZES.s_12 },
});
