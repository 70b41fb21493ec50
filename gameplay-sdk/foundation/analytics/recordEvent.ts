/** Hands an engagement event to the host, if it takes them. */
export { logClevertapEvent as recordEvent } from '../hostCallbacks';
