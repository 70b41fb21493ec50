import {
  KeyboardAvoidingView,
  type LayoutRectangle,
  StyleSheet,
  type ViewProps,
} from 'react-native';
import {
  initialWindowMetrics,
  SafeAreaProvider,
  SafeAreaView,
  useSafeAreaFrame,
  useSafeAreaInsets,
} from 'react-native-safe-area-context';
import { useWindowSize } from '../screen';

/**
 * Keeps upright screens clear of the phone's notch and bars, and of the keyboard, for which the system
 * no longer makes room. What lies on its side gets the whole screen, and finds its place by `useClearArea`.
 */
export function SafeArea({ children, ...rest }: ViewProps) {
  const { width, height } = useWindowSize();
  const isUpright = height > width;
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <SafeAreaView {...rest} edges={isUpright ? undefined : []}>
        <KeyboardAvoidingView behavior="padding" enabled={isUpright} style={styles.content}>
          {children}
        </KeyboardAvoidingView>
      </SafeAreaView>
    </SafeAreaProvider>
  );
}

/** The part of the screen that neither the notch nor a bar of the system covers. */
export function useClearArea(): LayoutRectangle {
  const { width, height } = useSafeAreaFrame();
  const { top, right, bottom, left } = useSafeAreaInsets();
  return { x: left, y: top, width: width - left - right, height: height - top - bottom };
}

const styles = StyleSheet.create({ content: { flex: 1 } });
