/*
 * Wraps screens of the signed-in app in React's lazy, all drawn from the one shared loader, so
 * they need a Suspense boundary above them.
 */
import { type ComponentType, lazy } from 'react';
import { loadSignedInApp } from './loadSignedInApp';

/**
 * Taken from the loader itself, so picking a component it lacks fails to compile.
 */
type SignedInApp = Awaited<ReturnType<typeof loadSignedInApp>>;

/** Shows only after a login, which has loaded it by then. */
const afterLogin = (pick: (app: SignedInApp) => ComponentType) =>
  lazy(async () => ({ default: pick(await loadSignedInApp()) }));

export const AppStack = afterLogin((app) => app.AppStack);
export const InfoModal = afterLogin((app) => app.InfoModal);
export const InitialProfileRegistrationScreen = afterLogin(
  (app) => app.InitialProfileRegistrationScreen,
);
export const WelcomeScreen = afterLogin((app) => app.WelcomeScreen);
