/*
 * Tells the player how a bonus hour stands: the amount earned or a request for patience, a link to
 * refresh while it runs, and a line on what comes next. Two flags worked out at the top, whether
 * the hour is running and whether it was missed, steer the parts below. A missed hour goes by the
 * amount handed in, any other by the progress of the quest.
 */
import { StyleSheet, View } from 'react-native';
import { QUEST_STATUS } from '@/constants/quests';
import { useResourceController } from '@/locale';
import { Divider } from '@/ui/Divider';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import type { Quest } from '../questsRecords';
import { EarnedPanel } from './EarnedPanel';
import { RefreshLink } from './RefreshLink';
import { StatusLine, TimeLeft, UpdateLine } from './statusLines';

const textKeys = {
  soon: 'LobbyScreen.BonusHourModal.Text.NoRuvaRozoInProgressHeading1',
  patience: 'LobbyScreen.BonusHourModal.Text.NoRuvaRozoInProgressHeading2',
  updatedAt: 'LobbyScreen.BonusHourModal.Text.LastUpdatedAt',
  claimAt: 'LobbyScreen.BonusHourModal.Text.ClaimAt',
  claimExpiresIn: 'LobbyScreen.BonusHourModal.Text.ClaimExpiresIn',
  isOver: 'LobbyScreen.BonusHourModal.Text.ClaimPeriodOver',
  startsIn: 'Global.StartsIn',
} as const;

const { UPCOMING, INPROGRESS, READY_TO_CLAIM } = QUEST_STATUS;
/**
 * Typed as plain numbers so that includes accepts whatever status a quest has.
 */
const shownIn: readonly number[] = [UPCOMING, INPROGRESS, READY_TO_CLAIM];

interface BonusHourStatusProps {
  quest: Quest;
  /**
   * Used for a missed hour only; otherwise the progress of the quest counts.
   */
  earnedAmount: number;
  /**
   * Outranks the status: a missed hour is not treated as running, even if the quest still says so.
   */
  isMissed: boolean;
  isClaiming: boolean;
  onClaim: () => void;
  onRefresh: () => Promise<unknown>;
}

/** Where the player stands in a bonus hour whose reward is still to be claimed. */
export function BonusHourStatus({
  quest,
  earnedAmount,
  isMissed,
  isClaiming,
  onClaim,
  onRefresh,
}: BonusHourStatusProps) {
  const texts = useResourceController(textKeys);
  const earned = isMissed ? earnedAmount : quest.progress?.value;
  const isRunning = quest.status === INPROGRESS && !isMissed;
  // A running hour is shown even with nothing earned, which brings up the two lines asking for
  // patience. A reward ready to claim with an amount of 0 shows nothing. A missed hour passes
  // whatever its status.
  if (!isMissed && (!shownIn.includes(quest.status) || !(earned || isRunning))) return null;
  return (
    <View style={styles.status}>
      {earned ? (
        <EarnedPanel
          amount={earned}
          canClaim={!isRunning && !isMissed}
          isClaiming={isClaiming}
          onClaim={onClaim}
        />
      ) : (
        [texts.soon, texts.patience].map((line) => (
          <Text key={line} style={styles.heading}>
            {line}
          </Text>
        ))
      )}
      {isRunning ? <RefreshLink onRefresh={onRefresh} /> : null}
      {isMissed ? <StatusLine>{texts.isOver}</StatusLine> : null}
      {earned && !isMissed ? <NextStep quest={quest} /> : null}
      <Divider />
    </View>
  );
}

/** When the hour begins, or until when its reward can be claimed. */
function NextStep({ quest }: { quest: Quest }) {
  const texts = useResourceController(textKeys);
  // Running hours get the line on the last update. Since the caller lets three statuses through,
  // what is left after upcoming is a reward ready to claim, which counts down to claimTime.
  if (quest.status === INPROGRESS) return <UpdateLine quest={quest} texts={texts} />;
  return quest.status === UPCOMING ? (
    <TimeLeft text={texts.startsIn} end={quest.activationTime} />
  ) : (
    <TimeLeft text={texts.claimExpiresIn} end={quest.claimTime} />
  );
}

const styles = StyleSheet.create({
  status: { gap: SIZES.s_12 },
  heading: { color: COLORS.white, fontSize: SIZES.s_16, textAlign: 'center' },
});
