/*
 * Shows the current phase of a tournament as one line of text. phaseOf picks the words, and its
 * result also picks the form: seats give two alternating lines, a moment ahead gives a running
 * countdown, a moment gone by gives a clock time, and neither gives the words alone. When a
 * countdown ends, the whole component draws again and asks phaseOf anew.
 */
import { useReducer } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatCountdown } from '@/foundation/countdown';
import { serverNow } from '@/foundation/serverClock';
import { LinesInTurn } from '@/foundation/ui/linesInTurn/LinesInTurn';
import { useCountdown } from '@/foundation/useCountdown';
import { Text } from '../../foundation/components/Text';
import { COLORS, readable, SIZES } from '../../foundation/constants/style';
import { TOURNAMENT_CARD_SIT_AND_GO_ANIMATION_CONFIG } from '../../foundation/constants/uiTimes';
import { getFormattedMessage, modifyToFormat } from '../../foundation/utils/formats';
import type { TournamentRecord } from '../../store/records/tournaments';
import { phaseOf } from '../tournamentRules';
import { useTournamentTexts } from './useTournamentTexts';

/**
 * The keys match the tones a phase can have.
 */
const TONES = { plain: '#000000', good: COLORS.success1, urgent: COLORS.accent3 };
const { delay, duration } = TOURNAMENT_CARD_SIT_AND_GO_ANIMATION_CONFIG;
const UNITS = ['day', 'hour', 'minute', 'second'] as const;

/** What happens next in a tournament, and when. */
export function TournamentCountDownTimer({ tournament }: { tournament: TournamentRecord }) {
  const textOf = useTournamentTexts();
  // The count itself is never read; raising it only forces a new render. That render reads a later
  // time, so "In" with a countdown can turn into "At" with the clock time.
  const [, drawAgain] = useReducer((draws: number) => draws + 1, 0);
  // Read once for each render and used both in phaseOf and in the comparison below. Two readings
  // could fall on either side of the moment and put a countdown behind a text that ends in "At".
  const now = serverNow();
  const phase = phaseOf(tournament, now);
  if (!phase) return null;

  const { text, tone, moment, seats } = phase;
  // Compared with undefined because 0 seats is a valid count and must still take this way. With 10
  // places and 4 players the first line is filled with 6.
  if (seats !== undefined) {
    const lines = [getFormattedMessage(textOf(text), [seats]), textOf('RegEndsWhenFull')];
    return <Alternating lines={lines} />;
  }
  return (
    <Text numberOfLines={1} style={[styles.text, { color: TONES[tone] }]}>
      {textOf(text)}
      {moment === undefined ? null : moment > now ? (
        <TimeLeft end={moment} onEnd={drawAgain} />
      ) : (
        <Text style={styles.urgent}>{modifyToFormat(moment, 'hh:mm a')}</Text>
      )}
    </Text>
  );
}

/**
 * A component of its own, since hooks may not be called conditionally and the countdown is needed
 * only for a moment still ahead.
 */
function TimeLeft({ end, onEnd }: { end: number; onEnd: () => void }) {
  const seconds = useCountdown(end, onEnd);
  return (
    <Text style={styles.urgent}>{formatCountdown(seconds, { units: UNITS, labels: 'words' })}</Text>
  );
}

/**
 * Each line is its own React key, so the lines passed in must differ from one another.
 */
const Alternating = ({ lines }: { lines: readonly string[] }) => (
  <View style={styles.turns}>
    <LinesInTurn
      height={SIZES.s_12}
      restMs={delay}
      slideMs={duration}
      lines={lines.map((line) => (
        <Text key={line} numberOfLines={1} style={[styles.text, styles.urgent]}>
          {line}
        </Text>
      ))}
    />
  </View>
);

const styles = StyleSheet.create({
  turns: { flex: 1 },
  text: { flexShrink: 1, fontSize: readable(SIZES.s_10), lineHeight: SIZES.s_12 },
  urgent: { color: COLORS.accent3 },
});
