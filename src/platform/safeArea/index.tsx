import { useEffect, useState } from 'react';
import { type LayoutRectangle, StyleSheet, View, type ViewProps } from 'react-native';
import {
  initialWindowMetrics,
  SafeAreaProvider,
  SafeAreaView,
  useSafeAreaFrame,
  useSafeAreaInsets,
} from 'react-native-safe-area-context';
import { onKeyboardMove } from '../keyboard';
import { useWindowSize } from '../screen';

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
        <AboveKeyboard style={styles.content}>{children}</AboveKeyboard>
      </SafeAreaView>
    </SafeAreaProvider>
  );
}

/**
 * Ends where the keyboard begins, for which the system no longer makes room. It reaches down to the
 * screen's edge. A phone on its side brings a field of its own with the keyboard.
 */
export function AboveKeyboard({ style, ...rest }: ViewProps) {
  const { y, width, height } = useClearArea();
  const [keyboardTop, setKeyboardTop] = useState(0);
  useEffect(() => onKeyboardMove(setKeyboardTop), []);
  const isCovered = height > width && keyboardTop > 0 && keyboardTop < y + height;
  return (
    <View {...rest} style={[style, isCovered && { paddingBottom: y + height - keyboardTop }]} />
  );
}

/** The part of the screen that neither the notch nor a bar of the system covers. */
export function useClearArea(): LayoutRectangle {
  const { width, height } = useSafeAreaFrame();
  const { top, right, bottom, left } = useSafeAreaInsets();
  return { x: left, y: top, width: width - left - right, height: height - top - bottom };
}

const styles = StyleSheet.create({ content: { flex: 1 } });
