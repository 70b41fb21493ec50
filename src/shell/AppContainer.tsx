import {
  DefaultTheme,
  NavigationContainer,
  useNavigationContainerRef,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { Suspense, useEffect } from 'react';
import { AppFlavor } from '@/constants/common';
import { ROUTES } from '@/constants/routes';
import { APP_BG_GRADIENT_COLORS } from '@/constants/visual';
import { Logger } from '@/core/logger';
import { getLottieAnimationConfig } from '@/lobby/actions/lottieActions';
import { useBackButton } from '@/platform/backButton';
import { buildConfig } from '@/platform/build';
import { useAppDispatch, useAppSelector } from '@/store';
import { AuthStack } from './session/AuthStack';
import { AppStack } from './session/lazyScreens';

const Stack = createStackNavigator<
  { [ROUTES.AppStack]: undefined; [ROUTES.AuthStack]: undefined },
  'AppContainer'
>();

const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: APP_BG_GRADIENT_COLORS[0] },
};

/** Holds the login screens, and once a player is in, the app in their place. */
export function AppContainer() {
  const isLoggedIn = useAppSelector((state) => state.managedSessionReducer.isLoggedIn);
  const dispatch = useAppDispatch();
  const navigation = useNavigationContainerRef();
  useBackButton(() => {
    const canGoBack = navigation.isReady() && navigation.canGoBack();
    if (canGoBack) navigation.goBack();
    return canGoBack;
  });
  useEffect(() => {
    dispatch(getLottieAnimationConfig(buildConfig.FLAVOR === AppFlavor.cash)).catch((error) =>
      Logger.write('Lottie configuration not read', error),
    );
  }, [dispatch]);

  return (
    <NavigationContainer ref={navigation} theme={theme}>
      <Stack.Navigator
        id="AppContainer"
        screenOptions={{ headerShown: false }}
        screenLayout={({ children }) => <Suspense fallback={null}>{children}</Suspense>}
      >
        {isLoggedIn ? (
          <Stack.Screen name={ROUTES.AppStack} component={AppStack} />
        ) : (
          <Stack.Screen name={ROUTES.AuthStack} component={AuthStack} />
        )}
      </Stack.Navigator>
    </NavigationContainer>
  );
}
