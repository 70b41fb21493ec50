import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { UNICODE_SYMBOLS } from '@/constants/layout';
import { useCountdown } from '@/foundation/useCountdown';
import { formatText } from '@/locale';
import { CountdownDisplay } from '@/ui/CountdownDisplay';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { formatTimeInAMPM } from '@/utils/time';
import { getFormattedTimesForBonusHour } from '../questHelpers';
import type { Quest } from '../questsRecords';

const minutesAndSeconds = ['minute', 'second'] as const;

export const StatusLine = ({ children }: { children: ReactNode }) => (
  <Text style={styles.line}>{children}</Text>
);

/** What ends or begins, and in how long; nothing once that is past. */
export function TimeLeft({ text, end }: { text: string; end: string }) {
  const moment = Date.parse(end);
  if (useCountdown(moment) === 0) return null;
  return (
    <View style={styles.timeLeft}>
      <StatusLine>{text}</StatusLine>
      <CountdownDisplay
        end={moment}
        units={minutesAndSeconds}
        labels="letters"
        style={styles.line}
      />
    </View>
  );
}

interface UpdateLineProps {
  quest: Quest;
  texts: { updatedAt: string; claimAt: string };
}

/** How old the amount is that the player has earned, and from when it can be claimed. */
export function UpdateLine({ quest, texts }: UpdateLineProps) {
  const updatedAt = formatTimeInAMPM(new Date(quest.progress.updatedAt || 0));
  const { expiryTimeFormatted } = getFormattedTimesForBonusHour(quest);
  const claimAt = formatText(texts.claimAt, expiryTimeFormatted);
  const line = `${texts.updatedAt} ${updatedAt} ${UNICODE_SYMBOLS.bullet} ${claimAt}`;
  return <StatusLine>{line}</StatusLine>;
}

const styles = StyleSheet.create({
  line: {
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_12,
    lineHeight: SIZES.s_16,
    textAlign: 'center',
  },
  timeLeft: { flexDirection: 'row', justifyContent: 'center', gap: SIZES.s_4 },
});
