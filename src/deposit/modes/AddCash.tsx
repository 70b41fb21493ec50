import { addRupees } from '@money';
import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useScreenParameters } from '@/components/useScreenParameters';
import { UNICODE_SYMBOLS } from '@/constants/layout';
import type { ROUTES } from '@/constants/routes';
import { MILLISEC_IN_A_MIN } from '@/constants/timing';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { runAt } from '@/foundation/runAt';
import { serverNow } from '@/foundation/serverClock';
import { formatText, useResourceController } from '@/locale';
import { currentAppState, onAppStateChange } from '@/platform/appState';
import { useAppDispatch, useAppSelector } from '@/store';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { Spinner } from '@/ui/Spinner';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { noop } from '@/utils/callbacks';
import {
  activatePaymentModePromotion,
  getJuspayList,
  getPaymentModePromotions,
} from '../depositApi';
import { getDowntimeStatusString, getPreferredPaymentModesDataCount } from './downtimeUtils';
import { ModesUnavailable } from './ModesUnavailable';
import { PaymentModesWrapper } from './PaymentModesWrapper';

const textKeys = {
  loading: 'AddCash.Flow.LoadingPaymentModes.Loader',
  adding: 'AddCash.PaymentModes.AddingMoney',
  rewards: 'AddCash.PaymentModes.offer.text.getRewardWorth',
} as const;

/** The middle of a deposit: the player chooses how to pay for the pack. */
export function AddCash() {
  const { pack } = useScreenParameters<typeof ROUTES.AddCash>();
  const { amount } = pack;
  const texts = useResourceController(textKeys);
  const { loading, errors } = useAppSelector((state) => state.paymentReducer.juspayList);
  const isGatewayInFront = useAppSelector(
    (state) => state.paymentReducer.juspayTxn.fragementTxnLoading,
  );
  useAnotherTry();
  usePaymentQuest();
  useLoadReport(amount);
  const extra = addRupees(pack.worth ?? 0, -amount);
  return (
    <FullScreenGradient>
      <View style={styles.amountRow}>
        <Text style={styles.label}>{texts.adding}</Text>
        <Text weight="bold" style={styles.amount}>
          {UNICODE_SYMBOLS.rupee} {amount}
        </Text>
        {extra > 0 ? (
          <View style={styles.offer}>
            <SvgIcons.BigGreenTick style={styles.tick} />
            <Text style={styles.label}>{formatText(texts.rewards, extra)}</Text>
          </View>
        ) : null}
      </View>
      {loading ? <Spinner size="small" message={texts.loading} /> : null}
      {errors ? <ModesUnavailable /> : null}
      <ScrollView
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.modes}
      >
        <PaymentModesWrapper amount={amount} pack={pack} />
      </ScrollView>
      {isGatewayInFront ? <View style={StyleSheet.absoluteFill} /> : null}
    </FullScreenGradient>
  );
}

/** The screen before has asked for the ways to pay. If that failed, each opening of this one tries again. */
function useAnotherTry(): void {
  const dispatch = useAppDispatch();
  const hasFailed = useAppSelector((state) => !!state.paymentReducer.juspayList.errors);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a second failure is left to the player.
  useEffect(() => {
    if (hasFailed) dispatch(getJuspayList()).catch(noop);
  }, []);
}

/**
 * Looks for offers of the ways to pay, which the server starts once some of them are down, and for new
 * ones when these end.
 */
function usePaymentQuest(): void {
  const dispatch = useAppDispatch();
  const downtimes = useAppSelector((state) => state.paymentReducer.juspayList.paymentDowntimes);
  const end = useAppSelector(
    (state) => state.paymentReducer.paymentModeQuest.paymentModeQuestData.expiryTime,
  );
  const isPaying = useAppSelector(
    ({ paymentReducer: { juspayTxn } }) =>
      Object.values(juspayTxn).includes(true) && !juspayTxn.transactionFailed,
  );
  const isInFront = useSyncExternalStore(onAppStateChange, currentAppState) === 'active';
  const [askedAt, setAskedAt] = useState(0);
  useEffect(() => {
    // A payment earns what was offered as it began. While a phone sleeps its timers stand still.
    if ((!end && !askedAt) || !isInFront || isPaying) return;
    // The line may be down just then, or the answer know of no new offers yet.
    const next = Math.max(Date.parse(end) || 0, askedAt + MILLISEC_IN_A_MIN);
    return runAt(next, () => setAskedAt(serverNow()));
  }, [end, askedAt, isInFront, isPaying]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: an end asks anew.
  useEffect(() => {
    const loadOffers = async () => {
      if (Object.keys(downtimes.upi ?? {}).length > 0) {
        await dispatch(activatePaymentModePromotion()).catch(noop);
      }
      await dispatch(getPaymentModePromotions());
    };
    // Without an answer the sections show no offers.
    loadOffers().catch(noop);
  }, [downtimes, askedAt, dispatch]);
}

/** Reports the screen once, when it is known what is recommended to the player. */
function useLoadReport(amount: number): void {
  const isReported = useRef(false);
  const recommended = useAppSelector(
    (state) => state.paymentReducer.preferredModes.preferredModesData,
  );
  const downtimes = useAppSelector((state) => state.paymentReducer.juspayList.paymentDowntimes);
  const offerId = useAppSelector((state) => state.WalletReducer.addCashOfferIdReducer.offerId);
  useEffect(() => {
    if (!recommended || isReported.current) return;
    isReported.current = true;
    const count = getPreferredPaymentModesDataCount(recommended);
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.PaymentModeScreenLoad, {
      addCashValue: amount,
      addCashPromoApplied: offerId,
      paymentModeSR: getDowntimeStatusString(downtimes),
      recommendedPaymentModesShown: `${count > 0}`,
      countOfRecommendedInstruments: count,
    });
  }, [recommended, downtimes, offerId, amount]);
}

const styles = StyleSheet.create({
  amountRow: { alignItems: 'center', gap: SIZES.s_4, padding: SIZES.s_16 },
  label: { color: COLORS.white, fontSize: SIZES.s_14 },
  amount: { color: COLORS.white, fontSize: SIZES.s_28 },
  offer: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_6 },
  tick: { width: SIZES.s_16, height: SIZES.s_16 },
  modes: { paddingHorizontal: SIZES.s_16 },
});
