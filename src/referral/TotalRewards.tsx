/*
 * Draws a gradient band with the sum of the referral rewards, worked out from the referrals in the
 * store. The sum is also remembered in the component, so a later reply that comes to nothing does
 * not wipe out a figure already shown.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { UNICODE_SYMBOLS } from '@/constants/layout';
import { PictureBackground } from '@/foundation/ui/PictureBackground';
import { useResourceController } from '@/locale';
import { Gradient } from '@/platform/gradient';
import { useAppSelector } from '@/store';
import { referralImages } from '@/ui/images/referralImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES, TOTAL_REWARDS_GRADIENT_COLORS } from '@/ui/theme';
import { convertAmountToINRCurrency, customAmountRoundOff } from '@/utils/money';
import { getTotalRewards } from './referralProgressUtils';

const textKeys = {
  rupee: 'Global.Rupee',
  coins: 'Global.Coins',
  label: 'Referral.Text.TotalReferralRewardsEarned',
} as const;

/** What invitations have brought the player so far. */
export function TotalRewards() {
  const texts = useResourceController(textKeys);
  // While referralData is null, the && hands that null on, and it ends up as the sign for an
  // unknown amount.
  const total = useAppSelector(
    ({ referralReducer: { referralData } }) =>
      referralData && getTotalRewards(referralData.referrals),
  );
  // A reply without referrals takes nothing back that was earned.
  const [earned, setEarned] = useState(total);
  // Any total other than zero or null wins, even one lower than before. After 1550 a total of 0
  // still shows 1550, but 0 after null shows 0, because ?? passes over null and not over zero.
  const known = total || (earned ?? total);
  // Setting state while drawing makes React draw again at once. The comparison ends this, since
  // known equals earned on the next pass.
  if (known !== earned) setEarned(known);
  const amount =
    known === null
      ? UNICODE_SYMBOLS.unknown
      : convertAmountToINRCurrency(customAmountRoundOff(known));
  return (
    <Gradient colors={TOTAL_REWARDS_GRADIENT_COLORS} start={LEFT} end={RIGHT}>
      <PictureBackground source={referralImages.totalRewardsBackground} style={styles.band}>
        <Text style={styles.total}>{`${texts.rupee}${amount} ${texts.coins}`.trim()}</Text>
        <View style={styles.labelRoom}>
          <Text style={styles.label}>{texts.label}</Text>
        </View>
      </PictureBackground>
    </Gradient>
  );
}

/**
 * Both points lie at half the height, so the colours run straight from left to right.
 */
const LEFT = { x: 0, y: 0.5 };
const RIGHT = { x: 1, y: 0.5 };

const styles = StyleSheet.create({
  band: { paddingVertical: SIZES.s_12, paddingHorizontal: SIZES.s_16 },
  total: { color: COLORS.white, fontSize: SIZES.s_24 },
  labelRoom: { paddingRight: SIZES.s_80 },
  label: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_12 },
});
