import { useCallback, useRef } from 'react';
import type { View } from 'react-native';
import type { TableDeckType } from '../../engine/protocol/enums';
import { measureOnScreen, useMeasuringAfterTurn } from '../components/measureOnScreen';
import { TableDeck } from './TableDeck';

/** For a deck's view: keeps where it lies, for cards that fly or are dragged there. */
export function useMeasuredDeck(deck: TableDeckType) {
  const ref = useRef<View>(null);
  const measure = useCallback(
    () =>
      measureOnScreen(ref.current, (coordinates) =>
        TableDeck.getInstance().setTableDeckCoordinates(deck, coordinates),
      ),
    [deck],
  );
  useMeasuringAfterTurn(measure);
  return { ref, onLayout: measure };
}
