/*
 * Draws a header icon as a button whose touch area reaches past its edges, to the right and
 * downwards. The label isn't drawn; it is the name that screen readers, and the tests, find the
 * button by.
 */
import { Image, type ImageStyle, StyleSheet } from 'react-native';
import type { GamePlayImages } from '../../foundation/assets';
import { TouchDown } from '../../foundation/components/TouchDown';
import { HEADER_HEIGHT } from '../../foundation/constants/layout';

/** The header is lower than a finger is wide. */
export const headerHitSlop = {
  top: 0,
  left: 0,
  right: 0.3 * HEADER_HEIGHT,
  bottom: 0.6 * HEADER_HEIGHT,
} as const;

interface HeaderButtonProps {
  label: string;
  icon: (typeof GamePlayImages)[keyof typeof GamePlayImages];
  /**
   * Applied after the default icon style, so it can override the size as well as add to it.
   */
  iconStyle?: ImageStyle;
  onPress: () => void;
}

/** An icon in the header that opens a menu. */
export const HeaderButton = ({ label, icon, iconStyle, onPress }: HeaderButtonProps) => (
  <TouchDown
    accessibilityLabel={label}
    hitSlop={headerHitSlop}
    onPress={onPress}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
  >
    <Image source={icon} style={[styles.icon, iconStyle]} />
  </TouchDown>
);

/**
 * At a header height of 40 the button is about 48.5 wide and 40 high, and its touch area extends a
 * further 12 to the right and 24 below.
 */
const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 1.2134 * HEADER_HEIGHT,
    height: HEADER_HEIGHT,
  },
  pressed: { opacity: 0.5 },
  icon: { width: 0.467 * HEADER_HEIGHT, height: 0.467 * HEADER_HEIGHT },
});
