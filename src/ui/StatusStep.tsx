import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { dateFormats } from '@/constants/dates';
import { modifyToFormat } from '@/utils/time';
import { Text } from './Text';
import { COLORS, SIZES } from './theme';

interface StatusStepProps {
  icon: ReactNode;
  title: string;
  details?: string;
  /** When it came to this. */
  at?: string;
  isFailed?: boolean;
  /** The line to the next step. */
  connector?: 'solid' | 'dashed';
  /** How much of the line is drawn, while it is being drawn. */
  drawn?: Animated.Value;
}

/** One of the steps on the way of a payment. */
export const StatusStep = ({
  icon,
  title,
  details,
  at,
  isFailed = false,
  connector,
  drawn,
}: StatusStepProps) => (
  <View style={styles.step}>
    <View style={styles.track}>
      {icon}
      {connector ? (
        <Animated.View
          style={[styles.line, styles[connector], drawn && { transform: [{ scaleY: drawn }] }]}
        />
      ) : null}
    </View>
    <View style={styles.texts}>
      <Text style={[styles.title, isFailed && styles.failed]}>{title}</Text>
      {details ? <Text style={styles.details}>{details}</Text> : null}
      <Text style={styles.date}>{at ? modifyToFormat(at, dateFormats.DDMMMLT) : ''}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  step: { flexDirection: 'row', gap: SIZES.s_12 },
  track: { width: SIZES.s_24, alignItems: 'center' },
  line: {
    flex: 1,
    minHeight: SIZES.s_16,
    marginVertical: SIZES.s_2,
    borderLeftWidth: SIZES.s_2,
    transformOrigin: 'top',
  },
  solid: { borderColor: COLORS.success3 },
  dashed: { borderColor: COLORS.whiteAccentWithOpacity32, borderStyle: 'dashed' },
  texts: { flex: 1, gap: SIZES.s_2, paddingBottom: SIZES.s_16 },
  title: { color: COLORS.white, fontSize: SIZES.s_14, lineHeight: SIZES.s_24 },
  failed: { color: COLORS.danger1 },
  details: {
    color: COLORS.whiteAccentWithOpacity70,
    fontSize: SIZES.s_12,
    lineHeight: SIZES.s_18,
  },
  date: { color: COLORS.whiteAccentWithOpacity60, fontSize: SIZES.s_11 },
});
