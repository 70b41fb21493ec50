import type { ELK_LOG_TYPES } from '@/constants/reports';
import { ROUTES } from '@/constants/routes';
import { setIsLoggedIn, setJustLoggedIn, setJustRegistered } from '@/core/actions/sessionActions';
import { AF_EVENT_PARAMETERS, AF_EVENTS, analyticManager, tellCleverTap } from '@/core/analytics';
import { NAVIGATION_SCREENS } from '@/core/analytics/events';
import { Logger } from '@/core/logger';
import type { UserSummary } from '@/core/records/user';
import { isNameMatchingInvalidPattern } from '@/profile/displayNameRules';
import { store } from '@/store';
import { tellReason } from '@/utils/tellReason';
import { loadSignedInApp } from '../session/loadSignedInApp';
import type { AuthNavigation } from './authNavigation';
import { hadNoAccount } from './number/readAccount';
import { reportToProduct } from './report';

const screenNames = NAVIGATION_SCREENS;

/** In what the ways of logging in differ once the server has accepted the player. */
export interface LoginRoad {
  navigation: Pick<AuthNavigation, 'navigate'>;
  route: typeof ROUTES.LoginScreen | typeof ROUTES.OTPScreen;
  /** Begins the log lines of this road. */
  logName: string;
  failureType: keyof typeof ELK_LOG_TYPES;
  isNew: boolean;
  suggestedName?: string;
  /** What the server has said of the player when it let them in. */
  session?: Record<string, unknown>;
  onPlayerKnown?: (player: UserSummary) => void;
  onRegistered?: () => void;
}

/**
 * Follows an accepted login, and may be tried again when it fails: a new player and one without a
 * name choose it, everybody else enters the lobby.
 */
export async function letPlayerOn(road: LoginRoad): Promise<void> {
  try {
    const { enterApp } = await loadSignedInApp();
    const player = await enterApp(
      (error) => Logger.write(road.logName, 'Log - Get-App-config-details-failed', error),
      undefined,
      road.session,
    );
    road.onPlayerKnown?.(player);
    if (hadNoAccount()) welcomeNewPlayer(road);
    else welcomeBack(player, road);
  } catch (error) {
    Logger.writeToELK(road.failureType, error);
    tellReason(error);
  }
}

const attribute = (event: (typeof AF_EVENTS)[keyof typeof AF_EVENTS]) =>
  analyticManager.AppsFlyerEvents.logEvent(event, { [AF_EVENT_PARAMETERS.afSuccess]: true });

const reportNameScreen = ({ route }: LoginRoad) =>
  tellCleverTap(screenNames[route], { toScreen: screenNames[ROUTES.InitProfileScreen] });

function welcomeNewPlayer(road: LoginRoad): void {
  reportNameScreen(road);
  attribute(AF_EVENTS.userRegistration);
  road.onRegistered?.();
  void store.dispatch(setJustRegistered(true));
  const { suggestedName } = road;
  road.navigation.navigate(ROUTES.InitProfileScreen, suggestedName ? { suggestedName } : undefined);
}

function welcomeBack({ displayName }: UserSummary, road: LoginRoad): void {
  void store.dispatch(setJustLoggedIn(true));
  attribute(AF_EVENTS.userLogin);
  if (isNameMatchingInvalidPattern(displayName)) {
    reportNameScreen(road);
    road.navigation.navigate(ROUTES.InitProfileScreen, {
      changeDisplayName: true,
      suggestedName: road.suggestedName,
    });
    return;
  }
  tellCleverTap(screenNames[ROUTES.OTPScreen], { toScreen: screenNames[ROUTES.Lobby] });
  reportToProduct('UserLandLobbyFirstTime', {
    isNew: road.isNew,
    lobbyScreenLoadthroughLoginFlow: true,
  });
  void store.dispatch(setIsLoggedIn(true));
}
