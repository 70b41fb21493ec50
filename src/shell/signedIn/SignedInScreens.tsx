import {
  DefaultTheme,
  NavigationContainer,
  useNavigationContainerRef,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { ROUTES } from '@/constants/routes';
import { APP_BG_GRADIENT_COLORS } from '@/constants/visual';
import { useBackButton } from '@/platform/backButton';
import { AppStack } from './AppStack';

const Stack = createStackNavigator<{ [ROUTES.AppStack]: undefined }, 'AppContainer'>();

const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: APP_BG_GRADIENT_COLORS[0] },
};

/** All that a player can reach once they are in, with the way back through it. */
export function SignedInScreens() {
  const navigation = useNavigationContainerRef();
  useBackButton(() => {
    const canGoBack = navigation.isReady() && navigation.canGoBack();
    if (canGoBack) navigation.goBack();
    return canGoBack;
  });
  return (
    // A browser's tab keeps the app's name; it would show the keys of the routes.
    <NavigationContainer ref={navigation} theme={theme} documentTitle={{ enabled: false }}>
      <Stack.Navigator id="AppContainer" screenOptions={{ headerShown: false }}>
        <Stack.Screen name={ROUTES.AppStack} component={AppStack} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}
