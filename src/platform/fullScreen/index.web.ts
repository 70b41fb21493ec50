/** A real one, not the phone that the page draws on a computer's screen. */
export const isPhone = (): boolean =>
  window.matchMedia('(pointer: coarse)').matches && !window.frameElement;

/**
 * The drawn phone has no system bars. On a real one the browser's bars go, which browsers
 * grant only as the outcome of a tap.
 */
export function enterFullScreen(): void {
  if (!isPhone() || document.fullscreenElement || !navigator.userActivation?.isActive) return;
  document.documentElement.requestFullscreen?.().catch(() => {});
}
