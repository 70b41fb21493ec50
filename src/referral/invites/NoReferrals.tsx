/*
 * Fills the page of invitations while it is empty, with a picture, a line of text, the ways to
 * share the code and HowToRefer. MyInvites shows it when nothing is loading and there are neither
 * invitations nor an error.
 */
import { StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { CodeSharingOptions } from '../inviting/CodeSharingOptions';
import { HowToRefer } from '../inviting/HowToRefer';
import { ReferralImage } from '../inviting/ReferralImage';
import { useReferralOffers } from '../useReferralOffers';

const textKeys = { listedHere: 'Referral.Text.SuccessfulReferralListed' } as const;

/** For a player who has not invited anybody yet. */
export function NoReferrals() {
  const texts = useResourceController(textKeys);
  // Only the first offer's picture is used here; without an offer ReferralImage gets no source.
  const [offer] = useReferralOffers();
  // The social app icons are switched off here, while ReferFriends leaves that choice to the
  // default of CodeSharingOptions.
  return (
    <View style={styles.page}>
      <ReferralImage source={offer?.referralImageUrl} />
      <Text style={styles.text}>{texts.listedHere}</Text>
      <CodeSharingOptions showSocialAppIcons={false} />
      <HowToRefer />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: SIZES.s_16, padding: SIZES.s_16 },
  text: { color: COLORS.white, fontSize: SIZES.s_14, fontStyle: 'italic', textAlign: 'center' },
});
