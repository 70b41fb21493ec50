import { storage } from '@/platform/storage';
import { Logger } from '../../foundation/logger';
import type { Medium } from './allowMedia';

const keys: Record<Medium, string> = { audio: 'ownAudioEnabled', video: 'ownVideoEnabled' };

export const keepChoice = (medium: Medium, isEnabled: boolean) =>
  storage
    .setItem(keys[medium], `${isEnabled}`)
    .catch((error) => Logger.write('A choice for the room could not be kept', medium, error));

/** Nothing from whoever has not chosen. */
export const recallChoice = (medium: Medium): Promise<string | null> =>
  storage.getItem(keys[medium]).catch(() => null);

/** For a player who signs out: the next one on this phone has let nobody see or hear them. */
export const forgetMediaChoice = (): Promise<void> => storage.multiRemove(Object.values(keys));
