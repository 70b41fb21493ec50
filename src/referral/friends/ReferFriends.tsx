/*
 * Builds the page for inviting friends: a picture, a title, the ways to share the code, the
 * recently joined friends and the terms of the offers. On mount it dispatches the requests for
 * promotions and practice terms, while the offers themselves come from useReferralOffers. The
 * first offer supplies the picture and title, and the terms of all offers follow at the end.
 */
import { Fragment, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { PromotionsType } from '@/constants/banners';
import { getPromotion } from '@/lobby/promotionsApi';
import { useResourceController } from '@/locale';
import { useAppDispatch } from '@/store';
import { Divider } from '@/ui/Divider';
import { ServerHtml } from '@/ui/ServerHtml';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { noop } from '@/utils/callbacks';
import { getPracticeReferralTnc } from '@/wallet/practiceStaticContentApi';
import { CodeSharingOptions } from '../inviting/CodeSharingOptions';
import { ReferralImage } from '../inviting/ReferralImage';
import { useReferralOffers } from '../useReferralOffers';
import { RecentlyJoinedFriends } from './RecentlyJoinedFriends';

const textKeys = { referFriends: 'Referral.Text.ReferFriends' } as const;

/** The offer for inviting friends, with all that it takes to invite them. */
export function ReferFriends() {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  // The two requests don't depend on each other, and each has its own catch, without which a
  // failure would become an unhandled rejection. The page stays up if one fails.
  useEffect(() => {
    dispatch(getPromotion(PromotionsType.WIDGET)).catch(noop);
    dispatch(getPracticeReferralTnc()).catch(noop);
  }, [dispatch]);
  const offers = useReferralOffers();
  // Undefined when there are no offers: the title then falls back to a fixed text, ReferralImage
  // gets no source and no terms are listed.
  const [offer] = offers;
  return (
    <View style={styles.page}>
      <ReferralImage source={offer?.referralImageUrl} />
      <Text style={styles.title}>{offer ? offer.title : texts.referFriends}</Text>
      <CodeSharingOptions />
      <RecentlyJoinedFriends />
      {offers.map(({ id, tnc }) => (
        <Fragment key={id}>
          <Divider color={COLORS.whiteAccentWithOpacity20} />
          <ServerHtml html={tnc} color={COLORS.white} />
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: SIZES.s_16, padding: SIZES.s_16 },
  title: { color: COLORS.white, fontSize: SIZES.s_16, fontStyle: 'italic', textAlign: 'center' },
});
