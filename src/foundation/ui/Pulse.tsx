import { useEffect, useRef } from 'react';
import { Animated } from 'react-native';
import type { PulseProps } from './pulseProps';

/** Lights its content up and lets it fade again, over and over. */
export function Pulse({ low, fadeMs, restMs = 0, delayMs = 0, style, children }: PulseProps) {
  const light = useRef(new Animated.Value(low)).current;
  useEffect(() => {
    const fade = (toValue: number) =>
      Animated.timing(light, { toValue, duration: fadeMs, useNativeDriver: true });
    const pulse = Animated.sequence([
      Animated.delay(delayMs),
      Animated.loop(Animated.sequence([fade(1), fade(low), Animated.delay(restMs)])),
    ]);
    pulse.start();
    return () => pulse.stop();
  }, [light, low, fadeMs, restMs, delayMs]);
  return <Animated.View style={[style, { opacity: light }]}>{children}</Animated.View>;
}
