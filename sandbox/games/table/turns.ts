/*
 * Carries a deal from the shuffle to the point where hands are called for, changing the table in
 * the step and telling the players of each change. `deal` leaves the toss winner in `turn.player`,
 * where `beginTurns` finds them once the toss is over. A turn is then a pick followed by a
 * discard, or a drop before the pick, and `turn.picked` tells which half is due. `missTurn` stands
 * in for a player whose time has run out and moves the turn on by the same steps.
 */
import { CARDS_IN_HAND, type Card, packsFor, rankOf } from '@rummy';
import {
  type CardGroups,
  type DiscardReply,
  type DropRecord,
  PICK_CARD_SOURCE,
  type PickCardSource,
  type PickReply,
  TIMER_TYPE,
} from '../../../gameplay-sdk/engine/connection/messages';
import { update } from '../../records';
import { addCard, partWith } from './hand';
import { goOut, passTurn, playOn, startTurn } from './passing';
import { cardsFor, handRecord, tableData, turnRecord } from './records';
import { movesInDeal, rulesOf } from './rules';
import { callForHands } from './showdown';
import { NotAllowed, others, type Step, startThinking, startTimer, tell } from './step';
import { freshForDeal, openCard, type Player, playing, present, type Table } from './table';

/** Shuffles and deals, and lets a card for each player decide who begins. */
export function deal(step: Step, players: readonly Player[]) {
  const { table } = step;
  const { times } = rulesOf(table.variant);
  const packs = packsFor(table.variant);
  table.deals++;
  table.phase = 'toss';
  delete table.finish;

  // The toss has a shuffle of its own, so the cards it shows are not taken from the deck that is
  // dealt and give nothing away about it.
  const toss = drawToss(step.shuffle(packs, 'toss'), players);
  const deck = step.shuffle(packs, 'deal');
  for (const player of table.players) {
    // Compares objects, so `players` has to hold the very entries of `table.players`. Whoever sits
    // out is reset too and gets an empty hand, by which `dealt` leaves them out.
    const isIn = players.includes(player);
    update(player, freshForDeal);
    player.hand = isIn ? [deck.splice(0, CARDS_IN_HAND)] : [];
    if (isIn) player.status = 'playing';
  }
  // The hands are already cut off the deck. The joker comes next, then the first open card, and
  // what remains is the closed pile.
  table.joker = deck.shift() as Card;
  table.open = [deck.shift() as Card];
  table.closed = deck;
  table.toss = toss;
  table.turn = { player: toss.tossWinnerId };
  table.dealer = playerBefore(players, toss.tossWinnerId).id;

  startTimer(step, TIMER_TYPE.toss, times.toss);
  const startType = table.variant.tournament
    ? 'start_game_tournament_response'
    : 'start_game_response';
  tell(step, present(table), 'updateTable', (player) => ({
    ...tableData(table, startType, step.now, player),
    ...cardsFor(table, player),
  }));
}

/** The highest card begins, an ace being the highest. No two are equal, so everybody sees who won. */
function drawToss(deck: readonly Card[], players: readonly Player[]) {
  // Keeps the first card of each rank and no jokers. From 5h, 5s, j, 12d, 1c remain 5h, 12d and
  // 1c, so the third of three players wins with the ace.
  const ranks = deck.map(rankOf);
  const cards = deck.filter((card, i) => card !== 'j' && ranks.indexOf(rankOf(card)) === i);
  const tossCards = players.map(({ id, position }, i) => ({
    tossCard: cards[i] as Card,
    userId: id,
    position,
  }));
  const worth = (card: Card) => (rankOf(card) === 1 ? 14 : rankOf(card));
  const [winner] = [...tossCards].sort((a, b) => worth(b.tossCard) - worth(a.tossCard));
  return { tossCards, tossWinnerId: winner?.userId ?? 0 };
}

function playerBefore(players: readonly Player[], id: number): Player {
  // The winner must be among the players. If they are the first, `at(-1)` wraps around to the last
  // one.
  const at = players.findIndex((player) => player.id === id);
  return players.at(at - 1) as Player;
}

/**
 * The toss winner may have stopped playing before the first turn; then `passTurn` decides who
 * begins.
 */
export function beginTurns(step: Step) {
  const { table } = step;
  const winner = table.turn.player;
  const first = playing(table).find(({ id }) => id === winner);
  table.phase = 'turn';
  if (first) startTurn(step, first, 'firstTurn');
  else passTurn(step);
  tell(step, present(table), 'startMoveTimer', turnRecord(table, step.now));
}

