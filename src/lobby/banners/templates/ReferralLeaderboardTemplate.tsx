/*
 * Draws the leaderboard's texts and, if there is an end, a line of words and time that have to
 * agree. announce picks the words and EndTime the time, both by the server clock and the same
 * limit of a day. A press goes through followBanner and is reported to product analytics alone.
 */
import { PromotionsType, WIDGET_PROMOTIONS } from '@/constants/banners';
import { MILLISEC_IN_A_DAY } from '@/constants/timing';
import { serverNow } from '@/foundation/serverClock';
import { useResourceController } from '@/locale';
import { useAppDispatch } from '@/store';
import { Text } from '@/ui/Text';
import { getPromotion } from '../../promotionsApi';
import { refreshAtEnd } from '../../refreshBanners';
import { BannerFrame, type BannerProps } from '../BannerFrame';
import { BannerLine } from '../BannerLine';
import { reportBannerToProduct } from '../bannerClicks';
import { bannerTexts } from '../bannerTexts';
import { EndTime } from '../EndTime';
import { followBanner } from '../followBanner';

const textKeys = {
  startsIn: 'Referral.LeaderBoard.StartsText',
  endsIn: 'Referral.LeaderBoard.EndsText',
  endsOn: 'Quest.Text.EndsOn',
} as const;

/** The race for the most friends brought. */
export function ReferralLeaderboardTemplate({ data: banner, screen }: BannerProps) {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const { bgImgUrl, rewardTitle, rewardSubtitle, expiry, isUpcomingStatus, bottomTitle } =
    banner.customizationInfo ?? {};
  // A missing expiry stays falsy and an unreadable one becomes NaN, so either way the line with
  // the time is left out.
  const end = expiry && new Date(expiry).getTime();
  const announce = (moment: number) => {
    // EndTime shows a date from a full day upwards. With 30 hours left this gives endsOn before a
    // date, with 5 hours startsIn or endsIn before a countdown.
    if (moment - serverNow() >= MILLISEC_IN_A_DAY) return texts.endsOn;
    return isUpcomingStatus ? texts.startsIn : texts.endsIn;
  };
  // As onEnd it replaces the default of EndTime, so it has to call refreshAtEnd itself beside
  // fetching the widget promotions.
  const refresh = (moment: number) => {
    void dispatch(getPromotion(PromotionsType.WIDGET));
    void refreshAtEnd(moment);
  };
  const openLeaderboard = () => {
    // The fixed link applies to the way only; the report below still carries the banner's own
    // ctaLink.
    followBanner({ ...banner, ctaLink: WIDGET_PROMOTIONS.referralLeaderBoard });
    reportBannerToProduct(banner, screen);
  };
  return (
    <BannerFrame picture={bgImgUrl} label={rewardTitle} onPress={openLeaderboard}>
      <BannerLine text={rewardTitle} look="title" weight="bold" />
      <BannerLine text={rewardSubtitle} look="line" />
      {end ? (
        <Text style={bannerTexts.small}>
          {announce(end)} <EndTime end={end} onEnd={refresh} />
        </Text>
      ) : null}
      <BannerLine text={bottomTitle} look="small" />
    </BannerFrame>
  );
}
