import { useEffect, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useScreenParameters } from '@/components/useScreenParameters';
import { WIDGET_PROMOTIONS } from '@/constants/banners';
import { OffersDeeplinkMap } from '@/constants/deepLinks';
import { ELK_LOG_TYPES } from '@/constants/reports';
import type { ROUTES } from '@/constants/routes';
import { BONUS_HOUR_MODAL_VISIBILITY_SOURCE } from '@/constants/tooltips';
import { tellCleverTap, tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { Logger } from '@/core/logger';
import { gressoClient } from '@/core/services/gressoClient';
import { lookUp } from '@/foundation/lookUp';
import { followOffer } from '@/lobby/offerWays';
import { useResourceController } from '@/locale';
import { BonusHourModal } from '@/quests/BonusHourModal';
import { useBonusHour } from '@/quests/useBonusHour';
import { shareOffer } from '@/referral/shareOffer';
import { ButtonPrimary, ButtonSuccess } from '@/ui/Button';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { ServerHtml } from '@/ui/ServerHtml';
import { Spinner } from '@/ui/Spinner';
import { SIZES } from '@/ui/theme';
import { underLoader } from '@/utils/underLoader';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { OfferExpiry } from './OfferExpiry';
import { useOffer } from './useOffer';

const textKeys = {
  sharePromo: 'OffersScreen.Text.SharePromo',
  claiming: 'Quest.Text.ClaimingQuest',
} as const;

const { CleverTap, MixPanel } = ANALYTIC_EVENTS;
const { whatsapp, shareOffer: shareAnywhere, bonusHourClaim } = WIDGET_PROMOTIONS;

/** One offer with its terms and what can be done about it. */
export function OffersTnc() {
  const texts = useResourceController(textKeys);
  const { tncId } = useScreenParameters<typeof ROUTES.OffersTnc>();
  const bonusHour = useBonusHour();
  const { offer, isLoading } = useOffer(tncId, bonusHour);
  const [isCongratulating, setIsCongratulating] = useState(false);
  const { ctaLink, ctaText } = offer;
  useEffect(() => {
    if (!ctaLink) return;
    const route = lookUp(OffersDeeplinkMap, ctaLink);
    tellMixPanel(MixPanel.BannerWidgetPage, { promotionID: `${tncId}`, ctaText: route });
  }, [tncId, ctaLink]);

  useEffect(() => {
    if (ctaText !== '') return;
    gressoClient.offerTncCtaMissing();
    Logger.writeToELK(ELK_LOG_TYPES.offer, 'offerTncCtaMissing: OfferTnc');
  }, [ctaText]);

  const claimBonusHour = useOneAtATime(async () => {
    if (!bonusHour.quest) return;
    const { quest } = bonusHour;
    setIsCongratulating(await underLoader(() => bonusHour.claim(quest), texts.claiming));
    tellCleverTap(CleverTap.BonusWidgetClaim);
    tellMixPanel(MixPanel.BonusWidgetClaim);
  });
  const share = (medium: number) => {
    const { primaryText, primaryImage = '' } = offer.sharing?.[0] ?? {};
    return shareOffer(primaryText || texts.sharePromo, primaryImage, medium);
  };
  const followCall = () => {
    tellCleverTap(CleverTap.offerTnCCTA, { action: `${offer.id}` });
    const link = Number(ctaLink);
    if (link === bonusHourClaim) void claimBonusHour();
    else if (link === whatsapp || link === shareAnywhere) void share(link);
    else followOffer(link);
  };
  if (isLoading) {
    return (
      <FullScreenGradient>
        <Spinner />
      </FullScreenGradient>
    );
  }
  const CallButton = Number(ctaLink) === bonusHourClaim ? ButtonSuccess : ButtonPrimary;
  return (
    <FullScreenGradient>
      <ScrollView contentContainerStyle={styles.page}>
        <Image source={{ uri: offer.bannerImageUrl }} style={styles.banner} resizeMode="cover" />
        <OfferExpiry id={offer.id} endTime={offer.endTime} />
        <ServerHtml html={offer.tnc ?? ''} />
      </ScrollView>
      {/* Out of the terms' way: they grow when they have loaded, and would push it from under a thumb. */}
      {ctaText ? (
        <View style={styles.call}>
          <CallButton title={ctaText} size="xxxlg" onPress={followCall} />
        </View>
      ) : null}
      <BonusHourModal
        isVisible={isCongratulating}
        source={BONUS_HOUR_MODAL_VISIBILITY_SOURCE.offersTnC}
        handleClose={() => setIsCongratulating(false)}
      />
    </FullScreenGradient>
  );
}

const styles = StyleSheet.create({
  page: { gap: SIZES.s_12, padding: SIZES.s_16 },
  banner: { width: '100%', aspectRatio: 41 / 15, borderRadius: SIZES.s_12 },
  call: { padding: SIZES.s_16 },
});
