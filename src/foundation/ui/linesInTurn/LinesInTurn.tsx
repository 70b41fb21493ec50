import { useEffect, useRef } from 'react';
import { Animated, View } from 'react-native';
import type { LinesInTurnProps } from './linesInTurnProps';

/** Several lines in the place of one: each comes up from below and pushes the last one out. */
export function LinesInTurn({ lines, height, restMs, slideMs }: LinesInTurnProps) {
  const offset = useRef(new Animated.Value(0)).current;
  const count = lines.length;
  useEffect(() => {
    const slides = Array.from({ length: count }, (_, turn) =>
      Animated.timing(offset, {
        toValue: -(turn + 1) * height,
        delay: restMs,
        duration: slideMs,
        useNativeDriver: true,
        isInteraction: false,
      }),
    );
    const turns = Animated.loop(Animated.sequence(slides));
    turns.start();
    return () => turns.stop();
  }, [offset, count, height, restMs, slideMs]);
  return (
    <View style={{ height, overflow: 'hidden' }}>
      <Animated.View style={{ transform: [{ translateY: offset }] }}>
        {lines}
        {/* Once more, so that nobody sees where the turns begin again. */}
        {lines[0]}
      </Animated.View>
    </View>
  );
}
