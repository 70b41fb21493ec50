import { useEffect } from 'react';

let openWindows = 0;

/** Whether something lies over the screen. What comes by itself waits until that is gone. */
export const isWindowOpen = (): boolean => openWindows > 0;

export const useOpenWindow = (): void =>
  useEffect(() => {
    openWindows++;
    return () => {
      openWindows--;
    };
  }, []);
