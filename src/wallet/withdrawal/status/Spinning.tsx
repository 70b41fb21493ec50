/*
 * Rotates its children in an endless loop: one animated value runs from 0 to 1, is mapped to
 * degrees and drives the view's transform without a render for each frame.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { WITHDRAWAL_DETAILS_ANIMATION_DURATION } from '@/constants/timing';
import { NATIVE_DRIVER } from '@/foundation/ui/motion';

/** Turns its content round and round. */
export function Spinning({ children }: { children: ReactNode }) {
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const turning = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: WITHDRAWAL_DETAILS_ANIMATION_DURATION,
        easing: Easing.linear,
        useNativeDriver: NATIVE_DRIVER,
      }),
    );
    turning.start();
    return () => turning.stop();
  }, [turn]);
  // 0deg and 360deg look alike, so the jump back to the start of the loop does not show.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return <Animated.View style={{ transform: [{ rotate }] }}>{children}</Animated.View>;
}
