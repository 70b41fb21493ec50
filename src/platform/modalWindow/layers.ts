import { useEffect, useId } from 'react';

/** The layers of the page, from the lowest one that a window covers to the uppermost window. */
const windows: Element[] = [];

function hideCovered() {
  const layers = [document.getElementById('root'), ...windows];
  for (const layer of layers) {
    if (layer === layers.at(-1)) layer?.removeAttribute('aria-hidden');
    else layer?.setAttribute('aria-hidden', 'true');
  }
}

/**
 * Hides from a screen reader what lies behind the window with the id that is returned, for as long as
 * it is open.
 */
export function useLayer(isOpen: boolean): string {
  const id = useId();
  useEffect(() => {
    const layer = document.getElementById(id)?.closest('body > *');
    if (!isOpen || !layer) return;
    windows.push(layer);
    // What has the focus cannot be hidden. The window takes it in a moment, and gives it back.
    if (!layer.contains(document.activeElement)) (document.activeElement as HTMLElement)?.blur();
    hideCovered();
    return () => {
      windows.splice(windows.indexOf(layer), 1);
      layer.removeAttribute('aria-hidden');
      hideCovered();
    };
  }, [id, isOpen]);
  return id;
}
