/*
 * Lists lobby promotions as banners in the order that orderOffers gives them; a press reports the
 * offer's id and opens its terms under the same id. Missing content draws an empty list.
 */
import { StyleSheet, View } from 'react-native';
import { useOpenScreen } from '@/components/useOpenScreen';
import { ROUTES } from '@/constants/routes';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import type { LobbyPromotions } from '@/lobby/promotionsRecords';
import { SIZES } from '@/ui/theme';
import { OfferBanner } from './OfferBanner';
import { orderOffers } from './orderOffers';

interface OfferContentNewProps {
  content?: LobbyPromotions;
  /** From the first one on; all without it. */
  offersToShow?: number;
}

/** Offers one below the other, each with the way to its terms. */
export function OfferContentNew({ content, offersToShow }: OfferContentNewProps) {
  const openScreen = useOpenScreen();
  const openTerms = (id: number) => {
    const { offerDetails } = ANALYTIC_EVENTS.CleverTap;
    tellCleverTap(offerDetails, { action: id });
    openScreen(ROUTES.OffersTnc, { tncId: id });
  };
  // Ordered before being cut, so the limit drops the last in order and not the last received: a
  // limit of 2 on three ordered offers keeps the first two. An undefined limit makes slice take
  // them all.
  const offers = orderOffers(content?.data?.lobby ?? []).slice(0, offersToShow);
  return (
    <View style={styles.list}>
      {offers.map(({ id, title, bannerImageUrl }) => (
        <OfferBanner
          key={id}
          picture={bannerImageUrl}
          label={title}
          onPress={() => openTerms(id)}
          style={styles.banner}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: SIZES.s_12 },
  banner: { height: SIZES.s_80 },
});
