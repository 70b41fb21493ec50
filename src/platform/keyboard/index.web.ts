/**
 * Browsers tell nothing of a keyboard. One is there while a field has the focus, and ends the part of
 * the page that can be seen.
 */
export function onKeyboardMove(listener: (top: number) => void): () => void {
  const gone = new AbortController();
  const { signal } = gone;
  let isTyping = false;
  const tell = () => listener(isTyping ? (window.visualViewport?.height ?? window.innerHeight) : 0);
  const follow = (focused: EventTarget | null) => {
    // A button that takes the focus has to stay where the finger touched it.
    if (focused instanceof HTMLButtonElement) return;
    isTyping = focused instanceof HTMLInputElement;
    tell();
  };
  document.addEventListener('focusin', ({ target }) => follow(target), { signal });
  document.addEventListener('focusout', ({ relatedTarget }) => follow(relatedTarget), { signal });
  window.visualViewport?.addEventListener('resize', tell, { signal });
  return () => gone.abort();
}
