const PATIENCE_MS = 10_000;
const parts = new Map<string, Promise<void>>();
/** Requests that have brought nothing for long, and still may. */
const overdue = new Map<string, HTMLScriptElement>();

/**
 * Fetches a part of the app's code that import() asks for. After a failure, or when the part has not
 * come for long, the next call tries again; then whichever copy comes first will do.
 */
export function loadPart(address: string): Promise<void> {
  const part = parts.get(address) ?? fetchPart(address);
  parts.set(address, part);
  return part;
}

function fetchPart(address: string): Promise<void> {
  const part = new Promise<void>((resolve, reject) => {
    const script = document.createElement('script');
    const late = overdue.get(address);
    late?.addEventListener('load', () => script.dispatchEvent(new Event('load')));
    // The browser would have a second request for the same address wait for the first.
    script.src = late ? `${address}?again=${Date.now()}` : address;
    const patience = setTimeout(() => {
      overdue.set(address, script);
      parts.delete(address);
    }, PATIENCE_MS);
    script.onload = () => {
      clearTimeout(patience);
      parts.set(address, Promise.resolve());
      resolve();
    };
    script.onerror = () => {
      clearTimeout(patience);
      script.remove();
      // Another request may have taken its place by now, or brought the part.
      if (parts.get(address) === part) parts.delete(address);
      reject(new Error(`A part of the app could not be loaded: ${address}`));
    };
    document.head.append(script);
  });
  return part;
}
