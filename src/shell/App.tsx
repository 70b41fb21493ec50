import { useEffect } from 'react';
import { StatusBar, StyleSheet } from 'react-native';
import { APP_BG_GRADIENT_COLORS } from '@/constants/visual';
import { withError } from '@/overlays/ErrorBoundary';
import { firstScreen } from '@/platform/app';
import { SafeArea } from '@/platform/safeArea';
import { AppContainer } from './AppContainer';
import { useBackstage, WithBackstage } from './useBackstage';

export const App = withError(function App() {
  return (
    <SafeArea style={styles.screen}>
      <StatusBar hidden barStyle="dark-content" />
      <WithBackstage>
        <AppContainer />
        <AppLife />
      </WithBackstage>
    </SafeArea>
  );
});

function AppLife() {
  const backstage = useBackstage();
  // On a slow line the first screen's button would wait for it, and so would the lobby.
  useEffect(() => {
    if (backstage) void firstScreen.then(backstage.loadTypeface);
  }, [backstage]);
  return backstage ? <backstage.AppLife /> : null;
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: APP_BG_GRADIENT_COLORS[0] },
});
