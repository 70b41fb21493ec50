import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { HitArea } from './HitArea';

const NO_SLOP = { left: 0, right: 0, top: 0, bottom: 0 };

export type TouchableViewProps = TouchableOpacityProps;

/** A pressable that dims while it is pressed. */
export function TouchableView({
  children,
  hitSlop = NO_SLOP,
  activeOpacity = 0.5,
  ...rest
}: TouchableViewProps) {
  return (
    <TouchableOpacity {...rest} hitSlop={hitSlop} activeOpacity={activeOpacity}>
      <HitArea slop={hitSlop} />
      {children}
    </TouchableOpacity>
  );
}
