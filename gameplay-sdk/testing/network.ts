import { DeviceEventEmitter, NativeModules } from 'react-native';
import { WebSocket } from 'ws';
import { nativeRequests } from './nativeRequests';

// Lets a test reach real servers as a phone does.

export const cookies: Record<string, string> = {};

/** What a phone would read from its cookie store. */
export const readCookies = async () => cookies;

let isOver = false;
afterAll(() => {
  isOver = true;
});

const { Networking, ...others } = nativeRequests(cookies, (event, news) => {
  if (!isOver) DeviceEventEmitter.emit(event, news);
});
Object.assign(NativeModules.Networking, Networking);
Object.assign(NativeModules, others);

// What a phone does first: React Native sets up its half, and the framework may put its own in that place.
jest.requireActual('react-native/Libraries/Core/setUpXHR');
jest.isolateModules(() => require('expo/src/winter'));
globalThis.WebSocket = class extends WebSocket {
  constructor(...words: ConstructorParameters<typeof WebSocket>) {
    super(...words);
    // A phone's throws nothing when it is closed before it has opened.
    this.on('error', () => {});
  }
} as never;
