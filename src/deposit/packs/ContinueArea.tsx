/*
 * Forms the foot of the pack screen: a button that goes on to payment, a link that opens the
 * terms, and a notice. The chosen amount and the waiting state come from the parent; whether the
 * terms are open is kept here. Presses are told to analytics on the way.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenFoot } from '@/components/ScreenFoot';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { ButtonPrimary } from '@/ui/Button';
import { Text } from '@/ui/Text';
import { COLORS, readable, SIZES } from '@/ui/theme';
import { convertAmountToINRCurrency } from '@/utils/money';
import { TnCModal } from './TnCModal';

const textKeys = {
  goOn: 'Global.Button.Continue',
  terms: 'Global.TnC',
  notice: 'Global.DisallowedStates.Notice',
} as const;

const { PacksContinue, addCashTnCClicked, addCashTnCClosed } = ANALYTIC_EVENTS.MixPanel;

interface ContinueAreaProps {
  /** Of the chosen pack. */
  amount?: number;
  /**
   * Disables the button, while the link to the terms keeps working.
   */
  isWaiting: boolean;
  onContinue: () => void;
}

/** The way on to the payment, with its terms. */
export function ContinueArea({ amount, isWaiting, onContinue }: ContinueAreaProps) {
  const texts = useResourceController(textKeys);
  const [areTermsVisible, setAreTermsVisible] = useState(false);
  // Opening and closing both pass through here, so each change of the sheet is reported with its
  // own event and the amount chosen at that time.
  const showTerms = (isVisible: boolean) => {
    tellMixPanel(isVisible ? addCashTnCClicked : addCashTnCClosed, { addCashValue: amount });
    setAreTermsVisible(isVisible);
  };
  // Without a chosen pack the button shows its bare label; with one, a dot and the formatted
  // amount follow it. The check is for undefined, so 0 would still be shown.
  const sum = amount === undefined ? '' : ` • ₹${convertAmountToINRCurrency(amount)}`;
  return (
    <ScreenFoot style={styles.area}>
      <View style={styles.button}>
        <ButtonPrimary
          title={texts.goOn + sum}
          size="xxxlg"
          fullWidth
          disabled={isWaiting}
          onPress={() => {
            // Reported before onContinue, so the press is told even if what follows fails or
            // leaves the screen.
            tellMixPanel(PacksContinue, {});
            onContinue();
          }}
        />
      </View>
      <Text accessibilityRole="link" onPress={() => showTerms(true)} style={styles.terms}>
        {texts.terms}
      </Text>
      <Text style={styles.notice}>{texts.notice}</Text>
      <TnCModal visible={areTermsVisible} close={() => showTerms(false)} />
    </ScreenFoot>
  );
}

/**
 * The area centres its children, so the button's box has to stretch itself to span the full width.
 */
const styles = StyleSheet.create({
  area: { alignItems: 'center', gap: 0, paddingTop: SIZES.s_12 },
  button: { alignSelf: 'stretch', flexDirection: 'row' },
  terms: {
    paddingVertical: SIZES.s_8,
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_12,
    textDecorationLine: 'underline',
  },
  notice: {
    color: COLORS.whiteAccentWithOpacity60,
    fontSize: readable(SIZES.s_10),
    lineHeight: SIZES.s_14,
    textAlign: 'center',
  },
});
