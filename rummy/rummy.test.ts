import {
  bestDeclaration,
  type Card,
  holdSameCards,
  isJoker,
  judge,
  meldKind,
  POINT_RULES,
  packsFor,
  pointsOfLoser,
  shuffled,
  sumOfPoints,
} from './index';

const cards = (text: string): Card[] => text.split(' ').filter(Boolean);
const groups = (text: string): Card[][] => text.split('|').map((group) => cards(group.trim()));

/** Repeatable dice, so that a failing hand can be dealt again. */
function dice(seed: number) {
  let state = seed;
  return (limit: number) => {
    state = (Math.imul(state, 1664525) + 1013904223) >>> 0;
    return Math.floor((state / 2 ** 32) * limit);
  };
}

it.each([
  ['printed joker', 'j', '4c', true],
  ['rank of the cut joker', '7s', '7h', true],
  ['another rank', '8s', '7h', false],
  ['ace under a cut printed joker', '1d', 'j', true],
  ['ace under another cut', '1d', '4c', false],
])('joker: %s', (_why, card, cutJoker, expected) => {
  expect(isJoker(card, cutJoker)).toBe(expected);
});

it.each([
  ['one suit in order', '5h 6h 7h', 'pureSequence'],
  ['ace low', '1s 2s 3s', 'pureSequence'],
  ['ace high', '12s 13s 1s', 'pureSequence'],
  ['round the corner', '13s 1s 2s', 'invalid'],
  ['a joker in its own place', '8d 9d 10d', 'pureSequence'],
  ['a joker fills the gap', '5h j 7h', 'sequence'],
  ['a cut joker fills the gap', '5h 9c 7h', 'sequence'],
  ['too wide for one joker', '5h j 8h', 'invalid'],
  ['the same card twice', '5h 5h 6h j', 'invalid'],
  ['mixed suits', '5h 6s 7h', 'invalid'],
  ['jokers alone', 'j j 9c', 'sequence'],
  ['one rank', '5h 5s 5d 5c', 'set'],
  ['one rank with a joker', '5h 5s j', 'set'],
  ['a suit twice', '5h 5h 5s', 'invalid'],
  ['five of a rank', '5h 5s 5d 5c j', 'invalid'],
  ['two cards', '5h 6h', 'invalid'],
])('meld with nines cut: %s', (_why, text, expected) => {
  expect(meldKind(cards(text), '9s')).toBe(expected);
});

it.each([
  ['complete', '1s 2s 3s | 5h j 7h | 4c 4d 4h | 10c 10d 10h 10s', 0, true],
  ['no pure sequence', '1s j 3s | 5h j 7h | 4c 4d 4h | 10c 10d 10h 10s', 77, false],
  ['pure sequence alone', '1s 2s 3s | 8c 8d 8h | 4c 4d 4h | 10c 10d 10h 10s', 76, false],
  ['a loose card', '1s 2s 3s | 5h 6h 7h | 4c 4d 4h | 10c 10d 10h | 13c', 10, false],
  ['a card short', '1s 2s 3s | 5h 6h 7h | 4c 4d 4h | 10c 10d 10h', 0, false],
])('declaration: %s', (_why, text, points, isValid) => {
  expect(judge(groups(text), '9s')).toMatchObject({ points, isValid });
});

it('a loser pays at least two points and at most the limit of the game', () => {
  expect(pointsOfLoser(0, POINT_RULES.points)).toBe(2);
  expect(pointsOfLoser(93, POINT_RULES.points)).toBe(80);
  expect(pointsOfLoser(93, POINT_RULES.pool61)).toBe(60);
});

