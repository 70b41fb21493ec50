import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { OutagesAlert } from '../OutagesAlert';

interface ModeRowProps {
  icon: ReactNode;
  title: string;
  isDisabled?: boolean;
  /** The row leads on to a form. */
  isLink?: boolean;
  /** Says that this way to pay is down or unsteady. */
  warning?: string;
  onPress: () => void;
  /** What stands behind the title. */
  children?: ReactNode;
}

/** One way to pay, or the way to it. */
export function ModeRow({
  icon,
  title,
  isDisabled,
  isLink,
  warning,
  onPress,
  children,
}: ModeRowProps) {
  return (
    <TouchableView
      accessibilityRole="button"
      disabled={isDisabled}
      onPress={onPress}
      style={styles.row}
    >
      {icon}
      <View style={styles.words}>
        <View style={styles.line}>
          <Text style={[styles.title, isLink && styles.link, isDisabled && styles.disabled]}>
            {title}
          </Text>
          {children}
        </View>
        <OutagesAlert text={warning} />
      </View>
    </TouchableView>
  );
}

/** The line between two rows. */
export const Rule = () => <View style={styles.rule} />;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_12,
    minHeight: SIZES.s_56,
    paddingHorizontal: SIZES.s_16,
    paddingVertical: SIZES.s_8,
  },
  words: { flex: 1, gap: SIZES.s_2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_8 },
  title: { flexShrink: 1, color: COLORS.support3, fontSize: SIZES.s_14 },
  link: { color: COLORS.tnc },
  disabled: { color: '#A7A7A7' },
  rule: {
    height: SIZES.s_1,
    marginLeft: SIZES.s_60,
    marginRight: SIZES.s_16,
    backgroundColor: COLORS.support7,
  },
});
