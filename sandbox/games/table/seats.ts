/*
 * Seats newcomers and handles players who leave, whatever the table is doing at that moment. A
 * newcomer is checked, given a position and charged before joining the list, and the last one
 * needed sets off the countdown. Leaving marks the player as gone first and then branches on the
 * phase: a running deal costs points, a game not yet begun gives the money back, and a game
 * between two deals goes on without them or ends. Moving to another table is a drop followed by
 * the same leaving.
 */
import type {
  DropRecord,
  TableSnapshot,
  TypedRecord,
} from '../../../gameplay-sdk/engine/connection/messages';
import { update } from '../../records';
import { leaveSplit, rematch } from './agreements';
import { tellWhoMayRejoin } from './buyingBack';
import { endGameFor, isForTwo } from './ending';
import { giveBack, payFreeSeat, payIn, payOut } from './money';
import { goOut, tellSeats } from './passing';
import { dropRecord, snapshot } from './records';
import { countdownMs, noLeavingMs, rulesOf } from './rules';
import { goOn, isLastDeal, prepareDeal } from './sequel';
import { layDown } from './showdown';
import { NotAllowed, others, type Step } from './step';
import {
  freshForDeal,
  isInPlay,
  type Player,
  playing,
  present,
  replaceHost,
  type Table,
} from './table';
import { drop, dropPoints } from './turns';

export interface Newcomer {
  id: number;
  name: string;
  missedLimit: number;
  /** The house pays for the seat. */
  isFree?: boolean;
}

/** Only a Points table takes players while a game runs: they wait for the next one. */
export const hasSeatFor = (table: Table): boolean =>
  table.players.length < table.variant.players &&
  (table.variant.game === 'points'
    ? table.phase !== 'closed'
    : table.deals === 0 && (table.phase === 'waiting' || table.phase === 'countdown'));

export function sit(step: Step, { isFree = false, ...newcomer }: Newcomer): TableSnapshot {
  const { table } = step;
  if (!hasSeatFor(table)) {
    // hasSeatFor only says no, so the cause is worked out here: either all seats are taken or the
    // phase forbids joining.
    const isFull = table.players.length >= table.variant.players;
    const reason = isFull ? 'There is no free seat at this table' : 'This game has already begun';
    throw new NotAllowed('tableGone', reason);
  }
  // Whoever leaves during a deal stays in table.players until it has been settled, so the same id
  // may still be listed.
  if (table.players.some(({ id }) => id === newcomer.id)) {
    throw new NotAllowed('badRequest', 'You can come back once this deal is over');
  }
  const taken = table.players.map(({ position }) => position);
  // The lowest free position: with 1 and 3 taken, the newcomer gets 2. The cast relies on the
  // check above that a seat is free.
  const position = [1, 2, 3, 4, 5, 6].find((each) => !taken.includes(each)) as number;
  // Someone who arrives during a deal or while its results stand is 'Waiting' and does not count
  // as a player of that deal. The next Points game sets everybody to 'playing'.
  const player: Player = {
    ...newcomer,
    ...freshForDeal,
    position,
    status: isInPlay(table) || table.phase === 'settled' ? 'Waiting' : 'playing',
    hand: [],
    money: 0,
    given: 0,
    isGuest: isFree,
    score: 0,
    won: 0,
    isLastGame: false,
    hasLeft: false,
    isConnected: true,
    canRejoin: false,
  };
  // Payment comes before the player joins the list, so a payment that throws leaves the seats
  // unchanged.
  if (isFree) payFreeSeat(step, player);
  else payIn(step, player, 'join');
  table.players = [...table.players, player].sort((a, b) => a.position - b.position);

  const isComplete = playing(table).length >= rulesOf(table.variant).minPlayers;
  // Only a waiting table starts the countdown, so a further newcomer does not restart one that is
  // running. Private tables wait for their host instead. prepareDeal tells the seats itself, hence
  // the else.
  if (table.phase === 'waiting' && isComplete && !table.variant.isPrivate)
    prepareDeal(step, countdownFor(table));
  else tellSeats(step, others(table, player), 'join_game_response');
  return snapshot(table, step.now, player);
}

const countdownFor = ({ variant }: Table): number =>
  variant.tournament ? countdownMs.beforeRound : countdownMs.usual;

/** The host of a private table begins. */
export function initiate(step: Step, player: Player): TypedRecord<'initiate_game_response'> {
  const { table } = step;
  if (table.host !== player.id || table.phase !== 'waiting' || playing(table).length < 2) {
    throw new NotAllowed('badRequest', 'The game cannot begin now');
  }
  prepareDeal(step);
  return { type: 'initiate_game_response', tableId: table.id };
}

