import { EventEmitter } from 'node:events';

/** What the app uses of a phone, as far as no file beside this one answers for it. */
export const Platform = { OS: 'android' };
export const Keyboard = { dismiss() {} };

/** The modules of the app's package, for whoever plays the phone to fill in. */
export const NativeModules: Record<string, object> = {};

const events = new EventEmitter();

export const DeviceEventEmitter = {
  addListener(name: string, listener: (event: unknown) => void) {
    events.on(name, listener);
    return { remove: () => events.off(name, listener) };
  },
  removeAllListeners: () => events.removeAllListeners(),
  emit: (name: string, event: unknown) => events.emit(name, event),
};

export const BackHandler = {
  addEventListener: (_name: string, pressed: () => boolean) =>
    DeviceEventEmitter.addListener('back', pressed),
};
