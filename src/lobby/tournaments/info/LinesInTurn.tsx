import { type ReactNode, useEffect, useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { TOURNAMENT_CARD_SIT_AND_GO_ANIMATION_CONFIG } from '@/constants/visual';
import { NATIVE_DRIVER } from '@/foundation/ui/motion';

const {
  delay,
  duration,
  lowerTextTranslateYDefaultValue: height,
} = TOURNAMENT_CARD_SIT_AND_GO_ANIMATION_CONFIG;

interface LinesInTurnProps {
  first: ReactNode;
  second: ReactNode;
}

/** Two lines in the place of one: each comes up from below and pushes the other out at the top. */
export function LinesInTurn({ first, second }: LinesInTurnProps) {
  const turn = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    const slide = (toValue: number) =>
      Animated.timing(turn, {
        toValue,
        delay,
        duration,
        useNativeDriver: NATIVE_DRIVER,
        isInteraction: false,
      });
    const turns = Animated.loop(Animated.sequence([slide(1), slide(2)]));
    turns.start();
    return () => turns.stop();
  }, [turn]);
  const moving = (inputRange: number[], outputRange: number[]) => ({
    transform: [{ translateY: turn.interpolate({ inputRange, outputRange }) }],
  });
  return (
    <View style={styles.window}>
      <Animated.View style={moving([0, 1, 1, 2], [0, -height, height, 0])}>{first}</Animated.View>
      <Animated.View style={[styles.over, moving([0, 1, 2], [height, 0, -height])]}>
        {second}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, overflow: 'hidden' },
  over: { position: 'absolute' },
});
