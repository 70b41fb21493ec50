import { useEffect, useState } from 'react';
import { type LayoutRectangle, View, type ViewProps } from 'react-native';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import { onKeyboardMove } from '../keyboard';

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
