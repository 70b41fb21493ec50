import { showToast } from '@/platform/toast';
import { GAME_TYPE } from '../../../engine/protocol/enums';
import { BALANCE_TYPE } from '../../../foundation/constants/gameTypes';
import { NAVIGATION_ROUTES, SUBMIT_LOCATION_ACTIONS } from '../../../foundation/constants/host';
import { MAX_PARALLEL_GAME_LIMIT } from '../../../foundation/constants/limits';
import { TARQUEL_ERROR_CODES as CODES } from '../../../foundation/constants/serverCodes';
import { TOAST_DURATIONS } from '../../../foundation/constants/uiTimes';
import { answering } from '../../../foundation/host/answers';
import { handleJoinGame } from '../../../foundation/host/joinGames';
import { validateLocation } from '../../../foundation/host/location';
import { sdkLocale } from '../../../foundation/locale/sdkLocale';
import { sdkNavigation } from '../../../foundation/navigation';
import { refreshJoinedGames } from '../../modals/leaving/nextTable';
import { setInsufficientBalance, showLoader } from '../../modals/notices/notices';

const say = (key: string) => showToast(sdkLocale.get(key), TOAST_DURATIONS.LONG);

let isJoining = false;

/** Takes the player from the results of a game to a table of another. */
export async function playAnother(game: { variantId: number; url: string }, isCashGame: boolean) {
  if (isJoining) return;
  isJoining = true;
  showLoader(true);
  const done = () => {
    isJoining = false;
    showLoader(false);
  };
  const question = { gameType: GAME_TYPE.cash, action: SUBMIT_LOCATION_ACTIONS.playGame };
  const mayPlay = await validateLocation(question, ({ message }) =>
    showToast(message, TOAST_DURATIONS.LONG),
  ).catch(() => false);
  if (!mayPlay) return done();
  await answering(
    (isSuccess, refusal) => {
      // The engine has brought the new table on screen.
      if (isSuccess) void refreshJoinedGames();
      else explain(refusal, isCashGame);
      done();
    },
    (answer) => handleJoinGame({ variantId: game.variantId, wsUrl: game.url }, answer),
  );
}

/** Tells the player why no seat was given. */
export function explain(refusal: unknown, isCashGame: boolean) {
  const { code, name } = (refusal ?? {}) as { code?: number; name?: string };
  if (name === 'MAX_PARALLEL_GAME_LIMIT') {
    const text = sdkLocale.get('GameRoomLobbyScreen.Text.JoinedGamesThreshWarning');
    return showToast(text.replace('%d', `${MAX_PARALLEL_GAME_LIMIT}`), TOAST_DURATIONS.LONG);
  }
  switch (Number(code)) {
    case CODES.requestInProcess:
      return say('Alert.Text.GameJoinBeforeRateLimitTimeout');
    case CODES.addressVerificationRequired:
    case CODES.voterIdVerificationInProgress:
    case CODES.panVerificationInProgress:
    case CODES.aadharVerificationInProgress:
      return say('Global.Text.AddressVerificationRequired');
    case CODES.addressFromBannedState:
      return say('Alert.Text.UserNotAllowedDetails');
  }
  if (!isCashGame) {
    // The practice app has no window about money.
    sdkNavigation.navigate(NAVIGATION_ROUTES.LOBBY);
    return say('Global.Text.GenericError');
  }
  if (Number(code) !== CODES.insufficientBalance) return say('Alert.Text.TryingToConnectTryAgain');
  setInsufficientBalance(true, sdkLocale.get('Alert.Text.InsufficientBalance'), BALANCE_TYPE.cash);
}
