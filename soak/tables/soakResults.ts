/*
 * Plays whole games in memory, without servers or real waiting, and compares three accounts of the
 * money: the table's, the ledger's and what the players were told. Each game gets its own world,
 * and every change of the table passes through accept, which books, scores and checks it. The main
 * loop in playOut moves its own clock forward, tries whims and bot moves, and lets the table's
 * timer run out when nobody acts. Problems are gathered as text, so one mismatch does not end the
 * game.
 */
import { shuffled } from '@rummy';
import { ConfigController } from '../../gameplay-sdk/foundation/config/ConfigController';
import { botMove } from '../../sandbox/games/bots/moves';
import { createCashier } from '../../sandbox/games/cashier';
import { createScorer } from '../../sandbox/games/scorer';
import { join, type MoveName, play, timeUp } from '../../sandbox/games/table/play';
import { NotAllowed, type Outcome, type Surroundings } from '../../sandbox/games/table/step';
import { openTable, present, seatOf } from '../../sandbox/games/table/table';
import { purseOf } from '../../sandbox/world/ledger';
import { buyInOf, type Variant, variants } from '../../sandbox/world/variants';
import { createWorld, type World } from '../../sandbox/world/world';
import { between, chance, oneOf, seedWith } from '../random';
import { moneyAt } from './servers';
import { changeInStatement, promisedBack, wrongResults } from './told';
import { createWitness } from './witness';

const forCash = variants.filter(({ currency }) => currency === 'cash');
/** What players do besides playing on. */
const whims: [MoveName, object][] = [
  ['leaveTable', {}],
  ['drop', {}],
  ['rejoin', {}],
  ['rebuy', {}],
  ['split', { accept: true, viewOnly: false }],
];
const mostGames = 3;
const tableId = 7;

/**
 * Plays whole games among players who drop, leave, buy back and share the prize. What the app tells each
 * of them about money has to be what the ledger moved. Returns how many games were wrong.
 */
export function soakResults({ games, seed }: { games: number; seed: number }): number {
  ConfigController.init({ additionalParams: { isCashApp: true } });
  let wrong = 0;
  for (let number = 1; number <= games; number++) {
    // Each game has its own seed, so it does not depend on how many random numbers earlier games
    // used. Game 12 of seed 100 starts from 112, as does game 1 of seed 111.
    seedWith(seed + number);
    const of = oneOf(forCash);
    // The same mismatch can turn up after many steps; the set keeps one line of it.
    const problems = new Set(playOut(of));
    if (problems.size === 0) continue;
    wrong++;
    console.log(`game ${number} of seed ${seed}, ${of.game}:\n  ${[...problems].join('\n  ')}`);
  }
  console.log(
    `${games - wrong} of ${games} games were told to their players as the ledger has them`,
  );
  return wrong;
}

/** Enough for a game or two, in odd amounts. */
function openAccount(world: World, of: Variant, name: string) {
  const account = world.accounts.open(name, { displayName: name });
  // With a buy-in of 100, the three purses together hold from 102 to 400.
  const amounts = {
    deposits: between(1, 2 * buyInOf(of)),
    winnings: buyInOf(of),
    bonus: between(1, buyInOf(of)),
  };
  for (const purse of ['deposits', 'winnings', 'bonus'] as const) {
    const to = purseOf(account.userId, purse);
    world.ledger.book({
      reference: `opening ${to}`,
      reason: 'Opening balance',
      moves: [{ from: 'outside/opening', to, amount: amounts[purse] }],
      about: { kind: 'reward', title: 'Opening balance' },
    });
  }
  const opening = world.ledger.cashOf(account.userId);
  return {
    account,
    id: account.userId,
    name,
    opening,
    witness: createWitness(account.userId, tableId),
  };
}

