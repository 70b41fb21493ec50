import { ScrollView, StyleSheet, View } from 'react-native';
import { normalize } from '@/foundation/ui/normalize';
import { Text } from '../../foundation/components/Text';
import { CARD_SIZES } from '../../foundation/constants/layout';
import { readable, SIZES } from '../../foundation/constants/style';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import { useCurrentTable } from '../../store/hooks';
import { Card } from '../cards/Card';

export function DiscardedCardsHistory() {
  const cards = useCurrentTable((table) => table.common.discardedCards);
  const openDeckCard = useCurrentTable((table) => table.running.openDeckCard);
  if (!cards[0]) return null;
  const openCardIndex = cards.indexOf(openDeckCard);
  return (
    <ScrollView contentContainerStyle={styles.cards}>
      {cards.map((card, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two packs hold each card twice.
        <View key={`${card}-${i}`} style={styles.card}>
          <Card value={card} size="sm" />
          {i === openCardIndex && (
            <Text weight="bold" style={styles.ribbon}>
              {sdkLocale.get('Global.Text.Open')}
            </Text>
          )}
        </View>
      ))}
    </ScrollView>
  );
}

const { width, borderRadius } = CARD_SIZES.sm;

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', padding: normalize(4) },
  card: { margin: normalize(4) },
  ribbon: {
    position: 'absolute',
    bottom: 0,
    alignSelf: 'center',
    width: width - SIZES.s_2,
    borderBottomLeftRadius: borderRadius,
    borderBottomRightRadius: borderRadius,
    overflow: 'hidden',
    backgroundColor: '#42AAFF',
    color: '#ffffff',
    fontSize: readable(SIZES.s_8),
    textAlign: 'center',
    textTransform: 'capitalize',
  },
});
