import { createRef, useEffect } from 'react';
import type { View } from 'react-native';
import { onWindowChange } from '@/platform/screen';
import type { ViewCoordinates } from '../../store/records/table';

/** The frame of the table on screen: places count from its corner, in its units. */
export const tableFrame = createRef<View>();

/** Asks for a view's place once it has been drawn. A view that is gone by then has none. */
export function measureOnScreen(view: View | null, take: (coordinates: ViewCoordinates) => void) {
  requestAnimationFrame(() => {
    if (!tableFrame.current) return;
    view?.measureLayout(tableFrame.current, (x, y, width, height) =>
      take({ x, y, width, height, pageX: x, pageY: y }),
    );
  });
}

/** Turning the phone moves views that keep their place in the layout, and so hear nothing of it. */
export const useMeasuringAfterTurn = (measure: () => void) =>
  useEffect(() => onWindowChange(measure), [measure]);
