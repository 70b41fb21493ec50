import { PRINTED_JOKER } from '@rummy';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../foundation/components/Text';
import { TABLE_DECK_CARD_SIZE, TABLE_DECK_CONTAINER } from '../../foundation/constants/layout';
import { readable } from '../../foundation/constants/style';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import { useCurrentTable } from '../../store/hooks';
import { Card } from '../cards/Card';
import { deckStyles } from './deckStyles';

/** The card cut as the deal's joker, on its side and half under the closed deck. */
export function JokerCard() {
  const joker = useCurrentTable((table) => table.common.joker);
  return (
    <>
      <View style={styles.tag}>
        <Text weight="bold" style={styles.tagText}>
          {sdkLocale.get('Gameplay.Text.Card.Joker')}
        </Text>
      </View>
      <View style={[deckStyles.slot, styles.lying]}>
        <Card value={joker} size="lg" />
        <View style={[styles.blank, joker === PRINTED_JOKER && styles.jesterBlank]} />
      </View>
    </>
  );
}

const { width, height, borderRadius } = TABLE_DECK_CARD_SIZE;

const styles = StyleSheet.create({
  lying: {
    position: 'absolute',
    left: (height - width) / 2,
    overflow: 'hidden',
    transform: [{ rotate: '-90deg' }],
  },
  // Rank and suit show beside the deck; the picture that it cuts off would only puzzle.
  blank: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: '62%',
    height: '84%',
    backgroundColor: '#fcfcfd',
  },
  jesterBlank: { width: '70%' },
  // On the card's upper edge, where it leaves the rank free.
  tag: {
    position: 'absolute',
    left: borderRadius,
    bottom: (TABLE_DECK_CONTAINER.height + width) / 2,
    paddingHorizontal: 0.08 * width,
    borderTopLeftRadius: borderRadius,
    borderTopRightRadius: borderRadius,
    backgroundColor: '#01932A',
  },
  tagText: { color: '#ffffff', fontSize: readable(0.15 * width) },
});
