import { phaseOf } from '@gameplay-sdk';
import { useReducer } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatText, useResourceController } from '@/locale';
import { CountdownDisplay } from '@/ui/CountdownDisplay';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { modifyToFormat } from '@/utils/time';
import { useTournament } from '../useTournament';
import { LinesInTurn } from './LinesInTurn';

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
  const label = (
    <Text numberOfLines={1} style={[styles.text, { color: tones[tone] }]}>
      {formatText(texts[text], seats)}
    </Text>
  );
  if (seats !== undefined) {
    const ending = <Text style={[styles.text, styles.time]}>{texts.endsWhenFull}</Text>;
    return <LinesInTurn first={label} second={ending} />;
  }
  return (
    <View style={styles.row}>
      {label}
      {moment === undefined ? null : moment > now ? (
        <CountdownDisplay
          end={moment}
          onEnd={drawAgain}
          units={units}
          labels="words"
          numberOfLines={1}
          style={[styles.text, styles.time]}
        />
      ) : (
        <Text style={[styles.text, styles.time]}>{modifyToFormat(moment, 'HH:mm a')}</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row' },
  text: { fontSize: SIZES.s_10, lineHeight: SIZES.s_12 },
  time: { color: COLORS.red },
});