it.each([
  ['complete hand', '1s 2s 3s 5h j 7h 4c 4d 4h 10c 10d 10h 10s', '9s', 0],
  ['one card too many', '1s 2s 3s 5h j 7h 4c 4d 4h 10c 10d 10h 13s', '9s', 10],
  ['no pure sequence', '1s 4s 6s 5h 8h 11h 4c 13c 12d 2d 10d 7c 8s', '9s', 94],
  [
    'the joker is worth more in its own place',
    '8s 9s 10s 5h 6h 7h 4c 4d 4h 2c 2d 2h 13s',
    '9d',
    10,
  ],
  ['jokers make the second sequence', '1s 2s 3s 13h j j 4c 4d 4h 5c 5d 5h 5s', '9s', 0],
  ['jokers alone make it', '1s 2s 3s 4c 4d 4h 5c 5d 5h 5s j 9c 9h', '9s', 0],
  ['ace high', '12s 13s 1s 1h 2h 3h 4c 4d 4h 10c 10d 10h 10s', '9s', 0],
  ['eight jokers', '1s 2s 3s 13h 7c j j j j 9c 9d 9h 9s', '9s', 0],
])('best declaration: %s', (_why, text, cutJoker, points) => {
  const best = bestDeclaration(cards(text), cutJoker);
  expect(best.points).toBe(points);
  expect(holdSameCards(best.groups.flat(), cards(text))).toBe(true);
  expect(judge(best.groups, cutJoker).points).toBe(points);
});

/** Tries every way to part the hand into groups, knowing nothing but how groups are judged. */
function fewestPoints(hand: Card[], cutJoker: Card): number {
  const all = (1 << hand.length) - 1;
  const melds: { used: number; kind: string }[] = [];
  for (let used = 1; used <= all; used++) {
    const kind = meldKind(
      hand.filter((_, i) => used & (1 << i)),
      cutJoker,
    );
    if (kind !== 'invalid') melds.push({ used, kind });
  }
  const worth = (left: number) =>
    sumOfPoints(
      hand.filter((_, i) => left & (1 << i)),
      cutJoker,
    );
  const known = new Map<string, number>();
  const search = (left: number, pure: number, sequences: number, skipped: number): number => {
    const key = `${left}.${pure}.${sequences}.${skipped}`;
    const before = known.get(key);
    if (before !== undefined) return before;
    let least = pure > 0 && sequences > 1 ? worth(left | skipped) : Number.POSITIVE_INFINITY;
    const first = left & -left;
    if (left !== 0)
      least = Math.min(least, search(left & ~first, pure, sequences, skipped | first));
    for (const { used, kind } of melds) {
      if (!(used & first) || (used & left) !== used) continue;
      const isPure = kind === 'pureSequence' ? 1 : 0;
      const isSequence = kind === 'set' ? 0 : 1;
      least = Math.min(
        least,
        search(left & ~used, pure | isPure, Math.min(2, sequences + isSequence), skipped),
      );
    }
    known.set(key, least);
    return least;
  };
  const alone = melds
    .filter(({ kind }) => kind === 'pureSequence')
    .map(({ used }) => worth(all & ~used));
  return Math.min(worth(all), search(all, 0, 0, 0), ...alone);
}

it('no way to part a hand beats the best declaration', () => {
  const below = dice(7);
  // Few ranks and suits, so that most hands offer many melds that exclude each other.
  const deck = packsFor({ game: 'points', players: 6 }).filter(
    (card) => card === 'j' || Number.parseInt(card, 10) < 9,
  );
  for (let round = 0; round < 2000; round++) {
    const dealt = shuffled(deck, below);
    const hand = dealt.slice(0, 9);
    const cutJoker = dealt[20] as Card;
    const best = bestDeclaration(hand, cutJoker);
    expect([hand.join(' '), cutJoker, best.points]).toEqual([
      hand.join(' '),
      cutJoker,
      fewestPoints(hand, cutJoker),
    ]);
    expect(judge(best.groups, cutJoker).points).toBe(best.points);
  }
});

it('from fourteen cards it parts with the one whose loss leaves the fewest points', () => {
  const below = dice(11);
  const deck = packsFor({ game: 'points', players: 2 });
  for (let round = 0; round < 500; round++) {
    const dealt = shuffled(deck, below);
    const hand = dealt.slice(0, 14);
    const cutJoker = dealt[20] as Card;
    const best = bestDeclaration(hand, cutJoker);
    const oneByOne = hand.map(
      (_, thrown) =>
        bestDeclaration(
          hand.filter((_card, i) => i !== thrown),
          cutJoker,
        ).points,
    );
    expect(best.points).toBe(Math.min(...oneByOne));
    expect(holdSameCards([...best.groups.flat(), best.discard as Card], hand)).toBe(true);
  }
});
