/*
 * Builds the stack of screens that stand before a session. The gate decides which screens exist:
 * the login screens when signed out, or else the single Authenticate screen. A change between
 * these two sets therefore replaces the routes without a call to navigate. Each screen sits in its
 * own Suspense, so one that loads lazily can wait without taking the navigator down.
 */
import { createStackNavigator, type StackNavigationProp } from '@react-navigation/stack';
import { Suspense } from 'react';
import { ROUTES } from '@/constants/routes';
import { APP_BG_GRADIENT_COLORS } from '@/constants/visual';
import { SIZES } from '@/ui/theme';
import { OTPScreen } from '../login/OTPScreen';
import { UsernameInput } from '../login/UsernameInput';
import { Authenticate } from './Authenticate';
import { EmptyView, HeaderLeft, HeaderTitle } from './headers';
import { InitialProfileRegistrationScreen, WelcomeScreen } from './lazyScreens';

/**
 * Maps each route to its params, where undefined means that it takes none. It has to be a type, as
 * an interface lacks the index signature that the navigator's param list asks for.
 */
export type AuthScreens = {
  [ROUTES.Authenticate]: undefined;
  [ROUTES.LoginScreen]: undefined;
  [ROUTES.OTPScreen]: undefined;
  [ROUTES.InitProfileScreen]: { changeDisplayName?: boolean; suggestedName?: string } | undefined;
  [ROUTES.WelcomeScreen]: undefined;
};

export type AuthNavigation = StackNavigationProp<AuthScreens>;

const Stack = createStackNavigator<AuthScreens, 'AuthNavigator'>();

const [headerColor] = APP_BG_GRADIENT_COLORS;

/**
 * The border, the Android elevation and the iOS shadow would each draw an edge under the header,
 * so all are zero. The empty left side replaces the stack's own back button, and only the OTP
 * screen overrides it.
 */
const header = {
  headerTitleAlign: 'center',
  headerTitle: HeaderTitle,
  headerLeft: EmptyView,
  headerRight: EmptyView,
  headerStyle: {
    backgroundColor: headerColor,
    height: SIZES.s_60,
    borderBottomWidth: 0,
    elevation: 0,
    shadowOpacity: 0,
  },
} as const;

interface AuthNavigatorProps {
  /**
   * Both 'unreachable' and 'blocked' lead to the same screen, so going from one to the other
   * changes only isBlocked.
   */
  gate: 'signedOut' | 'unreachable' | 'blocked';
  onRetry: () => void;
}

export function AuthNavigator({ gate, onRetry }: AuthNavigatorProps) {
  return (
    <Stack.Navigator
      id="AuthNavigator"
      screenOptions={header}
      screenLayout={({ children }) => <Suspense fallback={null}>{children}</Suspense>}
    >
      {gate === 'signedOut' ? (
        <>
          <Stack.Screen name={ROUTES.LoginScreen} component={UsernameInput} />
          <Stack.Screen
            name={ROUTES.OTPScreen}
            component={OTPScreen}
            options={{ headerLeft: HeaderLeft }}
          />
          <Stack.Screen
            name={ROUTES.InitProfileScreen}
            component={InitialProfileRegistrationScreen}
          />
          <Stack.Screen name={ROUTES.WelcomeScreen} component={WelcomeScreen} />
        </>
      ) : (
        <Stack.Screen name={ROUTES.Authenticate} options={{ headerShown: false }}>
          {() => <Authenticate isBlocked={gate === 'blocked'} onRetry={onRetry} />}
        </Stack.Screen>
      )}
    </Stack.Navigator>
  );
}
