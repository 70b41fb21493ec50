import { WebSocket } from 'ws';
import { cookieHeader, nativeRequests } from '../../gameplay-sdk/testing/nativeRequests';

export type Emit = (event: string, news: unknown) => void;

/** Does nothing, whatever is asked of it, except for what it is given. */
export const idle = <Given extends object>(given: Given, constants: object = {}): Given =>
  new Proxy(given, {
    get(module, name) {
      if (!(name in module) && typeof name === 'string' && name !== 'then') {
        const answer = name === 'getConstants' ? () => constants : async () => null;
        Object.assign(module, { [name]: answer });
      }
      return Reflect.get(module, name);
    },
  });

/** Animations pass on what lives on the native side. They know it by this: it seems to have every property. */
export const native = <Given extends object>(given: Given): Given =>
  new Proxy(given, { has: () => true });

function storage() {
  const held = new Map<string, string>();
  type Tell = (errors: null, found?: unknown) => void;
  return {
    multiGet: (keys: string[], tell: Tell) => {
      const found = keys.map((key) => [key, held.get(key) ?? null]);
      tell(null, found);
    },
    multiSet: (pairs: [key: string, text: string][], tell: Tell) => {
      for (const [key, text] of pairs) held.set(key, text);
      tell(null);
    },
    multiRemove: (keys: string[], tell: Tell) => {
      for (const key of keys) held.delete(key);
      tell(null);
    },
    getAllKeys: (tell: Tell) => tell(null, [...held.keys()]),
  };
}

function sockets(cookies: Record<string, string>, emit: Emit) {
  const open = new Map<number, WebSocket>();
  return {
    connect(url: string, protocols: string[] | null, _options: object, id: number) {
      const headers = { cookie: cookieHeader(cookies) };
      const socket = new WebSocket(url, protocols ?? [], { headers });
      open.set(id, socket);
      socket.on('open', () => emit('websocketOpen', { id, protocol: socket.protocol }));
      socket.on('message', (data) =>
        emit('websocketMessage', { id, type: 'text', data: `${data}` }),
      );
      socket.on('close', (code) => emit('websocketClosed', { id, code, reason: '' }));
      socket.on('error', ({ message }) => emit('websocketFailed', { id, message }));
    },
    send: (message: string, id: number) => open.get(id)?.send(message),
    close: (_code: number, _reason: string, id: number) => open.get(id)?.close(),
  };
}

const pixels = { width: 720, height: 1280, scale: 2, fontScale: 1, densityDpi: 320 };
const insets = { top: 24, right: 0, bottom: 0, left: 0 };

/** What the modules tell of the phone when they are loaded. */
const constants: Record<string, object> = {
  AppState: { initialAppState: 'active' },
  BlobModule: { BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: 'blobs' },
  DialogManagerAndroid: { buttonClicked: 'clicked', buttonPositive: 1 },
  DeviceInfo: { Dimensions: { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels } },
  PlatformConstants: { reactNativeVersion: { major: 0, minor: 86, patch: 3 }, Version: 34 },
  RNCSafeAreaContext: {
    initialWindowMetrics: { insets, frame: { x: 0, y: 0, width: 360, height: 640 } },
  },
};

/** Modules of the framework's development apps, and those that the app can do without. */
const missing =
  /^(ExpoGo|EXDev.*|NativeUnimoduleProxy|HyperSdkReact|LoadAppLibModule|RummyEventEmitter|TruecallerModule)$/;

type Answer = (action: string, button: number) => void;

/** React Native's own modules and those of its libraries. Requests and sockets reach real servers. */
export function reactNativeModules(cookies: Record<string, string>, emit: Emit) {
  const asked = new Map<string, object>();
  const given: Record<string, object> = {
    ...nativeRequests(cookies, emit),
    WebSocketModule: sockets(cookies, emit),
    PlatformLocalStorage: storage(),
    NativeMicrotasksCxx: { queueMicrotask },
    NativePerformanceCxx: { now: () => performance.now() },
    PermissionsAndroid: { checkPermission: async () => true },
    RNShare: { isPackageInstalled: async () => ({ isInstalled: true }) },
    // The player always agrees.
    DialogManagerAndroid: {
      showAlert: (_question: object, _fail: unknown, answer: Answer) => answer('clicked', 1),
    },
    // All are off, which no function could say.
    NativeReactNativeFeatureFlagsCxx: new Proxy({}, { get: () => () => false }),
    CookieManager: {
      getCookies: async () =>
        Object.fromEntries(Object.entries(cookies).map(([name, value]) => [name, { name, value }])),
    },
  };
  return (name: string) => {
    if (missing.test(name)) return null;
    const module = asked.get(name) ?? idle(given[name] ?? {}, constants[name]);
    asked.set(name, module);
    return module;
  };
}
