import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { APP_BG_GRADIENT_COLORS, TOUCHABLE_HIT_SLOP } from '@/constants/visual';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { TouchableView } from '@/ui/TouchableView';
import { SIZES } from '@/ui/theme';
import { ScreenTitle } from './ScreenTitle';

interface HeaderBarProps {
  /** A locale key, or a text to show as it is. */
  title?: string;
  /** Whose texts hold the title, if not the app's. */
  source?: string;
  subTitle?: ReactNode;
  left?: ReactNode;
  /** What stands at the right end. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The bar that all screens behind the lobby have at their top. */
export const HeaderBar = ({ title, source, subTitle, left, children, style }: HeaderBarProps) => (
  <View style={[styles.bar, style]}>
    {left}
    <View style={styles.titles}>
      <ScreenTitle title={title} source={source} />
      {subTitle ? <View style={styles.subTitle}>{subTitle}</View> : null}
    </View>
    {children}
  </View>
);

export const HeaderCloseButton = ({ size, onPress }: { size: number; onPress: () => void }) => (
  <TouchableView
    accessibilityLabel="Close"
    accessibilityRole="button"
    hitSlop={TOUCHABLE_HIT_SLOP}
    onPress={onPress}
  >
    <SvgIcons.CloseCircle width={size} />
  </TouchableView>
);

const styles = StyleSheet.create({
  bar: {
    minHeight: SIZES.s_56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_12,
    paddingHorizontal: SIZES.s_16,
    backgroundColor: APP_BG_GRADIENT_COLORS[0],
  },
  titles: { flex: 1 },
  subTitle: { maxWidth: SIZES.s_312, height: SIZES.s_18 },
});