export function leave(step: Step, player: Player): TypedRecord<'leave_game_response'> {
  // This has to happen before hasLeft is set, since nextDealOfGame eliminates whoever has left. If
  // the leaders are level, goOn starts a countdown for a further deal, and the branches below then
  // treat this as leaving between two deals.
  const { table } = step;
  // The last deal has decided the game: its winner need not stay for the prize.
  if (table.phase === 'settled' && isLastDeal(table) && !table.variant.tournament) goOn(step);
  // From now on the news of the table are for the others.
  player.hasLeft = true;
  replaceHost(table, [player]);
  if (isInPlay(table)) leaveDeal(step, player);
  else if (table.phase === 'countdown' || table.phase === 'waiting') leaveBeforeDeal(step, player);
  else if (table.phase === 'over' && isForTwo(table)) rematch(step, player, false);

  // Reads the loss after leaveDeal, which has just fixed what the player lost if they were still
  // playing.
  if (table.variant.game === 'points') payOut(step, player, unsettledLoss(table, player));
  // The results of a deal still have to be settled among those who have gone.
  const isSettled = !isInPlay(table) && table.phase !== 'settled';
  if (isSettled && present(table).length === 0) table.phase = 'closed';
  return { type: 'leave_game_response', tableId: table.id };
}

function leaveDeal(step: Step, player: Player) {
  const { table } = step;
  // Having picked a card, the player must first discard or finish, or the hand would be left with
  // one card too many.
  if (table.phase === 'turn' && table.turn.player === player.id && table.turn.picked) {
    throw new NotAllowed('leaveNotAllowed', 'Please complete your turn to leave the game');
  }
  // Players who have dropped or laid down already have their result, and leaving does not change
  // it.
  if (player.status !== 'playing') return;
  // Once hands are being declared, or after this player has laid a card aside to finish, dropping
  // is no longer possible: the hand is judged as it lies.
  if (table.phase === 'declare' || table.finish?.player === player.id) layDown(step, player, true);
  else goOut(step, player, 'Dropped', dropPoints(table, player));
}

function leaveBeforeDeal(step: Step, player: Player) {
  const { table, now } = step;
  // With the end at 10,000 and now at 7,500, only 2,500 ms remain and leaving is refused. At 7,000
  // exactly 3,000 remain and it is still allowed.
  if (table.phase === 'countdown' && (table.timer?.endsAt ?? 0) - now < noLeavingMs) {
    throw new NotAllowed('leaveNotAllowed', 'Leave table is not allowed in last 3 seconds');
  }
  // In a game that has begun, and in any tournament, the player stays in the list with their score
  // and is only eliminated. Otherwise they are refunded and taken off the table.
  const hasBegun = table.deals > 0 || table.variant.tournament !== undefined;
  if (!hasBegun) {
    giveBack(step, player);
    table.players = table.players.filter((other) => other !== player);
    // Too few are left for a start, so the countdown is called off together with its timer.
    if (playing(table).length < rulesOf(table.variant).minPlayers) {
      table.phase = 'waiting';
      delete table.timer;
    }
  }
  tellSeats(step, present(table), 'leaveb_response');
  if (hasBegun) leaveGame(step, player);
}

/** Gives up a pool or deals game between two deals. */
function leaveGame(step: Step, player: Player) {
  const { table } = step;
  // Read before the update clears it: the others need news about rejoining only if this player had
  // the choice.
  const couldRejoin = player.canRejoin;
  update(player, { status: 'eliminated', canRejoin: false });
  const [last, ...more] = playing(table);
  if (last && more.length === 0) return endGameFor(step, last);
  if (couldRejoin) tellWhoMayRejoin(step, playing(table));
  leaveSplit(step, player);
}

/** What a Points player still owes when the deal that they have left is settled. */
function unsettledLoss(table: Table, { lost = 0, status }: Player): number {
  // Outside a deal nothing is open. Within one, 20 points at a stake of 100 make 2,000. A winner's
  // result is unknown until the other hands are counted, so infinity stands for more than any
  // balance.
  if (!isInPlay(table)) return 0;
  return status === 'Won' ? Number.POSITIVE_INFINITY : lost * table.variant.stake;
}

/** Drops, unless that has happened before, and goes on at another table of the same game. */
export function moveOn(step: Step, player: Player, hasDropped: boolean): DropRecord {
  const { table } = step;
  if (table.variant.game !== 'points' || table.variant.isPrivate) {
    throw new NotAllowed('badRequest', 'You cannot switch tables in this game');
  }
  if (hasDropped && player.status === 'playing') {
    throw new NotAllowed('badRequest', 'Drop first to switch tables');
  }
  // Dropping comes before leaving, so that leave finds a player whose result is fixed and does not
  // drop them a second time.
  const record = hasDropped ? dropRecord(table, step.now, player) : drop(step, player);
  leave(step, player);
  step.onward = { players: [player.id], isRematch: false };
  return record;
}
