import { ROUTES } from '@/constants/routes';
import { analyticManager, tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { loginTrueProfile, setLoginUsername } from '@/core/api/authApi';
import { Logger } from '@/core/logger';
import { removeASReferralCode } from '@/referral/referralStorage';
import { store } from '@/store';
import { tellReason } from '@/utils/tellReason';
import { type LoginRoad, letPlayerOn } from '../letPlayerOn';
import { offerUpdateAfter } from '../oldApp';
import type { PickedNumber } from './pickNumber';

export type Proof = NonNullable<PickedNumber['proof']>;

/** Logs in with a signed profile in place of a code. "undecided" leaves the code as the way. */
export async function logInWithProof(
  number: string,
  { identity }: Proof,
  referralCode: string,
): Promise<'accepted' | 'refused' | 'undecided'> {
  try {
    const reply = await store.dispatch(loginTrueProfile(identity, referralCode));
    if (!reply.status?.success) return 'undecided';
  } catch (error) {
    Logger.write('TP login error', error);
    if (!offerUpdateAfter(error)) tellReason(error);
    return 'refused';
  }
  await store.dispatch(setLoginUsername(number));
  // It has been credited: the next account on this phone must not send it again.
  await removeASReferralCode().catch((error) => Logger.write('login', error));
  return 'accepted';
}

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
