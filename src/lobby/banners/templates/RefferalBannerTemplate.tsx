/*
 * Shows an offer's titles over its picture and, as far as the data allow, a progress bar with a
 * clock and a second line. Both of these depend on the end time worked out at the top, and EndTime
 * keeps its default onEnd, which refreshes the banners. A press is followed through followBanner
 * and then reported.
 */
import { Image, StyleSheet, View } from 'react-native';
import { QUEST_STATUS } from '@/constants/quests';
import { appImages } from '@/ui/images/appImages';
import { LinearProgress } from '@/ui/LinearProgress';
import { Text } from '@/ui/Text';
import { COLORS, GREEN_PROGRESS_BAR_COLORS, SIZES } from '@/ui/theme';
import { getPercentage } from '@/utils/money';
import { BannerFrame, type BannerProps } from '../BannerFrame';
import { BannerLine } from '../BannerLine';
import { reportBannerClick } from '../bannerClicks';
import { bannerTexts } from '../bannerTexts';
import { EndTime } from '../EndTime';
import { followBanner } from '../followBanner';

/** A mission or a referral offer, with how far the player has come. */
export function RefferalBannerTemplate({ data: banner, screen }: BannerProps) {
  const { titleText, subTitleText, subTitleText2, data } = banner.customizationInfo ?? {};
  const { progress, status } = data ?? {};
  // A missing endTime stays falsy and an unreadable one gives NaN; either hides both the progress
  // and the second line.
  const end = data?.endTime && new Date(data.endTime).getTime();
  const follow = () => {
    // followBanner would open the earn-money tab for a banner without a link, so such a banner is
    // held back here and only its press is reported.
    if (banner.id && banner.ctaLink) followBanner(banner);
    reportBannerClick(banner, screen);
  };
  // The progress needs a total other than zero, as it is the whole of the percentage; a missing
  // value counts as 0. The second line needs an end too, but shows the time only while the status
  // is UPCOMING.
  return (
    <BannerFrame
      picture={banner.bannerImageUrl}
      label={[titleText, subTitleText].filter(Boolean).join(', ')}
      onPress={follow}
    >
      <BannerLine text={titleText} look="title" weight="bold-italic" />
      <BannerLine text={subTitleText} look="line" weight="bold-italic" />
      {progress?.isVisible && end && progress.total ? (
        <View style={styles.progress}>
          <View style={styles.header}>
            <Text style={bannerTexts.small}>{progress.text}</Text>
            <View style={bannerTexts.row}>
              <Image source={appImages.clock} style={styles.clock} />
              <EndTime end={end} style={bannerTexts.small} />
            </View>
          </View>
          <LinearProgress
            progress={getPercentage(progress.value ?? 0, progress.total)}
            progressGradient={GREEN_PROGRESS_BAR_COLORS}
            progressBackground={COLORS.primary1}
            progressBarStyle={styles.bar}
          />
        </View>
      ) : null}
      {subTitleText2 && end ? (
        <View style={bannerTexts.row}>
          <Text style={bannerTexts.small}>{subTitleText2}</Text>
          {status === QUEST_STATUS.UPCOMING ? (
            <EndTime end={end} style={bannerTexts.small} />
          ) : null}
        </View>
      ) : null}
    </BannerFrame>
  );
}

const styles = StyleSheet.create({
  progress: { gap: SIZES.s_2 },
  header: { flexDirection: 'row', justifyContent: 'space-between' },
  clock: { width: SIZES.s_12, height: SIZES.s_12 },
  bar: { height: SIZES.s_6, marginHorizontal: 0 },
});
