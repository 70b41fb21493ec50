/*
 * Holds the app's activity for the soak. A change is stored before the listeners are told, in the
 * order they subscribed, so one that reads the state while being told finds the new activity.
 */
import type { AppActivity } from '../../src/platform/appState';

const listeners = new Set<(activity: AppActivity) => void>();
let current: AppActivity = 'active';

export const currentAppState = (): AppActivity => current;

export function onAppStateChange(listener: (activity: AppActivity) => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

export function setAppState(activity: AppActivity) {
  current = activity;
  for (const listener of listeners) listener(activity);
}

/** Nothing of an app that was killed listens any more. */
export const forgetListeners = () => listeners.clear();
