/*
 * Draws the gradient with the native library, handing it at least two colours: a single one is
 * doubled, none becomes transparent twice.
 */
import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient';
import type { GradientProps } from './types';

export function Gradient({ colors, locations, ...rest }: GradientProps) {
  const [first = 'transparent', second = first, ...others] = colors;
  return (
    <LinearGradient
      {...rest}
      colors={[first, second, ...others]}
      locations={locations as LinearGradientProps['locations']}
    />
  );
}
