import { useEffect } from 'react';
import { INCOMING_CALL_PROPERTIES } from '@/constants/nativeEvents';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { onCallState } from '@/platform/incomingCalls';
import { useAppSelector } from '@/store';

/** Records that the phone rang, and whether that was in the middle of a game. Draws nothing. */
export function CallDetector() {
  const isInGameplay = useAppSelector((state) => state.managedSessionReducer.isInGameplay);
  useEffect(
    () =>
      onCallState(INCOMING_CALL_PROPERTIES.EVENT, (callState) => {
        if (callState !== INCOMING_CALL_PROPERTIES.STATE) return;
        tellCleverTap(ANALYTIC_EVENTS.CleverTap.INCOMING_CALL, {
          isInGameplay,
        });
      }),
    [isInGameplay],
  );
  return null;
}
