import { element } from '../browser/element';
import { floatOnPage } from '../browser/float';
import { footHeight } from '../screen/foot';

let shown: HTMLElement | undefined;

/** A new toast takes the place of the one on show. */
export function showToast(text: string, durationMs: number): void {
  shown?.remove();
  shown = element('div', { className: 'vq-layer vq-toast', role: 'status' }, text);
  shown.style.setProperty('--foot', `${footHeight()}px`);
  floatOnPage(shown, durationMs);
}
