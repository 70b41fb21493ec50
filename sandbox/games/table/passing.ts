import { type DropRecord, TIMER_TYPE } from '../../../gameplay-sdk/engine/connection/messages';
import { update } from '../../records';
import { dropRecord, snapshot, tableData } from './records';
import { wishedDropMs } from './rules';
import { settleDeal } from './settle';
import { others, type Step, startThinking, startTimer, tell } from './step';
import { type Player, playing, present } from './table';

/** Gives the turn to the next player who is still in the deal. */
export function passTurn(step: Step) {
  const { table } = step;
  const { position = 0 } = table.players.find(({ id }) => id === table.turn.player) ?? {};
  const left = playing(table);
  const next = left.find((player) => player.position > position) ?? left[0];
  if (next) startTurn(step, next);
}

export function startTurn(step: Step, player: Player, time: 'turn' | 'firstTurn' = 'turn') {
  step.table.turn = { player: player.id };
  if (player.dropsNext) startTimer(step, TIMER_TYPE.playerMove, wishedDropMs);
  else startThinking(step, TIMER_TYPE.playerMove, time);
}

/** Ends the wish to be dropped. A turn that was to be short because of it lasts as long as any other. */
export function playOn(step: Step, player: Player) {
  const { table } = step;
  update(player, { dropsNext: false, leavesThen: false });
  if (table.turn.player !== player.id || table.timer?.ms !== wishedDropMs) return;
  startThinking(step, TIMER_TYPE.playerMove, 'turn');
  refresh(step, present(table));
}

/**
 * Takes a player out of the deal; whoever then remains alone has won it. A player who asked for it
 * learns it from the reply.
 */
export function goOut(
  step: Step,
  player: Player,
  status: 'Dropped' | 'Invalid',
  points: number,
  isAsked = true,
): DropRecord {
  const { table } = step;
  update(player, { status, lost: points, dropsNext: false });
  const [last, ...more] = playing(table);
  const goesOn = more.length > 0;
  if (goesOn && table.phase === 'turn' && table.turn.player === player.id) passTurn(step);
  const record = dropRecord(table, step.now, player);
  const audience = isAsked ? others(table, player) : present(table);
  // The app takes a drop as the start of a turn, so at any other moment it needs the whole table.
  if (table.phase === 'turn' && !table.turn.picked) tell(step, audience, 'drop', record);
  else refresh(step, audience);
  if (!goesOn && last) settleDeal(step, last);
  return record;
}

/** Tells who sits at the table and how it stands, without anybody's cards. */
export function tellSeats(
  step: Step,
  players: readonly Player[],
  type: 'join_game_response' | 'leaveb_response',
) {
  tell(step, players, 'updateTable', (player) => tableData(step.table, type, step.now, player));
}

export function refresh(step: Step, players: readonly Player[]) {
  tell(step, players, 'updateTable', (player) => snapshot(step.table, step.now, player));
}
