import { useEffect, useLayoutEffect } from 'react';
import { hideSplash, showSplash } from '@/platform/app';
import { AuthNavigator } from '../login/AuthNavigator';
import { openBackstage, useBackstage } from '../useBackstage';
import { useSessionGate } from './useSessionGate';

/** Stands before the app: who has no live session meets the login screens here. */
export function AuthStack() {
  const { gate, checkAgain } = useSessionGate();
  const backstage = useBackstage();
  // Together with the drawing of the screen, not a frame later.
  useLayoutEffect(() => {
    if (gate !== 'checking') hideSplash();
  }, [gate]);
  useEffect(() => {
    if (gate === 'checking') return;
    // The screen is drawn and its keyboard opens first.
    const timer = setTimeout(openBackstage, 100);
    return () => clearTimeout(timer);
  }, [gate]);

  if (gate === 'signedOut') return <AuthNavigator />;
  if (gate === 'checking' || !backstage) return null;
  const retry = () => {
    showSplash();
    checkAgain();
  };
  return <backstage.Authenticate isBlocked={gate === 'blocked'} onRetry={retry} />;
}
