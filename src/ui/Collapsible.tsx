import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { covered } from '@/platform/covered';

interface CollapsibleProps {
  isOpen: boolean;
  /** How long opening and closing take, in milliseconds. */
  duration?: number;
  children: ReactNode;
}

/** Content that unrolls to its own height and rolls up again. */
export function Collapsible({ isOpen, duration = 300, children }: CollapsibleProps) {
  const openness = useRef(new Animated.Value(isOpen ? 1 : 0)).current;
  const [height, setHeight] = useState(0);

  useEffect(() => {
    const motion = Animated.timing(openness, {
      toValue: isOpen ? 1 : 0,
      duration,
      easing: Easing.inOut(Easing.cubic),
      // Heights are laid out anew with each step, which the animation thread cannot do.
      useNativeDriver: false,
    });
    motion.start();
    return () => motion.stop();
  }, [openness, isOpen, duration]);

  return (
    <Animated.View
      {...covered(!isOpen)}
      style={[
        styles.window,
        { height: openness.interpolate({ inputRange: [0, 1], outputRange: [0, height] }) },
      ]}
    >
      <View
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={styles.content}
      >
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  content: { position: 'absolute', top: 0, left: 0, right: 0 },
});
