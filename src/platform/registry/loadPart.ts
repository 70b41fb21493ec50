const parts = new Map<string, Promise<void>>();

/** Fetches a part of the app's code that import() asks for. After a failure the next call tries again. */
export function loadPart(address: string): Promise<void> {
  const part = parts.get(address) ?? fetchPart(address);
  parts.set(address, part);
  return part;
}

function fetchPart(address: string): Promise<void> {
  return new Promise((resolve, reject) => {
    const script = document.createElement('script');
    script.src = address;
    script.onload = () => resolve();
    script.onerror = () => {
      script.remove();
      parts.delete(address);
      reject(new Error(`A part of the app could not be loaded: ${address}`));
    };
    document.head.append(script);
  });
}
