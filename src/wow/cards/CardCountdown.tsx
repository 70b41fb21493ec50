/*
 * Writes a label and a running countdown as one line of text in a colour of its own.
 */
import { StyleSheet } from 'react-native';
import { CountdownDisplay } from '@/ui/CountdownDisplay';
import { Text } from '@/ui/Text';
import { SIZES } from '@/ui/theme';

interface CardCountdownProps {
  label: string;
  /** Milliseconds since 1970. */
  end: number;
  /**
   * Passed on together with the end, as only the label is taken out of the props.
   */
  onEnd: () => void;
}

const units = ['day', 'hour', 'minute', 'second'] as const;

/** How long something on a card stays, or takes to come. */
export const CardCountdown = ({ label, ...countdown }: CardCountdownProps) => (
  <Text style={styles.text}>
    {`${label} `}
    <CountdownDisplay {...countdown} units={units} labels="letters" style={styles.text} />
  </Text>
);

/**
 * Digits of equal width keep the line still.
 */
const styles = StyleSheet.create({
  text: { color: 'rgba(255, 97, 97, 1)', fontSize: SIZES.s_12, fontVariant: ['tabular-nums'] },
});
