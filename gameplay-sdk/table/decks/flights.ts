import type { Card } from '@rummy';
import { useSyncExternalStore } from 'react';
import { createNotifier } from '@/platform/createNotifier';
import type { TableDeckType } from '../../engine/protocol/enums';
import { PICK_DISCARD_FINISH_BASE_ANIMATION_TIME } from '../../foundation/constants/tableTimes';
import type { Spot } from './spots';

export interface Flight {
  /** A card's code, or "backface". */
  card: Card;
  from: Spot;
  to: Spot;
  /** The deck that shows the card once it has landed. */
  landsOn?: TableDeckType;
}

let flight: Flight | null = null;
const { subscribe, tell } = createNotifier();

function change(next: Flight | null) {
  flight = next;
  tell();
}

/**
 * Sends a card across the table. There is one in the air at a time: the next move shows that the
 * last one is over. What a card brings arrives on time, whatever becomes of the screen.
 */
export function flyCard(next: Flight, land?: () => void) {
  change(next);
  setTimeout(() => {
    if (flight === next) change(null);
    land?.();
  }, PICK_DISCARD_FINISH_BASE_ANIMATION_TIME);
}

export const dropFlight = () => change(null);

export const useFlight = (): Flight | null => useSyncExternalStore(subscribe, () => flight);

export const useIsCardUnderWay = (deck: TableDeckType): boolean =>
  useSyncExternalStore(subscribe, () => flight?.landsOn === deck);
