import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { normalize } from '@/foundation/ui/normalize';
import { EM_EVENTS, engineBus } from '../../engine/eventBus';
import { Text } from '../../foundation/components/Text';
import { CARD_SIZES } from '../../foundation/constants/layout';
import { readable, SIZES } from '../../foundation/constants/style';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import { useCurrentTable, useCurrentTableId, useSdkSelector } from '../../store/hooks';
import { Card } from '../cards/Card';

export function DiscardedCardsHistory() {
  const cards = useDiscardedCards();
  const openDeckCard = useCurrentTable((table) => table.running.openDeckCard);
  if (cards.length === 0) return null;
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

/** The answer arrives in the store. */
const sdkGetDiscardedCards = (tableId: number) =>
  engineBus.emit(EM_EVENTS.processUIRequest, { requestType: 'requestGetDiscardedCards', tableId });

/** Every card that was discarded in this deal, in step with the pile. */
function useDiscardedCards(): readonly string[] {
  const tableId = useCurrentTableId();
  const openDeckCard = useCurrentTable((table) => table.running.openDeckCard);
  const WSUrl = useCurrentTable((table) => table.WSUrl);
  const isConnected = useSdkSelector((state) => state.gamePlayRoomReducer.networkState[WSUrl]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another top card means another list.
  useEffect(() => {
    if (isConnected) sdkGetDiscardedCards(tableId);
  }, [tableId, openDeckCard, isConnected]);

  const cards = useCurrentTable((table) => table.common.discardedCards);
  // What an earlier look has left may be of another deal.
  const [leftOver] = useState(cards);
  return cards === leftOver ? [] : cards;
}

const { width, borderRadius } = CARD_SIZES.sm;

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', padding: normalize(4) },
  card: { margin: normalize(4), marginBottom: normalize(10) },
  ribbon: {
    position: 'absolute',
    // Below the card, whose suit reaches down to its edge.
    top: '100%',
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
