import { BannerFrame, type BannerProps } from '../BannerFrame';
import { reportBannerClick } from '../bannerClicks';
import { followBanner } from '../followBanner';

/** A picture that leads to a kind of games, or to a screen. */
export function TypeTwoTemplate({ data, screen }: BannerProps) {
  const follow = () => {
    followBanner(data);
    reportBannerClick(data, screen);
  };
  return <BannerFrame picture={data.bannerImageUrl} label={data.title} onPress={follow} />;
}
