/*
 * Takes the players' answers to the offers made between and after games: rebuy, rejoin, split and
 * rematch. Each one first checks that the phase still fits and throws the same refusal if it does
 * not. Answers that need several players are collected on the table, in split and rematch, and the
 * answer that completes the agreement also carries it out. The player who answers gets the reply,
 * while the other players concerned are told by message.
 */
import {
  type OutcomeRecord,
  SPLIT_STATUS,
  type SplitRecord,
} from '../../../gameplay-sdk/engine/connection/messages';
import { update } from '../../records';
import { endGame, isForTwo } from './ending';
import { leastMoney, payIn } from './money';
import { tableData } from './records';
import { rejoinScore, tellWhoMayRejoin } from './sequel';
import { isSplitOffered, shares, splitRecord } from './split';
import { NotAllowed, others, type Step, tell } from './step';
import { type Player, playing, present } from './table';

export function rebuy(step: Step, player: Player): OutcomeRecord<'game_rebuy_response'> {
  const { table } = step;
  const isOpen = table.phase === 'countdown' && table.variant.game === 'points';
  // Only the shortfall is paid: with a buy-in of 800 and 300 at the table, payIn takes 500.
  if (!isOpen || player.money >= leastMoney(table)) throw notOpen();
  payIn(step, player, 'rebuy');
  announceSeats(step);
  return { type: 'game_rebuy_response', tableId: table.id, success: true, message: '' };
}

/** Comes back into a pool game, one point behind the last. */
export function rejoin(step: Step, player: Player): OutcomeRecord<'game_rejoin_response'> {
  const { table } = step;
  if (table.phase !== 'countdown' || !player.canRejoin) throw notOpen();
  // Checks the purse before it changes anything, so a player who cannot pay stays out with
  // canRejoin intact.
  payIn(step, player, 'rejoin');
  const score = rejoinScore(table);
  const entry = table.scores.at(-1)?.scores.find((each) => each.player === player.id);
  // The score board of the last deal shows this as the rejoin score.
  if (entry) entry.rejoinedAt = score;
  update(player, { score, status: 'playing', canRejoin: false });
  // With one more player in the game there is nothing left to share.
  delete table.split;
  announceSeats(step);
  tellWhoMayRejoin(step, playing(table));
  return { type: 'game_rejoin_response', tableId: table.id, success: true, message: '' };
}

export function split(
  step: Step,
  player: Player,
  { accept, viewOnly }: { accept: boolean; viewOnly: boolean },
): SplitRecord {
  const { table } = step;
  const answers = table.split;
  if (!answers || table.phase !== 'countdown') throw notOpen();
  // Someone who was not asked, or only wants to look, gets the present state and changes nothing.
  if (viewOnly || !Object.hasOwn(answers, player.id)) return splitRecord(table);

  answers[player.id] = accept ? SPLIT_STATUS.accepted : SPLIT_STATUS.rejected;
  return shareIfAllAgree(step, player);
}

/** Whoever leaves has no say in whether the others share the prize. */
export function leaveSplit(step: Step, player: Player) {
  const { split: answers = {} } = step.table;
  if (!Object.hasOwn(answers, player.id)) return;
  delete answers[player.id];
  // The one who left may have been the last without a yes, so the count has to be taken again.
  shareIfAllAgree(step, player);
}

/**
 * Expects the answer to be stored or removed already. One answer other than accepted holds the
 * payout back.
 */
function shareIfAllAgree(step: Step, player: Player): SplitRecord {
  const { table } = step;
  // Built before endGame, which deletes table.split.
  const record = splitRecord(table);
  const sharers = others(table, player).filter((other) => isSplitOffered(table, other));
  tell(step, sharers, 'updateSplitWindow', record);
  const isAgreed = Object.values(table.split ?? {}).every((each) => each === SPLIT_STATUS.accepted);
  if (isAgreed) endGame(step, shares(table));
  return record;
}

/** Takes both players. A no, or a player who leaves, ends the offer for the other as well. */
export function rematch(
  step: Step,
  player: Player,
  accept: boolean,
): OutcomeRecord<'game_rematch_response'> {
  const { table } = step;
  if (table.phase !== 'over' || !isForTwo(table)) throw notOpen();
  const opponents = others(table, player);
  // With nobody opposite, even a yes fails.
  const success = accept && opponents.length > 0;
  const answer = { type: 'game_rematch_response', tableId: table.id, success } as const;
  const message = success ? `${player.name} wants to play again` : '';
  tell(step, opponents, 'askForRematch', { ...answer, message });
  // The set keeps a repeated yes from counting twice: player 7 saying yes two times gives [7], not
  // the two entries needed below. A no also wipes out the other player's earlier yes.
  table.rematch = success ? [...new Set([...table.rematch, player.id])] : [];
  if (table.rematch.length === 2) {
    // The pair goes on through step.onward, so this table lets both go and closes.
    step.onward = { players: table.rematch, isRematch: true };
    for (const each of table.players) each.hasLeft = true;
    table.phase = 'closed';
  }
  return { ...answer, message: '' };
}

/**
 * Built separately for each player, because names and free-seat money depend on who is looking.
 */
function announceSeats(step: Step) {
  tell(step, present(step.table), 'updateTable', (player) =>
    tableData(step.table, 'join_game_response', step.now, player),
  );
}

const notOpen = () => new NotAllowed('offerNotOpen', 'This offer has ended');
