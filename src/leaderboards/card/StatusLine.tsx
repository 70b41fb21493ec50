/*
 * Words the time of a board by its status: a countdown to a near start or to the end, or the day
 * on which it starts or ended. The status and not the clock picks the branch, so a countdown that
 * reaches zero changes nothing by itself. Its onEnd calls refreshAtChange, which fetches the
 * boards, and the new status then brings another line. BoardAction uses the same Countdown for the
 * end of the claim time.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { dateFormats } from '@/constants/dates';
import { MILLISEC_IN_A_DAY } from '@/constants/timing';
import { serverNow } from '@/foundation/serverClock';
import { useResourceController } from '@/locale';
import { CountdownDisplay } from '@/ui/CountdownDisplay';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { formatFirstDay, formatLastDay } from '@/utils/time';
import { leaderboardStatusValues } from '../leaderboardConstants';
import type { GameplayLb } from '../leaderboardsRecords';
import { refreshAtChange } from './boardTimes';

const textKeys = {
  live: 'GameplayLB.Text.Live',
  startsIn: 'Referral.LeaderBoard.StartsText',
  startsOn: 'Referral.LeaderBoard.StartsOn',
  endsIn: 'Referral.LeaderBoard.EndsText',
  endedOn: 'Quest.Text.EndedOn',
  expiredOn: 'Referral.Text.ExpiredOn',
} as const;

const firstDay = (start: number) => formatFirstDay(start, dateFormats.DDMMM);
const lastDay = (end: number) => formatLastDay(end, dateFormats.DDMMM);

/** When a board starts, ends or has ended. */
export function StatusLine({ board }: { board: GameplayLb }) {
  const texts = useResourceController(textKeys);
  const { status, startTime, endTime } = board;
  switch (status) {
    // A start 23 hours away is counted down, one that is 24 hours or more away is given as a day.
    // If the start has passed and the status is still upcoming, the difference is negative and the
    // countdown stays.
    case leaderboardStatusValues.upcoming:
      return startTime - serverNow() < MILLISEC_IN_A_DAY ? (
        <Line text={texts.startsIn}>
          <Countdown end={startTime} />
        </Line>
      ) : (
        <Line text={`${texts.startsOn} ${firstDay(startTime)}`} />
      );
    // Counts down however far the end is, without the one-day limit of a start.
    case leaderboardStatusValues.running:
      return (
        <View style={styles.line}>
          <Text weight="bold" style={styles.live}>
            {texts.live}
          </Text>
          <Line text={texts.endsIn}>
            <Countdown end={endTime} />
          </Line>
        </View>
      );
    case leaderboardStatusValues.completed:
      return <Line text={`${texts.endedOn} ${lastDay(endTime)}`} />;
    // Takes in each status not named above, such as EXPIRED. The day shown is the end of the
    // board, not the end of its claim time.
    default:
      return <Line text={`${texts.expiredOn} ${lastDay(endTime)}`} />;
  }
}

const Line = ({ text, children }: { text: string; children?: ReactNode }) => (
  <View style={styles.line}>
    <Text style={styles.text}>{text}</Text>
    {children}
  </View>
);

/** Runs to the next change of a board. */
export const Countdown = ({ end }: { end: number }) => (
  <CountdownDisplay end={end} onEnd={() => void refreshAtChange(end)} style={styles.digits} />
);

/**
 * Tabular figures are equally wide, so the line does not shift as the digits change.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_4 },
  live: {
    marginRight: SIZES.s_2,
    paddingHorizontal: SIZES.s_6,
    borderRadius: SIZES.s_4,
    backgroundColor: COLORS.danger2,
    color: COLORS.white,
    fontSize: SIZES.s_11,
    lineHeight: SIZES.s_16,
    textTransform: 'uppercase',
  },
  text: { color: COLORS.support14, fontSize: SIZES.s_12 },
  digits: { color: COLORS.danger2, fontSize: SIZES.s_12, fontVariant: ['tabular-nums'] },
});
