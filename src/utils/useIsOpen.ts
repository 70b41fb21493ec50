import { useCallback, useEffect, useRef } from 'react';

/** For what ends late: whoever has left the screen meanwhile is not taken anywhere. */
export function useIsOpen(): () => boolean {
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return useCallback(() => isOpen.current, []);
}
