import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface AnimationControls {
  /** From the first frame. */
  play(): void;
  pause(): void;
  /** Back to the first frame, at rest. */
  reset(): void;
}

export interface AnimationProps {
  /** The parsed animation document. */
  source: object;
  loop?: boolean;
  autoPlay?: boolean;
  /** Where it begins, or rests if it does not play, from 0 to 1. */
  progress?: number;
  speed?: number;
  resizeMode?: 'contain' | 'cover';
  /** When it has played to its end, or cannot be played at all; never for a running loop. */
  onFinish?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  ref?: Ref<AnimationControls>;
}