export function pick(step: Step, player: Player, source: PickCardSource): PickReply {
  const { table } = step;
  needTurn(table, player);
  if (table.turn.picked) {
    throw new NotAllowed('pickNotAllowedAlreadyPicked', 'You have already picked a card');
  }
  // An empty closed pile is refilled from the open one, whose top card stays. The closed pile must
  // be made first, while `open` is still whole. If only the top card is there, nothing is left to
  // pick and the request is refused below.
  const isReshuffled = source === PICK_CARD_SOURCE.close && table.closed.length === 0;
  if (isReshuffled) {
    table.closed = step.shuffle(table.open.slice(0, -1), 'reshuffle');
    table.open = table.open.slice(-1);
  }
  const card = source === PICK_CARD_SOURCE.open ? table.open.pop() : table.closed.shift();
  if (!card) throw new NotAllowed('badRequest', 'There is no card to pick');

  // From here on a second pick or a drop is refused, and a discard becomes possible.
  table.turn.picked = card;
  addCard(player, card);
  playOn(step, player);
  const record = {
    tableId: table.id,
    userId: player.id,
    openDeckCard: openCard(table),
    closedDeckSize: table.closed.length,
    reshuffle: isReshuffled ? (1 as const) : (0 as const),
  };
  // The others see which card it was only if it lay open. From the closed pile they get an empty
  // string, while the picker finds the card in the reply.
  tell(step, others(table, player), 'pickCard', {
    ...record,
    card: source === PICK_CARD_SOURCE.open ? card : '',
  });
  return { ...record, type: 'pick_card_response', success: true, card };
}

export function discard(
  step: Step,
  player: Player,
  card: Card,
  groups: CardGroups = [],
): DiscardReply {
  const { table } = step;
  if (table.phase !== 'turn' || table.turn.player !== player.id || !table.turn.picked) {
    throw new NotAllowed('discardNotAllowed', 'You cannot discard now');
  }
  partWith(player, card, groups);
  // Only missed turns in a row count, so a discard made in time starts the count again.
  player.missed = 0;
  const record = layOpen(step, player, card);
  tell(step, others(table, player), 'discardCard', record);
  return { ...record, type: 'discard_card_response', success: true, myCards: player.hand };
}

function layOpen(step: Step, player: Player, card: Card) {
  step.table.open.push(card);
  player.turns++;
  // The turn passes before the record is built, so the record already describes the turn that
  // follows the discard.
  passTurn(step);
  return { ...turnRecord(step.table, step.now), userId: player.id, card };
}

/** Ends a deal in which everybody who is left has made all their moves. */
export function settleAfterLastMove(step: Step) {
  // The last deal of a Deals game is not cut short: with `variant.deals` at 2, the first deal can
  // end here but the second cannot.
  const { table } = step;
  const isLastOfGame = table.variant.game === 'deals' && table.deals >= table.variant.deals;
  if (table.phase !== 'turn' || isLastOfGame) return;
  if (playing(table).every(({ turns }) => turns >= movesInDeal)) callForHands(step);
}

/**
 * `turns` counts finished turns, missed ones included. Somebody who misses their first turn and
 * drops in the second therefore pays `laterDrop`.
 */
export function dropPoints(table: Table, player: Player): number {
  const { firstDrop, laterDrop } = rulesOf(table.variant);
  return player.turns === 0 ? firstDrop : laterDrop;
}

export function drop(step: Step, player: Player): DropRecord {
  const { table } = step;
  needTurn(table, player);
  if (table.turn.picked) throw new NotAllowed('dropNotAllowed', 'You have already picked a card');
  if (!rulesOf(table.variant).canDrop || table.isTieBreaker) {
    throw new NotAllowed('dropNotAllowed', 'Dropping is not possible in this game');
  }
  return goOut(step, player, 'Dropped', dropPoints(table, player));
}

/** The time for a move is up: extra time once, then the turn counts as missed. */
export function missTurn(step: Step) {
  const { table } = step;
  const player = table.players.find(({ id }) => id === table.turn.player) as Player;
  const { times } = rulesOf(table.variant);
  // Comes before the extra time, so nobody waits for a player who wants to drop anyway. After a
  // pick the wish has no effect here.
  if (player.dropsNext && !table.turn.picked) {
    goOut(step, player, 'Dropped', dropPoints(table, player), false);
    return;
  }
  // The type of the timer tells whether extra time was already given: when the grace timer runs
  // out, this is skipped and the turn is missed.
  if (table.timer?.type === TIMER_TYPE.playerMove && times.extra > 0) {
    startThinking(step, TIMER_TYPE.graceMove, 'extra');
    tell(step, present(table), 'startMoveTimer', turnRecord(table, step.now));
    return;
  }

  player.missed++;
  player.wasIdle = true;
  const { picked } = table.turn;
  // The picked card itself is thrown away, which brings the hand back to what it was before the
  // pick. The player made no request that could be answered, so their hand is sent to them
  // separately.
  if (picked) {
    partWith(player, picked, []);
    tell(step, present(table), 'discardCard', layOpen(step, player, picked));
    tell(step, [player], 'updateTable', handRecord(table, player));
  } else {
    player.turns++;
    passTurn(step);
    tell(step, present(table), 'startMoveTimer', turnRecord(table, step.now));
  }
  // The missed turn is counted by now, so this drop costs `laterDrop` even in the first round. A
  // limit of 0 switches it off.
  if (player.missedLimit > 0 && player.missed >= player.missedLimit) {
    goOut(step, player, 'Dropped', dropPoints(table, player), false);
  }
}

function needTurn(table: Table, player: Player) {
  if (table.phase !== 'turn' || table.turn.player !== player.id || player.status !== 'playing') {
    throw new NotAllowed('notYourTurn', 'Please wait for your turn.');
  }
}
