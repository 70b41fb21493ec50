import { lazy, Suspense, useEffect, useLayoutEffect } from 'react';
import { UPDATE_UTIL_PARENT_COMPONENT } from '@/constants/appIdentity';
import { AppFlavor } from '@/constants/common';
import { analyticManager } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { Logger } from '@/core/logger';
import { type DynamicLink, firebaseService } from '@/core/services/firebaseService';
import { gressoClient, gressoFeatures } from '@/core/services/gressoClient';
import { hideSplash, showSplash } from '@/platform/app';
import { buildConfig } from '@/platform/build';
import { useAppSelector } from '@/store';
import { handleDynamicLink } from '../deepLinks';
import { firstScreen, tellFirstScreen } from '../firstScreen';
import { Authenticate } from './Authenticate';
import { AuthNavigator } from './AuthNavigator';
import { useSessionGate } from './useSessionGate';

const UpdateUtil = lazy(async () => ({
  default: (await import('../updates/UpdateUtil')).UpdateUtil,
}));

function takeLink(link: DynamicLink | null) {
  if (link) gressoClient.placePellithGresso(gressoFeatures.appOpenedViaDynamicLink);
  handleDynamicLink(link);
}

/** Keeps links that come before the player is in. */
function useEarlyLinks() {
  useEffect(() => {
    firebaseService
      .dynamicLinksGetInitialLink()
      .then(takeLink)
      .catch((error) => Logger.write('App handleInitialDeepLink: ', error));
    return firebaseService.dynamicLinksOnLink(takeLink);
  }, []);
}

/** Stands before the app: who has no live session meets the login screens here. */
export function AuthStack() {
  const { gate, checkAgain } = useSessionGate();
  const mustUpdate = useAppSelector(
    (state) => state.updateAppReducer.updateModalState.showUpdateModal,
  );
  useEarlyLinks();
  useEffect(() => {
    const { recordEventMixPanel } = analyticManager.MixPanelEvents;
    void firstScreen.then(() =>
      recordEventMixPanel(ANALYTIC_EVENTS.MixPanel.UserLandFirstSplashScreen),
    );
  }, []);
  // Together with the drawing of the screen, not a frame later.
  useLayoutEffect(() => {
    if (gate !== 'checking') hideSplash();
  }, [gate]);
  useEffect(() => {
    if (gate === 'checking') return;
    // The screen is drawn and its keyboard opens first.
    const timer = setTimeout(tellFirstScreen, 100);
    return () => clearTimeout(timer);
  }, [gate]);

  if (gate === 'checking') return null;
  const retry = () => {
    showSplash();
    checkAgain();
  };
  return (
    <>
      {gate === 'signedOut' ? (
        <AuthNavigator />
      ) : (
        <Authenticate isBlocked={gate === 'blocked'} onRetry={retry} />
      )}
      {buildConfig.FLAVOR === AppFlavor.cash && mustUpdate ? (
        <Suspense fallback={null}>
          <UpdateUtil parent={UPDATE_UTIL_PARENT_COMPONENT.authStack} />
        </Suspense>
      ) : null}
    </>
  );
}
