import type { ViewProps } from 'react-native';
import {
  initialWindowMetrics,
  SafeAreaProvider,
  SafeAreaView,
} from 'react-native-safe-area-context';

/** Keeps its content clear of the phone's notch and bars. */
export function SafeArea(props: ViewProps) {
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <SafeAreaView {...props} />
    </SafeAreaProvider>
  );
}
