import { element } from '../browser/element';
import { dressPage } from '../browser/look';

let shown: HTMLElement | undefined;

/** A new toast takes the place of the one on show. */
export function showToast(text: string, durationMs: number): void {
  dressPage();
  shown?.remove();
  const toast = element('div', { className: 'vq-layer vq-toast', role: 'status' }, text);
  shown = toast;
  document.body.append(toast);
  setTimeout(() => toast.remove(), durationMs);
}
