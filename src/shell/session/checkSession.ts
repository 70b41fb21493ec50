import { setIsLoggedIn } from '@/core/actions/sessionActions';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { isSuccess, REQUEST_TIMEOUT_ERROR_MESSAGE } from '@/core/api/firstError';
import type { ApiFailure } from '@/core/api/types';
import { getUserSession } from '@/core/api/userApi';
import { AppCookies } from '@/core/identity/appCookies';
import { Logger } from '@/core/logger';
import { store } from '@/store';
import { noop } from '@/utils/callbacks';
import { isEmptyObject } from '@/utils/empty';
import { isBlockedAPKSessionError } from '@/utils/refusals';
import { loadSignedInApp } from './loadSignedInApp';

export type SessionState = 'live' | 'signedOut' | 'unreachable' | 'blocked';

/** A late failure takes the form away from nobody who waits for its answer, or has got their code. */
function isLoginUnderWay(): boolean {
  const { loadingReducer, loginUsernameReducer } = store.getState();
  return loadingReducer.isLoading || loginUsernameReducer.mobileNumber !== '';
}

function stateAfter(failure: ApiFailure): SessionState {
  if (isBlockedAPKSessionError(failure)) return 'blocked';
  const isUnanswered =
    failure instanceof Error && failure.message === REQUEST_TIMEOUT_ERROR_MESSAGE;
  return isUnanswered && !isLoginUnderWay() ? 'unreachable' : 'signedOut';
}

/**
 * Whoever was signed in will most likely be let in: while the server is asked about the session, their
 * app loads and asks for what it will show.
 */
function askWithSession() {
  const asked = loadSignedInApp().then(({ askForEntry }) => askForEntry());
  asked.catch(noop);
  return asked;
}

/** Lets a player with a live session in, and tells what everybody else shall see. */
export async function checkSession(): Promise<SessionState> {
  const asked = AppCookies.sessionId ? askWithSession() : undefined;
  const session = await store.dispatch(getUserSession());
  if (!isSuccess(session)) return stateAfter(session);
  // A login that was quicker than this answer brings its player in by itself.
  if (isEmptyObject(session.data) || isLoginUnderWay()) return 'signedOut';
  try {
    const { enterApp } = await loadSignedInApp();
    await enterApp(
      (error) => Logger.write('AUTH_SCREEN, Log - Get-App-config-details-failed :', error),
      await asked,
      session.data,
    );
  } catch (error) {
    Logger.write('AUTH_SCREEN', 'The player of a live session could not be let in', error);
    return 'unreachable';
  }
  Logger.write('AUTH_SCREEN', 'Log - Authenticated-Success-move-to-lobby');
  tellMixPanel(ANALYTIC_EVENTS.MixPanel.UserLandLobbyFirstTime, {
    isNew: false,
    lobbyScreenLoadthroughLoginFlow: false,
  });
  await store.dispatch(setIsLoggedIn(true));
  return 'live';
}
