/*
 * Does the same drift in a browser through CSS keyframes, with no animated value or effect to
 * start and stop.
 */
import { useMemo } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { DriftProps } from './driftProps';

/** Browsers animate by style alone, away from the thread that answers the touch. */
export function Drift({
  duration,
  from = 0,
  to = 0,
  turns = false,
  fadesIn = false,
  style,
  children,
}: DriftProps) {
  // The keyframes are made anew only when a value in them changes, not at each render.
  const { drift } = useMemo(() => {
    // The shift is written before the turn, so the path stays horizontal.
    const at = (place: number, angle: number) => `translateX(${place}px) rotate(${angle}deg)`;
    const animation = {
      animationDuration: `${duration}ms`,
      animationIterationCount: 'infinite',
      animationTimingFunction: 'linear',
      animationKeyframes: {
        '0%': { transform: at(from, 0), opacity: fadesIn ? 0 : 1 },
        '100%': { transform: at(to, turns ? 360 : 0), opacity: 1 },
      },
    };
    return StyleSheet.create({ drift: animation as ViewStyle });
  }, [duration, from, to, turns, fadesIn]);
  return <View style={[style, drift]}>{children}</View>;
}
