/*
 * Reports logins, registrations, deposits and clicks to the attribution service. The SDK is
 * started with initSdk, and logEvent then adds the player's id and the bundle version to each
 * event before passing it on.
 */
import { attribution } from '@/platform/attribution';
import { buildConfig } from '@/platform/build';
import { BUNDLE_VERSION } from '../identity/bundleVersion';
import { UserInfo } from '../identity/UserInfo';

export const AF_EVENTS = {
  userLogin: 'af_login',
  userRegistration: 'af_complete_registration',
  userAddCash: 'user_add_cash',
  userFirstAddCash: 'user_first_add_cash',
  userPlayVariant: 'user_play_variant',
  userClickLobbyBanner: 'user_click_lobby_banner',
  userClickReferralTab: 'user_click_referral_tab',
} as const;

export const AF_EVENT_PARAMETERS = {
  afRevenue: 'af_revenue',
  afCustomerUserID: 'af_customer_user_id',
  afSuccess: 'af_success',
  afBundleVersion: 'af_bundle_version',
} as const;

/**
 * The union of the texts in AF_EVENTS, so logEvent accepts no other name.
 */
type AttributionEvent = (typeof AF_EVENTS)[keyof typeof AF_EVENTS];

/** Tells which campaign a player came from and what they were worth. */
export const AppsFlyerEvents = {
  // A failed start goes to onError and the returned promise still resolves; with the default
  // handlers it passes silently.
  initSdk: (
    onSuccess: (result: unknown) => void = () => {},
    onError: (error: unknown) => void = () => {},
  ): Promise<void> =>
    attribution
      .start({ devKey: buildConfig.APPSFLYER_DEV_KEY, isDebug: false })
      .then(onSuccess, onError),

  setCurrencyCode: (): void => attribution.setCurrencyCode('INR'),

  // The caller's values are spread last, so they replace the common ones. The id is sent as text:
  // 42 becomes '42'.
  logEvent: (name: AttributionEvent, values: Record<string, unknown>): void =>
    attribution.logEvent(name, {
      [AF_EVENT_PARAMETERS.afCustomerUserID]: `${UserInfo.getInstance().getUserId()}`,
      [AF_EVENT_PARAMETERS.afBundleVersion]: BUNDLE_VERSION,
      ...values,
    }),

  updateServerUninstallToken: (token: string): void =>
    attribution.updateServerUninstallToken(token),
};
