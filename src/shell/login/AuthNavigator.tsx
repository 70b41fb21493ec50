/*
 * Keeps the login's screens as a list of visits and shows the last one. Earlier visits stay
 * mounted but hidden, so what was typed there survives a step forward and back. The screens reach
 * the navigation through context, and the device's back button works on the same list.
 */
import { type ComponentType, Suspense, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ROUTES } from '@/constants/routes';
import { HastyTapShield } from '@/foundation/ui/HastyTapShield';
import { useBackButton } from '@/platform/backButton';
import { useBackstage } from '../useBackstage';
import {
  type AuthNavigation,
  AuthNavigationContext,
  type AuthRoute,
  type AuthScreens,
} from './authNavigation';
import { LoginHeader } from './LoginHeader';
import { UsernameInput } from './number/UsernameInput';

type Screens = { [Route in AuthRoute]?: ComponentType<NonNullable<AuthScreens[Route]>> };

interface Visit {
  route: AuthRoute;
  params?: object;
}

/**
 * Leads through the four screens of a login. The navigation library comes with the app behind them:
 * they have to be there sooner.
 */
export function AuthNavigator() {
  const backstage = useBackstage();
  // The number screen is imported directly and is there at once. The other three are undefined
  // until backstage has arrived, so a step forward has to wait for it.
  const screens: Screens = {
    [ROUTES.LoginScreen]: UsernameInput,
    [ROUTES.OTPScreen]: backstage?.OTPScreen,
    [ROUTES.InitProfileScreen]: backstage?.InitialProfileRegistrationScreen,
    [ROUTES.WelcomeScreen]: backstage?.WelcomeScreen,
  };
  const [visits, setVisits] = useState<Visit[]>([{ route: ROUTES.LoginScreen }]);
  const current = visits.at(-1)?.route ?? ROUTES.LoginScreen;
  const navigation = useMemo<AuthNavigation>(
    () => ({
      current,
      // A route occurs at most once, since it also serves as the React key. From login and OTP,
      // navigating to login gives OTP and login, and the moved screen keeps its state.
      navigate: (route, params) =>
        setVisits((before) => [
          ...before.filter((visit) => visit.route !== route),
          { route, params },
        ]),
      goBack: () => setVisits((before) => (before.length > 1 ? before.slice(0, -1) : before)),
    }),
    [current],
  );
  // The result tells whether there was a visit to drop; the first one stays in the list.
  useBackButton(() => {
    navigation.goBack();
    return visits.length > 1;
  });

  return (
    <AuthNavigationContext.Provider value={navigation}>
      {visits.map(({ route, params }) => {
        const Screen = screens[route] as ComponentType;
        const isCurrent = route === current;
        return (
          <View
            key={route}
            aria-hidden={!isCurrent}
            style={[styles.screen, !isCurrent && styles.behind]}
          >
            <LoginHeader>
              {route === ROUTES.OTPScreen && backstage ? (
                <backstage.BackToNumber onPress={navigation.goBack} />
              ) : null}
            </LoginHeader>
            <Suspense fallback={null}>
              <Screen {...params} />
            </Suspense>
            {route === ROUTES.LoginScreen ? null : <HastyTapShield />}
          </View>
        );
      })}
    </AuthNavigationContext.Provider>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 }, behind: { display: 'none' } });
