/*
 * Follows each waiting table from the store and writes back what it shows in place of the players.
 * hideAndReveal writes a table's entry and sets a timer to decide again when the players are due.
 * That entry sets isHiding, which starts or ends the tickers for the bar on screen and for the
 * bubbles. Messages and creatives follow the current table alone. Effects that start timers return
 * a function that stops them.
 */
import { useEffect } from 'react';
import { hasSameContent } from '@/foundation/keepEqual';
import type { GameTableStateName } from '../../engine/protocol/enums';
import { Logger } from '../../foundation/logger';
import { HidingInfoBeforeTossController as controller } from '../../host/hidingInfoBeforeToss';
import type { SdkState } from '../../store/gameReducers';
import {
  setHidingInfoBeforeTossGameStartsImageUri,
  setHidingInfoBeforeTossGameStartsLottie,
  setHidingInfoBeforeTossTableUiProperty,
} from '../../store/hidingInfoBeforeTossActions';
import { useCurrentTableId, usePreTossTable, useSdkSelector } from '../../store/hooks';
import { getHidingInfoBeforeTossReducer } from '../../store/selectors/tables';
import { hasReached } from '../stages';
import { fullSecondsUntil } from '../time/useSecondsLeft';

interface WaitingTable {
  tableId: number;
  state: GameTableStateName;
  /** When its game starts. */
  expiry: number;
  /**
   * Read back from the entry that hideAndReveal writes, so it changes only after that step.
   */
  isHiding: boolean;
}

/** Without the tables' progress, which must not wake anybody. */
function waitingTables({
  gamePlayReducer: { tables, currentTableId },
  joinedGamesReducer: { joinedGames },
  hidingInfoBeforeTossReducer: { tablesUiState },
}: SdkState): WaitingTable[] {
  // The current table need not be among the joined games. Object keys are strings, and without
  // Number the same table could be in the set twice.
  const tableIds = new Set([...Object.keys(joinedGames ?? {}).map(Number), currentTableId]);
  // Sorting gives the same order whether a table comes from the joined games or was added as the
  // current one.
  return [...tableIds]
    .sort((a, b) => a - b)
    .flatMap((tableId) => {
      const table = tables[tableId];
      // A joined game whose table is not in the store yet is left out until it is.
      if (!table) return [];
      const { currentState: state, timerRunning } = table;
      const isHiding = tablesUiState[tableId]?.state === 'progressBarVisible';
      return [{ tableId, state, expiry: timerRunning.currentTimerExpiry, isHiding }];
    });
}

/**
 * Decides what each of the player's tables hides before the toss, and moves along what it shows
 * instead. Draws nothing.
 */
export function HidingInfoBeforeToss() {
  // The selector builds a new array each time. Comparing by content keeps the ticks written below
  // from restarting every timer.
  const tables = useSdkSelector(waitingTables, hasSameContent);
  // In this order: the bars start from what the first step has written.
  useEffect(() => hideAndReveal(tables), [tables]);
  useTableBar(tables);
  useEffect(() => fillBubbles(tables), [tables]);
  useMessages();
  useCreatives();
  return null;
}

/** The result ends what was started. */
type Stop = () => void;

function hideAndReveal(tables: readonly WaitingTable[]): Stop {
  const reveals = new Map<number, ReturnType<typeof setTimeout>>();
  // Runs once at the start and again from its own timer. By then the hidden time is over, the
  // entry has no state, and no further timer is set.
  const decide = (table: WaitingTable, place = '') => {
    const { tableId, state, expiry } = table;
    const entry = controller.getTableSpecificHidingInfoBeforeTossConfig(tableId, state, expiry);
    Logger.write(`Setting data in reducer for hiding info before toss${place}`, tableId, entry);
    setHidingInfoBeforeTossTableUiProperty(tableId, entry);
    if (state !== 'timerRunning' || !entry.state) return;
    // With 25 seconds to go and the players shown for the last 10, this is 15.
    const hiddenSeconds = controller.getHideInfoDurationInTimerRunningState(expiry);
    const reveal = () => decide(table, ' from inside createThread');
    reveals.set(tableId, setTimeout(reveal, hiddenSeconds * 1000));
  };
  for (const table of tables) {
    if (hasReached({ currentState: table.state }, 'toss')) {
      controller.resetGameBubbleProgressValueFromBrand(table.tableId);
    }
    decide(table);
  }
  // A change to one table clears the reveals of all; the next run sets them again from the time
  // then left.
  return () => reveals.forEach(clearTimeout);
}

