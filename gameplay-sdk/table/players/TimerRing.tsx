import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';
import { ANIMATED_TIMER_WIDTH } from '../../foundation/constants/layout';
import { getCurrentTimeStamp } from '../../foundation/utils/time';
import type { TurnClock } from './turnClock';

const SPENT_COLOR = '#0F0231';

const turn = (from: number, to: number) => ({
  animationName: {
    '0%': { transform: [{ rotate: '0deg' }] },
    [`${from}%`]: { transform: [{ rotate: '0deg' }] },
    [`${to}%`]: { transform: [{ rotate: '180deg' }] },
    '100%': { transform: [{ rotate: '180deg' }] },
  },
});

/** The right half of the ring darkens in the first half of the time, the left half in the second. */
const SWEEPS = { right: turn(0, 50), left: turn(50, 100) };

interface TimerRingProps {
  clock: TurnClock;
  radius: number;
  color: string;
}

/**
 * A ring that darkens clockwise while the time runs out. Two half rings turn into view, so the
 * phone only moves what it has drawn once. Another clock needs another ring.
 */
export function TimerRing({ clock: { endsAt, duration }, radius, color }: TimerRingProps) {
  const timing = useMemo(
    (): Omit<CSSAnimationProperties, 'animationName'> => ({
      animationDuration: Math.max(duration, 1),
      // A ring that is drawn in the middle of a turn starts there.
      animationDelay: endsAt - duration - getCurrentTimeStamp(),
      animationTimingFunction: 'linear',
      animationFillMode: 'both',
    }),
    [endsAt, duration],
  );
  const whole = { width: 2 * radius, height: 2 * radius, borderRadius: radius };
  const half = { width: radius, height: 2 * radius };
  return (
    <View style={whole}>
      <View style={[styles.band, whole, { borderColor: color }]} />
      {(['right', 'left'] as const).map((side) => {
        const isRight = side === 'right';
        return (
          <View key={side} style={[styles.window, half, { left: isRight ? radius : 0 }]}>
            <Animated.View
              style={[styles.part, whole, { left: isRight ? -radius : 0 }, SWEEPS[side], timing]}
            >
              <View style={[styles.window, half, { left: isRight ? 0 : radius }]}>
                <View style={[styles.band, styles.spent, whole, { left: isRight ? 0 : -radius }]} />
              </View>
            </Animated.View>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  part: { position: 'absolute', top: 0 },
  window: { position: 'absolute', top: 0, overflow: 'hidden' },
  band: { position: 'absolute', top: 0, borderWidth: ANIMATED_TIMER_WIDTH },
  spent: { borderColor: SPENT_COLOR },
});
