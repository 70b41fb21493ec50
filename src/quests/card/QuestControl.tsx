/*
 * Picks one control for a quest by its status: a button, a line of text, a thin rule or nothing. A
 * spinner takes the place of them all while the quest is busy. No state is kept here; taps leave
 * through the three callbacks, and the next look comes with new props.
 */
import { StyleSheet, View } from 'react-native';
import { QUEST_STATUS } from '@/constants/quests';
import { useResourceController } from '@/locale';
import { ButtonSuccess } from '@/ui/Button';
import { Spinner } from '@/ui/Spinner';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import type { Quest } from '../questsRecords';

const textKeys = { activate: 'Quest.Status.Activate', playing: 'Quest.Text.Playing' } as const;

interface QuestControlProps {
  quest: Quest;
  isBusy: boolean;
  /** The player is already where the quest is done. */
  isPlaying: boolean;
  onActivate: () => void;
  onClaim: () => void;
  onGoToTask: () => void;
}

/** What the player can do with a quest now, or a word on how it stands. */
export function QuestControl({
  quest: { status, cta, claimText },
  isBusy,
  isPlaying,
  onActivate,
  onClaim,
  onGoToTask,
}: QuestControlProps) {
  const texts = useResourceController(textKeys);
  // Tested before the status, so no button is left on screen to be tapped again while a step runs.
  if (isBusy) {
    return (
      <View style={styles.spinner}>
        <Spinner size="small" />
      </View>
    );
  }
  switch (status) {
    case QUEST_STATUS.ACTIVATE_NOW:
      // The status as key makes React mount a new button when one step gives way to the next,
      // instead of handing the state of the tapped button on to its successor.
      return <StepButton key={status} title={texts.activate} onPress={onActivate} />;
    case QUEST_STATUS.INPROGRESS:
      return isPlaying ? (
        <Text style={styles.playing}>{texts.playing}</Text>
      ) : (
        <StepButton key={status} title={cta.text} onPress={onGoToTask} />
      );
    case QUEST_STATUS.READY_TO_CLAIM:
      return <StepButton key={status} title={cta.text} onPress={onClaim} />;
    case QUEST_STATUS.CLAIMED:
      // The text itself is not printed here; it only decides whether the rule is drawn.
      return claimText ? <View style={styles.divider} /> : null;
    case QUEST_STATUS.UPCOMING:
      return <Text style={styles.label}>{cta.text}</Text>;
    case QUEST_STATUS.MISSED:
      return <Text style={[styles.label, styles.missed]}>{cta.text}</Text>;
    // A status without a case of its own draws nothing.
    default:
      return null;
  }
}

interface StepButtonProps {
  title: string;
  onPress: () => void;
}

const StepButton = ({ title, onPress }: StepButtonProps) => (
  <View style={styles.button}>
    <ButtonSuccess title={title} size="xxlg" fullWidth onPress={onPress} />
  </View>
);

/**
 * The spinner's box and the line for playing both take SIZES.s_40, so one can replace the other
 * without a jump.
 */
const styles = StyleSheet.create({
  spinner: { height: SIZES.s_40 },
  button: { flexDirection: 'row' },
  playing: {
    color: COLORS.success1,
    fontSize: SIZES.s_16,
    lineHeight: SIZES.s_40,
    textAlign: 'center',
  },
  divider: { height: SIZES.s_1, backgroundColor: COLORS.support12 },
  label: {
    paddingVertical: SIZES.s_8,
    borderWidth: SIZES.s_1,
    borderColor: COLORS.support4,
    borderRadius: SIZES.s_28,
    color: COLORS.support3,
    fontSize: SIZES.s_14,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  missed: { borderColor: COLORS.danger2, color: COLORS.danger2 },
});
