import type { Insets } from 'react-native';

/** Phones widen the touch area of a control by themselves. */
export function HitArea(_: { slop?: Insets | number | null }) {
  return null;
}
