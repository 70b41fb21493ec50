import { fetch } from 'expo/fetch';

const pauseMs = 5000;

/** Reads a stream of server-sent events, again and again, for the life of the app. */
export async function openStream(address: string, onText: (text: string) => void): Promise<void> {
  for (;;) {
    await readStream(address, onText).catch(() => {});
    await new Promise((resolve) => setTimeout(resolve, pauseMs));
  }
}

async function readStream(address: string, onText: (text: string) => void): Promise<void> {
  const response = await fetch(address, { headers: { accept: 'text/event-stream' } });
  const reader = response.body?.getReader();
  const decoder = new TextDecoder();
  let unread = '';
  for (let part = await reader?.read(); part && !part.done; part = await reader?.read()) {
    const lines = (unread + decoder.decode(part.value, { stream: true })).split('\n');
    unread = lines.pop() ?? '';
    for (const line of lines) {
      if (line.startsWith('data:')) onText(line.slice(5));
    }
  }
}
