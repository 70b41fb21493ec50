import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { HitArea } from './HitArea';

/** A pressable that dims while it is pressed. */
export function TouchableView({
  children,
  hitSlop = 0,
  activeOpacity = 0.5,
  ...rest
}: TouchableOpacityProps) {
  return (
    <TouchableOpacity {...rest} hitSlop={hitSlop} activeOpacity={activeOpacity}>
      <HitArea slop={hitSlop} />
      {children}
    </TouchableOpacity>
  );
}
