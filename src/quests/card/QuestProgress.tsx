/*
 * Draws the progress text and bar of a quest, or nothing when progress is absent, hidden or out of
 * place for the status. A missed quest gets the red gradient, the two other statuses the green
 * one.
 */
import { StyleSheet, View } from 'react-native';
import { QUEST_STATUS } from '@/constants/quests';
import { LinearProgress } from '@/ui/LinearProgress';
import { Text } from '@/ui/Text';
import { COLORS, GREEN_PROGRESS_BAR_COLORS, RED_PROGRESS_BAR_COLORS, SIZES } from '@/ui/theme';
import { getPercentage } from '@/utils/money';
import type { Quest } from '../questsRecords';

const { INPROGRESS, MISSED, READY_TO_CLAIM } = QUEST_STATUS;
/**
 * The wide type lets includes take any numeric status, not just these three.
 */
const shownIn: readonly number[] = [INPROGRESS, MISSED, READY_TO_CLAIM];

export function QuestProgress({ progress, status }: Pick<Quest, 'progress' | 'status'>) {
  if (!progress?.isVisible || !shownIn.includes(status)) return null;
  // A missing or zero total counts as 1, so getPercentage is not given a zero to divide by.
  return (
    <View style={styles.progress}>
      <Text style={styles.text}>{progress.text}</Text>
      <LinearProgress
        progress={getPercentage(progress.value || 0, progress.total || 1)}
        progressGradient={status === MISSED ? RED_PROGRESS_BAR_COLORS : GREEN_PROGRESS_BAR_COLORS}
        progressBackground={COLORS.support7}
        progressBarStyle={styles.bar}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  progress: { gap: SIZES.s_4, marginTop: SIZES.s_4 },
  text: { color: COLORS.support14, fontSize: SIZES.s_11 },
  bar: { marginHorizontal: 0, marginBottom: 0 },
});
