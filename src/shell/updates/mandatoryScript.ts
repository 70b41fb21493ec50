import { BUNDLE_VERSION } from '@/core/identity/bundleVersion';
import { lookUp } from '@/foundation/lookUp';

/**
 * Whether the server demands a newer script than this one for the installed app. The player is then
 * asked to update at once; otherwise updates come in the background, for the next start.
 */
export function isScriptTooOld(
  demanded: Record<string, number | string> | undefined,
  appVersion: string,
): boolean {
  const version = lookUp(demanded ?? {}, appVersion);
  // What cannot be read as a number might be anything: the player updates.
  return !!version && !(Number(version) <= Number(BUNDLE_VERSION));
}
