import { type ReactNode, useEffect, useRef } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { NATIVE_DRIVER } from '@/foundation/ui/motion';

interface AnimatedStarsProps {
  children: ReactNode;
  customStyle?: StyleProp<ViewStyle>;
  /** How long it grows, and shrinks again, in milliseconds. */
  duration?: number;
  delay?: number;
}

/** Lets a small drawing come and go for as long as it is shown. */
export function AnimatedStars({
  children,
  customStyle,
  duration = 1000,
  delay = 0,
}: AnimatedStarsProps) {
  const scale = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    const scaleTo = (toValue: number) =>
      Animated.timing(scale, { toValue, duration, delay, useNativeDriver: NATIVE_DRIVER });
    const pulse = Animated.loop(Animated.sequence([scaleTo(1), scaleTo(0)]));
    pulse.start();
    return pulse.stop;
  }, [scale, duration, delay]);
  return (
    <Animated.View style={[customStyle, { transform: [{ scale }] }]}>{children}</Animated.View>
  );
}
