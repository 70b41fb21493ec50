/*
 * Takes a deal from the finishing card to its settlement. show puts a card aside and moves the
 * table to 'finish'; the hand is then judged, by request or when time runs out. A right hand moves
 * on to 'declare', where the remaining players lay down theirs, while a wrong one puts its player
 * out and returns to 'turn'. When nobody is left to declare, settleHands names the winner and
 * settles the deal. The same declare phase serves a deal that has run out of moves, only without a
 * finisher.
 */
import { bestDeclaration, type Card, holdSameCards, judge, pointsOfLoser } from '@rummy';
import {
  type CardGroups,
  type DeclareReply,
  type FinishReply,
  SERVER_TABLE_STATES,
  TIMER_TYPE,
} from '../../../gameplay-sdk/engine/connection/messages';
import { update } from '../../records';
import { partWith, regroup } from './hand';
import { goOut, passTurn, refresh } from './passing';
import { settlementRecord, turnRecord } from './records';
import { movesInDeal, rulesOf } from './rules';
import { settleDeal } from './settle';
import { NotAllowed, others, type Step, startThinking, tell } from './step';
import { dealt, openCard, type Player, playing, present, type Table } from './table';

/** Lays a card aside to finish with it. The hand itself is declared next. */
export function show(step: Step, player: Player, card: Card, groups: CardGroups): FinishReply {
  const { table } = step;
  if (table.phase !== 'turn' || table.turn.player !== player.id || !table.turn.picked) {
    throw new NotAllowed('finishNotAllowed', 'You cannot finish now');
  }
  partWith(player, card, groups);
  table.phase = 'finish';
  table.finish = { player: player.id, card };
  startThinking(step, TIMER_TYPE.finish, 'declare');
  // Built after the phase and the timer have changed, so that it describes the new state.
  const record = { ...turnRecord(table, step.now), userId: player.id, card };
  // The others learn that somebody finishes, but not yet with which card.
  tell(step, others(table, player), 'show', { ...record, card: '' });
  return {
    ...record,
    type: 'finish_response',
    state: SERVER_TABLE_STATES.FINISH,
    myCards: player.hand,
  };
}

export function declare(step: Step, player: Player, groups: CardGroups): DeclareReply {
  const { table } = step;
  // In 'finish' only the player who laid the card aside may declare; in 'declare' everybody who
  // has not yet laid down.
  const mayDeclare =
    table.phase === 'finish'
      ? table.finish?.player === player.id
      : table.phase === 'declare' && player.status === 'playing';
  if (!mayDeclare) throw new NotAllowed('notYourTurn', 'You cannot declare now');
  // The groups may only rearrange the hand. This keeps a declaration from adding, dropping or
  // swapping cards.
  if (!holdSameCards(player.hand.flat(), groups.flat())) {
    throw new NotAllowed('declareInvalidCardSet', 'These are not the cards in your hand');
  }
  // Must come before layDown, which judges the hand in the groups it has then.
  regroup(player, groups);
  const isRight = layDown(step, player, true);
  // Read after layDown, which may have moved the table to another phase.
  const turn = turnRecord(table, step.now);
  // The phase is 'turn' again when a finish has failed and the others play on, so the reply shows
  // a running game instead of results.
  const playGoesOn = table.phase === 'turn';
  return {
    ...turn,
    ...settlementRecord(table, 'declare_response', player),
    ...(playGoesOn && { state: SERVER_TABLE_STATES.RUNNING, orderedScoreList: [] }),
    declare: isRight,
    userId: player.id,
    openDeckCard: openCard(table),
    currentTimer: { baseTime: turn.baseTime, timerType: turn.timerType },
  };
}

