/*
 * Lists the banks handed over as screen parameters, each as a row that starts a net-banking
 * payment when pressed. Amount and promotion code arrive with the same parameters, while outages
 * are read from the payment reducer and matched to the banks during rendering. A press first sends
 * two reports and then passes the payment to the function from usePaymentForm.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useScreenParameters } from '@/components/useScreenParameters';
import { PAYMENT_MODES } from '@/constants/payments';
import type { ROUTES } from '@/constants/routes';
import { lookUp } from '@/foundation/lookUp';
import { useAppSelector } from '@/store';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { StyledCard } from '@/ui/StyledCard';
import { SIZES } from '@/ui/theme';
import type { PaymentMethod } from '../depositRecords';
import { ModeRow, Ruled } from '../modes/ModeRow';
import { reportChoice, reportStep } from '../modes/reports';
import { PaymentModeImage } from '../PaymentModeImage';
import { getNetBankingPayload } from '../payment/hyperSdkPayloads';
import { usePaymentForm } from '../payment/usePaymentForm';

/** The banks on whose pages a deposit can be paid. */
export function NetBankingListView() {
  const { data, amount, promotionCode } = useScreenParameters<typeof ROUTES.NetBankingList>();
  const pay = usePaymentForm();
  const downtimes = useAppSelector(
    (state) => state.paymentReducer.juspayList.paymentDowntimes.netBanking,
  );

  // The paymentMethod is the bank's code and goes into the request, the outage lookup and the
  // icon; the description is what the player reads, and what the choice report names.
  const payAt = ({ paymentMethod: bankName, description }: PaymentMethod) => {
    reportChoice({ method: 'netBanking', amount, paymentInstrument: description });
    reportStep({ action: 'Add Cash Continue', fromScreen: 'NetBanking List', paymentMode: 'NB' });
    void pay({
      amount,
      promotionCode,
      mode: PAYMENT_MODES.netBanking,
      // A callback, because the order is not at hand when the row is pressed. The bank's code is
      // added after the order's fields, so it wins over a field of the same name.
      requestFor: (order) => getNetBankingPayload({ ...order, bankName }),
      failureLog: 'addCashFailed: NetBankingListView',
    });
  };

  return (
    <FullScreenGradient>
      <ScrollView contentContainerStyle={styles.page}>
        <StyledCard>
          <Ruled>
            {data.map((bank) => {
              const { paymentMethod, description } = bank;
              // With no outages loaded, or none for this bank, the result is undefined and the row
              // gets neither a warning nor the disabled state. The two are passed on separately,
              // so an entry can warn about a bank without disabling it.
              const downtime = lookUp(downtimes ?? {}, paymentMethod);
              return (
                <ModeRow
                  key={paymentMethod}
                  icon={
                    <PaymentModeImage
                      paymentType="NETBANKING"
                      paymentInstrumentName={paymentMethod}
                    />
                  }
                  title={description}
                  isDisabled={downtime?.isDisabled}
                  warning={downtime?.message}
                  onPress={() => payAt(bank)}
                >
                  <SvgIcons.CircleRightSolid style={styles.arrow} />
                </ModeRow>
              );
            })}
          </Ruled>
        </StyledCard>
      </ScrollView>
    </FullScreenGradient>
  );
}

const styles = StyleSheet.create({
  page: { padding: SIZES.s_16 },
  arrow: { width: SIZES.s_20, height: SIZES.s_20, marginLeft: 'auto' },
});
