import { useCallback, useEffect, useRef } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import { scheduleOnUI } from 'react-native-worklets';
import { forgetTap } from '@/foundation/hastyTaps';
import type { CardProperties } from '../../store/records/hand';
import { EM_UI_EVENTS, type UiEvents, uiBus } from '../events';
import type { HandInPlay } from './CardShiftState';
import { type CardOnScreen, putBack } from './cardsOnScreen';
import { HandDeckCards } from './HandDeckCards';
import { getCardsShiftValue, orderWhileDragged } from './handDrag';
import { readHand, toggleCard } from './localHand';
import { type Place, placeOf } from './place';
import { putDown } from './putDown';

/** What the hand makes of a card that a finger carries, and of one that it lets go. */
export function useCarrying(
  slot: CardProperties,
  { tableId, shifts, movedKey }: HandInPlay,
  card: CardOnScreen,
  order: SharedValue<number>,
) {
  const { id } = slot;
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

  // A card that arrives has the others lie anew: they make room again, though the finger is still.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the card gets a new slot with every new hand.
  useEffect(() => {
    if (!card.isCarried || movedKey.value !== id) return;
    lastOrder.current = undefined;
    carry(card.whereNow().x);
  }, [slot, id, card, movedKey, carry]);

  const letGo = useCallback(
    (isLifted: boolean, place?: Place) => {
      // Buttons come and go with the selected cards: a quick player means them.
      forgetTap();
      // One that is on its way to a deck cannot be selected.
      if (!place) return isLifted && !card.isCarried ? toggleCard(tableId, id) : undefined;
      shifts.setIsPanInProgress(false);
      // A call or a gesture of the system takes the card out of the hand, which is no move.
      if (isLifted) putDown(tableId, id, place, shifts);
      else putBack(tableId, id);
    },
    [tableId, id, card, shifts],
  );

  return { carry, letGo };
}

/** A card that rests in the hand slides aside for the one that is carried past it. */
export function useMakingRoom(id: string, { tableId, shifts }: HandInPlay, card: CardOnScreen) {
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
    return uiBus.on(EM_UI_EVENTS.shiftCard, makeRoom);
  }, [tableId, id, card, shifts]);
}

/** The player has thought better of finishing with this card. */
export function useReturnFromFinish({ id, value }: CardProperties, tableId: number) {
  useEffect(() => {
    const comeBack = (shown: UiEvents['startFinishNoAnimation']) => {
      if (shown.card !== value || shown.id !== id) return;
      HandDeckCards.getInstance().resetDragToFinishProperties();
      putBack(tableId, id);
    };
    return uiBus.on(EM_UI_EVENTS.finishAnimations.startFinishNoAnimation, comeBack);
  }, [tableId, id, value]);
}

/** The server may take a card from under the player's finger. */
export function useRelease(id: string, { shifts, movedKey }: HandInPlay, card: CardOnScreen) {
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
}
