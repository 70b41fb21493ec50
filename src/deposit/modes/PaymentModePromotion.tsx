/*
 * Lists the offers that the store holds for one payment mode and that the amount qualifies for. An
 * offer's tap puts its terms into state, which opens a bottom sheet with them as HTML. With no
 * offer left, because of expiry, amount or missing data, it renders nothing. The first offer shown
 * is reported to analytics through a small hook at the end.
 */
import { useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PAYMENT_MODES } from '@/constants/payments';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { lookUp } from '@/foundation/lookUp';
import { useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { depositImages } from '@/ui/images/depositImages';
import { Picture } from '@/ui/images/Picture';
import { BottomSheetScrollable } from '@/ui/modals/BottomSheetScrollable';
import { ServerHtml } from '@/ui/ServerHtml';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { getIsPaymentModeOfferExpired } from '../paymentOffers';

const textKeys = { offer: 'AddCash.PaymentModePromotion.Offer' } as const;

interface PaymentModePromotionProps {
  amount: number;
  paymentMode: keyof typeof PAYMENT_MODES;
  viewStyle?: StyleProp<ViewStyle>;
}

/** What paying in this way brings besides, if the deposit is large enough. A tap shows the terms. */
export function PaymentModePromotion({
  amount,
  paymentMode,
  viewStyle,
}: PaymentModePromotionProps) {
  const { offer } = useResourceController(textKeys);
  const { expiryTime, paymentModeData } = useAppSelector(
    (state) => state.paymentReducer.paymentModeQuest.paymentModeQuestData,
  );
  // Undefined means that the sheet is closed. An empty string is a value like others here and
  // opens the sheet without text.
  const [terms, setTerms] = useState<string>();
  // An empty expiryTime stands for offers without an end. The check runs during render and no
  // timer is set here, so a line that expires on screen stays until something renders this again.
  const isOver = expiryTime !== '' && getIsPaymentModeOfferExpired(expiryTime);
  // For an amount of 500, a minimum of 100 or "500" passes and 501 doesn't. A minimum that isn't a
  // number becomes NaN, fails the comparison and drops the offer, as does an empty promotionText.
  const offers = isOver
    ? []
    : (lookUp(paymentModeData, paymentMode) ?? []).filter(
        ({ minAmount, promotionText }) => Number(minAmount) <= amount && promotionText,
      );
  // Called before the early return to keep the order of hooks fixed; without offers it gets
  // undefined and reports nothing.
  useShownReport(paymentMode, offers[0]?.questId);
  if (offers.length === 0) return null;
  return (
    <View style={viewStyle}>
      {offers.map(({ questId, promotionText, tnc }) => (
        <TouchableView
          key={questId}
          accessibilityRole="button"
          onPress={() => setTerms(tnc)}
          style={styles.line}
        >
          <Picture source={depositImages.paymentOffer} width={SIZES.s_20} height={SIZES.s_20} />
          <Text style={styles.text}>
            {offer} {promotionText}
          </Text>
          <Picture source={depositImages.confettiSmall} width={SIZES.s_50} height={SIZES.s_20} />
        </TouchableView>
      ))}
      <BottomSheetScrollable
        isVisible={terms !== undefined}
        handleClose={() => setTerms(undefined)}
      >
        <ServerHtml html={terms ?? ''} />
      </BottomSheetScrollable>
    </View>
  );
}

/** Reports the first offer, once, however often its line comes and goes. */
function useShownReport(mode: string, questId?: string | number): void {
  // A ref, so that setting it causes no render. It lasts as long as the component is mounted: a
  // different questId later isn't reported, but a new mount reports again.
  const isReported = useRef(false);
  useEffect(() => {
    if (questId === undefined || isReported.current) return;
    isReported.current = true;
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.PMQuestActive, {
      mode,
      questId,
    });
  }, [mode, questId]);
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_8,
    paddingHorizontal: SIZES.s_16,
    paddingVertical: SIZES.s_6,
    borderTopLeftRadius: SIZES.s_8,
    borderTopRightRadius: SIZES.s_8,
    backgroundColor: 'rgba(167, 255, 186, 1)',
  },
  text: { flex: 1, color: COLORS.support3, fontSize: SIZES.s_12 },
});
