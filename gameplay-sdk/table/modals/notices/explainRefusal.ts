import { showToast } from '@/platform/toast';
import { BALANCE_TYPE } from '../../../foundation/constants/gameTypes';
import { MAX_PARALLEL_GAME_LIMIT } from '../../../foundation/constants/limits';
import { TARQUEL_ERROR_CODES as CODES } from '../../../foundation/constants/serverCodes';
import { TOAST_DURATIONS } from '../../../foundation/constants/uiTimes';
import { sdkLocale } from '../../../foundation/locale/sdkLocale';
import { getFormattedMessage } from '../../../foundation/utils/formats';
import { setInsufficientBalance } from './notices';

const notAllowedHere = 'Alert.Text.UserNotAllowedDetails';
const needsLocation = 'GameRoomLobbyScreen.Text.LocationPermissionDeniedMessage';
const needsAddress = 'Global.Text.AddressVerificationRequired';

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
  MAX_PARALLEL_GAME_LIMIT: 'GameRoomLobbyScreen.Text.JoinedGamesThreshWarning',
};

const read = (refusal: unknown) => (refusal ?? {}) as { code?: number | string; name?: string };

/** What the player is told about the reason; nothing when it is not known, or lies in their purse. */
export function reasonOf(refusal: unknown): string | undefined {
  const { code, name } = read(refusal);
  const id = [`${code}`, `${name}`].find((known) => Object.hasOwn(REASONS, known));
  const text = id && sdkLocale.get(REASONS[id]);
  return text && getFormattedMessage(text, [MAX_PARALLEL_GAME_LIMIT]);
}

/** Tells the player at a table why they get no seat at another. */
export function explainRefusal(refusal: unknown, isCashGame: boolean) {
  const isPoor = Number(read(refusal).code) === CODES.insufficientBalance;
  const poor = sdkLocale.get('Alert.Text.InsufficientBalance');
  if (isPoor && isCashGame) return setInsufficientBalance(true, poor, BALANCE_TYPE.cash);
  const unknown = isPoor ? poor : sdkLocale.get('Alert.Text.TryingToConnectTryAgain');
  showToast(reasonOf(refusal) ?? unknown, TOAST_DURATIONS.LONG);
}
