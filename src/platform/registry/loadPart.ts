const PATIENCE_MS = 10_000;
const parts = new Map<string, Promise<void>>();
const overdue = new Set<string>();

/**
 * Fetches a part of the app's code that import() asks for. After a failure, or when the part has not
 * come for long, the next call tries again.
 */
export function loadPart(address: string): Promise<void> {
  const part = parts.get(address) ?? fetchPart(address);
  parts.set(address, part);
  return part;
}

function fetchPart(address: string): Promise<void> {
  return new Promise((resolve, reject) => {
    const script = document.createElement('script');
    // The browser would have a second request for the same address wait for the first.
    script.src = overdue.has(address) ? `${address}?again=${Date.now()}` : address;
    const patience = setTimeout(() => {
      overdue.add(address);
      parts.delete(address);
    }, PATIENCE_MS);
    script.onload = () => {
      clearTimeout(patience);
      resolve();
    };
    script.onerror = () => {
      clearTimeout(patience);
      script.remove();
      parts.delete(address);
      reject(new Error(`A part of the app could not be loaded: ${address}`));
    };
    document.head.append(script);
  });
}
