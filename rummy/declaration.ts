import { type Card, sumOfPoints } from './cards';
import { type MeldKind, meldKind } from './melds';

interface JudgedGroup {
  cards: readonly Card[];
  kind: MeldKind;
  /** Whether the group saves its cards' points. Before there is a pure sequence, nothing else does. */
  counts: boolean;
  points: number;
}

export interface Declaration {
  groups: JudgedGroup[];
  /** What the hand costs its holder, without the limit of the game. */
  points: number;
  /** Thirteen cards, all in groups that count. */
  isValid: boolean;
}

export const CARDS_IN_HAND = 13;

/**
 * A pure sequence saves its cards' points. With a second sequence, pure or not, all sequences and
 * sets do.
 */
export function judge(hand: readonly (readonly Card[])[], cutJoker: Card): Declaration {
  const kinds = hand.map((cards) => meldKind(cards, cutJoker));
  const hasPure = kinds.includes('pureSequence');
  const sequences = kinds.filter((kind) => kind === 'pureSequence' || kind === 'sequence').length;
  const groups = hand.map((cards, i): JudgedGroup => {
    const kind = kinds[i] as MeldKind;
    const counts = kind === 'pureSequence' || (kind !== 'invalid' && hasPure && sequences >= 2);
    return { cards, kind, counts, points: sumOfPoints(cards, cutJoker) };
  });
  return {
    groups,
    points: groups.reduce((sum, group) => sum + (group.counts ? 0 : group.points), 0),
    isValid:
      sequences >= 2 &&
      groups.every((group) => group.counts) &&
      hand.flat().length === CARDS_IN_HAND,
  };
}
