import { getSDKCallbacks } from '../hostCallbacks';

/** Hands an engagement event to the host, if it takes them. */
export function recordEvent(name: string, properties?: Record<string, unknown>) {
  getSDKCallbacks()?.logEvent?.(name, properties);
}
