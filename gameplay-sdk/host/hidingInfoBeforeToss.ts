import { lookUp } from '@/foundation/lookUp';
import { GAME_TABLE_STATES, type GameTableStateName, VARIANT_TYPE } from '../engine/protocol/enums';
import { ConfigController } from '../foundation/config/ConfigController';
import { ENDPOINT } from '../foundation/config/endpoints';
import { HIDING_INFO_BEFORE_TOSS_TABLE_STATES } from '../foundation/constants/host';
import { GUIElementsController } from '../foundation/GUIElementsController';
import { httpRequest } from '../foundation/http/httpRequest';
import { Logger } from '../foundation/logger';
import { getRandomArrayItem } from '../foundation/utils/lists';
import { createThread, getCurrentTimeStamp } from '../foundation/utils/time';
import type { PreTossTable } from '../store/records/overlays';
import {
  getHidingInfoBeforeTossReducer,
  getTableStateData,
  getTableVariantId,
  isPrivateTable,
} from '../store/selectors/tables';

const defaultMessageTime = 2000;

/** What the host's own bubbles show of their tables' progress, by table. */
const gameBubbleProgressValuesFromBrand = new Map<number, number>();

const settings = () => ConfigController.getGamePlayConfig().hidingInfoBeforeTossConfig;
const storedTable = (tableId: number) =>
  getHidingInfoBeforeTossReducer().tablesUiState[tableId] ?? {};

function isEnabledFor(tableId: number): boolean {
  const { isEnabled, applicableVariants } = settings() ?? {};
  const isApplicable = !applicableVariants || !!applicableVariants[getTableVariantId(tableId)];
  return !!isEnabled && isApplicable && !isPrivateTable(tableId);
}

/** Whole seconds until a table whose game starts at `expiry` shows its players again. */
function getHideInfoDurationInTimerRunningState(expiry: number): number {
  const secondsLeft = Math.floor((expiry - getCurrentTimeStamp()) / 1000);
  return secondsLeft - (settings()?.showInfoInLastXSeconds ?? 0);
}

/** The players hide before the first deal of a game, never before later deals or a tie-breaker. */
function isHiding(tableId: number, state: GameTableStateName, expiry: number): boolean {
  if (state === 'ready') return true;
  const { common } = getTableStateData(tableId);
  const isFirstDeal = common?.variantType === VARIANT_TYPE.Points || (common?.dealCount ?? 0) <= 0;
  return (
    state === 'timerRunning' &&
    isFirstDeal &&
    !common?.isTieBreaker &&
    getHideInfoDurationInTimerRunningState(expiry) > 0
  );
}

interface MessageTimers {
  resetMessageTimeout: ReturnType<typeof createThread> | null;
  addDelayTimeout: ReturnType<typeof createThread> | null;
}

/** Decides when a table hides who sits at it before the toss, and what it shows meanwhile. */
export const HidingInfoBeforeTossController = {
  getHideInfoDurationInTimerRunningState,

  getTableSpecificHidingInfoBeforeTossConfig(
    tableId: number,
    state: GameTableStateName,
    expiry: number,
  ): PreTossTable {
    const brandProgress = gameBubbleProgressValuesFromBrand.get(tableId) ?? 0;
    const stored = storedTable(tableId);
    const isEnabledForThisTable = isEnabledFor(tableId);
    const isOver = GAME_TABLE_STATES[state] > GAME_TABLE_STATES.timerRunning;
    return {
      isEnabledForThisTable,
      state:
        isEnabledForThisTable && isHiding(tableId, state, expiry)
          ? HIDING_INFO_BEFORE_TOSS_TABLE_STATES.progressBarVisible
          : null,
      progressBarValue: isOver ? 0 : (stored.progressBarValue ?? 0),
      messageToDisplay: isOver ? '' : (stored.messageToDisplay ?? ''),
      gameBubbleProgressValue: isOver
        ? 0
        : Math.max(stored.gameBubbleProgressValue ?? 0, brandProgress),
    };
  },

  getProgressValueForStartingProgressBar: (tableId: number): number =>
    storedTable(tableId).progressBarValue ||
    getRandomArrayItem(settings()?.progressBarData?.preFillRandomAmount) ||
    0,

  getGameBubbleProgressValueForStartingProgressBar: (tableId: number): number =>
    storedTable(tableId).gameBubbleProgressValue ?? 0,

  /** The step of each second with which a bar is full one second before the players show. */
  getProgressDeltaValue(secondsLeft: number, progress: number): number {
    const hiddenSeconds = secondsLeft - (settings()?.showInfoInLastXSeconds ?? 0);
    if (hiddenSeconds <= 0) return 0;
    return Math.max(100 - progress, 0) / Math.max(hiddenSeconds - 1, 1);
  },

  setGameBubbleProgressValuesFromBrand(tableId: number, progress: number) {
    gameBubbleProgressValuesFromBrand.set(tableId, progress);
  },

  resetGameBubbleProgressValueFromBrand(tableId: number) {
    gameBubbleProgressValuesFromBrand.delete(tableId);
  },

  /**
   * Shows the messages of a state one after the other, with pauses. Cancelling both timers of the
   * result ends it: the result always holds those that are running.
   */
  showMessagesInRandomFashionAndRandomInterval(
    state: string | null,
    show: (message: string) => void,
  ): MessageTimers | undefined {
    const { messages = {}, duration, intervals } = settings()?.messagesData ?? {};
    const texts = lookUp(messages, state);
    if (!texts) return undefined;

    const timers: MessageTimers = { resetMessageTimeout: null, addDelayTimeout: null };
    const showTime = duration || defaultMessageTime;
    const showNext = () => {
      show(getRandomArrayItem(texts) ?? '');
      const pause = getRandomArrayItem(intervals) || defaultMessageTime;
      timers.resetMessageTimeout = createThread(() => show(''), showTime);
      timers.addDelayTimeout = createThread(showNext, showTime + pause);
    };
    if (texts.length > 1) showNext();
    else if (texts[0] !== undefined) show(texts[0]);
    return timers;
  },

  getGameStartsCreatives: () => ({
    lottieUrl: settings()?.gameStartsLottieUri ?? null,
    defaultImageUri: settings()?.defaultGameStartsImageUri ?? null,
  }),

  /** The "game starts" animation, or null when there is none or it may not play here. */
  async fetchGameStartsLottie(): Promise<object | null> {
    const path = settings()?.gameStartsLottieUri;
    if (!path || !GUIElementsController.canShowLottie()) return null;
    try {
      const baseURL = ENDPOINT.STATIC_API;
      const { origin, pathname, search } = new URL(path, baseURL);
      if (origin !== new URL(baseURL).origin) throw new Error('Not on the static host');
      const url = pathname + search;
      const animation: object = await httpRequest({ baseURL, url, retry: true });
      if (!('layers' in animation)) throw new Error('Not an animation');
      return animation;
    } catch (error) {
      Logger.write('Error while fetching game starts lottie', error);
      return null;
    }
  },
};
