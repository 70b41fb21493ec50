/*
 * Chooses label and link of the bonus-hour button from the quest's status and lays them over the
 * widget. They come last in the merge, so they replace a ctaText or ctaLink the widget already
 * had.
 */
import dayjs from 'dayjs';
import { WIDGET_PROMOTIONS } from '@/constants/banners';
import { QUEST_STATUS } from '@/constants/quests';
import { PLAY_CTA_VISIBILITY_WIDGET_BEFORE_BONUS_HOUR } from '@/constants/timing';
import { serverNow } from '@/foundation/serverClock';
import type { Quest } from '@/quests/questsRecords';

const goToLobby = { ctaText: 'Go To Lobby', ctaLink: `${WIDGET_PROMOTIONS.bonusHourGoToLobby}` };
const playNow = { ctaText: 'Play Now', ctaLink: `${WIDGET_PROMOTIONS.bonusHourPlay}` };
const claimNow = { ctaText: 'Claim Now', ctaLink: `${WIDGET_PROMOTIONS.bonusHourClaim}` };

type BonusHourQuest = Pick<Quest, 'status' | 'activationTime' | 'expiryTime'> & {
  progress?: { value: number };
};

function bonusHourCall(quest?: BonusHourQuest | null) {
  switch (quest?.status) {
    case QUEST_STATUS.UPCOMING: {
      // Negative once the start has passed while the status still says upcoming, which gives "Play
      // Now" as well.
      const wait = dayjs(quest.activationTime).valueOf() - serverNow();
      return wait <= PLAY_CTA_VISIBILITY_WIDGET_BEFORE_BONUS_HOUR ? playNow : goToLobby;
    }
    case QUEST_STATUS.INPROGRESS:
      // The one state that sets endTime; in the others an endTime already on the widget is kept.
      return { ...playNow, endTime: quest.expiryTime };
    case QUEST_STATUS.READY_TO_CLAIM:
      return quest.progress?.value ? claimNow : goToLobby;
    // Also reached without a quest, since its status is then undefined.
    default:
      return goToLobby;
  }
}

/** The lobby's bonus-hour widget with the button that fits the state of its quest. */
export const modifyBonusHourWidget = <Widget extends object>(
  widget: Widget,
  quest?: BonusHourQuest | null,
): Widget & { ctaText: string; ctaLink: string; endTime?: string } => ({
  ...widget,
  ...bonusHourCall(quest),
});
