/*
 * Shows a pill with the time of a quest's next change or, for a missed quest, of its end.
 * getNextChange supplies the coming moment: a day or more away it is printed as a date, nearer
 * than that it runs as a countdown. Distances are measured from serverNow, not from the device's
 * own clock.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CURRENT_TIME, dateFormats } from '@/constants/dates';
import { QUEST_STATUS } from '@/constants/quests';
import { MILLISEC_IN_A_DAY } from '@/constants/timing';
import { serverNow } from '@/foundation/serverClock';
import { useResourceController } from '@/locale';
import { CountdownDisplay } from '@/ui/CountdownDisplay';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { formatFirstDay, formatLastDay, getPastTimeDiff } from '@/utils/time';
import type { Quest } from '../questsRecords';
import { getNextChange } from '../questTimes';

const textKeys = {
  startsIn: 'Quest.Text.StartsIn',
  startsOn: 'Quest.Text.StartsOn',
  endsIn: 'Quest.Text.EndsIn',
  endsOn: 'Quest.Text.EndsOn',
  ended: 'Quest.Text.Ended',
  endedOn: 'Quest.Text.EndedOn',
} as const;

interface QuestTimerProps {
  quest: Pick<Quest, 'status' | 'activationTime' | 'expiryTime' | 'claimTime'>;
  /** Runs when a countdown ends. */
  onEnd: (end: number) => void;
}

const firstDay = (start: number) => formatFirstDay(start, dateFormats.DDMMM);
/**
 * Takes both forms because the next change is a number, while expiryTime is a string.
 */
const lastDay = (end: string | number) => formatLastDay(end, dateFormats.DDMMM);

/** When a quest opens, ends or has ended; to the second on its last day. */
export function QuestTimer({ quest, onEnd }: QuestTimerProps) {
  const texts = useResourceController(textKeys);
  const { status, activationTime, expiryTime } = quest;
  const end = getNextChange(quest);
  // Tested against undefined and not for truth, as 0 is a number too.
  if (end !== undefined) {
    const isUpcoming = status === QUEST_STATUS.UPCOMING;
    // Exactly 24 hours left still gives the date, one second less the countdown. The choice is
    // made while rendering, so a date turns into a countdown only at a later render.
    if (end - serverNow() >= MILLISEC_IN_A_DAY) {
      const text = isUpcoming
        ? `${texts.startsOn} ${firstDay(end)}`
        : `${texts.endsOn} ${lastDay(end)}`;
      return <Pill text={text} />;
    }
    // The moment is passed on to onEnd, so that the caller can tell which change has come.
    return (
      <Pill text={isUpcoming ? texts.startsIn : texts.endsIn}>
        <CountdownDisplay end={end} onEnd={() => onEnd(end)} style={[styles.text, styles.digits]} />
      </Pill>
    );
  }
  // With no change ahead, only a missed quest has something to tell, and only if both its times
  // are known.
  if (status !== QUEST_STATUS.MISSED || !activationTime || !expiryTime) return null;
  // An end 30 hours ago is shown as a date, one 5 hours ago as the time that has passed since.
  const isLongAgo = serverNow() - Date.parse(expiryTime) >= MILLISEC_IN_A_DAY;
  const text = isLongAgo
    ? `${texts.endedOn} ${lastDay(expiryTime)}`
    : `${texts.ended} ${getPastTimeDiff(expiryTime, CURRENT_TIME)}`;
  return <Pill text={text} />;
}

const Pill = ({ text, children }: { text: string; children?: ReactNode }) => (
  <View style={styles.pill}>
    <Text style={styles.text}>{text}</Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    gap: SIZES.s_4,
    paddingVertical: SIZES.s_2,
    paddingHorizontal: SIZES.s_6,
    borderRadius: SIZES.s_8,
    backgroundColor: 'rgba(219, 25, 44, 0.08)',
  },
  text: { color: COLORS.accent3, fontSize: SIZES.s_11 },
  digits: { fontVariant: ['tabular-nums'] },
});
