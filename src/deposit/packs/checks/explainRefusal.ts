/*
 * Maps a refused permission to what the player gets to see. Most known codes open a prompt, popup
 * or screen through the store or the navigation, and the answer is then undefined, so that the
 * caller shows nothing on top. An obstacle comes back only where the caller's own sheet has to
 * speak. The order of the tests matters: an ended session and plain errors are sorted out before
 * any code is read.
 */
import {
  setVerifyAddressModalVisibility,
  tellAddressIsChecked,
  tellPanIsChecked,
} from '@/address/promptActions';
import { KYC_PAGE_SOURCE } from '@/constants/kyc';
import { LOCATION_PERMISSION_POP_UP_TYPE, LOCATION_POP_SCREEN_NAME } from '@/constants/location';
import { ROUTES } from '@/constants/routes';
import { CUSTOM_SERVER_ERROR_CODES } from '@/constants/serverCodes';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { firstError, isSignedOut } from '@/core/api/firstError';
import type { ApiError, ApiFailure } from '@/core/api/types';
import { tellFailure } from '@/core/toast';
import { lookUp } from '@/foundation/lookUp';
import { setVerifyKYCModalVisibility } from '@/kyc/promptActions';
import ResourceController from '@/locale';
import { openLocationPopUp } from '@/location/explainVerdict';
import { store } from '@/store';
import { getAppConfigFromStore } from '@/store/selectors';
import { openScreen } from '@/utils/openScreen';
import type { Obstacle } from './AddCashLimitsCompliance';

const { CFScreenShown, CFPacksAddCash } = ANALYTIC_EVENTS.MixPanel;

/**
 * Works outside React, so the text comes from the controller and not from the hook.
 */
function askForAddress(): void {
  const message = ResourceController.get('AddressVerification.Modal.AddCash.Dec');
  void store.dispatch(setVerifyAddressModalVisibility(true, message));
}

/**
 * The state's name comes from the error's data and may be missing; the popup is opened all the
 * same.
 */
function tellBarred({ data }: ApiError): void {
  const { voterIdGeoState: bannedState } = (data ?? {}) as { voterIdGeoState?: string };
  const type = LOCATION_PERMISSION_POP_UP_TYPE.bannedStateLocation;
  void openLocationPopUp({ type, screenName: LOCATION_POP_SCREEN_NAME.addCash, bannedState });
}

function openCyberFraudNotice(): void {
  openScreen(ROUTES.CyberFraudOverlay);
  tellMixPanel(CFScreenShown);
  tellMixPanel(CFPacksAddCash);
}

/**
 * Where the app's configuration makes KYC mandatory, the global prompt asks for it and the sheet
 * stays away; with the setting off or absent, the sheet gets 'kycMissing'.
 */
function askForKyc(): Obstacle | undefined {
  if (!getAppConfigFromStore().KycFeatureMetaInfo?.enableKYCMandatory) return 'kycMissing';
  void store.dispatch(setVerifyKYCModalVisibility(true, '', KYC_PAGE_SOURCE.addCash));
  return undefined;
}

const codes = CUSTOM_SERVER_ERROR_CODES;

/**
 * Everything in this table speaks for itself and returns nothing. A code that needs the sheet must
 * be handled before the lookup, as `KYC_REQUIRED` is.
 */
const reactions: Readonly<Record<string, (error: ApiError) => void>> = {
  [codes.ADDRESS_VERIFICATION_REQUIRED]: askForAddress,
  [codes.VOTER_ID_VERIFICATION_INPROGRESS]: tellAddressIsChecked,
  [codes.AADHAR_VERIFICATION_IN_PROGRESS]: tellAddressIsChecked,
  [codes.PAN_VERIFICATION_INPROGRESS]: tellPanIsChecked,
  [codes.ADDRESS_FROM_BANNED_STATE]: tellBarred,
  [codes.CYBER_FRAUD_USER]: openCyberFraudNotice,
};

/**
 * Tells a player why the server lets them add no cash. What it answers is for the sheet of the screen.
 */
export function explainRefusal(refusal: ApiFailure): Obstacle | undefined {
  // The app itself tells of an ended session.
  if (isSignedOut(refusal)) return undefined;
  // A thrown error, such as a lost connection, says nothing about the player, so it ends in a
  // toast and not in 'blocked'.
  if (refusal instanceof Error) {
    tellFailure(refusal, ResourceController.get('Global.Text.GenericError'));
    return undefined;
  }
  const error = firstError(refusal);
  if (error?.code === codes.KYC_REQUIRED) return askForKyc();
  const react = error && lookUp(reactions, error.code);
  // Covers a refusal without any error in it as well as a code missing from the table, so an
  // unknown refusal is not passed over in silence.
  if (!react) return 'blocked';
  react(error);
  return undefined;
}
