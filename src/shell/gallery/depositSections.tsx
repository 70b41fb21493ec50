import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CvvHelpSheet } from '@/deposit/CvvHelpModal';
import { FormField } from '@/deposit/FormField';
import { OutagesAlert } from '@/deposit/OutagesAlert';
import { PaymentModeImage } from '@/deposit/PaymentModeImage';
import { ButtonPrimary } from '@/ui/Button';
import { StyledCard } from '@/ui/StyledCard';
import { SIZES } from '@/ui/theme';
import { Section } from './Section';

function Instruments() {
  return (
    <Section title="Ways to pay: known, down and unknown">
      <StyledCard style={styles.card}>
        <View style={styles.icons}>
          <PaymentModeImage paymentType="UPI" paymentInstrumentName="com.phonepe.app" />
          <PaymentModeImage paymentInstrumentName="RUPAY" />
          <PaymentModeImage paymentType="UPI" paymentInstrumentName="com.phonepe.app" isDisabled />
          <PaymentModeImage />
        </View>
        <OutagesAlert text="Observing high failure rate" />
      </StyledCard>
    </Section>
  );
}

function SecurityCode() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Section title="Where a card has its code">
      <ButtonPrimary size="xlg" title="CVV" onPress={() => setIsOpen(true)} />
      <CvvHelpSheet isVisible={isOpen} handleClose={() => setIsOpen(false)} />
    </Section>
  );
}

function Fields() {
  const [name, setName] = useState('Al');
  return (
    <Section title="Fields of the forms that pay">
      <StyledCard style={styles.card}>
        <FormField
          label="Name on Card"
          placeholder="Enter name"
          error={name.length < 3 && 'Please enter Name'}
          value={name}
          onChangeText={setName}
        />
      </StyledCard>
    </Section>
  );
}

export const depositSections = [Instruments, SecurityCode, Fields];

const styles = StyleSheet.create({
  card: { gap: SIZES.s_12, padding: SIZES.s_16 },
  icons: { flexDirection: 'row', gap: SIZES.s_12 },
});
