/*
 * Draws the banner of a bonus hour and, while it is mounted, asks for new banners shortly after
 * the quest in the store is due to change. changesOf turns the quest's status and times into
 * moments, and useNewsOfBonusHour sets a timer for each. The words and the end on the banner come
 * from its own data, not from that quest.
 */
import { useEffect } from 'react';
import { useOpenScreen } from '@/components/useOpenScreen';
import { bonusHourBubbleConstants } from '@/constants/layout';
import { QUEST_STATUS } from '@/constants/quests';
import { ROUTES } from '@/constants/routes';
import { REFRESH_BONUS_HOUR_QUESTS_BUFFER } from '@/constants/timing';
import { tellCleverTap, tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { runAt } from '@/foundation/runAt';
import { serverNow } from '@/foundation/serverClock';
import type { Quest } from '@/quests/questsRecords';
import { useAppSelector } from '@/store';
import { Text } from '@/ui/Text';
import { refreshBanners } from '../../refreshBanners';
import { BannerFrame, type BannerProps } from '../BannerFrame';
import { BannerLine } from '../BannerLine';
import { reportBannerClick } from '../bannerClicks';
import { bannerTexts } from '../bannerTexts';
import { EndTime } from '../EndTime';

const { BUBBLE_VISIBILITY_BEFORE_QUEST_DURATION: LEAD_TIME } = bonusHourBubbleConstants;
const { CleverTap, MixPanel } = ANALYTIC_EVENTS;

/** When the server has something new to say about a bonus hour. */
function changesOf({ status, activationTime, expiryTime, claimTime }: Quest): number[] {
  switch (status) {
    case QUEST_STATUS.UPCOMING: {
      const activation = Date.parse(activationTime);
      // A moment already past is dropped. With a lead of ten minutes and activation at 12:00, a
      // look at 11:55 leaves only 12:00.
      return [activation - LEAD_TIME, activation].filter((change) => change > serverNow());
    }
    case QUEST_STATUS.INPROGRESS:
      return [Date.parse(expiryTime)];
    case QUEST_STATUS.READY_TO_CLAIM:
      return [Date.parse(claimTime)];
    default:
      return [];
  }
}

/** Gives the server a moment to see to each change itself. */
function useNewsOfBonusHour(quest: Quest | undefined): void {
  useEffect(() => {
    // Date.parse gives NaN for an unreadable time, and isFinite keeps that from becoming a timer.
    const timers = (quest ? changesOf(quest) : [])
      .filter(Number.isFinite)
      .map((change) => runAt(change + REFRESH_BONUS_HOUR_QUESTS_BUFFER, refreshBanners));
    // A new quest object or an unmount cancels the old timers, so no refresh is left over from the
    // earlier state.
    return () => {
      for (const cancel of timers) cancel();
    };
  }, [quest]);
}

/** The hour in which time at the tables earns a bonus. */
export function BonusHourBanner({ data: banner, screen }: BannerProps) {
  const openScreen = useOpenScreen();
  // Only the first quest is followed; without one no timer is set.
  useNewsOfBonusHour(
    useAppSelector((state) => state.bonusHourUserQuestsReducer.userQuestsData.quests?.[0]),
  );
  const { titleText, subTitleText, data } = banner.customizationInfo ?? {};
  const openTerms = () => {
    openScreen(ROUTES.OffersTnc, { tncId: banner.id });
    // Sends the click events common to the banners; the two calls after it add this banner's own.
    reportBannerClick(banner, screen);
    tellCleverTap(CleverTap.BonusBannerClick);
    tellMixPanel(MixPanel.BonusBannerClick);
  };
  return (
    <BannerFrame
      picture={banner.bannerImageUrl}
      label={[titleText, subTitleText].filter(Boolean).join(', ')}
      onPress={openTerms}
    >
      <BannerLine text={titleText} look="title" weight="bold-italic" />
      <BannerLine text={subTitleText} look="line" weight="semi-bold-italic" mostLines={2} />
      {data?.progress?.isVisible && data.endTime ? (
        <Text style={bannerTexts.small}>
          {data.progress.text} <EndTime end={new Date(data.endTime).getTime()} />
        </Text>
      ) : null}
    </BannerFrame>
  );
}
