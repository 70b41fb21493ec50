import { judge, type MeldKind } from '@rummy';
import { MELD_TYPE, type MeldType } from '../protocol/enums';
import type { CardGroups, MeldsResult } from './messages';

const MELDS: Record<MeldKind, { type: MeldType; label: string }> = {
  pureSequence: { type: MELD_TYPE.pureSequence, label: 'Pure sequence' },
  sequence: { type: MELD_TYPE.sequence, label: 'Sequence' },
  set: { type: MELD_TYPE.set, label: 'Set' },
  invalid: { type: MELD_TYPE.invalid, label: 'Invalid' },
};

/**
 * Judges a hand as the player has grouped it; the server and the app come to the same result. A group
 * is valid when it saves its cards' points, so a set turns valid only with the sequences it needs.
 * `limit` is the most that a hand can cost.
 */
export function cardsToMelds(cards: CardGroups, joker: string, limit: number): MeldsResult {
  const { groups, points } = judge(cards, joker);
  return {
    points: Math.min(points, limit),
    melds: groups.map((group) => ({
      cards: [...group.cards],
      valid: group.counts,
      message: MELDS[group.kind].label,
      meld_type: MELDS[group.kind].type,
      points: group.counts ? 0 : group.points,
    })),
  };
}
