import { useEffect, useEffectEvent } from 'react';

/** Keeps the handler's place in the order while the component draws again with a newer one. */
export function useBackHandler(
  add: (handler: () => boolean) => () => void,
  handler: () => boolean,
): void {
  const press = useEffectEvent(handler);
  useEffect(() => add(() => press()), [add]);
}
