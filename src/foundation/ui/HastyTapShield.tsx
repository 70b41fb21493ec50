import { useEffect, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { keepsKeyboard } from '@/platform/textFields';
import { HASTY_TAPS_MS, READING_MS } from '../hastyTaps';

const swallow = () => {};

interface HastyTapShieldProps {
  /** Whether a tap pays for what lies under it. */
  pays?: boolean;
}

/** Lies over what has come or moved without a tap, until one can be meant for it. */
export function HastyTapShield({ pays }: HastyTapShieldProps) {
  const [isUp, setIsUp] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsUp(false), pays ? READING_MS : HASTY_TAPS_MS);
    return () => clearTimeout(timer);
  }, [pays]);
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
