import { type Paise, toRupees } from '@money';
import { SPLIT_STATUS, type SplitRecord } from '../../../gameplay-sdk/engine/connection/messages';
import { feeOn, rulesOf } from './rules';
import { type Player, playing, type Table } from './table';

const mostSharers = 3;
/** Scores are close enough while nobody can afford so many drops more than another. */
const dropsApart = 3;

/** Whether the players who are left of a pool game may share its prize instead of playing on. */
export function maySplit(table: Table): boolean {
  const left = playing(table);
  const drops = left.map((player) => dropsLeft(table, player));
  return (
    table.variant.players > 2 &&
    left.length > 1 &&
    left.length <= mostSharers &&
    table.players.some(({ status }) => status === 'eliminated') &&
    Math.max(...drops) - Math.min(...drops) < dropsApart
  );
}

export function dropsLeft({ variant }: Table, { score }: Player): number {
  const { eliminatedAt = 0, firstDrop } = rulesOf(variant);
  return Math.floor((eliminatedAt - 1 - score) / firstDrop);
}

/** Who can still afford more drops gets more. The shares add up to the prize. */
export function shares(table: Table): Map<Player, Paise> {
  const prize = table.pot - feeOn(table.pot);
  const left = playing(table);
  const weights = left.map((player) => dropsLeft(table, player) + 1);
  const all = weights.reduce((sum, weight) => sum + weight, 0);
  const parts = weights.map((weight) => Math.floor((prize * weight) / all));
  const rest = prize - parts.reduce((sum, part) => sum + part, 0);
  return new Map(left.map((player, i) => [player, (parts[i] ?? 0) + (i === 0 ? rest : 0)]));
}

/** Whoever is out of the game has no share in the prize. */
export const isSplitOffered = ({ phase, split = {} }: Table, viewer?: Player): boolean =>
  phase === 'countdown' && viewer !== undefined && Object.hasOwn(split, viewer.id);

export function splitRecord(table: Table): SplitRecord {
  const answers = table.split ?? {};
  const isRejected = Object.values(answers).includes(SPLIT_STATUS.rejected);
  return {
    type: 'split_response',
    tableId: table.id,
    success: true,
    splitRejected: isRejected,
    splitRejectedMessage: isRejected ? 'Not all players agreed to share the prize' : '',
    splitData: [...shares(table)].map(([player, amount]) => ({
      userId: player.id,
      displayName: player.name,
      totalScore: player.score,
      noOfDropsLeft: dropsLeft(table, player),
      amount: toRupees(amount),
      splitStatus: answers[player.id] ?? SPLIT_STATUS.waiting,
    })),
  };
}
