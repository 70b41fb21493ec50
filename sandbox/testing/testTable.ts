/*
 * Plays a table by hand in tests: named players make moves, while the test moves the time and
 * picks the cards. Joins, moves and timeouts each hand the current table and fresh surroundings to
 * the game's functions, and accept takes in the outcome, replacing the table and adding to
 * payments, purses and news. The players and the dealer share this state, so what one does shows
 * at once for the others. Call deals before playing a turn, as it stacks the cards and runs the
 * timer until the turn phase.
 */
import type { Paise } from '@money';
import type { Card } from '@rummy';
import type { RequestFields, RequestReply } from '../../gameplay-sdk/engine/connection/messages';
import { join, type MoveName, play, timeUp } from '../games/table/play';
import { stack, stackToss } from '../games/table/stackedDeck';
import type { News, Onward, Outcome, Payment, Surroundings } from '../games/table/step';
import { openTable, type Player, playing, seatOf, type Table } from '../games/table/table';
import type { Variant } from '../world/variants';

type Hands = Record<string, string>;

export interface TestDeal {
  /** Hands by name: "1s 2s 3s | 5h j 7h". Players without one get what is left. */
  hands?: Hands;
  joker?: Card;
  open?: Card;
  /** The first cards of the closed deck. */
  closed?: string;
  /** Who wins the toss; the first at the table unless told. */
  first?: string;
}

export const variant = (game: Variant['game'], details: Partial<Variant> = {}): Variant => ({
  variantId: 1,
  game,
  currency: 'cash',
  isPrivate: false,
  players: 2,
  stake: 100,
  isRapid: false,
  deals: game === 'deals' ? 2 : 0,
  ...details,
});

/** A table played by hand, without a clock: `dealer.asha.discards('13s')`. */
export function tableFor<Name extends string>(
  of: Variant,
  names: readonly Name[],
  hasFreeSeats = false,
) {
  let table = openTable(7, of, of.isPrivate ? 1 : undefined);
  let now = 1_000_000;
  let nextDeal: TestDeal = {};
  let onward: Onward | undefined;
  const news: News[] = [];
  const payments: Payment[] = [];
  const purses = new Map<number, Paise>();
  // Ids count from 1 in the order of names, so the second name is player 2; a name not at the
  // table gives 0.
  const idOf = (name: string) => names.indexOf(name as Name) + 1;

  // Built anew for each call, so that it carries the time as it is now.
  const surroundings = (): Surroundings => ({
    now,
    purseOf: (id) => purses.get(id) ?? 1_000_000,
    whyBarred: () => undefined,
    bonusOf: () => 0,
    // The toss and the deal are stacked; cards shuffled for another reason keep their order, so
    // that a test stays predictable.
    shuffle: (cards, reason) => {
      const ids = playing(table).map(({ id }) => id);
      if (reason === 'toss') return stackToss(ids, idOf(nextDeal.first ?? names[0] ?? ''));
      return reason === 'deal' ? stack(cards, read(nextDeal, idOf), ids) : [...cards];
    },
  });

  function accept<Reply>(outcome: Outcome<Reply>): Reply {
    for (const payment of outcome.payments) {
      payments.push(payment);
      if (!('player' in payment)) continue;
      // Only payouts and refunds fill a purse: a payment of 100 of another kind takes an untouched
      // one from 1,000,000 to 999,900.
      const sign = payment.kind === 'payout' || payment.kind === 'refund' ? 1 : -1;
      const before = purses.get(payment.player) ?? 1_000_000;
      purses.set(payment.player, before + sign * payment.amount);
    }
    table = outcome.table;
    onward = outcome.onward;
    news.push(...outcome.news);
    return outcome.reply;
  }

  const seat = (name: Name) => seatOf(table, idOf(name)) as Player;
  const ask = <Move extends MoveName>(
    name: Name,
    move: Move,
    fields: Omit<RequestFields<Move>, 'tableId'>,
  ): RequestReply<Move> =>
    accept(
      play(table, surroundings(), idOf(name), move, {
        tableId: table.id,
        ...fields,
      } as RequestFields<Move>),
    );

  const player = (name: Name) => ({
    // A getter, because accept replaces the table after each move; a seat kept from before may be
    // out of date.
    get seat() {
      return seat(name);
    },
    get purse() {
      return purses.get(idOf(name)) ?? 1_000_000;
    },
    ask: <Move extends MoveName>(move: Move, fields: Omit<RequestFields<Move>, 'tableId'>) =>
      ask(name, move, fields),
    picks: (from: 'open' | 'closed') =>
      ask(name, 'pickCard', { source: from === 'open' ? 0 : 1, myCards: seat(name).hand }),
    discards: (card: Card) => ask(name, 'discardCard', { discardedCard: card, myCards: [] }),
    finishesWith: (card: Card) => ask(name, 'show', { card, cards: [] }),
    declares: (groups?: string) =>
      ask(name, 'declare', { cards: groups ? parse(groups) : seat(name).hand }),
    drops: () => ask(name, 'drop', {}),
    leaves: () => ask(name, 'leaveTable', {}),
    /** The pushes this player got since last asked, by name. */
    hears: () => {
      // The filter copies first, so taking pushes out of the shared news does not disturb the
      // loop, and those for others stay.
      const own = news.filter(({ to }) => to === idOf(name));
      for (const each of own) news.splice(news.indexOf(each), 1);
      return own;
    },
  });

  const players = Object.fromEntries(names.map((name) => [name, player(name)])) as {
    [Each in Name]: ReturnType<typeof player>;
  };

  for (const name of names) {
    const newcomer = { id: idOf(name), name, missedLimit: 3, isFree: hasFreeSeats };
    accept(join(table, surroundings(), newcomer));
  }

  const dealer = {
    get table(): Table {
      return table;
    },
    get onward() {
      return onward;
    },
    payments,
    /** Lets the timer run out, as often as it takes to reach a phase. */
    waitsFor(phase?: Table['phase']) {
      // At least one timeout runs, even if the table is already in the phase; twenty without
      // reaching it end in an error instead of an endless loop.
      for (let steps = 0; steps < 20; steps++) {
        now = table.timer?.endsAt ?? now;
        accept(timeUp(table, surroundings()));
        if (!phase || table.phase === phase) return;
      }
      throw new Error(`The table never came to ${phase}; it is at ${table.phase}`);
    },
    passes(ms: number) {
      now += ms;
    },
    /** Deals these cards and goes on to the first turn. */
    deals(cards: TestDeal = {}) {
      // Stays in force for later deals too, until deals is called again.
      nextDeal = cards;
      dealer.waitsFor('turn');
    },
  };
  return { dealer, ...players };
}

/**
 * '1s 2s | 5h' becomes [['1s', '2s'], ['5h']]. Doubled spaces leave no empty cards, and empty text
 * gives one empty group, which flat removes.
 */
const parse = (text: string): Card[][] =>
  text.split('|').map((group) => group.trim().split(' ').filter(Boolean));

const read = ({ hands = {}, joker = '2c', open = '9d', closed = '' }: TestDeal, ids: Ids) => ({
  joker,
  open,
  closed: parse(closed).flat(),
  hands: new Map(Object.entries(hands).map(([name, text]) => [ids(name), parse(text).flat()])),
});
type Ids = (name: string) => number;
