import { element } from '../browser/element';

/** Long enough to be heard, too short to be found later, when it is no longer true. */
const lineMs = 5000;

// Screen readers hear only of what is added to a place that they know.
const log = element('div', { role: 'log' });
log.style.cssText = 'position: fixed; width: 1px; height: 1px; overflow: hidden; opacity: 0';
document.body.append(log);

/** Has a screen reader say what others see happen. */
export function announce(text: string): void {
  const line = element('p', {}, text);
  log.append(line);
  setTimeout(() => line.remove(), lineMs);
}
