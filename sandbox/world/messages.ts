import type { World } from './world';

export interface TextMessage {
  to: string;
  text: string;
}

export interface PushMessage {
  /** The number of the player; without one the message goes to every phone. */
  to?: string;
  channel: string;
  title: string;
  body: string;
  data: Record<string, unknown>;
}

export const sendTextMessage = ({ journal }: World, message: TextMessage) =>
  journal.write('sms', message);

export const sendPushMessage = ({ journal }: World, message: PushMessage) =>
  journal.write('push', message);
