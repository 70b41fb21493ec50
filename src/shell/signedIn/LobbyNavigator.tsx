import { CommonActions, useIsFocused } from '@react-navigation/native';
import { createStackNavigator, type StackHeaderProps } from '@react-navigation/stack';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { BackButton } from '@/components/header/BackButton';
import { HeaderBar } from '@/components/header/HeaderBar';
import type { RouteName } from '@/constants/routes';
import { APP_BG_GRADIENT_COLORS } from '@/constants/visual';
import { Shown } from '@/foundation/ui/Shown';
import { ErrorBoundary } from '@/overlays/ErrorBoundary';
import type { Destination } from '../deepLinks/destinationOf';
import { lobbyRoutes } from './lobbyRoutes';

const Stack = createStackNavigator<Record<RouteName, object | undefined>, 'LobbyNavigator'>();

// In a browser a screen would otherwise grow with its content, and push the tabs out of sight.
const cardStyle = { flex: 1, backgroundColor: APP_BG_GRADIENT_COLORS[0] } as const;

interface LobbyNavigatorProps {
  /** Where the player is to go next. */
  destination: Destination | undefined;
  onArrive: () => void;
}

/** Every screen outside the game table. It starts again at the lobby after each game. */
export const LobbyNavigator = ({ destination, onArrive }: LobbyNavigatorProps) => (
  <Stack.Navigator
    id="LobbyNavigator"
    screenOptions={{ cardStyle }}
    screenLayout={({ children }) => (
      <WhileFocused>
        <ErrorBoundary>{children}</ErrorBoundary>
      </WhileFocused>
    )}
    layout={({ navigation, children }) => (
      <Guide
        destination={destination}
        go={({ route, params }) => {
          navigation.dispatch(CommonActions.navigate(route, params, { pop: true }));
          onArrive();
        }}
      >
        {children}
      </Guide>
    )}
  >
    {lobbyRoutes.map(({ name, screen, header }) => (
      <Stack.Screen
        key={name}
        name={name}
        component={screen}
        options={
          header
            ? { header: (bar) => <SafeHeader {...bar}>{header}</SafeHeader> }
            : { headerShown: false }
        }
      />
    ))}
  </Stack.Navigator>
);

/** Of a header that fails, the way back stays. */
const SafeHeader = ({ back, navigation, children }: StackHeaderProps & { children: ReactNode }) => (
  <ErrorBoundary
    fallback={() => back && <HeaderBar left={<BackButton onPress={navigation.goBack} />} />}
  >
    {children}
  </ErrorBoundary>
);

const WhileFocused = ({ children }: { children: ReactNode }) => (
  <Shown when={useIsFocused()}>{children}</Shown>
);

interface GuideProps {
  destination: Destination | undefined;
  go: (destination: Destination) => void;
  children: ReactNode;
}

/** Takes the player to a destination as soon as there is one and the screens are there. */
function Guide({ destination, go, children }: GuideProps) {
  const leave = useEffectEvent(go);
  useEffect(() => {
    if (!destination) return;
    // Screens that come up together with the destination, after a game, don't listen yet.
    const timer = setTimeout(() => leave(destination), 0);
    return () => clearTimeout(timer);
  }, [destination]);
  return children;
}
