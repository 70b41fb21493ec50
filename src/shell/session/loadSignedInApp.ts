import { loadWholeDefaultTable } from '@/locale';

/**
 * The code and texts that only a player who is in needs. Call it early: whoever waits for it later
 * finds it there. It rejects without a connection, and the next call tries again.
 */
export async function loadSignedInApp() {
  const [signedInApp] = await Promise.all([import('../signedInApp'), loadWholeDefaultTable()]);
  return signedInApp;
}
