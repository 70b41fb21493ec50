/*
 * Logs a player in with a signed profile and then takes them into the app, as two separate steps.
 * logInByPhone calls logInWithProof first and acts on its three outcomes: go on, stop, or fall
 * back to a one-time code. After 'in' it remembers the proof, so that a failed second step can be
 * repeated without a second login.
 */
import { ROUTES } from '@/constants/routes';
import { analyticManager, tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { loginTrueProfile, setLoginUsername } from '@/core/api/authApi';
import { hasSession } from '@/core/api/userApi';
import { Logger } from '@/core/logger';
import { settle } from '@/foundation/http/settle';
import { removeASReferralCode } from '@/referral/referralStorage';
import { store } from '@/store';
import { tellUnsettled } from '@/utils/tellReason';
import { type LoginRoad, letPlayerOn } from '../letPlayerOn';
import { offerUpdateAfter } from '../oldApp';
import type { PickedNumber } from './pickNumber';

export type Proof = NonNullable<PickedNumber['proof']>;

/** Logs in with a signed profile in place of a code. One that the server does not take needs the code. */
export async function logInWithProof(
  number: string,
  { identity }: Proof,
  referralCode: string,
): Promise<'in' | 'out' | 'needsCode'> {
  const login = store.dispatch(loginTrueProfile(identity, referralCode));
  // The second argument lets settle ask whether a session for this number exists.
  const outcome = await settle(login, () => hasSession(number));
  if (outcome.is !== 'done') {
    Logger.write('TP login error', outcome);
    // A refusal leads to the code unless offerUpdateAfter returns true for its errors; then the
    // attempt stops.
    if (outcome.is === 'refused') return offerUpdateAfter(outcome.errors) ? 'out' : 'needsCode';
    // Neither done nor refused: the player is told here, so the caller shows no text of its own.
    tellUnsettled(outcome);
    return 'out';
  }
  // Follows the login, so a refused proof leaves the stored username alone.
  await store.dispatch(setLoginUsername(number));
  // It has been credited: the next account on this phone must not send it again.
  await removeASReferralCode().catch((error) => Logger.write('login', error));
  return 'in';
}

/**
 * May run again for the same proof, after an earlier try failed.
 */
export const letProvenPlayerOn = (navigation: LoginRoad['navigation'], { firstName }: Proof) =>
  letPlayerOn({
    navigation,
    route: ROUTES.LoginScreen,
    logName: 'USER_NAME_INPUT_SCREEN',
    failureType: 'setCookieManagerAndNavigateForTruecallerUser',
    isNew: false,
    suggestedName: firstName,
    onPlayerKnown: ({ userId }) =>
      analyticManager.CleverTapEvents.onUserLogin({
        Identity: userId,
        language: store.getState().langReducer.appLanguage,
      }),
    onRegistered: () => tellCleverTap(ANALYTIC_EVENTS.CleverTap.RegistrationViaTruecaller),
  });
