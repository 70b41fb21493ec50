/*
 * Ties each login screen to the parameters it takes, and shares the current screen and the ways to
 * move through a React context, so that components below a provider need no props for it.
 */
import { createContext, useContext } from 'react';
import { ROUTES } from '@/constants/routes';

export interface AuthScreens {
  [ROUTES.LoginScreen]: undefined;
  [ROUTES.OTPScreen]: undefined;
  [ROUTES.InitProfileScreen]: { changeDisplayName?: boolean; suggestedName?: string } | undefined;
  [ROUTES.WelcomeScreen]: undefined;
}

export type AuthRoute = keyof AuthScreens;

export interface AuthNavigation {
  /** The screen in front of the player; those before it stay as they were left. */
  current: AuthRoute;
  navigate<Route extends AuthRoute>(route: Route, params?: AuthScreens[Route]): void;
  goBack(): void;
}

export const AuthNavigationContext = createContext<AuthNavigation>({
  current: ROUTES.LoginScreen,
  // Without a provider, moving does nothing.
  navigate: () => {},
  goBack: () => {},
});

export const useAuthNavigation = () => useContext(AuthNavigationContext);
