import { useMemo } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { PulseProps } from './pulseProps';

/** Browsers animate by style alone, which spares the first screen the animation library. */
export function Pulse({ low, fadeMs, restMs = 0, delayMs = 0, style, children }: PulseProps) {
  const { pulse } = useMemo(() => {
    const duration = 2 * fadeMs + restMs;
    const percent = (ms: number) => `${(100 * ms) / duration}%`;
    const animation = {
      opacity: low,
      animationDelay: `${delayMs}ms`,
      animationDuration: `${duration}ms`,
      animationIterationCount: 'infinite',
      animationKeyframes: {
        '0%': { opacity: low },
        [percent(fadeMs)]: { opacity: 1 },
        [percent(2 * fadeMs)]: { opacity: low },
      },
    };
    return StyleSheet.create({ pulse: animation as ViewStyle });
  }, [low, fadeMs, restMs, delayMs]);
  return <View style={[style, pulse]}>{children}</View>;
}
