import type { World } from './world';

export interface TextMessage {
  to: string;
  text: string;
  /** The code in the text, for testers and tests. */
  code?: string;
}

/** A text message shows on the sandbox's page, as there is no phone to receive it. */
export const sendTextMessage = ({ journal }: World, message: TextMessage) =>
  journal.write('sms', message);

/** What the outside services send to the app by themselves. */
export interface LiveMessages {
  push: { channel: string; title: string; body: string; data: Record<string, unknown> };
  link: { url: string };
  inAppButton: Record<string, unknown>;
}

type LiveMessage = {
  [Kind in keyof LiveMessages]: { kind: Kind; content: LiveMessages[Kind] };
}[keyof LiveMessages];

type Phone = (message: LiveMessage) => void;

export function createPhones() {
  const phones = new Set<Phone>();
  return {
    /** Every running app listens. */
    connect(phone: Phone): () => void {
      phones.add(phone);
      return () => phones.delete(phone);
    },
    /** Returns how many apps heard it. */
    send(message: LiveMessage): number {
      for (const phone of phones) phone(message);
      return phones.size;
    },
  };
}

/** Sends a push message to every running app, and tells how many heard it. */
export function sendPush({ phones, journal }: World, content: LiveMessages['push']): number {
  journal.write('push', content);
  return phones.send({ kind: 'push', content });
}
