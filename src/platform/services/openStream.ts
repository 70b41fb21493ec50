import { fetch } from 'expo/fetch';
import { within } from '../within';

const pauseMs = 5000;
// The services say every 20 seconds that they are there. A phone would never notice a line that went dead.
const longestSilenceMs = 60_000;

/** Reads a stream of server-sent events, again and again, for the life of the app. */
export async function openStream(address: string, onText: (text: string) => void): Promise<void> {
  for (;;) {
    await readStream(address, onText).catch(() => {});
    await new Promise((resolve) => setTimeout(resolve, pauseMs));
  }
}

async function readStream(address: string, onText: (text: string) => void): Promise<void> {
  const stop = new AbortController();
  const heard = <Word>(word: Promise<Word>) => within(longestSilenceMs, word, undefined);
  try {
    const headers = { accept: 'text/event-stream' };
    const response = await heard(fetch(address, { headers, signal: stop.signal }));
    const reader = response?.body?.getReader();
    const read = async () => reader && heard(reader.read());
    const decoder = new TextDecoder();
    let unread = '';
    for (let part = await read(); part && !part.done; part = await read()) {
      const lines = (unread + decoder.decode(part.value, { stream: true })).split('\n');
      unread = lines.pop() ?? '';
      for (const line of lines) {
        if (line.startsWith('data:')) onText(line.slice(5));
      }
    }
  } finally {
    stop.abort();
  }
}
