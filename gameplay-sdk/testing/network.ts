import { once } from 'node:events';
import { type IncomingMessage, request } from 'node:http';
import { text } from 'node:stream/consumers';
import { DeviceEventEmitter, NativeModules } from 'react-native';
import { WebSocket } from 'ws';

// Lets a test reach real servers as a phone does. Only the native half of the network is a stand-in.

export const cookies: Record<string, string> = {};

/** What a phone would read from its cookie store. */
export const readCookies = async () => cookies;

export async function send(url: string, options: object, body?: string): Promise<IncomingMessage> {
  const cookie = Object.entries(cookies).map((pair) => pair.join('='));
  const question = request(url, options).setHeader('cookie', cookie.join('; '));
  question.end(body);
  const [answer] = await once(question, 'response');
  return answer;
}

const bodies = new Map<string, string>();
let isOver = false;
afterAll(() => {
  isOver = true;
});

async function sendRequest(
  method: string,
  url: string,
  id: number,
  headers: [name: string, value: string][],
  body: { string?: string },
): Promise<void> {
  const tell = (event: string, ...news: unknown[]) => {
    if (!isOver) DeviceEventEmitter.emit(event, [id, ...news]);
  };
  try {
    const answer = await send(url, { method, headers: Object.fromEntries(headers) }, body.string);
    tell('didReceiveNetworkResponse', answer.statusCode, answer.headers, url);
    const blobId = `${id}`;
    bodies.set(blobId, await text(answer));
    tell('didReceiveNetworkData', { blobId, offset: 0, size: bodies.get(blobId)?.length });
    tell('didCompleteNetworkResponse', '', false);
  } catch (error) {
    tell('didCompleteNetworkResponse', String(error), false);
  }
}

Object.assign(NativeModules.Networking, { sendRequest });
Object.assign(NativeModules, {
  FileReaderModule: { readAsText: async (blob: { blobId: string }) => bodies.get(blob.blobId) },
});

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
