import { useEffect, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { keepsKeyboard } from '@/platform/textFields';
import { HASTY_TAPS_MS } from '../hastyTaps';

const swallow = () => {};

/** Lies over what a tap has just put there, until another tap can be meant for it. */
export function HastyTapShield() {
  const [isUp, setIsUp] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsUp(false), HASTY_TAPS_MS);
    return () => clearTimeout(timer);
  }, []);
  return isUp ? (
    <Pressable
      accessible={false}
      tabIndex={-1}
      {...keepsKeyboard}
      onPress={swallow}
      style={StyleSheet.absoluteFill}
      testID="hasty-tap-shield"
    />
  ) : null;
}
