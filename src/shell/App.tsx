import { StatusBar, StyleSheet } from 'react-native';
import { Provider } from 'react-redux';
import { APP_BG_GRADIENT_COLORS } from '@/constants/visual';
import { withError } from '@/overlays/ErrorBoundary';
import { SafeArea } from '@/platform/safeArea';
import { store } from '@/store';
import { AppContainer } from './AppContainer';
import { useBackstage, WithBackstage } from './useBackstage';

export const App = withError(function App() {
  return (
    <SafeArea style={styles.screen}>
      <StatusBar hidden barStyle="dark-content" />
      <Provider store={store}>
        <WithBackstage>
          <AppContainer />
          <AppLife />
        </WithBackstage>
      </Provider>
    </SafeArea>
  );
});

function AppLife() {
  const backstage = useBackstage();
  return backstage ? <backstage.AppLife /> : null;
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: APP_BG_GRADIENT_COLORS[0] },
});
