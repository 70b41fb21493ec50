/*
 * Plays rummy through the app's own engine: a timer looks at the held tables, finds what is due at
 * each and does it after a delay like a person's thinking time. Requests leave over the engine's
 * event bus or its room, and each is entered in the book first, which hands back the function that
 * takes the answer. Decisions are remembered per table, and a table with an open request from
 * `ask` is passed over until the answer comes. The same look may also join another table while
 * there are fewer than three.
 */
import { bestDeclaration } from '@rummy';
import {
  connectionError,
  type Failure,
  isConnectionError,
} from '../gameplay-sdk/engine/connection/failures';
import type { CardGroups } from '../gameplay-sdk/engine/connection/messages';
import { EM_EVENTS, engineBus } from '../gameplay-sdk/engine/eventBus';
import { GamesController } from '../gameplay-sdk/engine/GamesController';
import type { TableStateData } from '../gameplay-sdk/engine/records/tableState';
import {
  TABLE_REQUESTS,
  type TableRequest,
  type TableRequestType,
} from '../gameplay-sdk/engine/tableRequests';
import { chooseDiscard, wantsOpenCard } from '../sandbox/games/bots/brain';
import { type Variant, variants } from '../sandbox/world/variants';
import type { Book } from './book';
import { handOnScreen, tableOnScreen } from './onScreen';
import { between, chance, oneOf } from './random';

const tablesAtOnce = 3;
const lookInterval = 150;
const seatsInterval = 15_000;
/**
 * Counted in milliseconds from the first try of a join, not from the latest one.
 */
const patience = 20_000;
const inTheLobby = variants.filter(({ isPrivate }) => !isPrivate);
/** What a player may look up while others play. */
export const questions = [
  'requestGetDiscardedCards',
  'requestGetScoreCard',
  'requestGetTableHistory',
  'requestGetGameDetails',
] as const satisfies TableRequestType[];

/**
 * The variant the player is trying to join. A repeated try keeps `since`, otherwise the patience
 * would never run out.
 */
interface Wish {
  variantId: number;
  since: number;
}

