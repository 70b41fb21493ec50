import { buildConfig } from '../build';
import { readDeviceInfo } from '../device';
import { openStream } from './openStream';

export interface LiveMessages {
  push: { channel: string; title: string; body: string; data: Record<string, unknown> };
  link: { url: string };
  inAppButton: Record<string, unknown>;
}

type Listener = (message: never) => void;

const listeners = new Map<keyof LiveMessages, Set<Listener>>();
let isOpen = false;

/** What the outside services send by themselves, from the first listener on. */
export function onLiveMessage<Kind extends keyof LiveMessages>(
  kind: Kind,
  listener: (message: LiveMessages[Kind]) => void,
): () => void {
  const ofKind = listeners.get(kind) ?? new Set();
  listeners.set(kind, ofKind.add(listener));
  void open();
  return () => void ofKind.delete(listener);
}

async function open(): Promise<void> {
  if (isOpen) return;
  isOpen = true;
  const { uniqueId } = await readDeviceInfo();
  const address = `${buildConfig.hosts.services}/live?device=${encodeURIComponent(uniqueId)}`;
  openStream(address, (text) => {
    const { kind, content } = JSON.parse(text);
    for (const listener of listeners.get(kind) ?? []) listener(content as never);
  });
}
