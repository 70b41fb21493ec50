import { idle } from './nativeModules';

class Shared {
  addListener() {
    return { remove() {} };
  }
}

/** Of a file, and whatever else the app may create. */
class SharedObject extends Shared {
  constructor(readonly uri: string) {
    super();
    // biome-ignore lint/correctness/noConstructorReturn: the phone's classes have many more methods.
    return idle(this as never) as never;
  }
}

/** What the modules tell of the app when they are loaded. */
const facts: Record<string, object> = {
  ExpoUpdates: { isEnabled: false, initialContext: {} },
  ExponentConstants: { manifest: '{}' },
  ExponentFileSystem: { documentDirectory: 'file:///documents/', cacheDirectory: 'file:///cache/' },
  FileSystem: { FileSystemFile: SharedObject, FileSystemDirectory: SharedObject },
  ExpoApplication: { nativeApplicationVersion: '5.9.0', applicationId: 'com.velquaron.app' },
};

/** The framework's own modules, which it finds under the global name "expo". */
export function expoModules(): object {
  const asked = new Map<string, object>();
  const find = (name: string) => {
    if (name === 'ExpoGo') return undefined;
    const module = asked.get(name) ?? idle(Object.assign(new Shared(), facts[name]) as never);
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
