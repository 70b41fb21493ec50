import { type ReactNode, useEffect, useRef } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { NATIVE_DRIVER } from '@/foundation/ui/motion';

const REST_MS = 3400;
const TURN_MS = 600;

/** Two sides of one disc, which turns round from time to time. */
export function TurningFaces({ front, back }: { front: ReactNode; back: ReactNode }) {
  const turn = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    const turnTo = (toValue: number) =>
      Animated.timing(turn, {
        toValue,
        delay: REST_MS,
        duration: TURN_MS,
        easing: Easing.inOut(Easing.ease),
        isInteraction: false,
        useNativeDriver: NATIVE_DRIVER,
      });
    const turns = Animated.loop(Animated.sequence([turnTo(1), turnTo(0)]));
    turns.start();
    return () => turns.stop();
  }, [turn]);
  const side = (outputRange: [string, string]) => [
    styles.side,
    { transform: [{ rotateY: turn.interpolate({ inputRange: [0, 1], outputRange }) }] },
  ];
  return (
    <>
      <Animated.View style={side(['0deg', '180deg'])}>{front}</Animated.View>
      <Animated.View style={side(['180deg', '0deg'])}>{back}</Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  side: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backfaceVisibility: 'hidden',
  },
});
