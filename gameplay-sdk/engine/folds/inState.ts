/*
 * Applies the news whose meaning depends on the state of the table, and moves the table on. Each
 * state has its own lookup of folds. handleStateData runs the fold for the current state, then
 * sets currentState from nextState, which looks at the table as it was before the fold. Builders
 * for turns, cards and results are shared between states, so one reply can settle the deal during
 * play and merely repeat its joker afterwards.
 */
import { TIME_CONSTANTS } from '../../foundation/constants/tableTimes';
import { GamePlayMessages } from '../../foundation/locale/GamePlayMessages';
import { getPlayerName } from '../../foundation/utils/displayNames';
import { getFormattedMessage } from '../../foundation/utils/formats';
import type { PickRecord, SettlementRecord, TurnRecord } from '../connection/messages';
import {
  GAME_TABLE_RUNNING_STATES,
  GAME_TABLE_STATES_REVERSE,
  type GameTableState,
  type GameTableStateName,
  PICK_CARD_SOURCE,
  TIMER_TYPE,
  USER_STATUS,
} from '../protocol/enums';
import type { TableReply } from '../records/tableReplies';
import type { TableRunning, TableStateData } from '../records/tableState';
import {
  change,
  type Fold,
  type Folds,
  foldBy,
  getExpiryTimeStamp,
  type Moment,
  pick,
  readNumber,
} from './change';
import {
  alert,
  countdown,
  nothingFinished,
  resultsIn,
  updateCommonStateData,
  withPlayer,
} from './tableData';

/**
 * The two halves of a turn: first a card is picked, then one is discarded. They are renamed
 * because pick is also the name of the imported helper.
 */
const { pick: mustPick, discard: mustDiscard } = GAME_TABLE_RUNNING_STATES;

/** Whose turn it is now, and until when. */
const turnIn = ({ currentPlayer, baseTime, timerType }: TurnRecord, { now }: Moment) => ({
  currentPlayer,
  currentTimer: { baseTime, timerType },
  currentTimerExpiry: getExpiryTimeStamp(baseTime, now),
  playerBaseTime: baseTime,
});

/**
 * Replaces whatever alert the table has, even when the message is undefined, which alert turns
 * into an empty text.
 */
const hint = (table: TableStateData, message: string | undefined, moment: Moment) =>
  change(table, {
    common: { alertMessage: alert(message, TIME_CONSTANTS.HINT_BASE_TIME, moment) },
  });

/** A card has been taken: its player must part with one. */
function takeCard(
  table: TableStateData,
  { userId, card = '', openDeckCard, closedDeckSize, reshuffle }: Omit<PickRecord, 'tableId'>,
  { now }: Moment,
): TableStateData {
  // With 0 the tag is hidden and its expiry is 0 too, which also removes one still showing from an
  // earlier pick. Otherwise it shows for the fixed time from now.
  const isVisible = reshuffle !== 0;
  const expiry = isVisible ? now + TIME_CONSTANTS.RESHUFFLE_TAG_VISIBILTY : 0;
  // The turn and its timer are not written, since the same player goes on and now has to discard.
  // A reply without closedDeckSize keeps the known size, and one without a card stores an empty
  // pickedCard.
  return change(table, {
    running: {
      openDeckCard,
      closedDeckSize: closedDeckSize ?? table.running.closedDeckSize,
      pickedCard: card,
      pickDiscardUserId: userId,
      runningSubState: mustDiscard,
      reshuffleData: { isVisible, expiry },
    },
  });
}

/** A card lies on the open pile and the turn has passed. */
const layCard = (
  table: TableStateData,
  reply: TurnRecord & { userId: number; card: string },
  moment: Moment,
  isServerDiscard: boolean,
): TableStateData =>
  change(table, {
    running: {
      ...turnIn(reply, moment),
      openDeckCard: reply.card ?? '',
      discardedCard: reply.card ?? '',
      pickDiscardUserId: reply.userId,
      runningSubState: mustPick,
      isServerDiscard,
    },
  });

/**
 * The two replies empty different fields, so the fold is made from what it must clear: pickedCard
 * for finish_response, discardedCard for finishb_response. No sub-state is set, and
 * pickDiscardUserId becomes 0 because this move was neither a pick nor a discard.
 */
const finishWith =
  (noMore: Partial<TableRunning>): Fold<'finish_response' | 'finishb_response'> =>
  (table, reply, moment) =>
    change(table, {
      running: { ...turnIn(reply, moment), ...noMore, pickDiscardUserId: 0 },
      finish: { finishCard: reply.card ?? '', userId: reply.userId },
    });

/** Play goes on after a finish that failed. */
const playOn = (
  table: TableStateData,
  reply: TurnRecord & { userId: number; openDeckCard: string },
  moment: Moment,
): TableStateData =>
  change(withPlayer(table, reply.userId, { state: USER_STATUS.Invalid }), {
    running: {
      ...turnIn(reply, moment),
      openDeckCard: reply.openDeckCard,
      discardedCard: reply.openDeckCard,
      pickDiscardUserId: reply.userId,
      runningSubState: mustPick,
    },
    finish: nothingFinished,
  });

