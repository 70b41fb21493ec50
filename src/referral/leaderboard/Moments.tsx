/*
 * Writes the line with a clock icon that tells when a leaderboard starts, ends or ended. Until
 * looks ahead and Ended looks back; both measure against serverNow and switch between a precise
 * time and a plain date at the distance of one day.
 */
import { StyleSheet, View } from 'react-native';
import { CURRENT_TIME } from '@/constants/dates';
import { MILLISEC_IN_A_DAY } from '@/constants/timing';
import { serverNow } from '@/foundation/serverClock';
import { useResourceController } from '@/locale';
import { CountdownDisplay } from '@/ui/CountdownDisplay';
import { appImages } from '@/ui/images/appImages';
import { Picture } from '@/ui/images/Picture';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { getPastTimeDiff } from '@/utils/time';
import { lastDay } from '../card/texts';

const textKeys = { ended: 'Referral.Text.Ended', endedOn: 'Quest.Text.EndedOn' } as const;

interface UntilProps {
  moment: string;
  /** Leads to a countdown. */
  soon: string;
  /** Names the day. */
  later: string;
  /**
   * Handed to the countdown alone, so it is not called while the later text is shown.
   */
  onEnd: () => void;
}

/** When the leaderboard starts or ends; to the second on the last day. */
export function Until({ moment, soon, later, onEnd }: UntilProps) {
  const end = Date.parse(moment);
  // With 23 hours left the countdown shows; with exactly 24 hours, a moment already past or an
  // unreadable date, the later text does.
  const left = end - serverNow();
  return (
    <View style={styles.row}>
      <Clock />
      {left > 0 && left < MILLISEC_IN_A_DAY ? (
        <>
          <Text style={styles.text}>{soon}</Text>
          <CountdownDisplay end={end} onEnd={onEnd} style={styles.text} />
        </>
      ) : (
        <Text style={styles.text}>{later}</Text>
      )}
    </View>
  );
}

export function Ended({ moment }: { moment: string }) {
  const texts = useResourceController(textKeys);
  // An end 5 hours ago gives the time passed since; one 24 hours ago or more gives its date.
  const isLongAgo = serverNow() - Date.parse(moment) >= MILLISEC_IN_A_DAY;
  return (
    <View style={styles.row}>
      <Clock />
      <Text style={styles.text}>
        {isLongAgo
          ? `${texts.endedOn} ${lastDay(moment)}`
          : `${texts.ended} ${getPastTimeDiff(moment, CURRENT_TIME)}`}
      </Text>
    </View>
  );
}

const Clock = () => <Picture source={appImages.clock} width={SIZES.s_14} height={SIZES.s_14} />;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: SIZES.s_4 },
  text: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_12 },
});
