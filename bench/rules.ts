import { bestDeclaration, type Card, PRINTED_JOKER, packsFor, shuffled } from '../rummy';
import type { Figure } from './figure';
import { median } from './statistics';

const warmUp = 500;
const hands = 5000;

export async function measureRules(): Promise<Figure[]> {
  const times = timeBestDeclarations();
  const worst = Math.max(...times);
  return [
    {
      name: 'Best declaration of a hand',
      value: `${median(times).toFixed(2)} ms, worst of ${hands} hands ${worst.toFixed(1)} ms`,
      yardstick: 'targets 2 ms and 20 ms',
    },
  ];
}

function timeBestDeclarations(): number[] {
  const times = Array.from({ length: warmUp + hands }, (_, round) => {
    const { hand, cutJoker } = dealRandomly(round);
    const start = performance.now();
    bestDeclaration(hand, cutJoker);
    return performance.now() - start;
  });
  return times.slice(warmUp);
}

const below = (limit: number) => Math.floor(Math.random() * limit);
const deck = packsFor({ game: 'points', players: 6 });

/** Every tenth hand has up to eight printed jokers: those take longest. */
function dealRandomly(round: number) {
  const dealt = shuffled(deck, below);
  const jokers = round % 10 === 0 ? below(9) : 0;
  const hand = [...Array<Card>(jokers).fill(PRINTED_JOKER), ...dealt.slice(jokers, 13)];
  return { hand, cutJoker: dealt[13] as Card };
}
