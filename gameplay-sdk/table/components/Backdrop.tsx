import { useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { isWithoutTouch, PRESS_AT_ONCE } from '../../foundation/components/drawing';
import { ANIMATION_TIME } from '../../foundation/constants/tableTimes';

interface BackdropProps {
  isDim?: boolean;
  onPress?: () => void;
}

/**
 * What lies around a dialog. Only a touch that began there counts, not the one that opened it, nor the
 * second one of a double tap.
 */
export function Backdrop({ isDim = false, onPress }: BackdropProps) {
  const isTouched = useRef(false);
  const isStanding = useIsStanding();
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      disabled={!isStanding}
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

/** False for as long as a dialog may be coming in. */
function useIsStanding(): boolean {
  const [isStanding, setIsStanding] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsStanding(true), ANIMATION_TIME.xs);
    return () => clearTimeout(timer);
  }, []);
  return isStanding;
}

const styles = StyleSheet.create({ dim: { backgroundColor: 'rgba(0, 0, 0, 0.7)' } });
