/** A length in ms, or a list that starts with a pause: pause, buzz, pause, buzz … */
export function vibrate(pattern: number | readonly number[]): void {
  // Before the first touch a browser refuses, and reports an error.
  if (!navigator.userActivation?.hasBeenActive) return;
  // Browsers' lists start with a buzz.
  navigator.vibrate?.(typeof pattern === 'number' ? pattern : [0, ...pattern]);
}
