import { dressPage } from './look';

/** Shows an element above everything, open questions included, and takes it away again. */
export function floatOnPage(shown: HTMLElement, ms: number): void {
  dressPage();
  shown.popover = 'manual';
  document.body.append(shown);
  shown.showPopover?.();
  setTimeout(() => shown.remove(), ms);
}
