/*
 * Heads the list of invitations with an amount and a number of friends taken from the stats in the
 * store. When both are above zero, the texts speak of open rewards; otherwise the title of the
 * first offer steps in, or a fixed text if there is none. The tokens are filled in after that
 * choice, so they work in whichever text was chosen.
 */
import { StyleSheet, View } from 'react-native';
import { fillTokens, useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { roundFee } from '@/utils/money';
import { rupeesIn } from '../referralProgressUtils';
import { useReferralOffers } from '../useReferralOffers';

const textKeys = {
  header: 'Referral.MyInvites.Header',
  subHeader: 'Referral.MyInvites.SubHeader',
  nothingOpen: 'Referral.MyInvites.NoReferralsHeader',
  nothingOpenDetails: 'Referral.MyInvites.NoReferralsSubHeader',
  friend: 'Referral.Text.Friend',
  friends: 'Referral.Text.Friends',
} as const;

/** What the player can still earn from friends who have joined. */
export function MyInvitesHeader() {
  const texts = useResourceController(textKeys);
  const stats = useAppSelector((state) => state.referralReducer.referralData?.stats);
  const [offer] = useReferralOffers();
  // Missing stats count as no friends, which is enough to make hasOpen false.
  const friends = stats?.validReferred ?? 0;
  const potential = rupeesIn(stats?.potentialRewardAmount);
  // Both are needed: two friends with a potential of 0 get the other texts, and so would 50 rupees
  // with no friends.
  const hasOpen = friends > 0 && potential > 0;
  // The || lets an empty title fall through to the fixed text, just like a missing offer.
  const header = hasOpen ? texts.header : offer?.title || texts.nothingOpen;
  const details = hasOpen ? texts.subHeader : texts.nothingOpenDetails;
  // The singular is for exactly 1, so 0 and 2 both take the plural.
  return (
    <View style={styles.row}>
      <View style={styles.frame}>
        <SvgIcons.WalletDeposit style={styles.icon} />
      </View>
      <View style={styles.texts}>
        <Text weight="bold" style={styles.header}>
          {fillTokens(header, { AMOUNT: roundFee(potential) })}
        </Text>
        <Text weight="regular" style={styles.details}>
          {fillTokens(details, {
            FRIENDS: `${friends} ${friends === 1 ? texts.friend : texts.friends}`,
          })}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_12, paddingVertical: SIZES.s_4 },
  frame: {
    padding: SIZES.s_8,
    borderWidth: SIZES.s_1,
    borderColor: COLORS.secondary2,
    borderRadius: SIZES.s_24,
  },
  icon: { width: SIZES.s_24, height: SIZES.s_24 },
  texts: { flex: 1, gap: SIZES.s_2 },
  header: { color: COLORS.white, fontSize: SIZES.s_14 },
  details: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_12 },
});
