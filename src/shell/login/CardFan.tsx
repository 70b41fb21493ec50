import { useState } from 'react';
import { Image, type ImageStyle, StyleSheet, View } from 'react-native';
import { pictures } from '@/ui/images/pictures';
import { SIZES } from '@/ui/theme';

// A pure sequence, as every game begins with one.
const cards = pictures({
  ten: require('@/assets/sdk/images/cards/spades/5x/10-Spade.png'),
  jack: require('@/assets/sdk/images/cards/spades/5x/J-Spade.png'),
  queen: require('@/assets/sdk/images/cards/spades/5x/Q-Spade.png'),
  king: require('@/assets/sdk/images/cards/spades/5x/K-Spade.png'),
  ace: require('@/assets/sdk/images/cards/spades/5x/A-Spade.png'),
});

const SPREAD_DEGREES = 11;
const LEAST_HEIGHT = SIZES.s_520;

/** A hand of cards at the lower edge, where there is room for it beside the keyboard. */
export function CardFan() {
  const [height, setHeight] = useState(0);
  const hand = Object.values(cards);
  return (
    <View
      aria-hidden
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      pointerEvents="none"
      style={styles.room}
    >
      {height < LEAST_HEIGHT
        ? null
        : hand.map((card, place) => {
            const degrees = SPREAD_DEGREES * (place - (hand.length - 1) / 2);
            return (
              <Image
                // biome-ignore lint/suspicious/noArrayIndexKey: a card is its place in the hand
                key={place}
                source={card}
                style={[styles.card, { transform: [{ rotate: `${degrees}deg` }] }]}
              />
            );
          })}
    </View>
  );
}

const CARD = { width: SIZES.s_98, height: (SIZES.s_98 * 350) / 245 };

const styles = StyleSheet.create({
  room: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  card: {
    ...CARD,
    position: 'absolute',
    bottom: -SIZES.s_24,
    left: '50%',
    marginLeft: -CARD.width / 2,
    // Below the edge, where the hand would hold them.
    transformOrigin: '50% 190%',
  } as ImageStyle,
});
