import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { SIZES } from './theme';

const RIM = [
  'rgba(255, 255, 255, 0.15)',
  'rgba(255, 255, 255, 0.06)',
  'rgba(255, 255, 255, 0.02)',
  'rgba(255, 255, 255, 0)',
];
const BODY = ['#3E0345', '#3E034500'];

/** A card behind a screen's content, open at its lower end. */
export const VQContentGradient = ({ children }: { children: ReactNode }) => (
  <View style={styles.holder}>
    <Gradient colors={RIM} style={styles.rim}>
      <Gradient colors={BODY} style={styles.body}>
        {children}
      </Gradient>
    </Gradient>
  </View>
);

const corners = { borderTopLeftRadius: SIZES.s_20, borderTopRightRadius: SIZES.s_20 };

const styles = StyleSheet.create({
  holder: { flex: 1, marginTop: SIZES.s_8, marginHorizontal: SIZES.s_8 },
  rim: { flex: 1, padding: SIZES.s_1, paddingBottom: 0, ...corners },
  body: { flex: 1, overflow: 'hidden', ...corners },
});
