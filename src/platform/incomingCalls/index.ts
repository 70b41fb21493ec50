import { onNativeEvent } from '../nativeEvents';

/** Tells the phone's call states as the app's native receiver sends them; silent without it. */
export const onCallState = (eventName: string, listener: (state: string) => void): (() => void) =>
  onNativeEvent(eventName, listener);
