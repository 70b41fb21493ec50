/*
 * Shows the urgency offer with the time left in its window. That window is not part of the banner:
 * useUrgencyOffer stores it, and this template reads it back once on mounting. At the end of the
 * countdown refreshBanners runs.
 */
import { useEffect, useState } from 'react';
import {
  getAddCashUrgencyEndTimeAS,
  getAddCashUrgencyStartTimeAS,
  isWindowOpen,
  type UrgencyWindow,
} from '@/deposit/addCashUrgency';
import { useResourceController } from '@/locale';
import { Text } from '@/ui/Text';
import { refreshBanners } from '../../refreshBanners';
import { BannerFrame, type BannerProps } from '../BannerFrame';
import { BannerLine } from '../BannerLine';
import { reportBannerClick } from '../bannerClicks';
import { bannerTexts } from '../bannerTexts';
import { EndTime } from '../EndTime';
import { followBanner } from '../followBanner';

const textKeys = { endsIn: 'Promotions.Banner.TypeEight.TimerText' } as const;

/** An offer that lasts for a few hours from the player's first look at the lobby. */
export function TypeEightTemplate({ data: banner, screen }: BannerProps) {
  const { endsIn } = useResourceController(textKeys);
  const [offered, setOffered] = useState<UrgencyWindow>({});
  useEffect(() => {
    const read = async () => {
      // The state is set once, after both reads, so a start never stands there without its end
      // being read. Until then the words appear without a countdown.
      const start = await getAddCashUrgencyStartTimeAS();
      setOffered({ start, end: await getAddCashUrgencyEndTimeAS() });
    };
    void read();
  }, []);
  const follow = () => {
    followBanner(banner);
    // The templateId goes as text to product analytics only; the other services do not receive it.
    reportBannerClick(banner, screen, { templateId: `${banner.templateId}` });
  };
  return (
    <BannerFrame picture={banner.bannerImageUrl} label={banner.title} onPress={follow}>
      <BannerLine text={banner.title} look="title" weight="bold-italic" />
      <Text style={bannerTexts.line}>
        {endsIn}{' '}
        {offered.end && isWindowOpen(offered) ? (
          <EndTime end={offered.end} labels="letters" onEnd={refreshBanners} />
        ) : null}
      </Text>
    </BannerFrame>
  );
}
