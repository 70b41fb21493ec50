import { enterFullScreen, isPhone } from '../fullScreen/index.web';
import type { Orientation } from './turn';
import { nextWindowChange, type Size, windowSize } from './window';

export { afterNextFrame } from './afterNextFrame';
export { footHeight, reserveFoot, useFootHeight } from './foot';
export { onWindowChange, pixelRound, type Size, useWindowSize, windowSize } from './window';

/**
 * A phone's browser gives the whole screen to the table. On a computer the page draws the phone; what
 * the browser calls the screen is the monitor.
 */
export function screenSize(): Size {
  if (isPhone()) return window.screen;
  const { width, height } = windowSize();
  const shortSide = Math.min(width, height);
  // So long the page always draws it on its side. Upright, a low window shortens it.
  return { width: shortSide, height: shortSide * 2.1 };
}

/** Turns the drawn phone. A real one turns where its browser lets pages ask for that. */
export async function lockOrientation(to: Orientation): Promise<void> {
  const drawnPhone = window.frameElement as HTMLElement | null;
  if (!drawnPhone) {
    enterFullScreen();
    await turnScreen(to).catch(() => {});
  } else if (drawnPhone.dataset.orientation !== to) {
    const turned = nextWindowChange();
    drawnPhone.dataset.orientation = to;
    await turned;
  }
}

/** Only phones can, and only while a page fills their whole screen. */
async function turnScreen(to: Orientation): Promise<void> {
  const { orientation }: { orientation: { lock?(to: Orientation): Promise<void> } } = window.screen;
  await orientation.lock?.(to);
}
