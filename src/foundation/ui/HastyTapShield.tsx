import { useEffect, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { keepsKeyboard } from '@/platform/textFields';
import { HASTY_TAPS_MS, READING_MS } from '../hastyTaps';

const swallow = () => {};

interface HastyTapShieldProps {
  /** Whether a tap pays for what lies under it. */
  pays?: boolean;
  /** For a list, which rests whenever its rows change places, but not as it opens. */
  order?: string;
}

/** Lies over what has come or moved without a tap, until one can be meant for it. */
export function HastyTapShield({ pays, order = '' }: HastyTapShieldProps) {
  const [settled, settle] = useState(order || undefined);
  useEffect(() => {
    const timer = setTimeout(() => settle(order), pays ? READING_MS : HASTY_TAPS_MS);
    return () => clearTimeout(timer);
  }, [pays, order]);
  return settled === order ? null : (
    <Pressable
      accessible={false}
      tabIndex={-1}
      {...keepsKeyboard}
      onPress={swallow}
      style={StyleSheet.absoluteFill}
      testID="hasty-tap-shield"
    />
  );
}
