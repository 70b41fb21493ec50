/*
 * Puts the table screens inside what they need to run alone: an error boundary, a store and the
 * safe area. The gradient is outermost, so it lies behind the safe area too.
 */
import { StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { FullScreenGradient } from '@/foundation/ui/FullScreenGradient';
import { SafeArea } from '@/platform/safeArea';
import { withError } from '../foundation/components/ErrorBoundary';
import { GamePlay } from '../table';
import { standaloneStore } from './store';

/** The SDK's screens as an app of their own. */
export const GamePlayApp = withError(function GamePlayApp() {
  return (
    <FullScreenGradient>
      <SafeArea style={styles.fill}>
        <Provider store={standaloneStore}>
          <View style={styles.fill}>
            <GamePlay />
          </View>
        </Provider>
      </SafeArea>
    </FullScreenGradient>
  );
});

/**
 * A React Native view is only as tall as its content unless it flexes, so both layers pass the
 * height down.
 */
const styles = StyleSheet.create({ fill: { flex: 1 } });
