/*
 * Takes links and reports the landing while the login is open, and draws the update dialog when
 * the store asks for it in a build of the cash flavor. In other cases it renders nothing, but its
 * effects still run.
 */
import { lazy, Suspense, useEffect } from 'react';
import { AppFlavor } from '@/constants/appIdentity';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { Logger } from '@/core/logger';
import { type DynamicLink, firebaseService } from '@/core/services/firebaseService';
import { gressoClient, gressoFeatures } from '@/core/services/gressoClient';
import { buildConfig } from '@/platform/build';
import { useAppSelector } from '@/store';
import { handleDynamicLink } from '../deepLinks';
import { UPDATE_UTIL_PARENT_COMPONENT } from '../updates/updateParents';

/**
 * lazy expects a default export, so the named UpdateUtil is wrapped as one. Its code loads when
 * the dialog is first drawn.
 */
const UpdateUtil = lazy(async () => ({
  default: (await import('../updates/UpdateUtil')).UpdateUtil,
}));

/**
 * A null link is still passed on to handleDynamicLink; only the gressoClient call is skipped for
 * it.
 */
function takeLink(link: DynamicLink | null) {
  if (link) gressoClient.placePellithGresso(gressoFeatures.appOpenedViaDynamicLink);
  handleDynamicLink(link);
}

/** As long as nobody is in, keeps links for later and asks for an update where a login needs one. */
export function BeforeLogin() {
  const mustUpdate = useAppSelector(
    (state) => state.updateAppReducer.updateModalState.showUpdateModal,
  );
  // The link that opened the app is asked for once, while later ones come through the listener, so
  // both are needed.
  useEffect(() => {
    firebaseService
      .dynamicLinksGetInitialLink()
      .then(takeLink)
      .catch((error) => Logger.write('App handleInitialDeepLink: ', error));
    return firebaseService.dynamicLinksOnLink(takeLink);
  }, []);
  useEffect(() => {
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.UserLandFirstSplashScreen);
  }, []);
  return buildConfig.FLAVOR === AppFlavor.cash && mustUpdate ? (
    <Suspense fallback={null}>
      <UpdateUtil parent={UPDATE_UTIL_PARENT_COMPONENT.authStack} />
    </Suspense>
  ) : null;
}
