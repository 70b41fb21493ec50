import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface DriftProps {
  /** Of one pass; the next one begins at once. */
  duration: number;
  /** From where to where it moves sideways. */
  from?: number;
  to?: number;
  /** Whether it makes a full turn in each pass. */
  turns?: boolean;
  /** Whether each pass begins unseen. */
  fadesIn?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}
