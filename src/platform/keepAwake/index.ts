import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

const tag = 'velquaron';

export function keepAwake(on: boolean): void {
  const change = on ? activateKeepAwakeAsync(tag) : deactivateKeepAwake(tag);
  // It fails while the app leaves the screen; there is nothing to keep awake then.
  change.catch(() => {});
}
