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
  /** Every running app listens, on the device that it names. */
  const phones = new Map<Phone, string>();
  const users = new Map<string, number | undefined>();
  return {
    connect(device: string, phone: Phone): () => void {
      phones.set(phone, device);
      return () => phones.delete(phone);
    },
    /** Whoever has asked for something from this device last uses it; nobody after a logout. */
    noteUser: (device: string, userId: number | undefined) => users.set(device, userId),

    /** To one player's phones, or to all. Returns how many apps heard it. */
    send(message: LiveMessage, userId?: number): number {
      const listening = [...phones].filter(
        ([, device]) => userId === undefined || users.get(device) === userId,
      );
      for (const [phone] of listening) phone(message);
      return listening.length;
    },
  };
}

/** Sends a push message to one player, or to every running app, and tells how many heard it. */
export function sendPush(
  { phones, journal }: World,
  content: LiveMessages['push'],
  userId?: number,
): number {
  journal.write('push', { ...content, userId });
  return phones.send({ kind: 'push', content }, userId);
}
