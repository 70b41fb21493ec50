import { useEffect, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { keepsKeyboard } from '@/platform/textFields';
import { HASTY_TAPS_MS } from '../hastyTaps';

const swallow = () => {};

interface HastyTapShieldProps {
  lastingMs?: number;
}

/** Lies over what has come or moved without a tap, until one can be meant for it. */
export function HastyTapShield({ lastingMs = HASTY_TAPS_MS }: HastyTapShieldProps) {
  const [isUp, setIsUp] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsUp(false), lastingMs);
    return () => clearTimeout(timer);
  }, [lastingMs]);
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
