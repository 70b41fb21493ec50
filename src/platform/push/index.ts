import { currentAppState } from '../appState';
import { readDeviceInfo } from '../device';
import { showNotification } from '../notifications';
import { type LiveMessages, onLiveMessage } from '../services/liveMessages';

type PushMessage = LiveMessages['push'];

/** The address under which the push service knows this phone. */
export const readPushToken = async (): Promise<string> => (await readDeviceInfo()).uniqueId;

let stopListening = () => {};

/**
 * Every message shows as a notification; those that come in the background reach the listener too. There is
 * one listener, the last: a phone may close the app's window and open another one for the same script.
 */
export function onBackgroundPush(listener: (message: PushMessage) => void): () => void {
  stopListening();
  stopListening = onLiveMessage('push', (message) => {
    void showNotification(message).catch(() => {});
    if (currentAppState() === 'background') listener(message);
  });
  return stopListening;
}
