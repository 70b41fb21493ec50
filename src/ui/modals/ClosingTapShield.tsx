import { useEffect, useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { Logger } from '@/core/logger';
import { createEmitter } from '@/foundation/createEmitter';
import { HASTY_TAPS_MS } from '@/foundation/hastyTaps';

interface Tap {
  x: number;
  y: number;
  at: number;
}

const sheets = createEmitter<{ closed: [by: Tap] }>('sheets', Logger.write);

/** Tells the shields where a tap has closed a sheet. Returns what watches the sheet's touches. */
export function useClosingTap(isVisible: boolean) {
  const tap = useRef<Tap>(undefined);
  useEffect(() => {
    if (!isVisible) return;
    // Also when its owner takes the sheet away without closing it first.
    return () => {
      if (tap.current && performance.now() - tap.current.at < HASTY_TAPS_MS) {
        sheets.emit('closed', tap.current);
      }
    };
  }, [isVisible]);
  return ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent): boolean => {
    tap.current = { x: pageX, y: pageY, at: performance.now() };
    return false;
  };
}

/**
 * Lies for a moment where a tap has closed a sheet: the second one of a double tap would press what
 * was under it. Everything else can be touched at once.
 */
export function ClosingTapShield() {
  const [tap, setTap] = useState<Tap>();
  useEffect(() => sheets.on('closed', setTap), []);
  useEffect(() => {
    if (!tap) return;
    const timer = setTimeout(() => setTap(undefined), HASTY_TAPS_MS);
    return () => clearTimeout(timer);
  }, [tap]);
  if (!tap) return null;
  return (
    <View
      style={[styles.shield, { left: tap.x - reach, top: tap.y - reach }]}
      testID="closing-tap-shield"
    />
  );
}

/** How far apart the two taps of a thumb may lie. */
const reach = 24;

const styles = StyleSheet.create({
  shield: { position: 'absolute', width: 2 * reach, height: 2 * reach },
});
