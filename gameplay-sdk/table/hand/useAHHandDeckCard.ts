import { type RefObject, useCallback, useLayoutEffect } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import {
  HAND_DECK_ANIMATION_TIME,
  HAND_DECK_PAN_IN_PROGRESS_ANIMATION_TIME,
} from '../../foundation/constants/tableTimes';
import type { CardShiftState } from '../logic/cardShiftState';
import type { CardProperties } from '../logic/handLayout';
import { type Place, placeOf } from './place';

/**
 * Where a card of the hand is drawn. It glides into its slot whenever that changes, except while it
 * is carried.
 */
export function useAHHandDeckCard(
  slot: CardProperties,
  shifts: CardShiftState,
  isCarried: RefObject<boolean>,
) {
  const x = useSharedValue(placeOf(slot).x);
  const y = useSharedValue(placeOf(slot).y);
  const scale = useSharedValue(1);
  const order = useSharedValue(slot.zIndex);

  const glideTo = useCallback(
    (place: Place, duration?: number) => {
      const usual = shifts.getIsPanInProgress()
        ? HAND_DECK_PAN_IN_PROGRESS_ANIMATION_TIME
        : HAND_DECK_ANIMATION_TIME;
      const motion = { duration: duration ?? usual };
      x.value = withTiming(place.x, motion);
      y.value = withTiming(place.y, motion);
      scale.value = withTiming(place.scale, motion);
    },
    [shifts, x, y, scale],
  );

  useLayoutEffect(() => {
    shifts.setShift(slot.id, 0);
    if (isCarried.current) return;
    order.value = slot.zIndex;
    glideTo(placeOf(slot));
  }, [slot, shifts, isCarried, order, glideTo]);

  const style = useAnimatedStyle(() => ({
    transform: [{ translateX: x.value }, { translateY: y.value }, { scale: scale.value }],
    zIndex: order.value,
  }));
  return { x, y, scale, order, glideTo, style };
}
