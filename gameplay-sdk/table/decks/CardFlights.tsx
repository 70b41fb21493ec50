import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';
import { Z_INDEX } from '../../foundation/constants/style';
import { PICK_DISCARD_FINISH_BASE_ANIMATION_TIME } from '../../foundation/constants/tableTimes';
import { Card } from '../cards/Card';
import { type Flight, useFlight } from './flights';
import { placeAt } from './spots';

function FlyingCard({ flight: { card, from, to } }: { flight: Flight }) {
  const course = useMemo(
    (): CSSAnimationProperties => ({
      animationName: { from: { transform: placeAt(from) }, to: { transform: placeAt(to) } },
      animationDuration: PICK_DISCARD_FINISH_BASE_ANIMATION_TIME,
      animationTimingFunction: 'ease-in-out',
      animationFillMode: 'both',
    }),
    [from, to],
  );
  return (
    <Animated.View style={[styles.card, course]}>
      <Card value={card} size="lg" />
    </Animated.View>
  );
}

/**
 * The card on its way between seats, decks and the hand. Belongs over all of these, with its left
 * upper corner in that of the screen.
 */
export function CardFlights() {
  const flight = useFlight();
  if (!flight) return null;
  return (
    <View pointerEvents="none" style={styles.air}>
      <FlyingCard flight={flight} />
    </View>
  );
}

const styles = StyleSheet.create({
  air: { ...StyleSheet.absoluteFill, zIndex: Z_INDEX.md },
  card: { position: 'absolute', left: 0, top: 0 },
});
