import { bestDeclaration } from './bestDeclaration';
import { type Card, PRINTED_JOKER, packsFor, shuffled } from './cards';

export interface BestDeclarationTimes {
  hands: number;
  medianMs: number;
  worstMs: number;
}

/** Times the best declaration of random hands, every tenth of them with up to eight printed jokers. */
export function benchBestDeclaration(hands = 5000): BestDeclarationTimes {
  const below = (limit: number) => Math.floor(Math.random() * limit);
  const deck = packsFor(6);
  const deal = (round: number) => {
    const dealt = shuffled(deck, below);
    const jokers = round % 10 === 0 ? below(9) : 0;
    const hand = [...Array<Card>(jokers).fill(PRINTED_JOKER), ...dealt.slice(jokers, 13)];
    return { hand, cutJoker: dealt[13] as Card };
  };
  for (let round = 0; round < 500; round++) {
    const { hand, cutJoker } = deal(round);
    bestDeclaration(hand, cutJoker);
  }
  const times = Array.from({ length: hands }, (_, round) => {
    const { hand, cutJoker } = deal(round);
    const start = performance.now();
    bestDeclaration(hand, cutJoker);
    return performance.now() - start;
  }).sort((a, b) => a - b);
  return { hands, medianMs: times[hands >> 1] ?? 0, worstMs: times[hands - 1] ?? 0 };
}
