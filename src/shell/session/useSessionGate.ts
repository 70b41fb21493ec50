import { useCallback, useEffect, useState } from 'react';
import { AppCookieManager } from '@/core/identity/appCookies';
import { openBackstage, useBackstage } from '../useBackstage';
import type { SessionState } from './checkSession';

/** "checking" also stands for a player who is being let in: the splash screen shows meanwhile. */
type Gate = 'checking' | Exclude<SessionState, 'live'>;

let sessionId: string | undefined;
// A browser tells it before the first drawing, which then shows the login at once.
const sessionIdRead = AppCookieManager('sessionId').then((stored) => {
  sessionId = stored;
});

/** What stands before the app for whoever is not in yet. */
export function useSessionGate() {
  const [gate, setGate] = useState<Gate>(sessionId === '' ? 'signedOut' : 'checking');
  useEffect(() => {
    void sessionIdRead.then(() => {
      if (sessionId) openBackstage();
      // Nobody is signed in without a session: the login need not wait for the server to say so.
      else setGate('signedOut');
    });
  }, []);

  const backstage = useBackstage();
  const check = useCallback(async () => {
    const session = await backstage?.checkSession();
    if (session && session !== 'live') setGate(session);
  }, [backstage]);
  useEffect(() => void check(), [check]);

  const checkAgain = () => {
    setGate('checking');
    void check();
  };
  return { gate, checkAgain };
}