/** The results themselves are taken in every state. */
const settle = (
  table: TableStateData,
  { showTipsToDeclare }: Pick<SettlementRecord, 'showTipsToDeclare'>,
): TableStateData =>
  change(table, {
    settlement: { gameJoker: table.common.joker, showTipsToDeclare },
    finish: nothingFinished,
  });

/** For whoever came after the deal was over, and has not seen its joker. */
const repeatResults: Fold<'game_settlement_response'> = (table) =>
  change(table, { settlement: { gameJoker: table.common.joker } });

/** The player's declaration ends the deal for them: the others still have this long. */
const showOwnResults: Fold<'declare_response'> = (table, reply, moment) =>
  change(settle(table, reply), {
    running: reply.declare ? countdown(reply, moment) : {},
    settlement: {
      ...resultsIn(table, reply),
      tds: readNumber(reply.tds),
      showScoreWindow: true,
    },
  });

/**
 * Takes the shared fields from the reply and restarts the wait for the next deal. It runs in the
 * settlement state too, so finish is cleared lest the last deal's card show in the next.
 */
const awaitDeal: Fold<'take_seat_response' | 'join_game_response'> = (table, reply, moment) =>
  change(updateCommonStateData(table, reply, moment), {
    timerRunning: countdown(reply, moment),
    finish: nothingFinished,
  });

/**
 * Raises a flag and leaves the data in place; foldSnapshot lowers it when the table is asked for
 * again.
 */
const leaveTable: Fold<'leave_game_response'> = (table) => change(table, { hasLeftTable: true });

/**
 * Used alone in toss and running, where a start that comes late must not overwrite cards or
 * timers; deal builds on it when the start is on time. The type test narrows the reply so that
 * tournamentId can be picked, and for other games it spreads false, which adds nothing.
 */
const start = (table: TableStateData, reply: TableReply<StartOfGame>): TableStateData =>
  change(table, {
    common: {
      ...pick(reply, 'autoDropEnabled', 'winRule', 'fullDropPoints'),
      ...(reply.type === 'start_game_tournament_response' && pick(reply, 'tournamentId')),
    },
  });
type StartOfGame = 'start_game_response' | 'start_game_tournament_response';

/**
 * Fills toss and running together, so that the piles and the first player are known before the
 * first turn arrives. Both sections get the same timer. The score window closes and its header
 * takes the id of the new game.
 */
const deal: Fold<StartOfGame> = (table, reply, moment) => {
  const timer = countdown(reply, moment);
  const { closedDeckSize, openDeckCard, currentPlayer, gameId } = reply;
  return change(start(table, reply), {
    toss: { ...timer, ...reply.toss },
    running: { ...timer, closedDeckSize, openDeckCard, currentPlayer },
    settlement: {
      showScoreWindow: false,
      isTableSettled: false,
      scoreWindowHeaderData: { gameId },
    },
  });
};

/** While no cards are dealt, players come and go. */
const betweenDeals: Folds = {
  take_seat_response: awaitDeal,
  join_game_response: awaitDeal,
  leaveb_response: updateCommonStateData,
};

