import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { APP_BG_GRADIENT_COLORS } from './palette';

interface FullScreenGradientProps {
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}

export const FullScreenGradient = ({ children, containerStyle }: FullScreenGradientProps) => (
  <Gradient
    colors={APP_BG_GRADIENT_COLORS}
    style={[fullScreenGradientStyles.container, containerStyle]}
  >
    {children}
  </Gradient>
);

export const fullScreenGradientStyles = StyleSheet.create({ container: { flex: 1 } });
