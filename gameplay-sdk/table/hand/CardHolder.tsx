import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { pressedByReader } from '@/foundation/ui/press';
import { Text } from '../../foundation/components/Text';
import { HAND_DECK_CARD_SIZE } from '../../foundation/constants/layout';
import { readable, SIZES } from '../../foundation/constants/style';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import type { CardProperties } from '../../store/records/hand';
import { Card } from '../cards/Card';
import { cardName } from '../cards/cardName';
import type { HandInPlay } from './CardShiftState';
import { toggleCard } from './localHand';
import { useCardTouch } from './useCardTouch';

interface CardHolderProps {
  slot: CardProperties;
  hand: HandInPlay;
  /** Marks the card as a joker. */
  isTagged: boolean;
}

/** One card of the hand. */
export const CardHolder = memo(function CardHolder({ slot, hand, isTagged }: CardHolderProps) {
  const { gesture, style } = useCardTouch(slot, hand);
  return (
    <GestureDetector gesture={gesture}>
      <Animated.View
        id={slot.id}
        accessibilityRole="checkbox"
        accessibilityLabel={cardName(slot.value, isTagged)}
        aria-checked={slot.selected}
        {...pressedByReader(() => toggleCard(hand.tableId, slot.id))}
        style={[styles.card, style]}
        testID={`hand-${slot.value}`}
      >
        <Face value={slot.value} isTagged={isTagged} />
      </Animated.View>
    </GestureDetector>
  );
});

/** Stays as it is while the card moves. */
const Face = memo(function Face({ value, isTagged }: { value: string; isTagged: boolean }) {
  return (
    <View style={styles.face}>
      <Card value={value} size="xl" />
      {isTagged && (
        <Text weight="bold" style={styles.joker}>
          {sdkLocale.get('Gameplay.Text.Card.Joker')}
        </Text>
      )}
    </View>
  );
});

const fontSize = readable(0.1 * HAND_DECK_CARD_SIZE.height);

const styles = StyleSheet.create({
  card: { position: 'absolute', left: 0, top: 0, backgroundColor: '#ffffff00' },
  face: { pointerEvents: 'none' },
  // On the card's edge: on the card itself the tag would hide the suit or the name of the meld.
  joker: {
    position: 'absolute',
    bottom: '100%',
    left: 0,
    borderTopLeftRadius: SIZES.s_3,
    borderTopRightRadius: SIZES.s_3,
    paddingHorizontal: 1,
    backgroundColor: '#9B0088',
    color: 'white',
    fontSize,
    lineHeight: 1.1 * fontSize,
    // As wide as the part of the card that the next one leaves free.
    transform: [{ scaleX: 0.82 }],
    transformOrigin: 'left',
  },
});
