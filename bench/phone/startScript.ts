import { createContext, runInContext } from 'node:vm';
import animationFlags from 'react-native-reanimated/src/featureFlags/staticFlags.json';
import { expoModules } from './expoModules';
import { type Emit, idle, native, reactNativeModules } from './nativeModules';
import { createSurface, type Match } from './surface';

const longestMs = 60_000;
const errorLevel = 3;
const frameMs = 16;

type Work = (...words: unknown[]) => void;

/** Timers that end together. What is planned later does nothing. */
function createTimers() {
  let isOver = false;
  const whileOn =
    (work: Work): Work =>
    (...words) => {
      if (!isOver) work(...words);
    };
  const intervals: NodeJS.Timeout[] = [];
  return {
    setTimeout: (work: Work, ms?: number, ...words: unknown[]) =>
      setTimeout(whileOn(work), ms, ...words),
    setInterval(work: Work, ms?: number, ...words: unknown[]) {
      const interval = setInterval(whileOn(work), ms, ...words);
      intervals.push(interval);
      return interval;
    },
    requestAnimationFrame: (draw: Work) =>
      setTimeout(() => whileOn(draw)(performance.now()), frameMs),
    stop() {
      isOver = true;
      intervals.forEach(clearInterval);
    },
  };
}

type Factory = (...words: unknown[]) => unknown;
type Define = (factory: Factory, ...rest: unknown[]) => void;

/** What the script offers to the phone. */
interface Parts {
  RCTDeviceEventEmitter?: () => { emit: Emit };
  AppRegistry?: () => { runApplication(name: string, options: object): void };
}

/**
 * Runs the script of the Android package with React Native and all, above a stand-in for the phone's native
 * side. It counts the modules that have run, and the size of their code.
 */
export function startScript(script: string, cookies: Record<string, string>) {
  const ran = { modules: 0, bytes: 0 };
  let lastError = '';
  let look = () => {};
  const surface = createSurface(() => look());
  const parts: Parts = {};
  const findModule = reactNativeModules(cookies, (event, news) =>
    parts.RCTDeviceEventEmitter?.().emit(event, news),
  );

  let define: Define;
  const { stop, ...timers } = createTimers();
  const phone = {
    ...timers,
    clearTimeout,
    clearInterval,
    setImmediate,
    queueMicrotask,
    TextEncoder,
    performance: { now: () => performance.now() },
    cancelAnimationFrame: clearTimeout,
    expo: expoModules(),
    nativeFabricUIManager: idle(surface.renderer),
    nativeModuleProxy: new Proxy({}, { get: (_all, name) => findModule(String(name)) }),
    __turboModuleProxy: findModule,
    __workletsModuleProxy: new Proxy({}, { get: () => () => native({}) }),
    __reanimatedModuleProxy: idle({
      getSettledUpdates: () => [],
      getStaticFeatureFlag: (name: keyof typeof animationFlags) => animationFlags[name],
    }),
    nativeLoggingHook: (line: string, level: number) => {
      if (level === errorLevel) lastError = line;
    },
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, load: () => unknown) =>
      Object.assign(parts, { [name]: load }),
    /** Every module of the script passes by here, to run when it is first needed. */
    get __d(): Define {
      return define;
    },
    set __d(real: Define) {
      define = (factory, ...rest) =>
        real(
          (...words) => {
            ran.modules += 1;
            ran.bytes += `${factory}`.length;
            return factory(...words);
          },
          ...rest,
        );
    },
  };
  const context = createContext(phone);
  runInContext('globalThis.global = globalThis.window = globalThis;', context);
  // A phone's engine has all newer functions that the types allow, but for this one.
  runInContext('delete Array.prototype.toSorted;', context);
  runInContext(script, context);
  if (!parts.AppRegistry) throw new Error('The script does not start');
  parts.AppRegistry().runApplication('main', { rootTag: 1, fabric: true });

  return {
    press: surface.press,
    type: surface.type,
    stop,
    /** What has run by the time that a piece of the app is on the screen. */
    untilDrawn: (match: Match) =>
      new Promise<typeof ran>((resolve, reject) => {
        const timer = setTimeout(
          () => reject(new Error(`It is not on the screen. ${lastError}`)),
          longestMs,
        );
        look = () => {
          if (!surface.shows(match)) return;
          clearTimeout(timer);
          resolve({ ...ran });
        };
        look();
      }),
  };
}
