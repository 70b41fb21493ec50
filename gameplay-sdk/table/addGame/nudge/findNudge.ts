/*
 * Finds the next nudge to show, or none. The host's message is tried first, then the messages
 * built into the constants, which are worked through one by one with a stored count. Nothing is
 * shown or counted here: the caller gets a Nudge and calls onShown when it is on screen, and only
 * that moves the count on or informs the host.
 */
import { sdkAnalyticsEvents } from '../../../foundation/analytics/names';
import { recordEvent } from '../../../foundation/analytics/recordEvent';
import {
  PARALLEL_GAME_NUDGE_PROPERTIES,
  TOOLTIP_PRIORITY,
} from '../../../foundation/constants/tooltips';
import { GUIElementsController } from '../../../foundation/GUIElementsController';
import { getSDKCallbacks } from '../../../foundation/hostCallbacks';
import { Logger } from '../../../foundation/logger';
import { UserInfo } from '../../../foundation/UserInfo';
import { getCurrentTableId, getTableStateData } from '../../../store/selectors/tables';
import { recordMixpanelEvent } from '../../analytics/gameplayAnalytics';
import { TOOLTIP_TYPES, type TooltipType } from '../../tooltips/tooltipConstants';
import { getParallelGameNudgeCountAS, maxNudges, setParallelGameNudgeCountAS } from './nudgeCount';

/**
 * What the bubble needs, whichever source it came from. The type is also the key under which the
 * arbiter registers the nudge and remembers its try.
 */
export interface Nudge {
  type: TooltipType;
  priority: number;
  title: string;
  subTitle: string;
  /**
   * To be called when the nudge is really shown; a nudge that was found but never displayed must
   * not use up a message.
   */
  onShown: () => void;
}

const { parallelGameNudgeTooltip: OWN, parallelGameNudgeBrandMessageTooltip: BRAND } =
  TOOLTIP_TYPES;
const { PARALLEL_GAME_NUDGE_MESSAGES: MESSAGES, PARALLEL_GAME_NUDGE_MESSAGES_EXCEPTION_INDEX } =
  PARALLEL_GAME_NUDGE_PROPERTIES;

/**
 * The mark is set by the component when it registers a nudge, not in this file.
 */
const hasHadItsTry = (type: TooltipType) =>
  GUIElementsController.getInstance().getGUIElementDisability(type);

/** The host's own message comes first, and keeps the others away until the next start of the app. */
export const findNudge = async (): Promise<Nudge | undefined> =>
  hasHadItsTry(BRAND) ? undefined : ((await findBrandNudge()) ?? (await findOwnNudge()));

async function findBrandNudge(): Promise<Nudge | undefined> {
  const host = getSDKCallbacks()?.brandNudgeMessageCallbacks?.();
  if (!host) return undefined;
  try {
    const { common } = getTableStateData(getCurrentTableId());
    // A table without common data asks with variant 0.
    const message = await host.getBrandNudgeMessage(common?.variantId ?? 0);
    // Thrown to land in the catch below, so a missing message is logged like a failed call. Both
    // end in undefined, after which findNudge turns to the built-in messages.
    if (!message) throw new Error('No Brand Nudge Message returned by brand');
    return {
      type: BRAND,
      priority: TOOLTIP_PRIORITY.PARALLEL_GAME_NUDGE_BRAND_MESSAGE_PRIORITY,
      title: message.title,
      subTitle: message.subTitle,
      // Returns the host's own message type to it, which is not the tooltip type used above.
      onShown: () => host.handleSuccessfulShowOfBrandNudgeMessage(message.type),
    };
  } catch (error) {
    Logger.write('Error inside catch block inside setNudgeVisibility', error);
    return undefined;
  }
}

async function findOwnNudge(): Promise<Nudge | undefined> {
  if (hasHadItsTry(OWN)) return undefined;
  const count = await getParallelGameNudgeCountAS();
  // The count of nudges seen is also the index of the next message: 0 gives the first, 1 the
  // second. At the maximum, or past the end of the list, there is none.
  const message = count < maxNudges() ? MESSAGES[count] : undefined;
  // Read after the wait for storage, so the checks below use the table as it is now and not as it
  // was when the search began.
  const { common, toss } = getTableStateData(getCurrentTableId());
  // One message, picked out by its index, is held back from a player who won the toss; the others
  // ignore the toss.
  const isOnTurn =
    count === PARALLEL_GAME_NUDGE_MESSAGES_EXCEPTION_INDEX &&
    toss?.tossWinnerId === UserInfo.getInstance().userId;
  // Only tables for six qualify. A table whose data is missing fails the same test, because
  // undefined isn't 6.
  if (!message || isOnTurn || common?.maxPlayers !== 6) return undefined;
  return {
    type: OWN,
    priority: TOOLTIP_PRIORITY.PARALLEL_GAME_NUDGE_PRIORITY,
    ...message,
    onShown: () => {
      // Stores the count read during the search plus one, so the next search picks the following
      // message. The write isn't awaited.
      void setParallelGameNudgeCountAS(count + 1);
      recordEvent(sdkAnalyticsEvents.GameplayParallelGameNudge, { action: 'Nudge Seen' });
      recordMixpanelEvent('AddGameNudgeSeen');
    },
  };
}
