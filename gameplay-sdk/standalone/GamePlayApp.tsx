import { StyleSheet, View } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { withError } from '../foundation/components/ErrorBoundary';
import { FullScreenGradient } from '../foundation/components/FullScreenGradient';
import { GamePlay } from '../table';
import { standaloneStore } from './store';

/** The SDK's screens as an app of their own. */
export const GamePlayApp = withError(function GamePlayApp() {
  return (
    <SafeAreaProvider>
      <FullScreenGradient>
        <SafeAreaView style={styles.fill}>
          <Provider store={standaloneStore}>
            <View style={styles.fill}>
              <GamePlay />
            </View>
          </Provider>
        </SafeAreaView>
      </FullScreenGradient>
    </SafeAreaProvider>
  );
});

const styles = StyleSheet.create({ fill: { flex: 1 } });
