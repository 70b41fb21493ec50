import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { reserveFoot } from '@/platform/screen';
import { SIZES } from '@/ui/theme';

interface ScreenFootProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The buttons at the lower end of a screen. Toasts and running games stay above them. */
export function ScreenFoot({ children, style }: ScreenFootProps) {
  const isFocused = useIsFocused();
  const [height, setHeight] = useState(0);
  useEffect(() => (isFocused ? reserveFoot(height) : undefined), [isFocused, height]);
  return (
    <View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[styles.foot, style]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ foot: { gap: SIZES.s_12, padding: SIZES.s_16 } });