/** By the state in which the news find the table. */
const news: { readonly [State in GameTableStateName]: Folds } = {
  new: betweenDeals,
  ready: betweenDeals,
  timerRunning: {
    ...betweenDeals,
    start_game_response: deal,
    start_game_tournament_response: deal,
    game_settlement_response: repeatResults,
    leave_game_response: leaveTable,
  },
  toss: {
    // Without a timer type or with a baseTime of 0 there is no turn to time, so running is not
    // written. The table can still change state, since nextState does not look at this test.
    moveb_response: (table, reply, moment) =>
      reply.timerType && reply.baseTime
        ? change(table, { running: { ...turnIn(reply, moment), runningSubState: mustPick } })
        : table,
    start_game_response: start,
    start_game_tournament_response: start,
    leave_game_response: leaveTable,
  },
  running: {
    moveb_response: (table, reply, moment) => {
      // Only a playerMove timer begins a new turn. With another timer type the sub-state is kept:
      // a player who has picked and must discard still has to discard.
      const isNewTurn = reply.timerType === TIMER_TYPE.playerMove;
      return change(table, {
        running: {
          ...turnIn(reply, moment),
          pickDiscardUserId: 0,
          ...(isNewTurn && { runningSubState: mustPick }),
        },
      });
    },
    pick_card_response: takeCard,
    // The source is told by whether the reply names a card: one with a card came from the open
    // pile, one without from the closed pile, and then pickedCard is empty. pick_card_response
    // leaves the source as it was.
    pickb_response: (table, reply, moment) =>
      change(takeCard(table, reply, moment), {
        running: { pickCardSource: reply.card ? PICK_CARD_SOURCE.open : PICK_CARD_SOURCE.close },
      }),
    // This reply answers the player's own discard, so it is never marked as one made by the
    // server.
    discard_card_response: (table, reply, moment) => layCard(table, reply, moment, false),
    // A card of the player's own that is told this way counts as discarded by the server. With
    // myUserId 5, a reply for user 5 sets the flag and one for user 6 clears it.
    discardb_response: (table, reply, moment) =>
      layCard(table, reply, moment, reply.userId === moment.myUserId),
    finish_response: finishWith({ pickedCard: '' }),
    finishb_response: finishWith({ discardedCard: '' }),
    // The flag is worked out anew for each drop, so the drop of another player sets it to false.
    // The turn goes to the player named in the reply, who has to pick.
    dropb_response: (table, reply, moment) =>
      change(withPlayer(table, reply.userId, { state: USER_STATUS.Dropped }), {
        isDroppedByAutoDrop: isAutoDrop(table, reply, moment.myUserId),
        running: { ...turnIn(reply, moment), runningSubState: mustPick },
      }),
    game_settlement_response: settle,
    start_game_response: start,
    start_game_tournament_response: start,
    leave_game_response: leaveTable,
  },
  finish: {
    // The test must be the same as in nextState. If they differed, the table could return to
    // running with the results open, or go to settlement with a turn prepared. Either way nobody
    // is declaring any more, so the user becomes 0.
    declare_response: (table, reply, moment) =>
      change(
        isPlayGoingOn(reply) ? playOn(table, reply, moment) : showOwnResults(table, reply, moment),
        { declare: { userId: 0 } },
      ),
    // The player is noted in declare, while finish is given only the card.
    declareb_response: (table, reply, moment) =>
      change(table, {
        running: turnIn(reply, moment),
        finish: { finishCard: reply.finishCard },
        declare: { userId: reply.userId },
      }),
    // A move in this state means that the finish came to nothing. Its card and user are cleared
    // and the turn starts with a pick; unlike playOn, this marks no player as invalid.
    moveb_response: (table, reply, moment) =>
      change(table, {
        running: { ...turnIn(reply, moment), runningSubState: mustPick, pickDiscardUserId: 0 },
        finish: nothingFinished,
      }),
    dropb_response: (table, reply, moment) => {
      // A drop during a finish is handled as a wrong declaration: playOn sets the player to
      // Invalid, not to Dropped, and the hint names them. The hint is laid on last.
      const name = getPlayerName(reply.userId, table.common.playerList);
      const text = getFormattedMessage(GamePlayMessages.OtherPlayerInvalidDeclare, [name]);
      return hint(playOn(table, reply, moment), text, moment);
    },
    game_settlement_response: settle,
    leave_game_response: leaveTable,
  },
  declare: {
    declare_response: settle,
    game_settlement_response: settle,
    leave_game_response: leaveTable,
  },
  settlement: {
    ...betweenDeals,
    game_settlement_response: repeatResults,
    // foldSnapshot keeps this flag while a deal is awaited, and resetPreviousDealData takes it
    // back.
    tie_breaker_indication: (table, { success }) =>
      change(table, { settlement: { showTieBreaker: success } }),
    leave_game_response: leaveTable,
  },
  complete: { game_settlement_response: repeatResults },
};

/** The player asked to be dropped at their turn, and now it has happened. */
export const isAutoDrop = (
  { common }: TableStateData,
  { userId }: { userId: number },
  myUserId: number,
): boolean => common.autoDropEnabled && userId === myUserId;

/** A wrong declaration that leaves the others in play. */
export const isPlayGoingOn = ({ timerType }: { timerType?: string }): boolean =>
  timerType === TIMER_TYPE.playerMove;

/** Where the news lead: to the state that they name, but for these. */
function nextState({ currentState }: TableStateData, reply: TableReply): GameTableStateName {
  // These pairs win over the state in the reply. Results that arrive while the timer runs, for
  // example, leave the table in timerRunning even if the reply names settlement, so the wait for
  // the next deal is not broken off.
  switch (`${currentState} ${reply.type}`) {
    case 'timerRunning game_settlement_response':
      return 'timerRunning';
    case 'running finish_response':
    case 'running finishb_response':
      return 'finish';
    case 'finish declare_response':
      return isPlayGoingOn(reply as TableReply<'declare_response'>) ? 'running' : 'settlement';
  }
  // Numbers that name no state of ours leave the table where it is.
  return GAME_TABLE_STATES_REVERSE[reply.state as GameTableState] ?? currentState;
}

/**
 * nextState is given the table from before the fold, because its pairs name the state in which the
 * reply arrived. The new state is written last, over whatever the fold returned.
 */
export const handleStateData = (
  table: TableStateData,
  reply: TableReply,
  moment: Moment,
): TableStateData =>
  change(foldBy(news[table.currentState], table, reply, moment), {
    currentState: nextState(table, reply),
  });
