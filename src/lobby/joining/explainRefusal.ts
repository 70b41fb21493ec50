import { type Refusal, TARQUEL_ERROR_CODES } from '@gameplay-sdk';
import {
  setVerifyAddressModalVisibility,
  tellAddressIsChecked,
  tellPanIsChecked,
} from '@/address/promptActions';
import { KYC_PAGE_SOURCE } from '@/constants/kyc';
import { MAX_PARALLEL_GAME_LIMIT, MAX_PARALLEL_PRIVATE_GAMES_LIMIT } from '@/constants/limits';
import { BALANCE_TYPE } from '@/constants/lobby';
import {
  LOCATION_PERMISSION_ERROR_MESSAGES,
  LOCATION_PERMISSION_POP_UP_TYPE,
  LOCATION_POP_SCREEN_NAME,
} from '@/constants/location';
import { CUSTOM_JOIN_GAME_ERROR_CODES } from '@/constants/serverCodes';
import { TOAST_DURATIONS } from '@/constants/timing';
import { SIGNED_OUT_CODE } from '@/core/api/firstError';
import { getUserSummary } from '@/core/api/userApi';
import { appEventEmitter } from '@/core/appEventEmitter';
import { ToastMessage } from '@/core/toast';
import { setInsufficientBalanceVisibility } from '@/deposit/promptActions';
import { lookUp } from '@/foundation/lookUp';
import { setVerifyKYCModalVisibility } from '@/kyc/promptActions';
import ResourceController, { formatText } from '@/locale';
import { openLocationPopUp } from '@/location/explainVerdict';
import { showAlert } from '@/platform/alert';
import { store } from '@/store';
import { noop } from '@/utils/callbacks';

/** The record of a refusal may hold the table's tokens: the logs get no more than the reason. */
export const reasonOf = ({ code, name, message }: Refusal): Refusal => ({
  code,
  name,
  message,
});

/** Names of refusals that have nothing to do with where the player is. */
export const LOCATION_CHECK_REFUSALS = {
  serverFailure: 'LOCATION_CHECK_FAILED',
  dropped: 'LOCATION_CHECK_DROPPED',
} as const;

/** What speaks against a private table, beside what speaks against any. */
export const PRIVATE_TABLE_REFUSALS = {
  tooMany: 'TOO_MANY_PRIVATE_TABLES',
  notReady: 'PRIVATE_TABLES_NOT_READY',
  tablesUnknown: 'JOINED_TABLES_UNKNOWN',
} as const;

const text = (key: string, ...values: unknown[]) =>
  formatText(ResourceController.get(key), ...values);

const hint =
  (key: string, ...values: unknown[]) =>
  () =>
    ToastMessage({ message: text(key, ...values) });

const { unableToGetLocation, bannedStateLocation } = LOCATION_PERMISSION_POP_UP_TYPE;

const screenName = LOCATION_POP_SCREEN_NAME.gamePlay;
const closedLog = 'LocationPermissionCheck,joinGame promise rejected with error';
const tellNotFound = () =>
  void openLocationPopUp({ type: unableToGetLocation, screenName }, closedLog);
const tellBarred = (bannedState?: string) =>
  void openLocationPopUp({ type: bannedStateLocation, screenName, bannedState }, closedLog);

const askForKyc = () =>
  void store.dispatch(
    setVerifyKYCModalVisibility(
      true,
      text('Global.Text.VerifyKYCToPlayGame'),
      KYC_PAGE_SOURCE.gamePlay,
    ),
  );

const askForAddress = () =>
  void store.dispatch(
    setVerifyAddressModalVisibility(true, text('AddressVerification.Modal.GamePlay.Dec')),
  );

/** Another device may have spent it: the balance on screen is old. */
function tellTooLittleMoney({ message = '' }: Refusal): void {
  void store.dispatch(getUserSummary());
  void store.dispatch(setInsufficientBalanceVisibility(true, message, BALANCE_TYPE.cash));
}

function tellReason({ message = '' }: Refusal): void {
  void showAlert({ title: '', message, buttons: [{ text: 'Okay', key: 'okay' }] });
}

const tellTooManyTables = hint(
  'LobbyScreen.Text.JoinedGamesThreshWarning',
  MAX_PARALLEL_GAME_LIMIT,
);
const longHint = (key: string) => () =>
  ToastMessage({ message: text(key), duration: TOAST_DURATIONS.LONG });
