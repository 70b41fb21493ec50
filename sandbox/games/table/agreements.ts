/*
 * Handles two offers between players: sharing the prize during a countdown, and playing again
 * after a game for two. The answers live on the table, in `table.split` by player id and in
 * `table.rematch` as a list of ids. A new answer is stored and the others are told; full agreement
 * then ends the game with shares, or closes the table and sends both players onward.
 */
import {
  type OutcomeRecord,
  SPLIT_STATUS,
  type SplitRecord,
} from '../../../gameplay-sdk/engine/connection/messages';
import { endGame, isForTwo } from './ending';
import { isSplitOffered, shares, splitRecord } from './split';
import { offerEnded, others, type Step, tell } from './step';
import type { Player } from './table';

/** Sharing the prize needs a yes of all who are left. */
export function split(
  step: Step,
  player: Player,
  { accept, viewOnly }: { accept: boolean; viewOnly: boolean },
): SplitRecord {
  const { table } = step;
  const answers = table.split;
  if (!answers || table.phase !== 'countdown') throw offerEnded();
  // Looking only, or having no entry in the offer, changes nothing and tells nobody.
  if (viewOnly || !Object.hasOwn(answers, player.id)) return splitRecord(table);

  // A later answer replaces an earlier one while the offer stands.
  answers[player.id] = accept ? SPLIT_STATUS.accepted : SPLIT_STATUS.rejected;
  return shareIfAllAgree(step, player);
}

/** Whoever leaves has no say in whether the others share the prize. */
export function leaveSplit(step: Step, player: Player) {
  const { split: answers = {} } = step.table;
  if (!Object.hasOwn(answers, player.id)) return;
  // The entry must go before the answers are counted: if two have accepted and this player has
  // not, leaving makes the agreement complete.
  delete answers[player.id];
  shareIfAllAgree(step, player);
}

function shareIfAllAgree(step: Step, player: Player): SplitRecord {
  const { table } = step;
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
  if (table.phase !== 'over' || !isForTwo(table)) throw offerEnded();
  const opponents = others(table, player);
  const success = accept && opponents.length > 0;
  const answer = { type: 'game_rematch_response', tableId: table.id, success } as const;
  const message = success ? `${player.name} wants to play again` : '';
  tell(step, opponents, 'askForRematch', { ...answer, message });
  // The set keeps a repeated yes from counting twice: 7 and 7 stays [7], while 7 and 9 makes two.
  // A no also wipes the opponent's earlier yes.
  table.rematch = success ? [...new Set([...table.rematch, player.id])] : [];
  if (table.rematch.length === 2) {
    step.onward = { players: table.rematch, isRematch: true };
    for (const each of table.players) each.hasLeft = true;
    table.phase = 'closed';
  }
  return { ...answer, message: '' };
}
