/*
 * Shows the login reward in two columns: days, title and reward in one, expiry and progress in the
 * other. The content comes from the banner's customizationInfo, and the days, the reward, the
 * expiry and the progress are each left out when their fields are missing. The reward title passes
 * through rewardPieces, which finds the icons in it, and the running time through TimeLeft, which
 * calls for a refresh at its end.
 */
import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { setCurrentLobbyTab } from '@/components/useOpenLobbyTab';
import { expiryFormatType } from '@/constants/banners';
import { LOBBY_TAB_INDEXES } from '@/constants/lobby';
import { ROUTES } from '@/constants/routes';
import { tellCleverTap } from '@/core/analytics';
import { NAVIGATION_SCREENS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { useAppDispatch } from '@/store';
import { useIsTestUser } from '@/store/useIsTestUser';
import { LinearProgress } from '@/ui/LinearProgress';
import { Text } from '@/ui/Text';
import { COLORS, GREEN_PROGRESS_BAR_COLORS, SIZES } from '@/ui/theme';
import { nextMidnight } from '@/utils/time';
import { refreshAtEnd, refreshBanners } from '../../refreshBanners';
import { BannerFrame, type BannerProps } from '../BannerFrame';
import { BannerLine } from '../BannerLine';
import { reportBannerClick } from '../bannerClicks';
import { bannerTexts } from '../bannerTexts';
import { TimeLeft } from '../EndTime';
import { LoginDays } from './LoginDays';
import { rewardPieces } from './rewardPieces';

const textKeys = { expiresIn: 'DLC.Banner.Text.ExpiresIn' } as const;

/**
 * The customizationInfo without its undefined, so that Expiry can take the fields of the content
 * as props.
 */
type Content = NonNullable<BannerProps['data']['customizationInfo']>;

/** The five days on which coming to the lobby pays. */
export function DlcBannerTemplate({ data: banner, screen }: BannerProps) {
  const dispatch = useAppDispatch();
  // The empty list ties the report to the mount, so new banner data does not send it again.
  useEffect(() => {
    const action = 'New DLC Banner';
    tellCleverTap(NAVIGATION_SCREENS[ROUTES.Lobby], { action });
  }, []);
  const content = banner.customizationInfo ?? {};
  const { dlcDay, mainTitle, rewardSubtitle, progressTitle, progressPercent = 0 } = content;
  const openEarnMoney = () => {
    // Without a link the banner opens no tab, yet the press is still reported.
    if (banner.ctaLink) void dispatch(setCurrentLobbyTab(LOBBY_TAB_INDEXES.earnMoney));
    reportBannerClick(banner, screen);
  };
  return (
    <BannerFrame picture={content.bgImgUrl} label={mainTitle} onPress={openEarnMoney} isWide>
      <View style={styles.columns}>
        <View style={styles.offer}>
          {dlcDay ? <LoginDays {...dlcDay} /> : null}
          <BannerLine text={mainTitle} look="line" weight="bold" style={styles.capitals} />
          <Reward title={content.rewardTitle} />
          <BannerLine text={rewardSubtitle} look="small" />
        </View>
        <View style={styles.state}>
          <Expiry {...content} />
          {progressTitle ? (
            <>
              <Text numberOfLines={1} style={bannerTexts.small}>
                {progressTitle}
              </Text>
              <LinearProgress
                progress={progressPercent}
                progressGradient={GREEN_PROGRESS_BAR_COLORS}
                progressBackground={COLORS.accent7}
                progressBarStyle={styles.bar}
              />
            </>
          ) : null}
        </View>
      </View>
    </BannerFrame>
  );
}

/** A line in which signs stand for bonus and cash. */
function Reward({ title = '' }: { title?: string }) {
  const isTestUser = useIsTestUser();
  // An empty title gives no row at all. Otherwise each piece is either an icon or a text, and
  // isTestUser decides which set the icons come from.
  return title ? (
    <View style={bannerTexts.row}>
      {rewardPieces(title, isTestUser).map(({ key, text, icon }) =>
        icon ? (
          <Image key={key} source={icon} style={styles.icon} />
        ) : (
          <Text key={key} weight="bold-italic" style={bannerTexts.line}>
            {text}
          </Text>
        ),
      )}
    </View>
  ) : null;
}

/**
 * The time left for the reward, as the server's count of days or as a running countdown. It needs
 * both dlcDay and questExpiry. With type DAY and value 3 it reads "3 days"; with another type and
 * an expiry 27 hours ahead it counts down from 27:00:00, since TimeLeft does not switch to a date.
 */
function Expiry({ dlcDay, questExpiry, expiry }: Content) {
  const { expiresIn } = useResourceController(textKeys);
  if (!dlcDay || !questExpiry) return null;
  const isInDays = questExpiry.type === expiryFormatType.DAY;
  // Only the count of days vanishes once today's reward is claimed; a countdown stays.
  if (isInDays && dlcDay.freeRewardClaimed) return null;
  // Without an end of its own a day's reward ends with the day.
  const end = expiry ? new Date(expiry).getTime() : nextMidnight();
  // An expiry from the server ends in refreshAtEnd, a midnight worked out here in refreshBanners.
  return (
    <Text style={bannerTexts.small}>
      {expiresIn}{' '}
      {isInDays ? (
        `${questExpiry.value} days`
      ) : (
        <TimeLeft end={end} onEnd={expiry ? refreshAtEnd : refreshBanners} />
      )}
    </Text>
  );
}

/**
 * The columns share the width three to two: of 200 points left beside the gap, the offer takes 120
 * and the state 80.
 */
const styles = StyleSheet.create({
  columns: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_8 },
  offer: { flex: 3, gap: SIZES.s_2 },
  state: { flex: 2, alignItems: 'flex-end', gap: SIZES.s_2 },
  capitals: { textTransform: 'uppercase' },
  icon: { width: SIZES.s_14, height: SIZES.s_14 },
  bar: { alignSelf: 'stretch', height: SIZES.s_6, marginHorizontal: 0 },
});
