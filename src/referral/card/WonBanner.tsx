/*
 * Chooses the words for what a referral has earned and draws them over a confetti picture. A
 * completed referral gets two lines; one under way gets a single line about what is pending or
 * missed, or no banner at all while there is nothing to tell.
 */
import { StyleSheet } from 'react-native';
import { REFERRAL_STATUS } from '@/constants/serverCodes';
import { PictureBackground } from '@/foundation/ui/PictureBackground';
import { fillTokens, useResourceController } from '@/locale';
import { appImages } from '@/ui/images/appImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { convertAmountToINRCurrency } from '@/utils/money';
import {
  getMilestoneInProgressIndex,
  getTotalEarned,
  getTotalLimit,
  isReferralInvalid,
} from '../referralProgressUtils';
import type { ReferralMilestone } from '../referralRecords';

const textKeys = {
  won: 'Referral.Text.TotalAmountWon',
  allCompleted: 'Referral.Text.AllMilestonesCompleted',
  pending: 'Referral.Text.PendingProgressInfo',
  missed: 'Referral.Text.MissedProgressInfo',
} as const;

interface WonBannerProps {
  /**
   * The order counts: a milestone in progress at index 0 keeps the banner away.
   */
  action: readonly ReferralMilestone[];
  overallStatus: number;
}

/** Tells what a referral has brought, from its first reward on. */
export function WonBanner({ action, overallStatus }: WonBannerProps) {
  const texts = useResourceController(textKeys);
  const earned = getTotalEarned(action);
  // Written in capitals because the shorthand below makes the name the key of the token to be
  // filled; the same holds for LIMIT.
  const EARNED = convertAmountToINRCurrency(earned);
  if (overallStatus === REFERRAL_STATUS.completed) {
    return <Banner lines={[fillTokens(texts.won, { EARNED }), texts.allCompleted]} />;
  }
  const isAtStart = getMilestoneInProgressIndex(action, REFERRAL_STATUS.pending) === 0;
  // Either is enough to show nothing: the first milestone is still in progress, or the sum is
  // zero.
  if (isAtStart || earned === 0) return null;
  const text = isReferralInvalid(action, overallStatus) ? texts.missed : texts.pending;
  // What remains of the whole: with 1500 earned out of 6000, LIMIT is 4500, in the pending text as
  // in the missed one.
  const LIMIT = convertAmountToINRCurrency(getTotalLimit(action) - earned);
  return <Banner lines={[fillTokens(text, { EARNED, LIMIT })]} />;
}

/**
 * Each line serves as its own key, so the lines handed in must differ.
 */
const Banner = ({ lines }: { lines: readonly string[] }) => (
  <PictureBackground source={appImages.confettiTournamentCard} style={styles.banner}>
    {lines.map((line) => (
      <Text key={line} weight="bold" style={styles.line}>
        {line}
      </Text>
    ))}
  </PictureBackground>
);

const styles = StyleSheet.create({
  banner: {
    alignItems: 'center',
    paddingVertical: SIZES.s_10,
    paddingHorizontal: SIZES.s_12,
    backgroundColor: COLORS.primary2,
  },
  line: { color: COLORS.white, fontSize: SIZES.s_12, textAlign: 'center' },
});
