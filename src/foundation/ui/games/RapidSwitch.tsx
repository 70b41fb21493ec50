import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { PALETTE } from '../palette';
import { SIZES } from '../sizes';
import { TouchableView } from '../TouchableView';
import type { Typeface } from './typeface';

interface RapidSwitchProps {
  Text: Typeface;
  label: string;
  pictures: { rapid: ImageSourcePropType; tick: ImageSourcePropType };
  isOn: boolean;
  onPress: () => void;
}

/** Switches a list between its rapid games and the others. */
export const RapidSwitch = ({ Text, label, pictures, isOn, onPress }: RapidSwitchProps) => (
  <TouchableView
    accessibilityLabel={label}
    accessibilityRole="switch"
    aria-checked={isOn}
    hitSlop={{ top: SIZES.s_8, bottom: SIZES.s_8 }}
    onPress={onPress}
    style={styles.pill}
  >
    {isOn ? (
      <Image source={pictures.tick} style={styles.mark} />
    ) : (
      <View style={[styles.mark, styles.ring]} />
    )}
    <Image source={pictures.rapid} style={styles.mark} />
    <Text weight="bold" style={styles.label}>
      {label}
    </Text>
  </TouchableView>
);

const styles = StyleSheet.create({
  pill: {
    height: SIZES.s_28,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_4,
    paddingHorizontal: SIZES.s_8,
    borderRadius: SIZES.s_14,
    backgroundColor: 'rgba(0, 0, 0, 0.32)',
  },
  mark: { width: SIZES.s_14, height: SIZES.s_14 },
  ring: {
    borderWidth: SIZES.s_1,
    borderRadius: SIZES.s_7,
    borderColor: 'rgba(255, 255, 255, 0.60)',
  },
  label: {
    color: PALETTE.white,
    fontSize: SIZES.s_11,
    lineHeight: SIZES.s_16,
    textTransform: 'uppercase',
  },
});