/** Plays three tables at a time, going by nothing but what the app's store shows. */
export function startPlayer(
  url: string,
  userId: number,
  book: Book,
  offered: readonly Variant[] = inTheLobby,
) {
  /** When the player has made up their mind, by what there is to decide. */
  const decisions = new Map<number, { about: string; at: number }>();
  // Tables with an unanswered request from `ask`. Arrangements and answers to a split are not
  // entered here, so they do not hold up the next move.
  const busy = new Set<number>();
  let wish: Wish | undefined;
  // Keeps `look` from starting a second join before the first is answered; both would share the
  // one wish.
  let isJoining = false;

  function ask<Type extends TableRequestType>(
    tableId: number,
    requestType: Type,
    fields: object = {},
    done: (reply: never) => void = () => {},
  ) {
    // The book is told before the event goes out, so an answer that comes at once already finds
    // its entry.
    const take = book.ask(`${TABLE_REQUESTS[requestType]} ${tableId}`);
    busy.add(tableId);
    engineBus.emit(EM_EVENTS.processUIRequest, {
      requestType,
      tableId,
      ...fields,
      callback: (failure: Failure | null, reply: never) => {
        // The answer is booked and the table freed for success and failure alike. `done` runs on
        // success alone, since it reads the reply.
        take(failure);
        busy.delete(tableId);
        if (!failure) done(reply);
      },
    } as unknown as TableRequest);
  }

  // Sends the whole hand in its new groups, not just the change, and goes by the hand's own event
  // instead of the table's.
  function arrange(tableId: number, cards: CardGroups) {
    const take = book.ask(`groupMyCards ${tableId}`);
    engineBus.emit(EM_EVENTS.processHandDeckRequest, {
      requestType: 'requestSendNewCardGrouping',
      tableId,
      cards,
      callback: take,
    });
  }

  /** A join that was cut off is tried again, as people do, or soon given up. */
  function join() {
    // With a wish first tried at 0 s, a join cut off at 12 s is repeated for the same variant.
    // From 20 s on the wish is replaced by a newly drawn one.
    const isRepeated = wish !== undefined && Date.now() - wish.since < patience;
    wish = isRepeated ? wish : { variantId: oneOf(offered).variantId, since: Date.now() };
    const { variantId } = wish as Wish;
    const what = `joinTable ${variantId}`;
    // A repeat is booked differently, because the earlier try may have gone through without the
    // player hearing of it.
    const take = isRepeated ? book.askAgain(what) : book.ask(what);
    isJoining = true;
    GamesController.getinitializedRoom(url).joinTable({
      variantId,
      joinTableCallback: (isSuccess, record) => {
        // A join may fail without any record; that counts as a lost connection, so the wish is
        // kept.
        const failure = isSuccess
          ? null
          : ((record as Failure) ?? connectionError('NOT_CONNECTED'));
        take(failure);
        isJoining = false;
        // After a connection error nobody knows whether the seat was taken, so the wish stays for
        // another try. Success or a plain refusal ends it.
        if (!failure || !isConnectionError(failure)) wish = undefined;
      },
    });
  }

  const tidyUp = () => GamesController.getJoinedGames().catch(() => {});
  // Waits two seconds before asking for the connections again, and does not hold up the caller.
  const takeUpTables = () => setTimeout(() => GamesController.refreshJoinedGamesConnection(), 2000);

  function pickCard(tableId: number, { running, common }: TableStateData) {
    const hand = handOnScreen(tableId);
    // Source 0 takes the open card, 1 draws from the closed deck.
    const source = wantsOpenCard(hand.flat(), running.openDeckCard, common.joker) ? 0 : 1;
    // The picked card joins the last group: [[a, b], [c]] with d becomes [[a, b], [c, d]]. An
    // empty hand becomes [[d]].
    ask(tableId, 'requestPickCard', { myCards: hand, source }, ({ card }: { card: string }) =>
      arrange(tableId, [...hand.slice(0, -1), [...(hand.at(-1) ?? []), card]]),
    );
  }

  function partWithCard(tableId: number, { common }: TableStateData) {
    const hand = handOnScreen(tableId).flat();
    // The picked card is still on its way into the hand.
    if (hand.length !== 14) return;
    // A hand that is complete without the discarded card is shown to finish the game; otherwise
    // the card is just discarded. The groups go along either way.
    const { card, groups, isComplete } = chooseDiscard(hand, common.joker);
    if (isComplete) ask(tableId, 'requestShowCards', { card, cards: groups });
    else ask(tableId, 'requestDiscardCard', { discardedCard: card, myCards: groups });
  }

  function declare(tableId: number, { common }: TableStateData) {
    const hand = handOnScreen(tableId);
    // One time in ten the hand is declared as it lies on the screen, so the servers also meet
    // declarations that nobody sorted out.
    const isCareless = chance() < 0.1;
    const cards = isCareless ? hand : bestDeclaration(hand.flat(), common.joker).groups;
    ask(tableId, 'requestSendDeclare', { cards });
  }

  function dropOut(tableId: number, { common }: TableStateData) {
    if (!common.playerMetaData.showDropAndMove) return ask(tableId, 'requestDropPlayer');
    ask(tableId, 'requestDropAndMovePlayer', { isTableSwitch: false }, takeUpTables);
  }

  function betweenDeals(tableId: number, { common, settlement }: TableStateData) {
    // A rejoin goes before a split, and either of them before the thought of leaving.
    if (settlement.showRejoin && settlement.rejoinResponse.rejoinStatus === 1) {
      return ask(tableId, 'requestRejoin');
    }
    if (common.askSplit) {
      const take = book.ask(`split ${tableId}`);
      return engineBus.emit(EM_EVENTS.processSplitRequest, {
        requestType: 'requestSplit',
        tableId,
        accept: chance() < 0.7,
        viewOnly: false,
        callback: take,
      });
    }
    // The second draw happens only if the first fails: 5% leave, and 10% of the other 95%, so
    // 9.5%, set or clear the last game mark.
    if (chance() < 0.05) ask(tableId, 'requestLeaveTable', {}, tidyUp);
    else if (chance() < 0.1) ask(tableId, 'requestMarkAsLastGame', { flag: chance() < 0.5 });
  }

  function afterTheGame(tableId: number, { common }: TableStateData) {
    const { rematchStatus, rematchSuccess } = common.rematchResponse;
    // The rematch must be on offer and not yet settled. Those who turn it down, four in ten, leave
    // like everybody who has no offer.
    if (rematchStatus === 1 && rematchSuccess === null && chance() < 0.6) {
      ask(tableId, 'requestRematch', { accept: true }, takeUpTables);
    } else ask(tableId, 'requestLeaveTable', {}, tidyUp);
  }

  /** What there is to do at a table now, in the order of its urgency. */
  function todo(tableId: number, table: TableStateData): [string, () => void] | undefined {
    const { currentState, running, finish, common } = table;
    const { runningSubState, currentPlayer } = running;
    const isIn = common.playerList.some(({ id, state }) => id === userId && state === 'playing');
    // Deal and state make up the occasion, so the same state in the next deal is decided anew.
    const at = `${common.dealId} ${currentState}`;
    const isSeated = common.playerList.some(({ id }) => id === userId);
    // Checked before the state, since a table that is gone may still show the state it was left
    // in.
    if (table.hasLeftTable || common.isTableClosed || !isSeated) return [`${at} gone`, tidyUp];
    switch (currentState) {
      case 'running':
        if (!isIn) return undefined;
        // The other player's id is part of the text, so each change of turn gives another occasion
        // to pass the time.
        if (currentPlayer !== userId) return [`${at} ${currentPlayer}`, () => passTheTime(tableId)];
        if (runningSubState === 2) return [`${at} discard`, () => partWithCard(tableId, table)];
        return chance() < 0.03
          ? [`${at} drop`, () => dropOut(tableId, table)]
          : [`${at} pick`, () => pickCard(tableId, table)];
      case 'finish':
        // Here the one who finished declares; in the state `declare` everyone still playing does.
        return finish.userId === userId ? [`${at} mine`, () => declare(tableId, table)] : undefined;
      case 'declare':
        return isIn ? [at, () => declare(tableId, table)] : undefined;
      case 'timerRunning':
        return [at, () => betweenDeals(tableId, table)];
      case 'complete':
        return [at, () => afterTheGame(tableId, table)];
    }
    return undefined;
  }

  function passTheTime(tableId: number) {
    // One draw is split into ranges: below 0.1 looks something up, 0.12 reverses the groups, 0.16
    // sets the auto drop, and from 0.17 on nothing happens.
    const luck = chance();
    if (luck < 0.1) ask(tableId, oneOf(questions));
    else if (luck < 0.15) arrange(tableId, [...handOnScreen(tableId)].reverse());
    else if (luck < 0.17) ask(tableId, 'requestAutoDrop', { accept: chance() < 0.7 });
  }

  function look() {
    const tables = GamesController.heldTables();
    // Forgets tables that are no longer held, so one that comes back gets a new delay.
    for (const tableId of decisions.keys())
      if (!tables.includes(tableId)) decisions.delete(tableId);
    for (const tableId of tables) {
      const table = tableOnScreen(tableId);
      const next = table && !busy.has(tableId) && todo(tableId, table);
      if (!next) continue;
      const [about, act] = next;
      const decision = decisions.get(tableId);
      if (decision?.about !== about) {
        // A new occasion only starts the clock: seen at 10,000 with a draw of 800, it is acted on
        // by the first look from 10,800 on that finds the same text.
        decisions.set(tableId, { about, at: Date.now() + between(200, 2500) });
      } else if (Date.now() >= decision.at) {
        // The next try is set before acting. If the occasion remains, because the request failed
        // or the hand was not ready, the move is repeated after 1.5 to 4 seconds.
        decisions.set(tableId, { about, at: Date.now() + between(1500, 4000) });
        act();
      }
    }
    // At one chance in five per look, a free place is tried after about five looks on average, so
    // joins do not all come at once.
    if (tables.length < tablesAtOnce && !isJoining && chance() < 0.2) join();
  }

  setInterval(look, lookInterval);
  // A seat that was taken while the line was down shows in the lobby: the player goes there.
  setInterval(() => GamesController.refreshJoinedGamesConnection(), seatsInterval);
  const { callback: line } = GamesController.getinitializedRoom(url).sdk;
  return { isOnline: line.getInitialized };
}
