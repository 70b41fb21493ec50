import { type CountdownFormat, formatCountdown } from '@/foundation/countdown';
import { useCountdown } from '@/foundation/useCountdown';
import { Text, type TextProps } from './Text';

interface CountdownDisplayProps extends CountdownFormat, Omit<TextProps, 'children'> {
  /** Milliseconds since 1970. */
  end: number;
  /** Runs once for each end, at once for one that has passed already. */
  onEnd?: () => void;
}

/** The time left until an end, in hours, minutes and seconds unless told otherwise. */
export function CountdownDisplay({ end, onEnd, units, labels, ...text }: CountdownDisplayProps) {
  return <Text {...text}>{formatCountdown(useCountdown(end, onEnd), { units, labels })}</Text>;
}
