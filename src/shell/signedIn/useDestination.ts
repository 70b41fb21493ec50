/*
 * Holds a single destination that several sources write to: the stored link at the start, links
 * and message buttons while the app runs, and the game table. A later wish replaces one still
 * waiting. The caller goes to the destination and then calls onArrive, which empties the place for
 * the next.
 */
import { useCallback, useEffect, useState } from 'react';
import { setIsInGameplay } from '@/core/actions/sessionActions';
import { analyticManager, tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS, ANALYTIC_EVENTS_SOURCES } from '@/core/analytics/events';
import { appEventEmitter } from '@/core/appEventEmitter';
import { firebaseService } from '@/core/services/firebaseService';
import { gressoClient, gressoFeatures } from '@/core/services/gressoClient';
import { store, useAppDispatch } from '@/store';
import { getIsInGameplay } from '@/store/selectors';
import { DeepLinkController, getCurrentDynamicLink, parseLink } from '../deepLinks';
import { type Destination, destinationOf } from '../deepLinks/destinationOf';

const { CleverTapEvents, CleverTapInAppNotificationButtonTapped } = analyticManager;
const { DEEPLINK, REGISTRATION, LOGIN, APPRELAUNCH } = ANALYTIC_EVENTS_SOURCES;

const reportLaunch = (source: string) =>
  tellCleverTap(ANALYTIC_EVENTS.CleverTap.appLaunchedSafe, { source });

function sourceOfLaunch(): string {
  // A registration is asked about first, so with both flags set the source is REGISTRATION, not
  // LOGIN.
  const { justRegistered, justLoggedIn } = store.getState().managedSessionReducer;
  if (justRegistered) return REGISTRATION;
  return justLoggedIn ? LOGIN : APPRELAUNCH;
}

/** Takes the link that opened the app, or came during the login. */
function takeStoredLink(): Destination | undefined {
  // The link is read before it is cleared; cleared, it is not followed a second time when the hook
  // mounts again.
  const link = getCurrentDynamicLink();
  reportLaunch(link ? DEEPLINK : sourceOfLaunch());
  DeepLinkController.getInstance().clearLink();
  return link ? destinationOf(link.path, link.query) : undefined;
}

/**
 * Where the player is to go next, by a link, a message's button or a wish of the game table. Nobody is
 * called away from a table: what arrives during a game is dropped, unless the table itself asks.
 */
export function useDestination() {
  const dispatch = useAppDispatch();
  const [destination, setDestination] = useState<Destination>();
  // In an effect, since taking the link also reports and clears it, which a render must not do.
  useEffect(() => setDestination(takeStoredLink()), []);

  useEffect(
    () =>
      firebaseService.dynamicLinksOnLink(({ url }) => {
        // Recorded for a link that is then dropped as well; the launch is reported further down,
        // only for a link that is followed.
        gressoClient.placePellithGresso(gressoFeatures.appOpenedViaDynamicLink);
        const link = url ? parseLink(url) : null;
        if (getIsInGameplay() || !link) return;
        reportLaunch(DEEPLINK);
        setDestination(destinationOf(link.path, link.query));
      }),
    [],
  );

  useEffect(() => {
    CleverTapEvents.addListener(CleverTapInAppNotificationButtonTapped, ({ screen, ...params }) => {
      // A button that leads to no destination leaves a waiting one in place.
      const wish = destinationOf(`${screen}`, params);
      if (wish && !getIsInGameplay()) setDestination(wish);
    });
    return () => CleverTapEvents.removeListener(CleverTapInAppNotificationButtonTapped);
  }, []);

  useEffect(
    () =>
      appEventEmitter.on('appNavigation', (wish) => {
        // No look at the gameplay flag here: the table itself asks, and the flag is lowered along
        // with it.
        setDestination(wish);
        void dispatch(setIsInGameplay(false));
      }),
    [dispatch],
  );
  return { destination, onArrive: useCallback(() => setDestination(undefined), []) };
}
