import { use, useMemo } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import {
  HAND_DECK_CARD_SIZE,
  HAND_DECK_PAN_CARD_GRANT_OFFSET,
} from '../../foundation/constants/layout';
import { ANIMATION_TIME } from '../../foundation/constants/tableTimes';
import type { CardProperties } from '../../store/records/hand';
import { FrameScale } from '../components/frameScale';
import type { HandInPlay } from './CardShiftState';
import { checkAndResetCardPanBounds } from './handDrag';
import type { Place } from './place';
import { useAHHandDeckCard } from './useAHHandDeckCard';
import { useCarrying, useMakingRoom, useRelease, useReturnFromFinish } from './useCarrying';

const grant = HAND_DECK_PAN_CARD_GRANT_OFFSET;
/** A finger that only presses a card is never quite still. */
const tapReach = 0.12 * HAND_DECK_CARD_SIZE.width;
const touchedScale = 1.06;
const liftTime = { duration: ANIMATION_TIME.xxxxs };

/**
 * Lets a finger select a card or carry it. The card follows on the phone's drawing thread, whatever
 * else the app is doing; where it belongs is worked out beside that.
 */
export function useCardTouch(slot: CardProperties, hand: HandInPlay) {
  const { id } = slot;
  const { card, order, style, ...position } = useAHHandDeckCard(slot, hand);
  const { carry, letGo } = useCarrying(slot, hand, card, order);
  useMakingRoom(id, hand, card);
  useReturnFromFinish(slot, hand.tableId);
  useRelease(id, hand, card);
  const gesture = useFinger({ id, movedKey: hand.movedKey, ...position, carry, letGo });
  return { gesture, style };
}

interface FingerOptions extends Record<keyof Place, SharedValue<number>> {
  id: string;
  movedKey: SharedValue<string>;
  /** Told of the card's left edge while it is carried. */
  carry: (left: number) => void;
  /** Without a place the card has only been pressed. Not lifted: something took the finger away. */
  letGo: (isLifted: boolean, place?: Place) => void;
}

/** Moves the card with the finger that touches it. */
function useFinger({ id, movedKey, x, y, scale, carry, letGo }: FingerOptions) {
  const touch = useSharedValue({ fingerX: 0, fingerY: 0, cardX: 0, cardY: 0 });
  const isDrag = useSharedValue(false);
  const isLifted = useSharedValue(false);
  const frameScale = use(FrameScale);
  return useMemo(() => {
    const follow = ({ absoluteX, absoluteY }: { absoluteX: number; absoluteY: number }) => {
      'worklet';
      if (movedKey.value !== id) return;
      const { fingerX, fingerY, cardX, cardY } = touch.value;
      const dx = (absoluteX - fingerX) / frameScale;
      const dy = (absoluteY - fingerY) / frameScale;
      const place = checkAndResetCardPanBounds({ x: cardX + dx, y: cardY + dy });
      x.value = place.x;
      y.value = place.y;
      if (Math.hypot(dx, dy) >= tapReach) isDrag.value = true;
      if (isDrag.value) scheduleOnRN(carry, place.x);
    };
    return Gesture.Pan()
      .maxPointers(1)
      .activeOffsetX([-grant, grant])
      .activeOffsetY([-grant, grant])
      .onBegin(({ absoluteX, absoluteY }) => {
        touch.value = { fingerX: absoluteX, fingerY: absoluteY, cardX: x.value, cardY: y.value };
        isDrag.value = false;
        isLifted.value = false;
        scale.value = withTiming(touchedScale, liftTime);
      })
      .onStart(() => {
        if (movedKey.value === '') movedKey.value = id;
      })
      .onUpdate(follow)
      .onTouchesUp(({ changedTouches: [finger] }) => {
        isLifted.value = true;
        const { fingerX, fingerY } = touch.value;
        if (!finger || isDrag.value || movedKey.value !== '') return;
        if (Math.hypot(finger.absoluteX - fingerX, finger.absoluteY - fingerY) < tapReach) return;
        // From a quick finger or a busy phone nothing is heard between the touch and its end.
        movedKey.value = id;
        follow(finger);
      })
      .onFinalize(() => {
        scale.value = withTiming(1, liftTime);
        if (movedKey.value === id) movedKey.value = '';
        const place = isDrag.value ? { x: x.value, y: y.value, scale: 1 } : undefined;
        scheduleOnRN(letGo, isLifted.value, place);
      });
  }, [id, touch, isDrag, isLifted, movedKey, x, y, scale, frameScale, carry, letGo]);
}
