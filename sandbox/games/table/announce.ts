import type {
  GamePushes,
  PlayerMetaRecord,
} from '../../../gameplay-sdk/engine/connection/messages';
import { rebuyOffer, rejoinOffer, tellWhoMayRejoin } from './buyingBack';
import { gameResult, isForTwo, rematchOffer } from './ending';
import { leastMoney } from './money';
import { settlementRecord } from './records';
import { tellRoundEnd } from './round';
import { isSplitOffered, splitRecord } from './split';
import { type Step, tell } from './step';
import { isInPlay, type Player, playing, present, type Table } from './table';
import { dropPoints } from './turns';

/** Tells players what they can do now and what it costs, whenever a step has changed that. */
export function announceOptions(step: Step, before: Table) {
  const { table } = step;
  if (!isInPlay(table)) return;
  for (const player of playing(table)) {
    const old = before.players.find(({ id }) => id === player.id);
    const options = optionsOf(step, table, player);
    if (old && isInPlay(before) && isSame(options, optionsOf(step, before, old))) continue;
    tell(step, [player], 'updatePlayerMeta', options);
  }
  const next = nextPlayer(table);
  if (next && !isSame(next, nextPlayer(before))) {
    tell(step, present(table), 'updateNextPlayerMeta', next);
  }
}

/** After a drop the player must still be able to pay for a seat elsewhere. */
function canPayNextSeat({ purseOf }: Step, table: Table, player: Player): boolean {
  const left = player.money - dropPoints(table, player) * table.variant.stake;
  return left + purseOf(player.id) >= leastMoney(table);
}

function optionsOf(step: Step, table: Table, player: Player): PlayerMetaRecord {
  const { game, players, deals, isPrivate } = table.variant;
  const canMoveOn =
    game === 'points' &&
    !isPrivate &&
    table.players.length > 2 &&
    canPayNextSeat(step, table, player);
  const canDropLater = canMoveOn || (game === 'deals' && players === 6 && deals === 3);
  return {
    tableId: table.id,
    expectedDropPoints: String(dropPoints(table, player)),
    showDropAndMove: canMoveOn,
    isAutoDropEnabled: canDropLater ? 1 : 0,
  };
}

function nextPlayer(table: Table): GamePushes['updateNextPlayerMeta'] | undefined {
  const player = table.players.find(({ id }) => id === table.turn.player);
  if (table.phase !== 'turn' || !player) return undefined;
  return {
    type: 'nextplayer_meta_broadcast_response',
    tableId: table.id,
    userId: player.id,
    isUserDisconnected: !player.isConnected,
  };
}

const isSame = (a: unknown, b: unknown) => JSON.stringify(a) === JSON.stringify(b);

/** In Deals games, the same status means that others play a tie breaker. */
const isOutOfPool = ({ variant }: Table, { status }: Player): boolean =>
  variant.game.startsWith('pool') && status === 'eliminated';

/** The results, and what can be decided until the next deal. */
function remindBetweenDeals(step: Step, player: Player) {
  const { table } = step;
  const hasJustCome =
    table.variant.game === 'points' &&
    !table.lastDeal?.rows.some((row) => row.player === player.id);
  if (!table.lastDeal || hasJustCome) return;
  const results = settlementRecord(table, 'game_settlement_response', player);
  tell(step, [player], 'updateResultWindow', results);
  if (isSplitOffered(table, player)) tell(step, [player], 'updateSplitWindow', splitRecord(table));
  if (!isOutOfPool(table, player)) tellWhoMayRejoin(step, [player]);
  if (player.money < leastMoney(table))
    tell(step, [player], 'askForRebuy', rebuyOffer(step, player));
}

/** What a snapshot does not hold: repeated for a player who comes back to the table. */
export function remindOfOffers(step: Step, player: Player) {
  const { table } = step;
  const next = nextPlayer(table);
  if (isInPlay(table)) tell(step, [player], 'updatePlayerMeta', optionsOf(step, table, player));
  if (next) tell(step, [player], 'updateNextPlayerMeta', next);
  if (table.phase === 'countdown') remindBetweenDeals(step, player);
  if (table.phase === 'over') {
    // A snapshot of a finished game has no place for its results.
    const results = settlementRecord(table, 'game_settlement_response', player);
    tell(step, [player], 'updateResultWindow', results);
    tell(step, [player], 'showGameResult', gameResult(table, player));
    tellRoundEnd(step, [player]);
    if (isForTwo(table)) tell(step, [player], 'askForRematch', rematchOffer(step, player));
  } else if (isOutOfPool(table, player)) {
    tell(step, [player], 'askForRejoin', rejoinOffer(step, player));
  }
}
