/*
 * Posts small records of operational events to one of two areas of the same service. Each member
 * of the client builds a body and hands it to `placeGresso`, which sends it without waiting and
 * swallows a failure. Counts go through `placePellithGresso` to "pellith", while records that
 * carry the user's id go to "sulvane". The two tables of names also supply the types that limit
 * which feature a caller may pass.
 */
import { buildConfig } from '@/platform/build';
import { httpRequest } from '../http/httpRequest';
import { BUNDLE_VERSION } from '../identity/bundleVersion';
import { UserInfo } from '../identity/UserInfo';

/**
 * The values, not the keys, are sent as `feature`. `as const` keeps them as literal types, from
 * which `GressoFeature` is made.
 */
export const gressoFeatures = {
  withdrawalPlaced: 'withdrawalPlaced',
  addCashPacksLoadingFailed: 'addCashPacksLoadingFailed',
  joinGameLocationFetchFailed: 'joinGameLocationFetchFailed',
  joinGameFailedGameItems: 'joinGameFailedGameItems',
  joinGameFailedAccountStmt: 'joinGameFailedAccountStmt',
  addCashFailed: 'addCashFailed',
  addCashSuccess: 'addCashSuccess',
  resumeGameFailed: 'resumeGameFailed',
  getLocationFailed: 'getLocationFailed',
  offerTncCtaMissing: 'offerTncCtaMissing',
  firebaseRCSetDefaultsTime: 'firebaseRCSetDefaultsTime',
  firebaseRCFetchActivateTime: 'firebaseRCFetchActivateTime',
  appOpenedViaDynamicLink: 'appOpenedViaDynamicLink',
  codepushSyncFail: 'codepushSyncFail',
  codepushCheckForUpdateFail: 'codepushCheckForUpdateFail',
  codepushDownloadInstallFail: 'codepushDownloadInstallFail',
  codepushInstallFail: 'codepushInstallFail',
  appsFlyerSdkInitFail: 'appsFlyerSdkInitFail',
  referralImageOnLoadError: 'referralImageOnLoadError',
  addCashKycCheckPermisionFail: 'addCashKycCheckPermisionFail',
  mainActivityDestroyed: 'mainActivityDestroyed',
} as const;

/**
 * Kept apart from the names above because the two areas accept different features;
 * 'withdrawalPlaced' is in both.
 */
export const sulvaneFeatures = {
  packsScreenLoads: 'packsScreenLoads',
  appStackLoad: 'appStackLoad',
  preferredModesFetchFailed: 'preferredModesFetchFailed',
  preferredModeTransactionFailed: 'preferredModeTransactionFailed',
  withdrawalPlaced: 'withdrawalPlaced',
  withdrawalRequestFailed: 'withdrawalRequestFailed',
  downtimeErrorShown: 'downtimeErrorShown',
  withdrawalOtpRequired: 'withdrawalOtpRequired',
  withdrawalLottieDownloadFailed: 'withdrawalLottieDownloadFailed',
  getWowDataFailed: 'getWowDataFailed',
  hyperSdkInitFail: 'hyperSdkInitFail',
  cardBinBlocked: 'cardBinBlocked',
  voterIdUploadFailed: 'voterIdUploadFailed',
  voterIdExtractionFailed: 'voterIdExtractionFailed',
  voterIdVerificationFailed: 'voterIdVerificationFailed',
  aadharGetUriFailed: 'aadharVerificationFailed',
  addressDocPersistFailed: 'addressDocPersistFailed',
  aadharGetTaskFailed: 'aadharGetTaskFailed',
  aadharWebViewFailed: 'aadharWebViewFailed',
  hintPkrNullPtrException: 'hintPkrNullPtrException',
} as const;

/**
 * A union of the table's values, so a new entry above is accepted by the client without a change
 * here.
 */
type GressoFeature = (typeof gressoFeatures)[keyof typeof gressoFeatures];
type SulvaneFeature = (typeof sulvaneFeatures)[keyof typeof sulvaneFeatures];

/** "pellith" counts what happened, "sulvane" records for whom. */
function placeGresso(gressoArea: 'pellith' | 'sulvane', position: Record<string, unknown>): void {
  // The promise is not returned, so the caller goes on at once and can't learn whether the record
  // arrived.
  httpRequest({
    baseURL: buildConfig.hosts.location,
    url: `/api/gresso/${gressoArea}`,
    method: 'POST',
    body: position,
    // A lost count must not disturb what is being counted.
  }).catch(() => {});
}

/**
 * Without a count it reports one event: `{ feature: 'addCashFailed', count: 1 }`.
 */
const placePellithGresso = (feature: GressoFeature, count = 1): void =>
  placeGresso('pellith', { feature, count });

/**
 * Asked anew for each record, so that it carries the user known at that moment and not the one at
 * start.
 */
const userId = () => UserInfo.getInstance().getUserId();

/** Counts operational events; nobody waits for it and it never fails. */
export const gressoClient = {
  placePellithGresso,
  // Takes no argument, so it can serve as a callback without a stray argument being sent as the
  // count.
  withdrawalPlaced: () => placePellithGresso(gressoFeatures.withdrawalPlaced),
  addCashPacksLoadingFailed: () => placePellithGresso(gressoFeatures.addCashPacksLoadingFailed),
  joinGameLocationFetchFailed: () => placePellithGresso(gressoFeatures.joinGameLocationFetchFailed),
  // The caller names the feature, since a game can fail to be joined for more than one reason.
  joinGameFailed: (feature: GressoFeature) => placePellithGresso(feature),
  addCashFailed: () => placePellithGresso(gressoFeatures.addCashFailed),
  // The count comes from the caller here and has no default, unlike in `placePellithGresso`.
  addCashSuccess: (count: number) => placePellithGresso(gressoFeatures.addCashSuccess, count),
  resumeGameFailed: () => placePellithGresso(gressoFeatures.resumeGameFailed),
  getLocationFailed: (count: number) => placePellithGresso(gressoFeatures.getLocationFailed, count),
  offerTncCtaMissing: () => placePellithGresso(gressoFeatures.offerTncCtaMissing),
  // The milliseconds travel in the field for the count, so a step that took 350 ms is sent as
  // `count: 350`.
  trackFirebaseRemoteConfigTime: (feature: GressoFeature, count: number) =>
    placePellithGresso(feature, count),
  trackCodepushErrorInstance: (feature: GressoFeature) => placePellithGresso(feature),
  trackReferralImageOnLoadError: () => placePellithGresso(gressoFeatures.referralImageOnLoadError),
  mainActivityDestroyed: () => placePellithGresso(gressoFeatures.mainActivityDestroyed),

  /** The counter service takes names of up to 30 characters. */
  trackZodozODEAnomaly: (feature: string, key: string, value: unknown) =>
    placeGresso('pellith', { feature, [key.slice(0, 30)]: value }),

  // The bundle version is text in the app and is sent as a number: '454' becomes 454.
  recordSulvaneEvents: (feature: SulvaneFeature) =>
    placeGresso('sulvane', { feature, userId: userId(), bundleVersion: Number(BUNDLE_VERSION) }),

  // Carries the bin in place of the bundle version, also as a number: '411111' becomes 411111.
  recordBinBlockedSulvaneEvents: (feature: SulvaneFeature, bin: string) =>
    placeGresso('sulvane', { feature, userId: userId(), bin: Number(bin) }),
};
