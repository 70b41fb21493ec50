import { useRef } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { isWithoutTouch, PRESS_AT_ONCE } from '../../foundation/components/drawing';

interface BackdropProps {
  isDim?: boolean;
  onPress?: () => void;
}

/** What lies around a dialog. Only a touch that began there counts, not the one that opened it. */
export function Backdrop({ isDim = false, onPress }: BackdropProps) {
  const isTouched = useRef(false);
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      {...PRESS_AT_ONCE}
      onPressIn={() => {
        isTouched.current = true;
      }}
      onPress={(press) => {
        if (isTouched.current || isWithoutTouch(press)) onPress?.();
        isTouched.current = false;
      }}
      style={[StyleSheet.absoluteFill, isDim && styles.dim]}
      testID="modal-backdrop"
    />
  );
}

const styles = StyleSheet.create({ dim: { backgroundColor: 'rgba(0, 0, 0, 0.7)' } });
