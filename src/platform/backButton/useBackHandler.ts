import { useEffect, useRef } from 'react';

/** Keeps the handler's place in the order while the component draws again with a newer one. */
export function useBackHandler(
  add: (handler: () => boolean) => () => void,
  handler: () => boolean,
): void {
  const latest = useRef(handler);
  useEffect(() => {
    latest.current = handler;
  });
  useEffect(() => add(() => latest.current()), [add]);
}
