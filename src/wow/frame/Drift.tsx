/*
 * Loops one animated value from 0 to 1 and derives shift, turn and opacity from it, so they stay
 * in step.
 */
import { useEffect, useRef } from 'react';
import { Animated, Easing } from 'react-native';
import type { DriftProps } from './driftProps';

/** Moves its content evenly, over and over. */
export function Drift({
  duration,
  from = 0,
  to = 0,
  turns = false,
  fadesIn = false,
  style,
  children,
}: DriftProps) {
  const pass = useRef(new Animated.Value(0)).current;
  // A new duration stops the old loop and starts another; unmounting stops it too.
  useEffect(() => {
    const drift = Animated.loop(
      Animated.timing(pass, {
        toValue: 1,
        duration,
        easing: Easing.linear,
        useNativeDriver: true,
      }),
    );
    drift.start();
    return () => drift.stop();
  }, [pass, duration]);
  const between = <Value extends number | string>(start: Value, end: Value) =>
    pass.interpolate({ inputRange: [0, 1], outputRange: [start, end] as string[] });
  // The shift comes before the turn, so the content travels along the horizontal however far it
  // has turned.
  const motion = {
    opacity: fadesIn ? pass : 1,
    transform: [
      { translateX: between(from, to) },
      { rotate: between('0deg', turns ? '360deg' : '0deg') },
    ],
  };
  return <Animated.View style={[style, motion]}>{children}</Animated.View>;
}
