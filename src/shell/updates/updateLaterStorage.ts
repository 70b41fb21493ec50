import { storage } from '@/platform/storage';

const KEY = 'updateAppLaterClickedTime';

/** When the player last put an update off: epoch milliseconds as text. */
export const getUpdateLaterClicked = (): Promise<string | null> => storage.getItem(KEY);

export const setUpdateLaterClicked = (time: string): Promise<void> => storage.setItem(KEY, time);

export const removeUpdateLaterClicked = (): Promise<void> => storage.removeItem(KEY);
