import { phaseOf } from '@gameplay-sdk';
import { useReducer } from 'react';
import { StyleSheet, View } from 'react-native';
import { TOURNAMENT_CARD_SIT_AND_GO_ANIMATION_CONFIG } from '@/constants/visual';
import { formatText, useResourceController } from '@/locale';
import { CountdownDisplay } from '@/ui/CountdownDisplay';
import { LinesInTurn } from '@/ui/linesInTurn/LinesInTurn';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { modifyToFormat } from '@/utils/time';
import { useTournament } from '../useTournament';

const textKeys = {
  registrationStartsIn: 'Tournament.Text.registrationStartsIn',
  registrationStartsAt: 'Tournament.Text.registrationStartsAt',
  registrationEndsIn: 'Tournament.Text.registrationEndsIn',
  registrationEndsAt: 'Tournament.Text.registrationEndsAt',
  gameStartsIn: 'Tournament.Text.gameStartsIn',
  gameStartsAt: 'Tournament.Text.gameStartsAt',
  inProgress: 'Tournament.Text.inProgress',
  completed: 'Tournament.Text.completed',
  cancelled: 'Tournament.Text.cancelled',
  XSeatsLeft: 'Tournament.Text.XSeatsLeft',
  XSeatLeft: 'Tournament.Text.XSeatLeft',
  endsWhenFull: 'Tournament.Text.RegEndsWhenFull',
} as const;

const tones = { plain: COLORS.black, good: COLORS.success1, urgent: COLORS.red };
const { delay, duration } = TOURNAMENT_CARD_SIT_AND_GO_ANIMATION_CONFIG;
const units = ['day', 'hour', 'minute', 'second'] as const;

/** What happens next in a tournament, and when. */
export function TournamentCountDownTimer({ id }: { id: number }) {
  const texts = useResourceController(textKeys);
  const tournament = useTournament(id);
  const [, drawAgain] = useReducer((draws: number) => draws + 1, 0);
  const now = Date.now();
  const phase = tournament && phaseOf(tournament, now);
  if (!phase) return null;

  const { text, tone, moment, seats } = phase;
  if (seats !== undefined) {
    return <Alternating lines={[formatText(texts[text], seats), texts.endsWhenFull]} />;
  }
  return (
    <Text numberOfLines={1} style={[styles.text, { color: tones[tone] }]}>
      {texts[text]}
      {moment === undefined ? null : moment > now ? (
        <CountdownDisplay
          end={moment}
          onEnd={drawAgain}
          units={units}
          labels="words"
          style={styles.urgent}
        />
      ) : (
        <Text style={styles.urgent}>{modifyToFormat(moment, 'HH:mm a')}</Text>
      )}
    </Text>
  );
}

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
  text: { flexShrink: 1, fontSize: SIZES.s_10, lineHeight: SIZES.s_12 },
  urgent: { color: COLORS.red },
});
