import { AppFlavor } from '@/constants/appIdentity';
import { WIDGET_PROMOTIONS } from '@/constants/banners';
import { buildConfig } from '@/platform/build';
import { useAppSelector } from '@/store';

/** What the operator offers for inviting friends. The practice app has texts of its own. */
export function useReferralOffers() {
  const widgets = useAppSelector(
    (state) => state.widgetPromotionsReducer.promotionsData?.data?.widgets,
  );
  const practiceOffer = useAppSelector((state) => state.referralTncReducer.referralTncData);
  const offers = (widgets ?? []).filter(({ type }) => type === WIDGET_PROMOTIONS.referralOffer);
  return buildConfig.FLAVOR === AppFlavor.cash
    ? offers
    : offers.map((offer) => ({ ...offer, ...practiceOffer }));
}
