import { useCallback, useEffect, useMemo, useRef } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN, scheduleOnUI } from 'react-native-worklets';
import {
  HAND_DECK_CARD_SIZE,
  HAND_DECK_PAN_CARD_GRANT_OFFSET,
} from '../../foundation/constants/layout';
import { ANIMATION_TIME } from '../../foundation/constants/tableTimes';
import type { CardProperties } from '../../store/records/hand';
import { EM_UI_EVENTS, type UiEvents, uiBus } from '../events';
import { dropCard, toggleCard } from './cardMoves';
import type { CardShiftState } from './cardShiftState';
import { putBack } from './cardsOnScreen';
import { orderWhileDragged } from './dropRules';
import { HandDeckCards } from './HandDeckCards';
import { checkAndResetCardPanBounds, getCardsShiftValue } from './handDrag';
import { readHand } from './localHand';
import { type Place, placeOf } from './place';
import { useAHHandDeckCard } from './useAHHandDeckCard';

/** What the cards of one hand share while they are moved. */
export interface HandInPlay {
  tableId: number;
  shifts: CardShiftState;
  /** The key of the card that a finger moves: only one at a time. */
  movedKey: SharedValue<string>;
}

const grant = HAND_DECK_PAN_CARD_GRANT_OFFSET;
/** A finger that only presses a card is never quite still. */
const tapReach = 0.12 * HAND_DECK_CARD_SIZE.width;
const touchedScale = 1.06;
const liftTime = { duration: ANIMATION_TIME.xxxxs };

/**
 * Lets a finger select a card or carry it. The card follows on the phone's drawing thread, whatever
 * else the app is doing; where it belongs is worked out beside that.
 */
export function useCardTouch(slot: CardProperties, { tableId, shifts, movedKey }: HandInPlay) {
  const { id, value } = slot;
  const { card, x, y, scale, order, style } = useAHHandDeckCard(slot, shifts);
  const touch = useSharedValue({ fingerX: 0, fingerY: 0, cardX: 0, cardY: 0 });
  const isDrag = useSharedValue(false);
  const isLifted = useSharedValue(false);
  const lastOrder = useRef<number>(undefined);

  const carry = useCallback(
    (left: number) => {
      const hand = readHand(tableId);
      const own = hand.myCardsProperties[id];
      if (!own) return;
      if (!card.isCarried) {
        card.isCarried = true;
        lastOrder.current = undefined;
        shifts.setIsPanInProgress(true);
        HandDeckCards.getInstance().setSelectedCards(tableId, []);
      }
      const newOrder = orderWhileDragged(left, hand, shifts);
      if (newOrder === undefined || newOrder === lastOrder.current) return;
      lastOrder.current = newOrder;
      order.value = newOrder;
      uiBus.emit(EM_UI_EVENTS.shiftCard, {
        gestureState: { dx: left - own.coordinates.x, dy: 0 },
        coordinates: own.coordinates,
      });
    },
    [tableId, id, card, shifts, order],
  );

  const letGo = useCallback(
    (isLifted: boolean, place?: Place) => {
      // One that is on its way to a deck cannot be selected.
      if (!place) return isLifted && !card.isCarried ? toggleCard(tableId, id) : undefined;
      shifts.setIsPanInProgress(false);
      // A call or a gesture of the system takes the card out of the hand, which is no move.
      if (isLifted) dropCard(tableId, id, place, shifts);
      else putBack(tableId, id);
    },
    [tableId, id, card, shifts],
  );

  const gesture = useMemo(() => {
    const follow = ({ absoluteX, absoluteY }: { absoluteX: number; absoluteY: number }) => {
      'worklet';
      if (movedKey.value !== id) return;
      const { fingerX, fingerY, cardX, cardY } = touch.value;
      const dx = absoluteX - fingerX;
      const dy = absoluteY - fingerY;
      const left = { dx: cardX + dx, dy: cardY + dy };
      const place = checkAndResetCardPanBounds(left, { x: 0 });
      x.value = place.dx;
      y.value = place.dy;
      if (Math.hypot(dx, dy) >= tapReach) isDrag.value = true;
      if (isDrag.value) scheduleOnRN(carry, place.dx);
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
  }, [id, touch, isDrag, isLifted, movedKey, x, y, scale, carry, letGo]);

  useEffect(() => {
    const makeRoom = (panData: UiEvents['shiftCard']) => {
      const own = readHand(tableId).myCardsProperties[id];
      if (!own || card.isCarried) return;
      const { coordinates } = own;
      const shiftValue = shifts.getShift(id);
      const [isChanged, shift] = getCardsShiftValue({ coordinates, shiftValue, panData });
      if (!isChanged) return;
      shifts.setShift(id, shift);
      card.glideTo({ ...placeOf(own), x: coordinates.x + shift });
    };
    const comeBack = (shown: UiEvents['startFinishNoAnimation']) => {
      if (shown.card !== value || shown.id !== id) return;
      HandDeckCards.getInstance().resetDragToFinishProperties();
      putBack(tableId, id);
    };
    const { finishAnimations, shiftCard } = EM_UI_EVENTS;
    uiBus.on(shiftCard, makeRoom);
    uiBus.on(finishAnimations.startFinishNoAnimation, comeBack);
    return () => {
      uiBus.removeListener(shiftCard, makeRoom);
      uiBus.removeListener(finishAnimations.startFinishNoAnimation, comeBack);
    };
  }, [tableId, id, value, card, shifts]);

  // The server may take a card from under the player's finger.
  useEffect(
    () => () => {
      if (card.isCarried) shifts.setIsPanInProgress(false);
      scheduleOnUI(() => {
        'worklet';
        if (movedKey.value === id) movedKey.value = '';
      });
    },
    [id, card, shifts, movedKey],
  );

  return { gesture, style };
}
