import { useBackHandler } from './useBackHandler';

const handlers: (() => boolean)[] = [];

/** The handler added last is asked first; the one that answers true ends the round. */
export function addBackHandler(handler: () => boolean): () => void {
  // A wrapper of its own makes each addition removable, even of a function added twice.
  const entry = () => handler();
  handlers.push(entry);
  return () => {
    const at = handlers.indexOf(entry);
    if (at >= 0) handlers.splice(at, 1);
  };
}

/** Tells whether somebody took it. */
export const pressBackButton = (): boolean => [...handlers].reverse().some((handler) => handler());

const openQuestion = () => document.querySelector<HTMLDialogElement>('dialog[open]');

window.addEventListener('keydown', (event) => {
  // An open question takes the key for itself.
  if (event.key === 'Escape' && !event.defaultPrevented && !openQuestion()) pressBackButton();
});

// The browser's own button means the same. It takes away a history entry that stands in front of the
// page; browsers count such an entry once the page has been touched.
const insideApp = 'inside';

function standInFront(): void {
  if (window.history.state !== insideApp) window.history.pushState(insideApp, '');
}

window.addEventListener('pointerdown', standInFront, { capture: true });
window.addEventListener('keydown', standInFront, { capture: true });
window.addEventListener('popstate', () => {
  if (window.history.state === insideApp) return;
  const question = openQuestion();
  if (question) {
    if (question.dispatchEvent(new Event('cancel', { cancelable: true }))) question.close();
    standInFront();
  } else if (pressBackButton()) standInFront();
  else window.history.back();
});

export const useBackButton = (handler: () => boolean) => useBackHandler(addBackHandler, handler);
