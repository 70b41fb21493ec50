/*
 * Draws an on/off switch from a gradient track and a round image. It keeps no state: `checked`
 * comes from the caller, and a tap just calls `onPress`, so the switch moves once the caller
 * passes a new value.
 */
import { Image, StyleSheet } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { GamePlayImages } from '../../../foundation/assets';
import { TouchDown } from '../../../foundation/components/TouchDown';

interface CheckboxInputProps {
  label: string;
  checked: boolean;
  onPress: () => void;
}

const ON = ['#B4EC51', '#429321'];
const OFF = ['#F5515F', '#9F041B'];

/** A switch that turns under the finger. */
export const CheckboxInput = ({ label, checked, onPress }: CheckboxInputProps) => (
  <TouchDown
    accessibilityRole="switch"
    accessibilityLabel={label}
    aria-checked={checked}
    hitSlop={12}
    onPress={onPress}
  >
    <Gradient colors={checked ? ON : OFF} style={[styles.track, checked && styles.checked]}>
      <Image
        source={checked ? GamePlayImages.SettingsTick : GamePlayImages.SettingsCross}
        style={styles.knob}
      />
    </Gradient>
  </TouchDown>
);

/**
 * The knob of 16 and a padding of 2 on both sides fill the track's height of 20. Off, the knob
 * starts 2 from the left; `flex-end` moves it to 40 - 2 - 16 = 22.
 */
const styles = StyleSheet.create({
  track: { width: 40, height: 20, padding: 2, borderRadius: 10 },
  checked: { alignItems: 'flex-end' },
  knob: { width: 16, height: 16, borderRadius: 8, backgroundColor: '#ffffff' },
});
