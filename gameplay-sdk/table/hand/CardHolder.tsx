import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { Text } from '../../foundation/components/Text';
import { HAND_DECK_CARD_SIZE } from '../../foundation/constants/layout';
import { SIZES } from '../../foundation/constants/style';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import type { CardProperties } from '../../store/records/hand';
import { Card } from '../cards/Card';
import { cardName } from '../cards/cardName';
import type { HandInPlay } from './cardShiftState';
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
        accessibilityRole="button"
        accessibilityLabel={cardName(slot.value)}
        aria-selected={slot.selected}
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

const { width, height } = HAND_DECK_CARD_SIZE;
const styles = StyleSheet.create({
  card: { position: 'absolute', left: 0, top: 0, backgroundColor: '#ffffff00' },
  face: { pointerEvents: 'none' },
  joker: {
    position: 'absolute',
    top: 0.66 * height,
    left: -0.082 * height,
    paddingHorizontal: SIZES.s_3,
    borderBottomLeftRadius: SIZES.s_3,
    borderBottomRightRadius: SIZES.s_3,
    backgroundColor: '#9B0088',
    color: 'white',
    fontSize: 0.07 * width,
    letterSpacing: 1,
    textAlign: 'center',
    transform: [{ rotate: '270deg' }],
  },
});