/** The time to declare is up: the hands count as they lie. */
export function layDownAll(step: Step) {
  const { table } = step;
  // The list is fixed before the loop, because layDown changes the statuses by which playing is
  // decided. In 'finish' the others are not asked for their hands yet.
  const waitedFor =
    table.phase === 'finish'
      ? playing(table).filter(({ id }) => id === table.finish?.player)
      : playing(table);
  for (const player of waitedFor) {
    player.wasIdle = true;
    layDown(step, player, false);
  }
}

/** Returns whether the hand is a right declaration. */
export function layDown(step: Step, player: Player, isAsked: boolean): boolean {
  const { table } = step;
  const declaration = judge(player.hand, table.joker);
  // Only in 'finish' can a right hand win outright. Later it is counted like the others, and the
  // last one to lay down triggers the settlement.
  if (table.phase === 'finish') {
    if (declaration.isValid) finish(step, player, isAsked);
    else failToFinish(step, player, isAsked);
  } else {
    countHand(table, player, declaration.points);
    if (playing(table).length > 0) showResultsSoFar(step);
    else settleHands(step);
  }
  return declaration.isValid;
}

function finish(step: Step, player: Player, isAsked: boolean) {
  const { table } = step;
  update(player, { status: 'Won', lost: 0 });
  table.phase = 'declare';
  startThinking(step, TIMER_TYPE.declare, 'declare');
  // A player who declared gets the answer as a reply. If the time ran out instead, they are told
  // along with the others.
  tell(step, isAsked ? others(table, player) : present(table), 'declare', {
    ...turnRecord(table, step.now),
    userId: player.id,
    finishCard: table.finish?.card ?? '',
  });
  showResultsSoFar(step);
}

/** The card goes to the open pile, the player is out, and the others play on. */
function failToFinish(step: Step, player: Player, isAsked: boolean) {
  const { table } = step;
  // The card has to reach the open pile before table.finish is deleted, or it would be lost.
  table.open.push(table.finish?.card as Card);
  delete table.finish;
  table.phase = 'turn';
  // The turn passes on while the player still counts as playing; only then do they go out, with
  // the full limit as their loss.
  passTurn(step);
  goOut(step, player, 'Invalid', rulesOf(table.variant).limit, isAsked);
}

/** Nobody has won within the moves of a deal: everybody lays down their hand, and the best one wins. */
export function callForHands(step: Step) {
  const { table } = step;
  table.phase = 'declare';
  // No table.finish is set on this way, so nobody is marked 'Won' and settleHands has to compare
  // the points.
  startThinking(step, TIMER_TYPE.declare, 'declare');
  refresh(step, present(table));
}

function countHand(table: Table, player: Player, points: number) {
  const rules = rulesOf(table.variant);
  const best = bestDeclaration(player.hand.flat(), table.joker);
  const lost = pointsOfLoser(points, rules);
  // couldSave compares the hand as laid down with its best grouping: a loss of 40 against a
  // possible 12 gives 28.
  update(player, {
    status: 'Lost',
    lost,
    couldSave: lost - pointsOfLoser(best.points, rules),
  });
}

function showResultsSoFar(step: Step) {
  const { table } = step;
  // Only those whose own result is fixed and who are still at the table see the results so far.
  const done = dealt(table).filter(({ status, hasLeft }) => status !== 'playing' && !hasLeft);
  tell(step, done, 'updateResultWindow', (player) =>
    settlementRecord(table, 'game_settlement_response', player),
  );
}

function settleHands(step: Step) {
  const hands = dealt(step.table);
  const finisher = hands.find(({ status }) => status === 'Won');
  if (finisher) return settleDeal(step, finisher);
  // Only hands that were laid down and counted compete, so a player who dropped or declared
  // wrongly cannot win here. On equal points the one earlier in the list wins.
  const [lowest] = hands
    .filter(({ status }) => status === 'Lost')
    .sort((a, b) => (a.lost ?? 0) - (b.lost ?? 0));
  if (lowest) {
    settleDeal(step, lowest, [`Everybody has played ${movesInDeal} moves. The fewest points win.`]);
  }
}
