import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { SIZES } from './theme';

interface RimmedPanelProps {
  /** From top to bottom. */
  rimColors: readonly string[];
  colors: readonly string[];
  /** Between the rim and the room around the panel. */
  margin?: number;
  children?: ReactNode;
}

/** Holds a screen's content: round at the top, open at its lower end, within a thin rim of light. */
export const RimmedPanel = ({ rimColors, colors, margin, children }: RimmedPanelProps) => (
  <View style={styles.holder}>
    <Gradient colors={rimColors} style={[styles.rim, { margin }]}>
      <Gradient colors={colors} style={styles.body}>
        {children}
      </Gradient>
    </Gradient>
  </View>
);

const corners = { borderTopLeftRadius: SIZES.s_20, borderTopRightRadius: SIZES.s_20 };

const styles = StyleSheet.create({
  holder: { flex: 1, width: '100%', paddingTop: SIZES.s_8, paddingHorizontal: SIZES.s_8 },
  rim: { flex: 1, padding: SIZES.s_1, paddingBottom: 0, ...corners },
  body: { flex: 1, overflow: 'hidden', ...corners },
});
