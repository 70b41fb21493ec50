import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { HitArea } from './HitArea';
import { useHearing } from './useHearing';

interface TouchableViewProps extends TouchableOpacityProps {
  /** For a button that changes what it does, or does the same as one of another screen. */
  job?: string;
  /** Where the last tap was, it can be read for a second before it takes one. */
  pays?: boolean;
}

/** A pressable that dims as soon as a finger touches it. */
export function TouchableView({
  children,
  hitSlop = 0,
  activeOpacity = 0.5,
  onPress,
  job,
  pays,
  ...rest
}: TouchableViewProps) {
  const hears = useHearing(job, pays);
  return (
    <TouchableOpacity
      delayPressIn={0}
      {...rest}
      hitSlop={hitSlop}
      activeOpacity={activeOpacity}
      onPress={
        onPress &&
        ((press) => {
          if (hears(press)) onPress(press);
        })
      }
    >
      <HitArea slop={hitSlop} />
      {children}
    </TouchableOpacity>
  );
}
