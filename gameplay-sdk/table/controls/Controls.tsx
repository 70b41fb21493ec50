/*
 * Draws the bar under the hand and turns presses on its buttons into moves. The list of allowed
 * moves comes from the store, the number of selected cards and whether a move of this turn still
 * waits for its answer. A press acts at once or puts a question into local state; MoveDialogs
 * shows that question and clears it through close. The same list tells the dialogs whether the bar
 * still offers the move in question.
 */
import { useCallback, useEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { USER_STATUS } from '../../engine/protocol/enums';
import { sdkAnalyticsEvents } from '../../foundation/analytics/names';
import { recordEvent } from '../../foundation/analytics/recordEvent';
import { CONTROLS_HEIGHT, PLAYER_COMPONENT_SIZE } from '../../foundation/constants/layout';
import {
  useCurrentSeats,
  useCurrentTable,
  useCurrentTableId,
  useCurrentUiTable,
  useSdkSelector,
} from '../../store/hooks';
import { setPrivateTableInviteModal } from '../../store/uiGamePlayActions';
import { AddGame, barGap } from '../addGame/AddGame';
import { PostGameArea } from '../afterGame/PostGameArea';
import { showFailure } from '../centre/alerts';
import { useLine } from '../connection/useLine';
import { EM_UI_EVENTS, uiBus } from '../events';
import { HandDeckCards } from '../hand/HandDeckCards';
import { discardSelected } from '../moves/discard';
import { withdrawAutoDrop } from '../moves/dropMoves';
import { askToFinish } from '../moves/finish';
import { groupSelected, sortHand } from '../moves/handMoves';
import { makeMove, useIsTurnUnderWay } from '../moves/makeMove';
import { JoinedGames } from '../switcher/JoinedGames';
import { allowedMoves, type Move, staysAfterAutoDrop } from './allowedMoves';
import { MoveButton } from './MoveButton';
import { MoveDialogs, type Question } from './MoveDialogs';
import { recordDropClick } from './recordDropClick';

/** The bar under the hand, where the player's moves are made; after a game, what comes next. */
export function Controls() {
  const tableId = useCurrentTableId();
  const hasResults = useCurrentUiTable((table) => table.scoreWindowVisibility);
  // The key gives each table its own Moves, so a question left open at one table does not appear
  // at the next.
  return (
    <View style={styles.bar}>
      <View style={styles.left}>
        <AddGame />
        <JoinedGames />
      </View>
      {hasResults ? <PostGameArea /> : <Moves key={tableId} tableId={tableId} />}
    </View>
  );
}

const SIDES = ['flex-start', 'center', 'flex-end'] as const;

/** Where each move stands; those of one side in this order. */
const SIDE_OF: Record<Move, (typeof SIDES)[number]> = {
  finish: 'flex-start',
  declare: 'flex-start',
  drop: 'flex-start',
  autoDrop: 'flex-start',
  discard: 'center',
  group: 'center',
  sort: 'flex-end',
  switchTable: 'flex-end',
  startGame: 'flex-end',
  invite: 'flex-end',
};
/**
 * Object.keys returns these names in the order they are written, so moving an entry in SIDE_OF
 * moves its button within its side.
 */
const MOVES = Object.keys(SIDE_OF) as Move[];

function Moves({ tableId }: { tableId: number }) {
  const selectedCount = useSelectedCount(tableId);
  const isTurnUnderWay = useIsTurnUnderWay(tableId);
  // Lists are compared entry by entry, so a new array with the same moves causes no new render.
  const allowed = useSdkSelector(
    (state) => allowedMoves(state, tableId, selectedCount, isTurnUnderWay),
    shallowEqual,
  );
  const [question, ask] = useState<Question>();
  // Keeps one identity across renders, because an effect in MoveDialogs depends on it and would
  // otherwise run after each render.
  const stopAsking = useCallback(() => ask(undefined), []);
  useAutoDrop(tableId, allowed.includes('autoDrop'));
  return (
    <>
      <View style={styles.ownSeat} />
      <View style={styles.moves}>
        {SIDES.map((side) => (
          <View key={side} style={[styles.area, { justifyContent: side }]}>
            {MOVES.filter((move) => SIDE_OF[move] === side && allowed.includes(move)).map(
              (move) => (
                <MoveButton key={move} move={move} onPress={() => press(move, tableId, ask)} />
              ),
            )}
          </View>
        ))}
      </View>
      <MoveDialogs
        tableId={tableId}
        question={question}
        isOffered={!!question && allowed.includes(question)}
        close={stopAsking}
      />
    </>
  );
}

function press(move: Move, tableId: number, ask: (question: Question) => void) {
  switch (move) {
    case 'finish':
      // Finishing does not go through ask: its question is read from the table's UI state, where
      // other parts of the table can raise it too.
      return askToFinish(tableId, true);
    case 'discard':
      return discardSelected(tableId);
    case 'group':
      return groupSelected(tableId);
    case 'sort':
      return sortHand(tableId);
    case 'startGame':
      return startGame(tableId);
    case 'invite':
      return invite(tableId);
    case 'drop':
    case 'autoDrop':
      recordDropClick(tableId, move);
      return ask(move);
    default:
      // What is left here is 'declare' and 'switchTable'. A new move without a case of its own
      // must belong to Question, or this line does not compile.
      return ask(move);
  }
}

function startGame(tableId: number) {
  recordEvent(sdkAnalyticsEvents.StartButtonPrivateTable, {});
  makeMove({ requestType: 'requestInitiateGame', tableId }, (failure) => {
    // A failure of null means that the request went through, and then there is nothing to show.
    if (failure !== null) showFailure(tableId, failure);
  });
}

function invite(tableId: number) {
  recordEvent(sdkAnalyticsEvents.InviteFriendsPrivateTable, { click: 'Button' });
  setPrivateTableInviteModal(tableId, true);
}

function useAutoDrop(tableId: number, isOffered: boolean) {
  useEffect(() => {
    // Depends on the flag alone, so it counts once each time the offer appears and not on each
    // render.
    if (isOffered) recordEvent(sdkAnalyticsEvents.GameplayAutoDropSeen, {});
  }, [isOffered]);

  // Whoever is still in the game when the others declare lays down cards too, instead of dropping.
  const [{ state: status }] = useCurrentSeats();
  // The wish is kept for a player who has dropped already and stays at the table: 'Dropped' with a
  // true staysAfterAutoDrop gives false. A player still in play gives true, as does one who
  // dropped but would move on.
  const isOvertaken = useCurrentTable(
    (table) =>
      table.currentState === 'declare' &&
      table.common.autoDropEnabled &&
      !(status === USER_STATUS.Dropped && staysAfterAutoDrop(table)),
  );
  const line = useLine();
  // biome-ignore lint/correctness/useExhaustiveDependencies: what a broken line has swallowed is said again.
  useEffect(() => {
    // Any change of the line runs this again while isOvertaken holds, also one from 'good' to
    // 'weak', so the same withdrawal may go out several times.
    if (isOvertaken) withdrawAutoDrop(tableId);
  }, [tableId, isOvertaken, line]);
}

/**
 * Defined outside the component because useSyncExternalStore subscribes anew whenever it gets a
 * different function. What uiBus.on returns serves to unsubscribe.
 */
const subscribeToSelection = (listener: () => void) =>
  uiBus.on(EM_UI_EVENTS.selectedCardsUpdation, listener);

/**
 * The snapshot is a number, so two selections of the same size count as equal. A change of the
 * selection is noticed here through the event, so code that changes it has to emit one.
 */
const useSelectedCount = (tableId: number): number =>
  useSyncExternalStore(
    subscribeToSelection,
    () => HandDeckCards.getInstance().getSelectedcards(tableId).length,
  );

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: CONTROLS_HEIGHT,
    marginHorizontal: 0.25 * CONTROLS_HEIGHT,
  },
  left: { flex: 4, flexDirection: 'row', alignItems: 'center', gap: barGap },
  ownSeat: { width: 2 * PLAYER_COMPONENT_SIZE },
  // The clock around the own seat is wider than the seat.
  moves: { flex: 4, flexDirection: 'row', paddingLeft: 0.35 * PLAYER_COMPONENT_SIZE },
  area: { flex: 1, flexDirection: 'row', gap: 0.2 * CONTROLS_HEIGHT },
});