/** Fills a bar second by second, so that it is full just before the players show. */
function fill(
  { tableId, state, expiry }: Omit<WaitingTable, 'isHiding'>,
  bar: 'progressBarValue' | 'gameBubbleProgressValue',
  start: number,
): Stop {
  // Writes one property only, so the table's two bars can move separately.
  const show = (value: number) => setHidingInfoBeforeTossTableUiProperty(tableId, { [bar]: value });
  show(start);
  // Outside the countdown there is no time to fill, so the bar stays at its start value.
  if (state !== 'timerRunning') return () => {};
  // Worked out once and then added every second: from 40, with 14 seconds to fill, it is 60 / 14,
  // about 4.29.
  const step = controller.getProgressDeltaValue(fullSecondsUntil(expiry), start);
  let value = start;
  const ticker = setInterval(() => {
    // The cap holds the bar at 100 if the ticker runs on after it is full.
    value = Math.min(value + step, 100);
    show(value);
  }, 1000);
  return () => clearInterval(ticker);
}

function useTableBar(tables: readonly WaitingTable[]) {
  const tableId = useCurrentTableId();
  const table = tables.find((waiting) => waiting.tableId === tableId);
  // Taken apart so that the effect depends on plain values: a change to another table makes new
  // objects but does not restart this bar.
  const { state, expiry, isHiding } = table ?? {};
  useEffect(() => {
    if (!state || expiry === undefined || !isHiding) return;
    const start = controller.getProgressValueForStartingProgressBar(tableId);
    return fill({ tableId, state, expiry }, 'progressBarValue', start);
  }, [tableId, state, expiry, isHiding]);
}

function fillBubbles(tables: readonly WaitingTable[]): Stop {
  // Takes in the table on screen as well, whose bubble moves beside its bar.
  const stops = tables
    .filter(({ isHiding }) => isHiding)
    .map((table) => {
      const start = controller.getGameBubbleProgressValueForStartingProgressBar(table.tableId);
      return fill(table, 'gameBubbleProgressValue', start);
    });
  return () => {
    for (const stop of stops) stop();
  };
}

function useMessages() {
  const tableId = useCurrentTableId();
  const { isEnabledForThisTable, state = null } = usePreTossTable();
  useEffect(() => {
    if (!tableId) return;
    const show = (messageToDisplay: string) =>
      setHidingInfoBeforeTossTableUiProperty(tableId, { messageToDisplay });
    // Clears the last message once the players show or the player moves to a table that hides
    // nothing.
    if (!isEnabledForThisTable || !state) return show('');
    const timers = controller.showMessagesInRandomFashionAndRandomInterval(state, show);
    return () => {
      // clearTimeout ignores undefined, so a timer that was not set needs no check.
      clearTimeout(timers?.resetMessageTimeout ?? undefined);
      clearTimeout(timers?.addDelayTimeout ?? undefined);
    };
  }, [tableId, isEnabledForThisTable, state]);
}

function useCreatives() {
  const { isEnabledForThisTable } = usePreTossTable();
  useEffect(() => {
    // Read at the moment the effect runs, so creatives already in the store are not set again.
    const { gameStartsLottie, defaultGameStartsImageUri } = getHidingInfoBeforeTossReducer();
    const { lottieUrl, defaultImageUri } = controller.getGameStartsCreatives();
    // The animation is fetched only for a table that hides something; the default image below is
    // set either way.
    if (isEnabledForThisTable && !gameStartsLottie && lottieUrl) void loadGameStartsLottie();
    if (!defaultGameStartsImageUri && defaultImageUri) {
      setHidingInfoBeforeTossGameStartsImageUri(defaultImageUri);
    }
  }, [isEnabledForThisTable]);
}

async function loadGameStartsLottie() {
  setHidingInfoBeforeTossGameStartsLottie(await controller.fetchGameStartsLottie());
}
