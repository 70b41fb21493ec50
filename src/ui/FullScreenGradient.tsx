import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { APP_BG_GRADIENT_COLORS } from '@/constants/visual';
import { Gradient } from '@/platform/gradient';

interface FullScreenGradientProps {
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}

export function FullScreenGradient({ children, containerStyle }: FullScreenGradientProps) {
  return (
    <Gradient colors={APP_BG_GRADIENT_COLORS} style={[styles.fill, containerStyle]}>
      {children}
    </Gradient>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
