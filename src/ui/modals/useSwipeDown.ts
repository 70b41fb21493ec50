import { useEffect, useMemo, useRef } from 'react';
import { Animated, PanResponder } from 'react-native';
import { NATIVE_DRIVER } from '@/foundation/ui/motion';

const START_DISTANCE = 8;

interface SwipeDown {
  enabled: boolean;
  /** Asked when a finger comes down: false leaves the whole gesture to the content. */
  canStart?: () => boolean;
  /** How far the finger must have gone for the swipe to count. */
  threshold: number;
  onComplete?: () => void;
}

/** Lets a view follow the finger down. The view springs back unless the swipe closes it. */
export function useSwipeDown(swipe: SwipeDown) {
  const latest = useRef(swipe);
  useEffect(() => {
    latest.current = swipe;
  });

  const { offset, panHandlers, springBack } = useMemo(() => {
    const offset = new Animated.Value(0);
    const springBack = () =>
      Animated.spring(offset, {
        toValue: 0,
        bounciness: 0,
        useNativeDriver: NATIVE_DRIVER,
      }).start();

    let isOurs = false;
    const { panHandlers } = PanResponder.create({
      onStartShouldSetPanResponderCapture: () => {
        isOurs = latest.current.enabled && (latest.current.canStart?.() ?? true);
        return false;
      },
      onMoveShouldSetPanResponder: (_event, { dx, dy }) =>
        isOurs && dy > START_DISTANCE && dy > Math.abs(dx),
      onPanResponderMove: (_event, { dy }) => offset.setValue(Math.max(dy, 0)),
      onPanResponderRelease: (_event, { dy }) => {
        if (dy >= latest.current.threshold) latest.current.onComplete?.();
        // By the next frame the owner has answered: a sheet that stays open returns to its place.
        requestAnimationFrame(() => {
          if (latest.current.enabled) springBack();
        });
      },
      onPanResponderTerminate: springBack,
    });
    return { offset, panHandlers, springBack };
  }, []);

  // A sheet that is opened again while it is still leaving comes back from where it was dropped.
  useEffect(() => {
    if (swipe.enabled) springBack();
  }, [swipe.enabled, springBack]);

  return { offset, panHandlers };
}
