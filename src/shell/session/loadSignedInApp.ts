import { loadAllTexts } from '@/locale';
import { loadable } from '@/utils/loadable';

/**
 * The app that a player enters, with its texts. Call it early: whoever waits for it later finds it
 * there. It rejects without a connection, and the next call tries again.
 */
export const loadSignedInApp = loadable(async () => {
  const [app] = await Promise.all([import('../signedInApp'), loadAllTexts()]);
  return app;
});
