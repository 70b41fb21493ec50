import { UNICODE_SYMBOLS } from '@/constants/layout';
import { QUEST_STATUS } from '@/constants/quests';
import { PARALLEL_GAME_NUDGE_MESSAGE_TYPE } from '@/constants/tooltips';
import { Logger } from '@/core/logger';
import ResourceController from '@/locale';
import { storage } from '@/platform/storage';
import { getAppConfigFromStore, getBonusHourQuestsFromStore } from '@/store/selectors';
import { isLeftOut } from './bonusHour/isLeftOut';
import { isBonusHourGame } from './questHelpers';

const KEY = 'BONUS_HOUR_ID_NUDGE_MESSAGE_SHOWN';
const { bonusHourMessage } = PARALLEL_GAME_NUDGE_MESSAGE_TYPE;

const bonusTexts = {
  title: 'ParallelGameNudge.Text.BonusHour.Title',
  subTitle: 'ParallelGameNudge.Text.BonusHour.SubTitle',
} as const;
const ruvaRozoTexts = {
  title: 'ParallelGameNudge.Text.BonusHour.TitleRuvaRozo',
  subTitle: 'ParallelGameNudge.Text.BonusHour.SubTitleRuvaRozo',
} as const;

/** The bonus hour for which this phone has shown the nudge, or 0. */
async function getASBonusHourIdNudgeMessageShown(): Promise<number> {
  try {
    return Number(await storage.getItem(KEY));
  } catch (error) {
    Logger.write('Error in getASBonusHourIdNudgeMessageShown : ', error);
    return 0;
  }
}

async function setASBonusHourIdNudgeMessageShown(questId: number): Promise<void> {
  try {
    await storage.setItem(KEY, `${questId}`);
  } catch (error) {
    Logger.write('Error in setASBonusHourIdNudgeMessageShown : ', error);
  }
}

/** Tells players in a bonus hour, once in each, that a second game earns more. */
async function getBrandNudgeMessage(variantId: number) {
  const [quest] = getBonusHourQuestsFromStore();
  const config = getAppConfigFromStore();
  const isOffered =
    quest?.status === QUEST_STATUS.INPROGRESS &&
    !isLeftOut(config) &&
    isBonusHourGame(quest, variantId) &&
    (await getASBonusHourIdNudgeMessageShown()) !== quest.questId;
  if (!isOffered) return null;
  const { title, subTitle } = config.experimentData?.isTestUser ? ruvaRozoTexts : bonusTexts;
  return {
    type: bonusHourMessage,
    title: `${ResourceController.get(title)} ${UNICODE_SYMBOLS.sparkles}`,
    subTitle: ResourceController.get(subTitle),
  };
}

function handleSuccessfulShowOfBrandNudgeMessage(type: string): void {
  const [quest] = getBonusHourQuestsFromStore();
  if (type === bonusHourMessage && quest) void setASBonusHourIdNudgeMessageShown(quest.questId);
}

export const bonusHourNudge = { getBrandNudgeMessage, handleSuccessfulShowOfBrandNudgeMessage };
