import { StyleSheet, type ViewProps } from 'react-native';
import {
  initialWindowMetrics,
  SafeAreaProvider,
  SafeAreaView,
} from 'react-native-safe-area-context';
import { useWindowSize } from '../screen';
import { ToastLayer } from '../toast/ToastLayer';
import { AboveKeyboard } from './clearArea';

export { AboveKeyboard, useClearArea } from './clearArea';

/**
 * Keeps upright screens clear of the phone's notch, its bars and its keyboard. What lies on its side gets
 * the whole screen, and finds its place by `useClearArea`.
 */
export function SafeArea({ children, ...rest }: ViewProps) {
  const { width, height } = useWindowSize();
  const isUpright = height > width;
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <SafeAreaView {...rest} edges={isUpright ? undefined : []}>
        <AboveKeyboard style={styles.content}>
          <ToastLayer>{children}</ToastLayer>
        </AboveKeyboard>
      </SafeAreaView>
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({ content: { flex: 1 } });
