/*
 * Runs a two-round tournament from entry to prize and checks places, money and messages. Each test
 * starts with Asha entered and the first round begun; playOn then moves the clock in small steps,
 * with her playing or asleep, until the tournament is over. Two kinds of time are in play: the
 * world's clock is moved by hand, while short real waits let answers and pushes arrive.
 */
import { setTimeout as wait } from 'node:timers/promises';
import {
  type GamePushes,
  SERVER_TABLE_STATES as STATE,
} from '../../gameplay-sdk/engine/connection/messages';
import { startTestSandbox, type TestSandbox } from '../testing';
import { playLikeBot } from '../testing/playLikeBot';
import { connectPlayer, type TestPlayer } from '../testing/testPlayer';
import type { Account } from '../world/accounts';
import { minute } from '../world/clock';
import { notePosition } from '../world/positions';
import { organiserOf } from './organiser';
import { quickFire } from './timetable';
import { type Entrant, prizeOf, type Tournament } from './tournament';

let sandbox: TestSandbox;
let asha: Account;
let player: TestPlayer;
let cup: Tournament;

const cash = () => sandbox.world.ledger.cashOf(asha.userId);
const tables = () => sandbox.world.games.tablesOf(asha.userId);
const calls = () => sandbox.world.journal.read('push').map(({ content }) => content);

/** Asha pays ten rupees for a tournament of two rounds, and it begins. */
beforeEach(async () => {
  sandbox = await startTestSandbox();
  const { world } = sandbox;
  [asha] = world.accounts.all() as [Account];
  player = connectPlayer(world, asha);
  await player.ready;
  // Entering for cash needs a permission that is checked against the position, so this comes
  // before enter.
  notePosition(world, asha, 'joinTournament', 'Karnataka');
  const offer = { ...quickFire, fee: 1000 };
  // Registration ends one minute before the start, so she enters before the clock moves; the two
  // minutes then pass both the closing and the start.
  cup = organiserOf(world).announce(offer, world.clock.now() + 2 * minute);
  organiserOf(world).enter(asha, cup);
  world.clock.move(2 * minute);
  await wait(20);
});
afterEach(() => sandbox.stop());

/** Whatever she picks, she can finish with it. */
const perfectHand = {
  hand: '1s 2s 3s 5h 6h 7h 4c 4d 4h 10c 10d 10h 10s',
  joker: '2c',
};

/** Lets the clock run, while she makes her moves or sleeps. */
async function playOn(isAwake: boolean) {
  // 5000 steps of 1.5 seconds are a little over two hours on the clock; the limit ends a stuck
  // tournament, and the tests then fail on its phase.
  for (let steps = 0; steps < 5000 && cup.phase === 'playing'; steps++) {
    const [table] = isAwake ? tables() : [];
    const answer = table && (await player.ask('getMyDetails', { tableId: table.tableId }));
    if (answer && 'reply' in answer) {
      // The hand has to be fixed before the deal, so this happens while the table is in its timer
      // state.
      if (answer.reply.state === STATE.TIMER) sandbox.world.games.fixNextDeal(perfectHand);
      await playLikeBot(player, asha.userId, answer.reply);
    }
    sandbox.world.clock.move(1500);
    // Lets pending messages and promises run before the next step.
    await wait(0);
  }
}

const heard = <Name extends keyof GamePushes>(name: Name) =>
  player.pushes.filter((push) => push.name === name).map(({ record }) => record);

it('leads the best from table to table, and pays the winner', async () => {
  // Taken after the fee was paid, so the prize alone makes the difference.
  const before = cash();
  await playOn(true);
  expect(cup.phase).toBe('over');
  expect(cup.entrants.find(({ id }) => id === asha.userId)).toMatchObject({ place: 1 });
  expect(cash()).toBe(before + 10_000);
  const { ledger } = sandbox.world;
  expect(ledger.balance(`pot/tournament ${cup.id}`)).toBe(0);
  // One fee of 1000 came in and 10,000 went out, which leaves -9000; bots bring no fee.
  expect(ledger.balance('house/tournaments')).toBe(1000 - 10_000);

  // News come in order: once an answer is there, so is everything that was sent before it.
  await player.get('getMySettings', {});
  const ends = heard('roundCompletionInfo');
  expect(ends.at(0)).toMatchObject({ type: '4', status: '0', isFinalRound: false });
  expect(ends.at(-1)).toMatchObject({ type: '1', status: '1', isFinalRound: true, amount: 100 });
  const seats = heard('updateTable').filter((record) => 'prevTableId' in record);
  expect(seats).toMatchObject([{ round: 2, totalRound: 2 }]);
  // The message about the prize is sent ten seconds after it is paid.
  sandbox.world.clock.move(10_000);
  await wait(20);
  // The first call, for round one, is left to the last test.
  expect(calls().slice(1)).toMatchObject([
    { title: 'Round 2 of Quick Fire has begun' },
    { title: 'You have won ₹100 in Quick Fire', userId: asha.userId },
  ]);
});

it('goes on without a player who never comes', async () => {
  const before = cash();
  await playOn(false);
  expect(cup.phase).toBe('over');
  const sleeper = cup.entrants.find(({ id }) => id === asha.userId) as Entrant;
  expect(sleeper.place).not.toBe(1);
  // Whoever sleeps loses little in each deal, and may end among the first three.
  expect(cash()).toBe(before + (prizeOf(cup, sleeper)?.amount ?? 0));
  sandbox.world.clock.move(minute);
  await wait(20);
  expect(tables()).toEqual([]);
});

it('calls its own players to their tables, and counts who leaves one as out', async () => {
  expect(calls()).toMatchObject([{ title: 'Quick Fire has begun', userId: asha.userId }]);
  const entrant = () => cup.entrants.find(({ id }) => id === asha.userId);
  expect(entrant()?.isOut).toBeFalsy();
  const [{ tableId } = { tableId: 0 }] = tables();
  // Leaving marks her as out at once, without waiting for the round to end.
  await player.get('leaveTable', { tableId });
  expect(entrant()?.isOut).toBe(true);
});
