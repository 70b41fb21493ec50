import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { APP_BG_GRADIENT_COLORS } from '@/constants/visual';
import { Gradient } from '@/platform/gradient';
import { SIZES } from './theme';

const RIM_COLORS = [
  'rgba(255, 255, 255,0.21)',
  'rgba(255, 255, 255,0.06)',
  'rgba(255, 255, 255,0.02)',
  'rgba(255, 255, 255,0)',
];

interface VQLinearGradientProps {
  children?: ReactNode;
  bgColor?: readonly string[];
}

/** The rounded panel of most content screens, with a thin rim that shines at the top. */
export function VQLinearGradient({ children, bgColor }: VQLinearGradientProps) {
  return (
    <View style={styles.holder}>
      <Gradient colors={RIM_COLORS} style={styles.panel}>
        <Gradient colors={bgColor?.length ? bgColor : APP_BG_GRADIENT_COLORS} style={styles.panel}>
          {children}
        </Gradient>
      </Gradient>
    </View>
  );
}

const styles = StyleSheet.create({
  holder: {
    flex: 1,
    width: '100%',
    paddingTop: SIZES.s_8,
    paddingHorizontal: SIZES.s_8,
  },
  panel: {
    height: '100%',
    margin: SIZES.s_1,
    borderTopLeftRadius: SIZES.s_20,
    borderTopRightRadius: SIZES.s_20,
  },
});
