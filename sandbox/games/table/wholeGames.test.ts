/*
 * Plays whole games with random moves at each kind of table and checks every accepted outcome for
 * lost money, lost cards and cards shown to the wrong player. `playOut` holds the current table,
 * the purses and the share of the house, and `accept` is the one place that updates them. Joining,
 * moves and timeouts all produce an `Outcome` that goes through it. Choices and shuffles draw on a
 * single seeded generator, so a failing seed can be played again move by move.
 */
import type { Paise } from '@money';
import { type Card, holdSameCards, packsFor, rankOf, shuffled } from '@rummy';
import { variant } from '../../testing/testTable';
import type { Variant } from '../../world/variants';
import { chooseDiscard, wantsOpenCard } from '../bots/brain';
import { join, type MoveName, play, timeUp } from './play';
import { type News, NotAllowed, type Outcome, type Surroundings } from './step';
import { isInPlay, openTable, type Player, playing, present, type Table } from './table';

/**
 * Stakes such as 1003 and 2507 do not divide evenly, so a rounding that loses a paisa shows up in
 * the sum that `accept` checks.
 */
const kinds: [string, Variant][] = [
  ['Points for two', variant('points')],
  ['rapid Points for six', variant('points', { players: 6, isRapid: true })],
  ['practice Points for six', variant('points', { players: 6, currency: 'practice', stake: 33 })],
  ['Pool 61 for two', variant('pool61', { stake: 999 })],
  ['Pool 101 for six', variant('pool101', { players: 6, stake: 2507 })],
  ['Pool 201 for six', variant('pool201', { players: 6, stake: 1001 })],
  ['Deals for two', variant('deals', { stake: 1003 })],
  ['express Deals', variant('deals', { deals: 1 })],
  ['Deals for six', variant('deals', { players: 6, deals: 3, stake: 777 })],
];

/** Players of all sorts: they also drop, run away, sleep, declare wrongly and press every button. */
function playOut(of: Variant, seed: number) {
  let state = seed;
  // Gives a whole number from 0 to `limit - 1`. The state stays an unsigned 32-bit number, so the
  // fraction is below 1: a state of 2 ** 31 with a limit of 6 gives 3.
  const below = (limit: number) => {
    state = (Math.imul(state, 1664525) + 1013904223) >>> 0;
    return Math.floor((state / 2 ** 32) * limit);
  };
  const purses = new Map<number, Paise>();
  let table = openTable(1, of);
  let now = 0;
  let house = 0;
  // Built anew for each call, so that it carries the current value of `now`.
  const surroundings = (): Surroundings => ({
    now,
    purseOf: (id) => purses.get(id) ?? 0,
    whyBarred: () => undefined,
    bonusOf: () => 0,
    shuffle: (cards) => shuffled(cards, below),
  });

  function accept({ table: next, payments, news }: Outcome<unknown>) {
    table = next;
    for (const payment of payments) {
      // A payment that names no player belongs to the house. Of the others, payouts and refunds
      // fill the purse and every other kind empties it.
      if (!('player' in payment)) house += payment.amount;
      else {
        const isOut = payment.kind === 'payout' || payment.kind === 'refund';
        const purse = (purses.get(payment.player) ?? 0) + (isOut ? 1 : -1) * payment.amount;
        expect(purse).toBeGreaterThanOrEqual(0);
        purses.set(payment.player, purse);
      }
    }
    // The checks come after the new table and all payments are in place; halfway through, the sum
    // would not add up. For six players it has to be 600,000 each time.
    for (const each of news) expectNoSecrets(table, each);
    expect(house + sum([...purses.values()]) + moneyAt(table)).toBe(of.players * 100_000);
    if (isInPlay(table)) expectAllCards(table);
    expectClearToss(table);
  }

  for (let id = 1; id <= of.players; id++) purses.set(id, 100_000);
  for (let id = 1; id <= of.players; id++) {
    // Players with odd ids are dropped after three missed turns, those with even ids after one.
    // The purses are filled beforehand, since joining looks into them.
    accept(join(table, surroundings(), { id, name: `P${id}`, missedLimit: id % 2 ? 3 : 1 }));
  }

  // A move that is refused leaves the table as it was, because `accept` is not reached. Any other
  // error fails the test.
  const attempt = (player: Player, name: MoveName, fields: object) => {
    try {
      accept(play(table, surroundings(), player.id, name, { tableId: 1, ...fields } as never));
    } catch (error) {
      if (!(error instanceof NotAllowed)) throw error;
    }
  };
  // The fields are functions, so random ones are drawn anew each time the whim is used.
  const whims: [MoveName, () => object][] = [
    ['drop', () => ({})],
    ['leaveTable', () => ({})],
    ['enableAutoDrop', () => ({ accept: true, stayOnCurrentGame: below(2) === 0 })],
    ['markAsLastGame', () => ({ flag: true })],
    ['rejoin', () => ({})],
    ['rebuy', () => ({})],
    ['split', () => ({ accept: below(5) > 0, viewOnly: below(5) === 0 })],
    ['rematch', () => ({ accept: false })],
    ['show', () => ({ card: '5h', cards: [] })],
    ['getMyDetails', () => ({})],
  ];

  // Bounds the run, as players who stay could go on to game after game.
  const lastGame = table.gameId + 4;
  while (table.phase !== 'closed' && table.phase !== 'waiting' && table.gameId <= lastGame) {
    now += 500;
    // When seats are empty the index can point past the end, and then nobody has a whim this time.
    const anybody = present(table)[below(of.players)];
    const [whim, fields] = whims[below(whims.length)] as (typeof whims)[number];
    // Leaving and marking the last game come up once in 40 tries, other whims once in 6; otherwise
    // the tables would soon be empty.
    const isRare = whim === 'leaveTable' || whim === 'markAsLastGame' ? below(40) : below(6);
    if (anybody && isRare === 0) attempt(anybody, whim, fields());
    // Looked up after the whim, which may have replaced the table or ended this player's turn.
    const onTurn = playing(table).find(({ id }) => id === table.turn.player);
    if (table.phase === 'turn' && onTurn && below(30) > 0) takeTurn(table, onTurn, attempt, below);
    else if (table.phase === 'declare' && below(3) > 0) {
      // The list is taken once, while each declaration replaces the table, so only the id is
      // passed on.
      for (const { id, hand } of playing(table))
        attempt({ id } as Player, 'declare', { cards: hand });
    } else {
      // Jumps to the end of the timer. This covers countdowns and the toss as well as players who
      // let their time run out.
      now = table.timer?.endsAt ?? now;
      accept(timeUp(table, surroundings()));
    }
  }
  return table;
}

