/*
 * Holds the position, size and stacking order of one card as shared values, and returns them so
 * that a caller can move the card directly. A card that mounts with a place on a deck starts there
 * and counts as carried; otherwise it starts in its slot. Later slots start a glide only while
 * isCarried is false.
 */
import { useEffect, useLayoutEffect, useMemo, useState } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import {
  HAND_DECK_ANIMATION_TIME,
  HAND_DECK_PAN_IN_PROGRESS_ANIMATION_TIME,
} from '../../foundation/constants/tableTimes';
import type { CardProperties } from '../../store/records/hand';
import type { HandInPlay } from './CardShiftState';
import { type CardOnScreen, keepOnScreen, placeSentTo } from './cardsOnScreen';
import { placeOf } from './place';

/** Where a card of the hand is drawn. Unless it is carried, it glides into its slot when that changes. */
export function useAHHandDeckCard(slot: CardProperties, { tableId, shifts }: HandInPlay) {
  const { id } = slot;
  const [placeOnDeck] = useState(() => placeSentTo(tableId, id));
  const start = placeOnDeck ?? placeOf(slot);
  const x = useSharedValue(start.x);
  const y = useSharedValue(start.y);
  const scale = useSharedValue(start.scale);
  const order = useSharedValue(slot.zIndex);

  // The object has to survive renders: a new one would reset isCarried to its first value and run
  // both effects again.
  const card = useMemo(
    (): CardOnScreen => ({
      isCarried: placeOnDeck !== undefined,
      glideTo(place, duration) {
        const usual = shifts.getIsPanInProgress()
          ? HAND_DECK_PAN_IN_PROGRESS_ANIMATION_TIME
          : HAND_DECK_ANIMATION_TIME;
        const motion = { duration: duration ?? usual };
        x.value = withTiming(place.x, motion);
        y.value = withTiming(place.y, motion);
        scale.value = withTiming(place.scale, motion);
      },
      whereNow: () => ({ x: x.value, y: y.value, scale: scale.value }),
    }),
    [placeOnDeck, shifts, x, y, scale],
  );
  useEffect(() => keepOnScreen(id, card), [id, card]);

  useLayoutEffect(() => {
    // Comes before the check because it holds for a carried card too: the drag functions add the
    // shift to the slot's x, and an old shift would misplace the new edge.
    shifts.setShift(slot.id, 0);
    if (card.isCarried) return;
    order.value = slot.zIndex;
    card.glideTo(placeOf(slot));
  }, [slot, shifts, card, order]);

  const style = useAnimatedStyle(() => ({
    transform: [{ translateX: x.value }, { translateY: y.value }, { scale: scale.value }],
    zIndex: order.value,
  }));
  return { card, x, y, scale, order, style };
}
