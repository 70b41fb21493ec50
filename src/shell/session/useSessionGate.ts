import { useCallback, useEffect, useState } from 'react';
import { setIsLoggedIn } from '@/core/actions/sessionActions';
import { getUserSession } from '@/core/actions/userActions';
import { analyticManager } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { REQUEST_TIMEOUT_ERROR_MESSAGE } from '@/core/api/apiConstants';
import { isSuccess } from '@/core/api/firstError';
import type { ApiFailure } from '@/core/api/types';
import { AppCookieManager } from '@/core/identity/appCookies';
import { Logger } from '@/core/logger';
import { store } from '@/store';
import { noop } from '@/utils/callbacks';
import { isEmptyObject } from '@/utils/empty';
import { isBlockedAPKSessionError } from '@/utils/validation';
import { firstScreen, tellFirstScreen } from '../firstScreen';
import { loadSignedInApp } from './loadSignedInApp';

/** "checking" also stands for a player who is being let in: the splash screen shows meanwhile. */
type Gate = 'checking' | 'signedOut' | 'unreachable' | 'blocked';

function gateAfter(failure: ApiFailure): Gate {
  if (isBlockedAPKSessionError(failure)) return 'blocked';
  const isUnanswered =
    failure instanceof Error && failure.message === REQUEST_TIMEOUT_ERROR_MESSAGE;
  return isUnanswered ? 'unreachable' : 'signedOut';
}

let sessionId: string | undefined;
// A browser tells it before the first drawing, which then shows the login at once.
const sessionIdRead = AppCookieManager('sessionId').then((stored) => {
  sessionId = stored;
});

async function checkSession(): Promise<Gate> {
  const session = await store.dispatch(getUserSession());
  if (!isSuccess(session)) return gateAfter(session);
  if (isEmptyObject(session.data)) return 'signedOut';
  tellFirstScreen();
  try {
    const { enterApp } = await loadSignedInApp();
    await enterApp((error) =>
      Logger.write('AUTH_SCREEN, Log - Get-App-config-details-failed :', error),
    );
  } catch (error) {
    Logger.write('AUTH_SCREEN', 'The player of a live session could not be let in', error);
    return 'unreachable';
  }
  Logger.write('AUTH_SCREEN', 'Log - Authenticated-Success-move-to-lobby');
  analyticManager.MixPanelEvents.recordEventMixPanel(
    ANALYTIC_EVENTS.MixPanel.UserLandLobbyFirstTime,
    { isNew: false, lobbyScreenLoadthroughLoginFlow: false },
  );
  await store.dispatch(setIsLoggedIn(true));
  return 'checking';
}

/** By then the server has sent a code, so it can be reached after all. */
const isLoginUnderWay = () => store.getState().loginUsernameReducer.mobileNumber !== '';

/** Lets a player with a live session in, and tells what everybody else shall see. */
export function useSessionGate() {
  const [gate, setGate] = useState<Gate>(sessionId === '' ? 'signedOut' : 'checking');

  const check = useCallback(async () => {
    const outcome = await checkSession();
    if (outcome !== 'unreachable' || !isLoginUnderWay()) setGate(outcome);
  }, []);

  useEffect(() => {
    const start = async () => {
      await sessionIdRead;
      if (sessionId) {
        // Whoever was signed in will most likely be let in: their app loads while the server is asked.
        loadSignedInApp().catch(noop);
      } else {
        // Nobody is signed in without a session: the login need not wait for the server to say so.
        setGate('signedOut');
        await firstScreen;
      }
      await check();
    };
    void start();
  }, [check]);

  const checkAgain = () => {
    setGate('checking');
    void check();
  };
  return { gate, checkAgain };
}
