/**
 * The drawn phone has no system bars. On a real one the browser's bars go, which browsers
 * grant only as the outcome of a tap.
 */
export function enterFullScreen(): void {
  const isPhone = window.matchMedia('(pointer: coarse)').matches && !window.frameElement;
  if (!isPhone || document.fullscreenElement || !navigator.userActivation?.isActive) return;
  document.documentElement.requestFullscreen?.().catch(() => {});
}
