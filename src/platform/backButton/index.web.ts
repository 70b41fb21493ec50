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

window.addEventListener('keydown', (event) => {
  if (event.key !== 'Escape' || event.defaultPrevented || isQuestionOpen()) return;
  for (const handler of [...handlers].reverse()) {
    if (handler()) return;
  }
});

/** An open question takes the key for itself. */
const isQuestionOpen = () => document.querySelector('dialog[open]') !== null;

export const useBackButton = (handler: () => boolean) => useBackHandler(addBackHandler, handler);
