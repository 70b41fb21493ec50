import { forgetListeners } from '../phone/appState';
import { DeviceEventEmitter, NativeModules } from '../phone/reactNative';
import { belongingTo, end, type Sleeper } from '../time';
import type { Gateway } from './gateway';

// React's own checks are for other occasions.
Object.assign(process.env, { NODE_ENV: 'production' });

export type App = typeof import('./app');

/** What a phone keeps of an app that was closed lies in other places. */
const isOfTheProcess = (file: string) =>
  /\/src\/|\/soak\/money\/app/.test(file) && !file.includes('/node_modules/');

/** Starts the app as a new process does: with nothing in memory. */
export function startApp(gateway: Gateway) {
  for (const file of Object.keys(require.cache)) {
    if (isOfTheProcess(file)) delete require.cache[file];
  }
  // One that is still listed or listened to would stay in memory, with all that it loaded.
  module.children.length = 0;
  DeviceEventEmitter.removeAllListeners();
  forgetListeners();
  NativeModules.HyperSdkReact = gateway.createModule((event) =>
    DeviceEventEmitter.emit('HyperEvent', event),
  );
  const phone: Sleeper = { awakeFrom: 0 };
  return belongingTo(phone, () => {
    const app: App = require('./app');
    return { app, phone, kill: () => end(phone) };
  });
}