function takeTurn(
  table: Table,
  player: Player,
  attempt: (player: Player, name: MoveName, fields: object) => void,
  below: (limit: number) => number,
) {
  const hand = player.hand.flat();
  // Each call makes half a turn: the pick now, the discard or show when the loop comes round
  // again.
  if (!table.turn.picked) {
    const isOpen = wantsOpenCard(hand, table.open.at(-1) ?? '', table.joker);
    return attempt(player, 'pickCard', { source: isOpen ? 0 : 1, myCards: [] });
  }
  const { card, groups, isComplete } = chooseDiscard(hand, table.joker);
  // About once in 100 discards an incomplete hand is shown as if it were finished, which tries out
  // wrong declarations.
  if (!isComplete && below(100) > 0) {
    return attempt(player, 'discardCard', { discardedCard: card, myCards: groups });
  }
  attempt(player, 'show', { card, cards: groups });
  attempt(player, 'declare', { cards: groups });
}

const sum = (amounts: readonly number[]) => amounts.reduce((all, amount) => all + amount, 0);

const moneyAt = (table: Table): Paise =>
  table.variant.game === 'points' ? sum(table.players.map(({ money }) => money)) : table.pot;

function expectAllCards(table: Table) {
  const { players, closed, open, joker, finish } = table;
  const cards = [...players.flatMap(({ hand }) => hand.flat()), ...closed, ...open, joker];
  // The card with which a player finishes lies neither in a hand nor on a pile, so it is added
  // separately until the declarations are over.
  if (finish && table.phase === 'finish') cards.push(finish.card);
  if (table.phase === 'declare' && finish) cards.push(finish.card);
  expect(holdSameCards(cards, packsFor(table.variant))).toBe(true);
}

function expectClearToss({ toss }: Table) {
  const ranks = toss?.tossCards.map(({ tossCard }) => rankOf(tossCard)) ?? [];
  expect(new Set(ranks).size).toBe(ranks.length);
}

/** A player sees their own cards, and those of others only once they are laid down. */
function expectNoSecrets(table: Table, { to, record }: News) {
  const own = table.players.find(({ id }) => id === to)?.hand.flat() ?? [];
  const told = record as { playerCards?: Card[][]; myCards?: Card[][]; orderedScoreList?: Row[] };
  const hand = (told.playerCards ?? told.myCards)?.flat() ?? [];
  if (hand.length > 0) expect(holdSameCards(hand, own)).toBe(true);
  for (const { userId, cards } of told.orderedScoreList ?? []) {
    // While the deal is in play, the score list must leave the cards empty for anyone who is still
    // playing.
    const isArranging = playing(table).some(({ id }) => id === userId) && isInPlay(table);
    if (isArranging) expect(cards).toEqual([]);
  }
}
type Row = { userId: number; cards: Card[][] };

it.each(kinds)('%s: no paisa and no card is lost, and nobody sees what they may not', (_, of) => {
  for (let seed = 1; seed <= 3; seed++) {
    const table = playOut(of, seed * 7919);
    // Makes sure that a deal was really settled; a run that stopped early could pass the other
    // checks without testing much.
    expect(table.lastDeal?.rows.length).toBeGreaterThan(1);
  }
});
