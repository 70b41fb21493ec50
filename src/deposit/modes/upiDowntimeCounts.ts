/*
 * Keeps a count in the phone's storage and compares it with a remote limit to decide whether the
 * sheet may be shown again. Storage errors are logged and not passed on.
 */
import { Logger } from '@/core/logger';
import { readRemoteNumber } from '@/core/remoteConfig';
import { storage } from '@/platform/storage';

const KEY = 'UPI_DOWNTIME_MODAL_VISIBILITY_COUNT';

const readCount = async () => Number((await storage.getItem(KEY)) || 0);

/** How often the sheet about unsteady UPI has been shown on this phone. */
export async function getUPIDowntimeModalVisibilityCountAs(): Promise<number> {
  try {
    // The `await` matters: without it a failed read would escape the `catch`.
    return await readCount();
  } catch (error) {
    Logger.write('Error inside getUPIDowntimeModalVisibilityCountAs : ', error);
    return 0;
  }
}

export async function incrementUPIDowntimeModalVisibilityCountAs(): Promise<void> {
  try {
    await storage.setItem(KEY, String((await readCount()) + 1));
  } catch (error) {
    Logger.write('Error inside incrementUPIDowntimeModalVisibilityCountAs : ', error);
  }
}

/**
 * With a limit of 3, counts 0 to 2 allow the sheet and 3 does not.
 */
export const getShowUPIDowntimeModalBasedOnASCount = async (): Promise<boolean> =>
  (await getUPIDowntimeModalVisibilityCountAs()) <
  readRemoteNumber('upi_downtime_modal_visibility_count');
