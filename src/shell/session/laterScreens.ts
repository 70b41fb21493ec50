import { type ComponentType, lazy } from 'react';
import { loadLoginSteps } from './loadLoginSteps';
import { loadSignedInApp } from './loadSignedInApp';

/** A component of a part of the app that has always been loaded before it shows. */
const partOf = <Part, Props>(
  load: () => Promise<Part>,
  pick: (part: Part) => ComponentType<Props>,
) => lazy(async () => ({ default: pick(await load()) }));

export const OTPScreen = partOf(loadLoginSteps, (steps) => steps.OTPScreen);
export const InitialProfileRegistrationScreen = partOf(
  loadSignedInApp,
  (app) => app.InitialProfileRegistrationScreen,
);
export const WelcomeScreen = partOf(loadSignedInApp, (app) => app.WelcomeScreen);
export const SignedInScreens = partOf(loadSignedInApp, (app) => app.SignedInScreens);
export const InfoModal = partOf(loadSignedInApp, (app) => app.InfoModal);
