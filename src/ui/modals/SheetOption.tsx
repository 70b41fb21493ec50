/*
 * Draws one full-width row of a sheet: an optional icon, the text and an arrow, all inside a
 * single touch target. It holds no state, and a press anywhere on the row goes to onPress.
 */
import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import { appImages } from '../images/appImages';
import { Text } from '../Text';
import { TouchableView } from '../TouchableView';
import { COLORS, SIZES } from '../theme';

interface SheetOptionProps {
  text: string;
  /**
   * Without it no room is kept, so the text moves to the row's left padding.
   */
  icon?: ImageSourcePropType;
  onPress: () => void;
}

/** One of the ways on that a sheet offers. */
export const SheetOption = ({ text, icon, onPress }: SheetOptionProps) => (
  <TouchableView accessibilityRole="button" onPress={onPress} style={styles.row}>
    {icon ? <Image source={icon} style={styles.icon} resizeMode="contain" /> : null}
    <Text style={styles.text}>{text}</Text>
    <Image source={appImages.whiteForwardArrow} style={styles.arrow} resizeMode="contain" />
  </TouchableView>
);

/**
 * The text's flex of 1 pushes the arrow to the far end, and minHeight lets the row grow when the
 * text wraps.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_12,
    minHeight: SIZES.s_56,
    marginTop: SIZES.s_8,
    paddingHorizontal: SIZES.s_12,
    borderRadius: SIZES.s_8,
    backgroundColor: COLORS.whiteAccentWithOpacity08,
  },
  icon: { width: SIZES.s_32, height: SIZES.s_32 },
  text: { flex: 1, color: COLORS.white, fontSize: SIZES.s_14 },
  arrow: { width: SIZES.s_14, height: SIZES.s_14 },
});
