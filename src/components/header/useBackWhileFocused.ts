import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { addBackHandler } from '@/platform/backButton';

/** Takes the phone's back button for the screen in front; without a handler the navigator goes back. */
export function useBackWhileFocused(handler: (() => void) | undefined): void {
  const isFocused = useIsFocused();
  const goBack = useEffectEvent(() => handler?.());
  const isNeeded = isFocused && handler !== undefined;
  useEffect(() => {
    if (!isNeeded) return;
    return addBackHandler(() => {
      goBack();
      return true;
    });
  }, [isNeeded]);
}
