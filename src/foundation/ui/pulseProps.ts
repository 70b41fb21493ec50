import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface PulseProps {
  /** The opacity between two pulses. */
  low: number;
  /** How long it takes to light up, and again to fade. */
  fadeMs: number;
  restMs?: number;
  /** Before the first pulse. */
  delayMs?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}
