/*
 * Turns a link into the lobby into the surprise it promises. On mount it asks the server for the
 * list of the linked kind, picks the first reward in opening order and, if the location gate
 * agrees, keeps it in `found`, which makes the modal appear. Without such a reward it opens the
 * history. Each way that ends without a modal calls `onEnd` at once; with a modal, closing it
 * does.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { VARIABLE_REWARD_TYPE_STRING, VARIABLE_REWARDS_DEFAULT } from '@/constants/rewards';
import { ROUTES } from '@/constants/routes';
import { tellCleverTap, tellMixPanel } from '@/core/analytics';
import { NAVIGATION_SCREENS } from '@/core/analytics/events';
import { lookUp } from '@/foundation/lookUp';
import { LOCATION_OCCASIONS } from '@/location/occasions';
import { passLocationGate } from '@/location/passLocationGate';
import { store } from '@/store';
import { createThread, sleep } from '@/utils/callbacks';
import { openScreen } from '@/utils/openScreen';
import { ScratchCardModal } from './ScratchCardModal';
import { SpinTheWheelModal } from './SpinTheWheelModal';
import { openingOrder } from './surpriseOrder';
import { reportSurprise } from './surprises/surpriseReports';
import { getActiveScratchCards, getActiveSpinTheWheel } from './variableRewardsApi';
import type { VariableReward, VariableRewardList } from './variableRewardsRecords';

const { SCRATCH_CARD, SPIN_THE_WHEEL } = VARIABLE_REWARD_TYPE_STRING;
const {
  GET_ALL_SCRATCH_CARDS_REQUEST_PARAMS,
  GET_ALL_SPIN_THE_WHEEL_REQUEST_PARAMS,
  FORTUNE_WHEEL_SEGMENTS,
  MS_TO_SEC: PATIENCE_MS,
} = VARIABLE_REWARDS_DEFAULT;

/**
 * The pool must have exactly this many segments: in the tests six open the wheel and five lead to
 * the history. A missing pool compares as undefined and does not pass.
 */
const isPlayable = ({ configId }: VariableReward, { rewardPool }: VariableRewardList) =>
  rewardPool?.[configId]?.length === FORTUNE_WHEEL_SEGMENTS;

const kinds = {
  [SCRATCH_CARD]: {
    ask: () => store.dispatch(getActiveScratchCards(GET_ALL_SCRATCH_CARDS_REQUEST_PARAMS)),
    canOpen: () => true,
    history: ROUTES.ScratchCardsHistory,
    reportOpening: () => reportSurprise('ActiveCardInLobbyPopup'),
  },
  [SPIN_THE_WHEEL]: {
    ask: () => store.dispatch(getActiveSpinTheWheel(GET_ALL_SPIN_THE_WHEEL_REQUEST_PARAMS)),
    canOpen: isPlayable,
    history: ROUTES.SpinTheWheelHistory,
    reportOpening: () => {
      reportSurprise('ActiveWheelInLobbyPopup');
      reportSurprise('SpinTheWheelClicked', { fromScreen: 'Lobby' });
    },
  },
} as const;

/**
 * A third entry in `kinds` would need its own branch in the render below, which draws whatever is
 * not a card as a wheel.
 */
type Kind = (typeof kinds)[keyof typeof kinds];

interface Found {
  reward: VariableReward;
  list: VariableRewardList;
}

/** The next surprise that can be opened. A list that does not come soon counts as empty. */
async function findNext({ ask, canOpen }: Kind): Promise<Found | undefined> {
  // The failure is handled here, before the race, so a request that fails after the deadline
  // cannot become an unhandled rejection.
  const inTime = ask().then(
    ({ data }) => data,
    () => undefined,
  );
  // The race does not cancel the request; it only stops waiting for it.
  const list = await Promise.race([inTime, sleep(PATIENCE_MS).then(() => undefined)]);
  // Only the first reward is considered. If it cannot be opened, the player goes to the history
  // even when a later one could be.
  const [reward] = openingOrder(list?.variableRewards ?? []);
  return list && reward && canOpen(reward, list) ? { reward, list } : undefined;
}

function openHistory({ history }: Kind): void {
  const properties = { fromScreen: 'Lobby' };
  tellCleverTap(NAVIGATION_SCREENS[history], properties);
  tellMixPanel(NAVIGATION_SCREENS[history], properties);
  openScreen(history);
}

interface SurpriseLobbyPopupProps {
  /** One of `VARIABLE_REWARD_TYPE_STRING`. */
  type: string;
  /** There is nothing more to show. */
  onEnd: () => void;
}

/** Opens the player's next surprise over the lobby, or its history when there is none. */
export function SurpriseLobbyPopup({ type, onEnd }: SurpriseLobbyPopupProps) {
  const kind = lookUp(kinds, type);
  const [found, setFound] = useState<Found>();
  const [isOpen, setIsOpen] = useState(true);

  // The choice is made once: later lists never change a surprise under the finger.
  const begin = useEffectEvent(async (isWanted: () => boolean) => {
    const next = kind && (await findNext(kind));
    // The popup may have been unmounted during the wait. This check stands before the history,
    // `onEnd` and the gate so that none of them happens for a popup that is gone.
    if (!isWanted()) return;
    if (!kind || !next) {
      if (kind) openHistory(kind);
      return onEnd();
    }
    // The reward is set inside the gate's callback, so no modal shows and no opening is reported
    // before the gate has let the player go on.
    const { answer } = await passLocationGate(LOCATION_OCCASIONS.lobbySurprise, async () => {
      setFound(next);
      kind.reportOpening();
    });
    if (answer !== 'allowed') onEnd();
  });
  // The empty list makes this run on mount and not when props change. `begin` is an effect event,
  // so it still sees the latest `onEnd` without being a dependency.
  useEffect(() => {
    let isWanted = true;
    void begin(() => isWanted);
    return () => {
      isWanted = false;
    };
  }, []);

  if (!found) return null;
  const modal = {
    modalData: found.reward,
    isVisible: isOpen,
    // Hides the modal first and then leaves `onEnd` to `createThread`, while `found` stays set so
    // that the modal remains mounted with `isVisible` false.
    onClose: () => {
      setIsOpen(false);
      createThread(onEnd);
    },
  };
  return type === SCRATCH_CARD ? (
    <ScratchCardModal {...modal} />
  ) : (
    <SpinTheWheelModal {...modal} rewardPool={found.list.rewardPool} />
  );
}
