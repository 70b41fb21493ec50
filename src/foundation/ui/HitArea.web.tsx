import { type Insets, View } from 'react-native';

/** Browsers know no touch area beyond the bounds: an unseen child reaches out in its place. */
export function HitArea({ slop }: { slop?: Insets | number | null }) {
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof slop === 'number'
    ? { top: slop, right: slop, bottom: slop, left: slop }
    : (slop ?? {});
  if (!top && !right && !bottom && !left) return null;
  return (
    <View
      style={{ position: 'absolute', top: -top, right: -right, bottom: -bottom, left: -left }}
    />
  );
}
