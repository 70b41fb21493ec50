import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '../../foundation/components/Text';
import { SIZES } from '../../foundation/constants/style';
import { useSecondsLeft } from '../time/useSecondsLeft';

interface MessageProps {
  settlementType: 'message';
  settlementMessage: string;
}

interface TimerProps {
  settlementType: 'timer';
  /** The seconds left stand in place of "/time/". */
  settlementMessage: string;
  /** The moment to which it counts. */
  expiry: number;
  /** The last second has begun. */
  handleClose: () => void;
  /** Counts unseen. */
  hideTimer?: boolean;
}

/** One line under the outcome, with or without a countdown. */
export const GameSettlementInfo = (props: MessageProps | TimerProps) =>
  props.settlementType === 'timer' ? (
    <Countdown {...props} />
  ) : (
    <Text style={styles.line}>{props.settlementMessage}</Text>
  );

function Countdown({ settlementMessage, expiry, handleClose, hideTimer = false }: TimerProps) {
  const seconds = useSecondsLeft(expiry);
  const isOver = seconds === 0;
  const close = useEffectEvent(handleClose);
  useEffect(() => {
    if (isOver) close();
  }, [isOver]);
  if (hideTimer || isOver) return null;
  return <Text style={styles.line}>{settlementMessage.replace('/time/', `${seconds}`)}</Text>;
}

export const LINE_HEIGHT = SIZES.s_15;

const styles = StyleSheet.create({
  line: { color: '#fff', fontSize: SIZES.s_12, lineHeight: LINE_HEIGHT },
});
