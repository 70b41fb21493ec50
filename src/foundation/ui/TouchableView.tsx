import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { HitArea } from './HitArea';

/** A pressable that dims as soon as a finger touches it. */
export function TouchableView({
  children,
  hitSlop = 0,
  activeOpacity = 0.5,
  ...rest
}: TouchableOpacityProps) {
  return (
    <TouchableOpacity delayPressIn={0} {...rest} hitSlop={hitSlop} activeOpacity={activeOpacity}>
      <HitArea slop={hitSlop} />
      {children}
    </TouchableOpacity>
  );
}
