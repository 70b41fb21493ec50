import { useCallback, useEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { currentAppState, onAppStateChange } from '@/platform/appState';
import type { TableStateData } from '../../engine/records/tableState';
import { REMATCH_VISIBILITY } from '../../foundation/constants/postGame';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import { useCurrentTable, useCurrentUiTable, useSdkSelector } from '../../store/hooks';
import { setUIGamePlayProperty } from '../../store/uiGamePlayActions';
import { refreshJoinedGames } from '../refresh';
import { fullSecondsUntil } from '../time/useSecondsLeft';
import { GameSettlementInfo, LINE_HEIGHT } from './GameSettlementInfo';
import { leaveAfterLastGame } from './leaveAfterLastGame';

interface CountdownsProps {
  tableId: number;
  isOutcomeOut: boolean;
  hasEveryoneDeclared: boolean;
  /** The player has opened more than the results. */
  isReading: boolean;
}

/** What the player is waiting for, and how long. A question whether to leave comes first. */
export function Countdowns({
  tableId,
  isOutcomeOut,
  hasEveryoneDeclared,
  isReading,
}: CountdownsProps) {
  const isLeaving = useCurrentUiTable((ui) => ui.leaveTableDialog.showLeaveTableDialog);
  const state = useCurrentTable((table) => table.currentState);
  const isLastGame = useCurrentTable((table) => table.common.isLastGame);
  const othersDeclareUntil = useCurrentTable((table) => table.running.currentTimerExpiry);
  const nextGameAt = useCurrentTable((table) => table.timerRunning.currentTimerExpiry);
  const isEliminated = useCurrentUiTable((ui) => ui.isEliminatedFromPoolGame);
  const isBroke = useCurrentTable(cannotPay);
  const goOn = useNextGame(tableId, isBroke, isLeaving && !isReading);
  const rematch = useRematch(tableId);

  if (isLeaving) return null;
  return (
    <View style={styles.place}>
      {state === 'settlement' && !isOutcomeOut && !hasEveryoneDeclared && (
        <Countdown text="Gameplay.ScoreWindow.WaitingForDeclare" expiry={othersDeclareUntil} />
      )}
      {state === 'timerRunning' && !isEliminated && !isBroke && (
        <Countdown
          text="Gameplay.ScoreWindow.GameWillStartIn"
          expiry={nextGameAt}
          onEnd={goOn}
          isSilent={isLastGame}
        />
      )}
      {rematch.isOffered && (
        <Countdown
          text="Gameplay.ScoreWindow.RematchTimerin"
          expiry={rematch.expiry}
          onEnd={rematch.end}
        />
      )}
    </View>
  );
}

interface CountdownProps {
  /** The key of what happens then. */
  text: string;
  expiry: number;
  onEnd?: () => void;
  isSilent?: boolean;
}

/** Counts to a moment once. */
function Countdown({ text, expiry, onEnd, isSilent }: CountdownProps) {
  const [ended, setEnded] = useState(0);
  if (expiry === ended) return null;
  return (
    <GameSettlementInfo
      settlementType="timer"
      settlementMessage={`${sdkLocale.get(text)} /time/ ${sdkLocale.get('OTPScreen.Text.ResendOTPTimerUnits')}`}
      expiry={expiry}
      hideTimer={isSilent}
      handleClose={() => {
        setEnded(expiry);
        onEnd?.();
      }}
    />
  );
}

const cannotPay = ({ common }: TableStateData): boolean =>
  common.showRebuy && common.rebuyResponse.insufficientBalance;

/** Time to read the results of a last game. */
const readingMs = 10_000;

/** Whoever marked this game as the last one leaves before the next; so does who cannot pay for it. */
function useNextGame(tableId: number, isBroke: boolean, isLeaving: boolean) {
  const isLastGame = useCurrentTable((table) => table.common.isLastGame);
  const isWaiting = useCurrentTable((table) => table.currentState === 'ready');
  const goOn = useCallback(
    () => void (isLastGame ? leaveAfterLastGame(tableId) : refreshJoinedGames()),
    [tableId, isLastGame],
  );
  useEffect(() => {
    if (isBroke || (isLastGame && isWaiting)) goOn();
  }, [isBroke, isLastGame, isWaiting, goOn]);
  const isChoosing = useSdkSelector(
    ({ addTableModalReducer, loaderReducer }) =>
      addTableModalReducer.isAddTableModalVisible || loaderReducer.isLoading,
  );
  const isInFront = useSyncExternalStore(onAppStateChange, currentAppState) === 'active';
  useEffect(() => {
    if (!isLastGame || !isLeaving || isChoosing || !isInFront) return;
    // Again and again: without a line the player's other tables are not known.
    let isDue = true;
    const timer = setInterval(() => leaveAfterLastGame(tableId, () => isDue), readingMs);
    return () => {
      isDue = false;
      clearInterval(timer);
    };
  }, [tableId, isLastGame, isLeaving, isChoosing, isInFront]);
  return goOn;
}

function useRematch(tableId: number) {
  const isVisible = useCurrentUiTable((ui) => ui.rematchVisibility === REMATCH_VISIBILITY.visible);
  const expiry = useCurrentTable(({ common: { rematchResponse } }) =>
    rematchResponse.timerType === 'REMATCH' ? rematchResponse.rematchTimerExpiry : 0,
  );
  const end = useCallback(() => {
    setUIGamePlayProperty(tableId, 'rematchVisibility', REMATCH_VISIBILITY.invisible);
    setUIGamePlayProperty(tableId, 'isRematchRequestExpired', true);
  }, [tableId]);
  // Too late for an offer that the player sees only now. Its countdown may have gone meanwhile.
  const isTooLate = isVisible && expiry > 0 && fullSecondsUntil(expiry) === 0;
  useEffect(() => {
    if (isTooLate) end();
  }, [isTooLate, end]);
  return { isOffered: isVisible && expiry > 0, expiry, end };
}

const styles = StyleSheet.create({
  // Free from the beginning: the results stay where they are when a countdown comes.
  place: { minHeight: LINE_HEIGHT },
});
