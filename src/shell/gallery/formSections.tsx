import { StyleSheet, View } from 'react-native';
import { StyledCard, StyledCardWithoutCheck } from '@/ui/StyledCard';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { Section } from './Section';

function Cards() {
  return (
    <Section title="Cards of the deposit screens">
      <View>
        <StyledCard style={styles.padded}>
          <Text style={styles.dark}>Pay with a card</Text>
        </StyledCard>
        <StyledCard />
        <StyledCardWithoutCheck>
          <Text style={[styles.dark, styles.padded]}>Saved cards</Text>
        </StyledCardWithoutCheck>
      </View>
    </Section>
  );
}

/** What forms and the pages around them are made of. */
export const formSections = [Cards];

const styles = StyleSheet.create({
  padded: { padding: SIZES.s_12 },
  dark: { color: COLORS.support3, fontSize: SIZES.s_14 },
});