function playOut(of: Variant): string[] {
  const world = createWorld({ port: 0, flavour: 'cash' });
  const { ledger } = world;
  const cashier = createCashier(world);
  const score = createScorer(world);
  const players = Array.from({ length: of.players }, (_, i) => openAccount(world, of, `P${i}`));
  let table = openTable(tableId, of, of.isPrivate ? players[0]?.id : undefined);
  let now = Date.now();
  const problems: string[] = [];

  const surroundings = (): Surroundings => ({
    now,
    purseOf: (id) => cashier.purseOf(id, of.currency),
    whyBarred: () => undefined,
    bonusOf: cashier.bonusOf,
    shuffle: (cards) => shuffled(cards, (limit) => between(0, limit - 1)),
  });

  // Takes over the outcome of one step. The witnesses take in the reply and the news before the
  // results are checked, since the check compares what they know with what was booked. Only the
  // player who moved reads the reply.
  function accept({ table: after, payments, reply, news }: Outcome<unknown>, by?: number) {
    const before = table;
    // Counted before anything is booked, so that the slice below holds just what this step added:
    // with 5 bookings before and 7 after, the last two.
    const booked = players.map(({ id }) => ledger.bookingsOf(id).length);
    cashier.book(after, payments);
    score(before, after);
    table = after;
    for (const { id, witness } of players) {
      if (id === by) witness.read(reply as object);
      for (const each of news) if (each.to === id) witness.hear(each);
    }
    for (const [i, { id: userId, witness }] of players.entries()) {
      const bookings = ledger.bookingsOf(userId).slice(booked[i]);
      // Whoever has no seat after the step is not checked here; the statement at the end still
      // covers them.
      if (!seatOf(after, userId)) continue;
      problems.push(...wrongResults({ userId, before, after, bookings, witness }));
    }
    const inLedger = ledger.balance(`pot/table ${tableId}`);
    if (moneyAt(after) !== inLedger) {
      problems.push(`the table holds ${moneyAt(after)} paise, in the ledger ${inLedger}`);
    }
  }

  /** Not everything is allowed at every moment. */
  function attempt(id: number, name: MoveName, fields: object): boolean {
    // When play refuses a move, accept is not reached and the table stays as it was. Any other
    // error goes on up and ends the run.
    try {
      accept(play(table, surroundings(), id, name, { tableId, ...fields } as never), id);
      return true;
    } catch (error) {
      if (error instanceof NotAllowed) return false;
      throw error;
    }
  }

  function leave(id: number) {
    const witness = players.find((player) => player.id === id)?.witness;
    // The promise and the balance are read before leaving, as the move changes both the table and
    // the ledger. If 400 was promised and cash goes from 1,000 to 1,350, the 50 missing are
    // reported.
    const promised = witness && promisedBack(id, witness);
    const before = ledger.cashOf(id);
    if (!attempt(id, 'leaveTable', {}) || promised === undefined) return;
    const back = ledger.cashOf(id) - before;
    if (back !== promised) problems.push(`${promised} paise were to come back, it was ${back}`);
  }

  function followWhim(id: number) {
    const [name, fields] = oneOf(whims);
    if (name === 'leaveTable') leave(id);
    else attempt(id, name, fields);
  }

  // Stops at the first player whose move is accepted, so a pass makes at most one such move. A
  // refused move lets the next player try.
  const moveSomebody = () =>
    present(table).some((player) => {
      const move = botMove(table, player, false);
      return move !== undefined && attempt(player.id, move.name, move.fields);
    });

  for (const { id, name } of players) {
    accept(join(table, surroundings(), { id, name, missedLimit: 3 }), id);
  }
  if (table.host) attempt(table.host, 'initiateGame', {});

  // Drawn once for the whole game: in each pass a player follows a whim with a chance of 1 in 20,
  // 100 or 1,000.
  const patience = oneOf([20, 100, 1000]);
  // If the first game has id 5, play goes on up to id 8; above that everybody tries to leave.
  const lastGame = table.gameId + mostGames;
  while (table.phase !== 'closed') {
    now += 400;
    const isEnough = table.phase === 'waiting' || table.gameId > lastGame;
    for (const { id } of present(table)) {
      if (isEnough) leave(id);
      else if (between(1, patience) === 1) followWhim(id);
    }
    // Between two deals players take their time.
    if (moveSomebody() || (table.phase === 'countdown' && chance() < 0.8) || !table.timer) continue;
    // Jumps to the timer's end instead of waiting for it. The maximum keeps the clock from going
    // back when that moment has already passed.
    now = Math.max(now, table.timer.endsAt);
    accept(timeUp(table, surroundings()));
  }

  const left = ledger.balance(`pot/table ${tableId}`);
  // A closed table must have paid out everything, down to the last paisa.
  if (left !== 0) problems.push(`${left} paise stay at the closed table`);
  for (const { account, id, opening } of players) {
    // Covers the whole game at once, so it also finds differences that no single step showed.
    const [told, change] = [changeInStatement(world, account), ledger.cashOf(id) - opening];
    if (told !== change) problems.push(`the statement tells of ${told} paise, it was ${change}`);
  }
  world.clock.stop();
  return problems;
}
