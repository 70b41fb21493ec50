import { StyleSheet, View } from 'react-native';
import { UNICODE_SYMBOLS } from '@/constants/layout';
import { QUEST_STATUS } from '@/constants/quests';
import { useCountdown } from '@/foundation/useCountdown';
import { formatText, useResourceController } from '@/locale';
import { CountdownDisplay } from '@/ui/CountdownDisplay';
import { Divider } from '@/ui/Divider';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { formatTimeInAMPM } from '@/utils/time';
import { getFormattedTimesForBonusHour } from '../questHelpers';
import type { Quest } from '../questsRecords';
import { EarnedPanel } from './EarnedPanel';
import { RefreshLink } from './RefreshLink';

const textKeys = {
  soon: 'LobbyScreen.BonusHourModal.Text.NoRuvaRozoInProgressHeading1',
  patience: 'LobbyScreen.BonusHourModal.Text.NoRuvaRozoInProgressHeading2',
  updatedAt: 'LobbyScreen.BonusHourModal.Text.LastUpdatedAt',
  claimAt: 'LobbyScreen.BonusHourModal.Text.ClaimAt',
  claimExpiresIn: 'LobbyScreen.BonusHourModal.Text.ClaimExpiresIn',
  isOver: 'LobbyScreen.BonusHourModal.Text.ClaimPeriodOver',
  startsIn: 'Global.StartsIn',
} as const;

const minutesAndSeconds = ['minute', 'second'] as const;
const { UPCOMING, INPROGRESS, READY_TO_CLAIM } = QUEST_STATUS;
const shownIn: readonly number[] = [UPCOMING, INPROGRESS, READY_TO_CLAIM];

interface BonusHourStatusProps {
  quest: Quest;
  isClaiming: boolean;
  onClaim: () => void;
  onRefresh: () => Promise<unknown>;
}

/** Where the player stands in a bonus hour whose reward is still to be claimed. */
export function BonusHourStatus({ quest, isClaiming, onClaim, onRefresh }: BonusHourStatusProps) {
  const texts = useResourceController(textKeys);
  const isOver = useCountdown(Date.parse(quest.claimTime)) === 0 && !!quest.claimTime;
  const earned = quest.progress?.value;
  const isRunning = quest.status === INPROGRESS && !isOver;
  if (!shownIn.includes(quest.status) || !(earned || isRunning)) return null;
  return (
    <View style={styles.status}>
      {earned ? (
        <EarnedPanel
          amount={earned}
          canClaim={!isRunning && !isOver}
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
      {isOver ? <Text style={styles.line}>{texts.isOver}</Text> : null}
      {earned && !isOver ? <NextStep quest={quest} /> : null}
      <Divider />
    </View>
  );
}

/** When the hour begins, or until when its reward can be claimed. */
function NextStep({ quest }: { quest: Quest }) {
  const texts = useResourceController(textKeys);
  if (quest.status === INPROGRESS) {
    const updatedAt = formatTimeInAMPM(new Date(quest.progress.updatedAt || 0));
    const claimAt = formatText(
      texts.claimAt,
      getFormattedTimesForBonusHour(quest).expiryTimeFormatted,
    );
    return (
      <Text style={styles.line}>
        {`${texts.updatedAt} ${updatedAt} ${UNICODE_SYMBOLS.bullet} ${claimAt}`}
      </Text>
    );
  }
  const isUpcoming = quest.status === UPCOMING;
  return (
    <View style={styles.countdown}>
      <Text style={styles.line}>{isUpcoming ? texts.startsIn : texts.claimExpiresIn}</Text>
      <CountdownDisplay
        end={Date.parse(isUpcoming ? quest.activationTime : quest.claimTime)}
        units={minutesAndSeconds}
        labels="letters"
        style={styles.line}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  status: { gap: SIZES.s_12 },
  heading: { color: COLORS.white, fontSize: SIZES.s_16, textAlign: 'center' },
  line: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_12, textAlign: 'center' },
  countdown: { flexDirection: 'row', justifyContent: 'center', gap: SIZES.s_4 },
});
