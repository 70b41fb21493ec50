/*
 * Draws the server's picture in the common frame; a press opens the terms screen with the banner's
 * id as tncId and then reports the click, whatever ctaLink the banner has.
 */
import { useOpenScreen } from '@/components/useOpenScreen';
import { ROUTES } from '@/constants/routes';
import { BannerFrame, type BannerProps } from '../BannerFrame';
import { reportBannerClick } from '../bannerClicks';

/** A picture that leads to the terms of its offer. */
export function PlainBanner({ data, screen }: BannerProps) {
  const openScreen = useOpenScreen();
  const openTerms = () => {
    openScreen(ROUTES.OffersTnc, { tncId: data.id });
    reportBannerClick(data, screen);
  };
  return <BannerFrame picture={data.bannerImageUrl} label={data.title} onPress={openTerms} />;
}
