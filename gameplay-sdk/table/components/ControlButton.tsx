/*
 * Draws a pill-shaped button with a gradient, a label and an optional picture in front of it. It
 * acts on touch down rather than on release, and fades to half its opacity while pressed. It has
 * no disabled state: whoever renders it leaves it out instead.
 */
import { Image, StyleSheet } from 'react-native';
import { Gradient } from '@/platform/gradient';
import type { ImageSource } from '../../foundation/assets';
import { Text } from '../../foundation/components/Text';
import { TouchDown } from '../../foundation/components/TouchDown';
import { CONTROLS_HEIGHT } from '../../foundation/constants/layout';

interface ControlButtonProps {
  gradientColors: readonly string[];
  /** Runs as soon as the finger touches the button. */
  onPress: () => void;
  buttonText: string;
  textColor: string;
  /**
   * Without a picture the label is the sole child, and `space-around` centres it.
   */
  imgSource?: ImageSource;
}

/** A button of the action bar. One that must not act isn't shown. */
export const ControlButton = ({
  gradientColors,
  onPress,
  buttonText,
  textColor,
  imgSource,
}: ControlButtonProps) => (
  <TouchDown onPress={onPress} style={({ pressed }) => pressed && styles.pressed}>
    <Gradient colors={gradientColors} style={styles.face}>
      {imgSource && <Image source={imgSource} style={styles.icon} />}
      <Text weight="bold" numberOfLines={1} style={[styles.label, { color: textColor }]}>
        {buttonText}
      </Text>
    </Gradient>
  </TouchDown>
);

/**
 * Everything scales with the bar's height. At 50 the face is 30 high with a radius of 25, more
 * than half its height, so the ends are fully round.
 */
const styles = StyleSheet.create({
  pressed: { opacity: 0.5 },
  face: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
    height: 0.6 * CONTROLS_HEIGHT,
    paddingHorizontal: 0.3 * CONTROLS_HEIGHT,
    borderRadius: CONTROLS_HEIGHT / 2,
  },
  icon: {
    width: CONTROLS_HEIGHT / 3,
    height: CONTROLS_HEIGHT / 3,
    marginRight: 0.1 * CONTROLS_HEIGHT,
  },
  label: { fontSize: CONTROLS_HEIGHT / 4 },
});
