import { type ReactNode, useRef } from 'react';
import { Pressable, type PressableProps } from 'react-native';
import { HitArea } from '@/foundation/ui/HitArea';
import { isWithoutTouch, PRESS_AT_ONCE } from '@/foundation/ui/press';
import { useHearing } from '@/foundation/ui/useHearing';

interface TouchDownProps extends Omit<PressableProps, 'onPress' | 'onPressIn' | 'children'> {
  onPress: () => void;
  children?: ReactNode;
}

/** A button that acts as soon as a finger touches it, however short the touch. */
export function TouchDown({ onPress, hitSlop, children, ...rest }: TouchDownProps) {
  const hasActed = useRef(false);
  const hears = useHearing();
  return (
    <Pressable
      accessibilityRole="button"
      {...rest}
      hitSlop={hitSlop}
      {...PRESS_AT_ONCE}
      onPressIn={(press) => {
        hasActed.current = true;
        if (hears(press)) onPress();
      }}
      // A screen reader presses without touching.
      onPress={(press) => {
        if (!hasActed.current && isWithoutTouch(press)) onPress();
        hasActed.current = false;
      }}
    >
      <HitArea slop={hitSlop} />
      {children}
    </Pressable>
  );
}
