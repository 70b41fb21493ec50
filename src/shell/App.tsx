import { Suspense, useState } from 'react';
import { StatusBar, StyleSheet } from 'react-native';
import {
  initialWindowMetrics,
  SafeAreaProvider,
  SafeAreaView,
} from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { APP_BG_GRADIENT_COLORS } from '@/constants/visual';
import { CallDetector } from '@/overlays/CallDetector';
import { withError } from '@/overlays/ErrorBoundary';
import { Loader } from '@/overlays/Loader';
import { windowSize } from '@/platform/screen';
import { store, useAppSelector } from '@/store';
import { AppContainer } from './AppContainer';
import { InfoModal } from './session/laterScreens';
import { startServices } from './startServices';
import { useAppLife } from './useAppLife';

// Before the app is registered, so that its first screen finds the services running.
startServices();

// Without measures to start with, nothing would be drawn until they have been taken.
const pageMetrics = {
  frame: { x: 0, y: 0, ...windowSize() },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

export const App = withError(function App() {
  useAppLife();
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics ?? pageMetrics}>
      <StatusBar hidden barStyle="dark-content" />
      <SafeAreaView style={styles.screen}>
        <Provider store={store}>
          <AppContainer />
          <Loader />
          <Information />
          <CallDetector />
        </Provider>
      </SafeAreaView>
    </SafeAreaProvider>
  );
});

/** The modal's code is there once a player is in; nothing has to be said before. */
function Information() {
  const isVisible = useAppSelector((state) => state.infoModalReducer.isVisible);
  const [isNeeded, setIsNeeded] = useState(false);
  if (isVisible && !isNeeded) setIsNeeded(true);
  return isNeeded ? (
    <Suspense fallback={null}>
      <InfoModal />
    </Suspense>
  ) : null;
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: APP_BG_GRADIENT_COLORS[0] },
});
