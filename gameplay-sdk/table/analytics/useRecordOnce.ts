import { useEffect, useRef } from 'react';
import { type EventDetails, type GameEvent, recordMixpanelEvent } from './gameplayAnalytics';

/** Records an event as soon as it is due, and never again while the component is there. */
export function useRecordOnce(isDue: boolean, event: GameEvent, details: () => EventDetails) {
  const isRecorded = useRef(false);
  useEffect(() => {
    if (!isDue || isRecorded.current) return;
    isRecorded.current = true;
    recordMixpanelEvent(event, details());
  });
}
