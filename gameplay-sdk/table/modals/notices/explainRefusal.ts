import { showAlert } from '@/platform/alert';
import { showToast } from '@/platform/toast';
import { sdkUserApi } from '../../../api/sdkUserApi';
import { BALANCE_TYPE } from '../../../foundation/constants/gameTypes';
import { MAX_PARALLEL_GAME_LIMIT } from '../../../foundation/constants/limits';
import { TARQUEL_ERROR_CODES as CODES } from '../../../foundation/constants/serverCodes';
import { TOAST_DURATIONS } from '../../../foundation/constants/uiTimes';
import { sdkLocale } from '../../../foundation/locale/sdkLocale';
import { Logger } from '../../../foundation/logger';
import { type RefusalReply, readRefusal } from '../../../foundation/refusal';
import { getFormattedMessage } from '../../../foundation/utils/formats';
import { setInsufficientBalance, setVerifyKYCModalVisibility } from './notices';

const notAllowedHere = 'Alert.Text.UserNotAllowedDetails';
const needsLocation = 'GameRoomLobbyScreen.Text.LocationPermissionDeniedMessage';
const needsAddress = 'Global.Text.AddressVerificationRequired';
const notFound = 'Alert.Text.LocationNotFound';
const tryAgain = 'Alert.Text.TryingToConnectTryAgain';

/** By the code of the server, or by the name that the SDK gives its own refusals. */
const REASONS: Readonly<Record<string, string>> = {
  [CODES.requestInProcess]: 'Alert.Text.GameJoinBeforeRateLimitTimeout',
  [CODES.addressVerificationRequired]: needsAddress,
  [CODES.voterIdVerificationInProgress]: needsAddress,
  [CODES.panVerificationInProgress]: needsAddress,
  [CODES.aadharVerificationInProgress]: needsAddress,
  [CODES.addressFromBannedState]: notAllowedHere,
  BANNED_LOCATION: notAllowedHere,
  GAMEPLAY_LOCATION_CHECK_FAILED: notAllowedHere,
  MISSING_LOCATION_PERMISSIONS: needsLocation,
  USER_DECLINE_LOCATION_PERMISSION: needsLocation,
  UNABLE_TO_GET_LOCATION: notFound,
  LOCATION_NOT_FOUND: notFound,
  // The server has not said whether the player may play where they are.
  INTERNAL_ERROR: tryAgain,
  NOT_DONE: 'Global.Text.NotDone',
  NOT_KNOWN_YET: 'Global.Text.NotKnownYet',
  SEAT_NOT_KNOWN_YET: 'Alert.Text.SeatNotKnownYet',
  MAX_PARALLEL_GAME_LIMIT: 'GameRoomLobbyScreen.Text.JoinedGamesThreshWarning',
};

/** What the player is told about the reason; nothing when it is not known, or lies in their purse. */
export function reasonOf(refusal: RefusalReply): string | undefined {
  const { code, name } = readRefusal(refusal);
  const id = [`${code}`, `${name}`].find((known) => Object.hasOwn(REASONS, known));
  const text = id && sdkLocale.get(REASONS[id]);
  return text && getFormattedMessage(text, [MAX_PARALLEL_GAME_LIMIT]);
}

/** Tells the player at a table why they get no seat at another. */
export function explainRefusal(
  refusal: RefusalReply,
  isCashGame: boolean,
  duration: number = TOAST_DURATIONS.LONG,
) {
  const { code, name, message } = readRefusal(refusal);
  if (Number(code) === CODES.userBlockedDueToKYC) {
    return setVerifyKYCModalVisibility(true, sdkLocale.get('Global.Text.VerifyKYCToPlayGame'));
  }
  if (Number(code) === CODES.insufficientBalance) return tellTooLittleMoney(isCashGame);
  if (Number(code) === CODES.userBlocked && message) {
    return void showAlert({ title: '', message, buttons: [{ text: 'Okay', key: 'okay' }] });
  }
  // Only failures on the way have a name. A server that has decided says itself what is wrong.
  const unknown = (!name && message) || sdkLocale.get(tryAgain);
  showToast(reasonOf(refusal) ?? unknown, duration);
}

/** Another device may have spent it: the balance on screen is old. */
function tellTooLittleMoney(isCashGame: boolean) {
  const text = sdkLocale.get('Alert.Text.InsufficientBalance');
  if (!isCashGame) return showToast(text, TOAST_DURATIONS.LONG);
  sdkUserApi
    .getStoreUserSummary()
    .catch((error) => Logger.write('The balance could not be fetched', error));
  setInsufficientBalance(true, text, BALANCE_TYPE.cash);
}
