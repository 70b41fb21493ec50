import { useCallback, useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { TABLE_IMAGE_ANIMATION_TIME } from '../../foundation/constants/tableTimes';
import { useCurrentTable, useCurrentTableId } from '../../store/hooks';
import { setPlayerCoordinates } from '../../store/uiGamePlayActions';
import { measureOnScreen, useMeasuringAfterTurn } from '../components/measureOnScreen';

/** For a seat's view: keeps where it stands, so that cards can fly there. */
export function useMeasuredSeat(userId: number) {
  const tableId = useCurrentTableId();
  const isRunning = useCurrentTable((table) => table.currentState === 'running');
  const ref = useRef<View>(null);
  const measure = useCallback(
    () =>
      measureOnScreen(ref.current, (coordinates) =>
        setPlayerCoordinates(tableId, userId, coordinates),
      ),
    [tableId, userId],
  );
  useMeasuringAfterTurn(measure);
  useEffect(() => {
    if (!isRunning) return;
    // The seats have moved with the table until now.
    const timer = setTimeout(measure, TABLE_IMAGE_ANIMATION_TIME);
    return () => clearTimeout(timer);
  }, [isRunning, measure]);
  return { ref, onLayout: measure };
}
