import { useEffect, useRef } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { HASTY_TAPS_MS } from '../hastyTaps';
import { isWithoutTouch, PRESS_AT_ONCE } from './press';
import { useHearing } from './useHearing';

interface BackdropProps {
  /** Whether the sheet has come all the way in. */
  isStanding?: boolean;
  /** How long it still comes in, for who only knows that. */
  entranceMs?: number;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * What lies around a sheet. A touch counts that began there once the sheet had stood for a moment: any
 * other was meant for what opened it.
 */
export function Backdrop({ isStanding = true, entranceMs = 0, onPress, style }: BackdropProps) {
  const openFrom = useRef(Infinity);
  useEffect(() => {
    openFrom.current = isStanding ? performance.now() + entranceMs + HASTY_TAPS_MS : Infinity;
  }, [isStanding, entranceMs]);
  const isMeant = () => performance.now() >= openFrom.current;
  const hears = useHearing();
  const touch = useRef<'meant' | 'hasty'>(undefined);
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      {...PRESS_AT_ONCE}
      onPressIn={() => {
        touch.current = isMeant() ? 'meant' : 'hasty';
      }}
      onPress={(press) => {
        const isPress = touch.current ? touch.current === 'meant' : isWithoutTouch(press);
        touch.current = undefined;
        if (isPress && isMeant() && hears(press)) onPress?.();
      }}
      style={[StyleSheet.absoluteFill, style]}
      testID="modal-backdrop"
    />
  );
}
