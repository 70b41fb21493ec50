import { useCallback, useEffect, useRef } from 'react';
import type { Failure } from '../../engine/connection/failures';
import type { SplitRecord, SplitShare } from '../../engine/connection/messages';
import { EM_EVENTS, engineBus, type SplitRequest } from '../../engine/eventBus';
import { SPLIT_STATUS } from '../../engine/protocol/enums';
import { ConfigController } from '../../foundation/config/ConfigController';
import { UserInfo } from '../../foundation/UserInfo';
import { getCurrentTimeStamp, noop } from '../../foundation/utils/time';
import { useCurrentTable, useCurrentUiTable, useSdkSelector } from '../../store/hooks';
import { setMySplitData, setSplitScreenVisibility } from '../../store/uiGamePlayActions';
import { updateGamePlay } from '../../store/updateGamePlay';
import { type GameEvent, recordMixpanelEvent } from '../analytics/gameplayAnalytics';
import { untilAnswered, useIsUnderWay } from '../moves/makeMove';
import { tellRefusal } from './tellRefusal';

export interface Split {
  isAgreed: boolean;
  /** The shares are on their way. */
  isOpening: boolean;
  /** The player's answer is on its way. */
  isUnderWay: boolean;
  /** Opens the view with the shares. */
  look: () => void;
  accept: () => void;
  refuse: () => void;
}

const noShares: readonly SplitShare[] = [];

const ask = (request: Omit<SplitRequest, 'requestType'>) =>
  engineBus.emit(EM_EVENTS.processSplitRequest, { requestType: 'requestSplit', ...request });

/** The offer to share the prize of a pool game, and the player's part in it. */
export function useSplit(tableId: number): Split {
  const record = useSdkSelector((state) => state.gamePlaySplitReducer.tables[tableId]);
  const shares = record?.splitData ?? noShares;
  const isOff = record?.splitRejected ?? false;
  const isOpen = useCurrentUiTable((ui) => ui.splitScreenVisibility);
  const isComplete = useCurrentTable((table) => table.currentState === 'complete');
  const isAgreed =
    shares.length > 0 &&
    (isComplete || shares.every(({ splitStatus }) => splitStatus === SPLIT_STATUS.accepted));

  const isOpening = useIsUnderWay(tableId, 'lookAtSplit');
  const isUnderWay = useIsUnderWay(tableId, 'answerSplit');
  useOwnShare(tableId, shares, isOff);

  const tell = (failure: Failure | null) => tellRefusal(tableId, failure);
  const open = (isAutomatic: boolean, refused: (failure: Failure) => void = noop) => {
    if (isAgreed) return setSplitScreenVisibility(tableId, true);
    const callback = untilAnswered<SplitRecord>(tableId, 'lookAtSplit', (failure) => {
      if (failure !== null) return refused(failure);
      setSplitScreenVisibility(tableId, true);
      if (isAutomatic) recordMixpanelEvent('AutoSplitWindowShown');
    });
    if (callback) ask({ tableId, accept: false, viewOnly: true, callback });
  };
  // Every piece of news about the split brings it up again.
  // biome-ignore lint/correctness/useExhaustiveDependencies: closing the view is no news.
  useEffect(() => {
    const isNew = shares.length > 0 || ConfigController.getShowSplitAutoPopup();
    if (isNew && !isOff && !isOpen) open(shares.length === 0);
  }, [shares]);

  useEndOfView(tableId, isAgreed && isOpen);
  const answer = (accept: boolean, answered: () => void) => {
    const callback = untilAnswered<SplitRecord>(tableId, 'answerSplit', (failure) => {
      tell(failure);
      answered();
    });
    if (callback) ask({ tableId, accept, viewOnly: false, callback });
  };
  const recordSplit = useSplitEvents(shares.length, isAgreed);
  const mine = useCurrentUiTable((ui) => ui.mySplitData);
  return {
    isAgreed,
    isOpening,
    isUnderWay,
    look: () => {
      open(false, tell);
      if (!isAgreed) recordSplit('SplitOptionClicked');
    },
    accept: () => {
      answer(true, noop);
      recordSplit('SplitButtonClicked', { action: 'Accept' });
    },
    refuse: () => {
      // As long as nobody has accepted there is nothing to turn down.
      if (!shares.some(({ splitStatus }) => splitStatus === SPLIT_STATUS.accepted)) {
        const refusal = { ...mine, splitStatus: SPLIT_STATUS.rejected };
        const splitData = shares.map((share) => (share.userId === mine.userId ? refusal : share));
        const data = { splitRejected: true, splitRejectedMessage: '', splitData };
        return updateGamePlay('updateSplit', { tableId, data });
      }
      answer(false, () => setSplitScreenVisibility(tableId, false));
      recordSplit('SplitButtonClicked', { action: 'Reject' });
    },
  };
}

function useOwnShare(tableId: number, shares: readonly SplitShare[], isOff: boolean) {
  useEffect(() => {
    const mine = shares.find(({ userId }) => userId === UserInfo.getInstance().userId);
    if (mine) setMySplitData(tableId, mine, isOff);
  }, [tableId, shares, isOff]);
}

/** Once all have agreed the view is closed; whoever opens it again may go on reading. */
function useEndOfView(tableId: number, isDone: boolean) {
  const hasClosed = useRef(false);
  useEffect(() => {
    if (!isDone || hasClosed.current) return;
    hasClosed.current = true;
    setSplitScreenVisibility(tableId, false);
  }, [tableId, isDone]);
}

/** Gives the function that records an event of the split, with what is at stake. */
function useSplitEvents(splitUsersCount: number, isAgreed: boolean) {
  const { totalScore, amount } = useCurrentUiTable((ui) => ui.mySplitData);
  const expiry = useCurrentTable((table) => table.timerRunning.currentTimerExpiry);
  const isVisible = useCurrentUiTable((ui) => ui.isSplitControlVisible);
  const recordSplit = useCallback(
    (event: GameEvent, details?: { action: string }) =>
      recordMixpanelEvent(event, {
        currentScore: totalScore,
        splitAmount: amount,
        splitUsersCount,
        timerValue: Math.floor((expiry - getCurrentTimeStamp()) / 1000),
        ...details,
      }),
    [totalScore, amount, splitUsersCount, expiry],
  );

  // The offer counts as shown once the player has seen enough of it.
  const recorded = useRef({ shown: false, agreed: false }).current;
  useEffect(() => {
    if (!isVisible) return;
    return () => {
      if (!recorded.shown) recordSplit('SplitOptionShown');
      recorded.shown = true;
    };
  }, [isVisible, recordSplit, recorded]);
  useEffect(() => {
    if (isAgreed && !recorded.agreed) recordSplit('SplitSuccessful');
    recorded.agreed ||= isAgreed;
  }, [isAgreed, recordSplit, recorded]);
  return recordSplit;
}