const tellNotAllowedHere = longHint('Alert.Text.UserNotAllowedDetails');
const noPermission = hint('LobbyScreen.Text.LocationPermissionDeniedMessage');
const tryAgain = hint('Alert.Text.TryingToConnectTryAgain');

const server = TARQUEL_ERROR_CODES;
const own = CUSTOM_JOIN_GAME_ERROR_CODES;

/** What the player sees, by the refusal's message, code or name. */
const reactions: Readonly<Record<string | number, (refusal: Refusal) => void>> = {
  // They have just been shown the way to the settings.
  [LOCATION_PERMISSION_ERROR_MESSAGES.openSettings]: noop,
  [LOCATION_PERMISSION_ERROR_MESSAGES.unableToGetLocation]: tellNotFound,
  [LOCATION_PERMISSION_ERROR_MESSAGES.bannedStateLocation]: ({ state }) => tellBarred(state),
  [LOCATION_CHECK_REFUSALS.serverFailure]: hint('Global.Text.GenericError'),
  [LOCATION_CHECK_REFUSALS.dropped]: noop,

  [SIGNED_OUT_CODE]: ({ message = '' }) => appEventEmitter.emit('sessionEnded', message),
  [server.requestInProcess]: hint('Alert.Text.GameJoinBeforeRateLimitTimeout'),
  [server.insufficientBalance]: tellTooLittleMoney,
  [server.userBlockedDueToKYC]: askForKyc,
  [server.addressVerificationRequired]: askForAddress,
  [server.voterIdVerificationInProgress]: tellAddressIsChecked,
  [server.aadharVerificationInProgress]: tellAddressIsChecked,
  [server.panVerificationInProgress]: tellPanIsChecked,
  [server.addressFromBannedState]: ({ data }) => tellBarred(data?.voterIdGeoState),

  [own.joinedGamesThreshold]: tellTooManyTables,
  [own.connectedFromAnotherDevice]: hint('LobbyScreen.Text.ConnectedFromAnotherDeviceAlert'),
  [own.locationPermissionDenied]: noPermission,
  [own.UserNotAllowedDetails]: tellNotAllowedHere,
  [own.geoLocationGeoError]: ({ message }) =>
    ToastMessage({ message: message || text('Global.Text.GenericError') }),

  [PRIVATE_TABLE_REFUSALS.tooMany]: hint(
    'LobbyScreen.Text.JoinedPrivateGamesThreshWarning',
    MAX_PARALLEL_PRIVATE_GAMES_LIMIT,
  ),
  [PRIVATE_TABLE_REFUSALS.notReady]: hint('Global.Text.GenericError'),
  [PRIVATE_TABLE_REFUSALS.tablesUnknown]: noop,
  // The gameplay SDK looks once more where the player is.
  MISSING_LOCATION_PERMISSIONS: noPermission,
  USER_DECLINE_LOCATION_PERMISSION: noPermission,
  UNABLE_TO_GET_LOCATION: tellNotFound,
  LOCATION_NOT_FOUND: longHint('Alert.Text.LocationNotFound'),
  GAMEPLAY_LOCATION_CHECK_FAILED: tellNotAllowedHere,
  BANNED_LOCATION: ({ state }) => tellBarred(state),
  MAX_PARALLEL_GAME_LIMIT: tellTooManyTables,
  INTERNAL_ERROR: hint('Global.Text.GenericError'),
  // The answer got lost, and this is what the server's record says.
  NOT_DONE: hint('Global.Text.NotDone'),
  NOT_KNOWN_YET: hint('Global.Text.NotKnownYet'),
  SEAT_NOT_KNOWN_YET: longHint('Alert.Text.SeatNotKnownYet'),
};

const findReaction = ({ message, code, name }: Refusal) =>
  lookUp(reactions, message) ?? lookUp(reactions, code) ?? lookUp(reactions, name);

/** Whether the app itself knows what is wrong, and mostly a way on. */
export const isKnown = (refusal: Refusal): boolean => !!findReaction(refusal);

/** Tells the player why a join was refused, with a way on where there is one. */
export function explainRefusal(refusal: Refusal = {}): void {
  // A server that gives a code has decided: it says itself what is wrong.
  const isDecided = !!refusal.code && !!refusal.message;
  (findReaction(refusal) ?? (isDecided ? tellReason : tryAgain))(refusal);
}
