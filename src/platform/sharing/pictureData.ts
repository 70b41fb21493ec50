const toDataUrl = (blob: Blob): Promise<string> =>
  new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(blob);
  });

const TIMEOUT_MS = 15_000;

/** Fetches a picture as a data URL. Share targets want PNG, so that is what it is called. */
export async function readPicture(url: string): Promise<string> {
  // A phone would wait for a silent server for ever, and the player with it.
  const stop = new AbortController();
  const timer = setTimeout(() => stop.abort(), TIMEOUT_MS);
  try {
    const reply = await fetch(url, { signal: stop.signal });
    if (!reply.ok) throw new Error(`${url} answered ${reply.status}`);
    const dataUrl = await toDataUrl(await reply.blob());
    return `data:image/png;base64,${dataUrl.slice(dataUrl.indexOf(',') + 1)}`;
  } finally {
    clearTimeout(timer);
  }
}
