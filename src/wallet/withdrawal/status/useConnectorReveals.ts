import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { WITHDRAWAL_SIMPLE_STATUS } from '@/constants/serverCodes';
import { TIMER_2_SECS, WITHDRAWAL_DETAILS_ANIMATION_DURATION } from '@/constants/timing';
import { NATIVE_DRIVER } from '@/foundation/ui/motion';
import type { SimpleStatus } from '../withdrawals';

const { inProgress, completed } = WITHDRAWAL_SIMPLE_STATUS;

/**
 * Draws the lines between the steps of a withdrawal that the player has just placed: the first one
 * at once, the second when the money has arrived. Older withdrawals stand there whole.
 */
export function useConnectorReveals(progress: SimpleStatus, age: number) {
  const isFresh = progress === inProgress && age <= TIMER_2_SECS * 1000;
  const [stage, setStage] = useState<'first' | 'between' | 'second' | 'whole'>(
    isFresh ? 'first' : 'whole',
  );
  if (progress === completed && (stage === 'first' || stage === 'between')) setStage('second');

  const [drawn] = useState(() => new Animated.Value(0));
  const isDrawing = stage === 'first' || stage === 'second';
  useEffect(() => {
    if (!isDrawing) return;
    drawn.setValue(0);
    const drawing = Animated.timing(drawn, {
      toValue: 1,
      duration: WITHDRAWAL_DETAILS_ANIMATION_DURATION,
      easing: Easing.linear,
      useNativeDriver: NATIVE_DRIVER,
    });
    drawing.start(({ finished }) => {
      if (finished) setStage(stage === 'first' ? 'between' : 'whole');
    });
    return () => drawing.stop();
  }, [drawn, isDrawing, stage]);

  return {
    isDrawing,
    first: stage === 'first' ? drawn : undefined,
    second: stage === 'second' ? drawn : undefined,
  };
}
