import { Children, Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { OutagesAlert } from '../OutagesAlert';

interface ModeRowProps {
  icon: ReactNode;
  title: string;
  /** A second line under the title. */
  detail?: string;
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
  detail,
  isDisabled,
  isLink,
  warning,
  onPress,
  children,
}: ModeRowProps) {
  return (
    <TouchableView
      pays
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
        {detail ? <Text style={styles.detail}>{detail}</Text> : null}
        <OutagesAlert text={warning} />
      </View>
    </TouchableView>
  );
}

/** The line between two rows. */
export const Rule = () => <View style={styles.rule} />;

/** Rows with a line between each two of them. */
export const Ruled = ({ children }: { children: ReactNode }) =>
  Children.toArray(children).map((row, at) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the rows keep their own keys.
    <Fragment key={at}>
      {at > 0 ? <Rule /> : null}
      {row}
    </Fragment>
  ));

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
  detail: { color: COLORS.blackAccent2, fontSize: SIZES.s_12 },
  link: { color: COLORS.link },
  disabled: { color: '#A7A7A7' },
  rule: {
    height: SIZES.s_1,
    marginLeft: SIZES.s_60,
    marginRight: SIZES.s_16,
    backgroundColor: COLORS.support7,
  },
});
