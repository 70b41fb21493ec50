import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PAYMENT_MODES } from '@/constants/payments';
import { StyledCard } from '@/ui/StyledCard';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { PaymentModePromotion } from './PaymentModePromotion';

interface SectionProps {
  title: string;
  amount: number;
  /** Whose offer stands at the head of the section, if any. */
  paymentMode?: keyof typeof PAYMENT_MODES;
  /** What stands beside the title. */
  call?: ReactNode;
  children?: ReactNode;
}

/** One group of ways to pay, under its offer and its title. */
export function Section({ title, amount, paymentMode, call, children }: SectionProps) {
  return (
    <StyledCard style={styles.card}>
      {paymentMode ? <PaymentModePromotion amount={amount} paymentMode={paymentMode} /> : null}
      <View style={styles.head}>
        <Text accessibilityRole="header" weight="bold" style={styles.title}>
          {title}
        </Text>
        {call}
      </View>
      {children}
    </StyledCard>
  );
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden', paddingBottom: SIZES.s_4 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: SIZES.s_40,
    paddingHorizontal: SIZES.s_16,
  },
  title: { color: COLORS.support3, fontSize: SIZES.s_16 },
});
