import * as Updates from 'expo-updates';
import { rememberFollowedLink } from '../links/followedLink';
import type { ScriptUpdate } from './types';

export type { DownloadedScript, ScriptUpdate } from './types';

/** Whether this package has a server that new scripts come from. */
export const canUpdateScript = (): boolean => Updates.isEnabled;

/** Null when the running script is the newest. */
export async function checkForScriptUpdate(): Promise<ScriptUpdate | null> {
  if (!canUpdateScript()) return null;
  const { isAvailable } = await Updates.checkForUpdateAsync();
  return isAvailable ? { download } : null;
}

const download: ScriptUpdate['download'] = async (onProgress) => {
  const subscription = Updates.addUpdatesStateChangeListener(({ context }) =>
    onProgress(context.downloadProgress),
  );
  try {
    await Updates.fetchUpdateAsync();
  } finally {
    subscription.remove();
  }
  return { install: () => rememberFollowedLink().then(() => Updates.reloadAsync()) };
};

/** Fetches a new script for the next start. One that fails to start gives way to the last good one. */
export async function syncScript(): Promise<void> {
  const update = await checkForScriptUpdate();
  await update?.download(() => {});
}
