import { type ComponentType, lazy } from 'react';
import { withStore } from '@/store/withStore';
import type { Loadable } from '@/utils/loadable';
import { loadSignedInApp } from './loadSignedInApp';

/** Unlike a promise, it answers whoever asks before they go on. */
const atOnce = <Value>(value: Value) =>
  // biome-ignore lint/suspicious/noThenProperty: React takes anything with a `then`.
  ({ then: (take: (value: Value) => void) => take(value) }) as Promise<Value>;

/**
 * A component of a part of the app that has usually been loaded before it shows. React draws
 * whatever it had to wait for a third of a second late, so nothing waits for what is there.
 */
const partOf = <Part, Props extends object>(
  load: Loadable<Part>,
  pick: (part: Part) => ComponentType<Props>,
) =>
  withStore<Props>(
    lazy(() => {
      const toModule = (part: Part) => ({ default: pick(part) });
      return load.now ? atOnce(toModule(load.now)) : load().then(toModule);
    }),
  );

export const InitialProfileRegistrationScreen = partOf(
  loadSignedInApp,
  (app) => app.InitialProfileRegistrationScreen,
);
export const WelcomeScreen = partOf(loadSignedInApp, (app) => app.WelcomeScreen);
export const SignedInScreens = partOf(loadSignedInApp, (app) => app.SignedInScreens);
export const InfoModal = partOf(loadSignedInApp, (app) => app.InfoModal);
