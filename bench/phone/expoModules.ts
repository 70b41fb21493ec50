import { randomFillSync } from 'node:crypto';
import { idle } from './nativeModules';

class Shared {
  addListener() {
    return { remove() {} };
  }
}

/** Of a file, a sound, or whatever else the app may create. */
class SharedObject extends Shared {
  constructor(readonly uri: string) {
    super();
    // biome-ignore lint/correctness/noConstructorReturn: the phone's own have many more methods.
    return idle(this);
  }
}

const bengaluru = { coords: { latitude: 12.97, longitude: 77.59, accuracy: 10 }, timestamp: 0 };

/** What the modules tell of the app and the phone. */
const facts: Record<string, object> = {
  ExpoApplication: { nativeApplicationVersion: '5.9.0', applicationId: 'com.velquaron.app' },
  ExpoCrypto: { getRandomValues: (bytes: Uint8Array) => randomFillSync(bytes) },
  ExpoLocation: { getCurrentPositionAsync: async () => bengaluru },
  ExpoUpdates: { isEnabled: false, manifestString: '{}', initialContext: {} },
  ExponentConstants: { manifest: '{}' },
  ExponentFileSystem: { documentDirectory: 'file:///documents/', cacheDirectory: 'file:///cache/' },
};

/** What a module names with a capital is the class of its objects. */
const withClasses = (module: object): object =>
  new Proxy(module, {
    get: (known, name) =>
      /^[A-Z]/.test(String(name)) ? SharedObject : Reflect.get(known, name, known),
  });

/** The framework's own modules, which it finds under the global name "expo". */
export function expoModules(): object {
  const asked = new Map<string, object>();
  const find = (name: string) => {
    if (name === 'ExpoGo') return undefined;
    const module = asked.get(name) ?? withClasses(idle(Object.assign(new Shared(), facts[name])));
    asked.set(name, module);
    return module;
  };
  return {
    EventEmitter: Shared,
    NativeModule: Shared,
    SharedObject: Shared,
    SharedRef: Shared,
    modules: new Proxy({}, { get: (_all, name) => find(String(name)) }),
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
  };
}
