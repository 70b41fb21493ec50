import { useEffect } from 'react';
import type { View } from 'react-native';
import { onWindowChange } from '@/platform/screen';
import type { ViewCoordinates } from '../../store/records/table';

/** Asks for a view's place once it has been drawn. A view that is gone by then has none. */
export function measureOnScreen(view: View | null, take: (coordinates: ViewCoordinates) => void) {
  requestAnimationFrame(() =>
    view?.measure((x, y, width, height, pageX, pageY) =>
      take({ x, y, width, height, pageX, pageY }),
    ),
  );
}

/** Turning the phone moves views that keep their place in the layout, and so hear nothing of it. */
export const useMeasuringAfterTurn = (measure: () => void) =>
  useEffect(() => onWindowChange(measure), [measure]);
