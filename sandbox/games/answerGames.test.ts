import { setTimeout as wait } from 'node:timers/promises';
import { toPaise } from '@money';
import {
  REFUSAL_CODES,
  SERVER_TABLE_STATES as STATE,
  type TableSnapshot,
} from '../../gameplay-sdk/engine/connection/messages';
import { startTestSandbox, type TestSandbox } from '../testing';
import { playLikeBot } from '../testing/playLikeBot';
import { connectPlayer, type TestPlayer } from '../testing/testPlayer';
import type { Account } from '../world/accounts';
import { purseOf } from '../world/ledger';
import { findVariant, type Variant } from '../world/variants';

let sandbox: TestSandbox;
let asha: Account;
let ravi: Account;

beforeEach(async () => {
  sandbox = await startTestSandbox();
  [asha, ravi] = sandbox.world.accounts.all() as [Account, Account];
});
afterEach(() => sandbox.stop());

const connect = async (account: Account): Promise<TestPlayer> => {
  const player = connectPlayer(sandbox.world, account);
  await player.ready;
  return player;
};

/** News come in order: once an answer is there, so is everything that was sent before it. */
const hearAll = (player: TestPlayer) => player.get('getMySettings', {});

/** About the time in which a bot moves. */
const step = 1500;
/** A pool of six players with many deals lasts half an hour, seldom more. */
const patience = 2 * 60 * 60_000;

/** Plays like a bot, with the clock running ahead, until the table or the patience ends. */
async function playOn(
  player: TestPlayer,
  tableId: number,
  until: (table: TableSnapshot) => boolean,
) {
  for (let played = 0; played < patience; played += step) {
    const answer = await player.ask('getMyDetails', { tableId });
    if ('refusal' in answer) return undefined;
    const table = answer.reply;
    if (until(table)) return table;
    await playLikeBot(player, asha.userId, table);
    sandbox.world.clock.move(step);
    await wait(0);
  }
  throw new Error('The game never ended');
}

const cash = ({ userId }: Account) => sandbox.world.ledger.cashOf(userId);

it.each([
  ['Points for two', 79],
  ['rapid Points for six', 45],
  ['practice Points', 202],
  ['Pool 61', 60],
  ['Pool 101', 12],
  ['Pool 201 for six', 23],
  ['Deals', 50],
  ['express Deals', 54],
])(
  '%s is played to its end against bots',
  async (_name, variantId) => {
    const player = await connect(asha);
    const { tableId } = await player.get('joinTable', { variantId });
    const isPoints = findVariant(variantId)?.game === 'points';
    const end = await playOn(player, tableId, ({ state }) =>
      isPoints ? state === STATE.SETTLEMENT : state === STATE.COMPLETED,
    );
    expect(end?.orderedScoreList?.length).toBeGreaterThan(1);
    expect(player.pushes.map(({ sequence }) => sequence)).toEqual(
      player.pushes.map((_, i) => i + 1),
    );
  },
  30_000,
);

it('deals one pack at Deals for two, also when a tester wishes for more of a card', async () => {
  sandbox.world.games.fixNextDeal({ hand: '5h 5h 9s', joker: '9s', open: '2c' });
  const player = await connect(asha);
  const { tableId } = await player.get('joinTable', { variantId: 50 });
  const table = await playOn(player, tableId, ({ state }) => state === STATE.RUNNING);
  const hand = table?.playerCards?.flat() ?? [];
  expect(hand).toEqual(expect.arrayContaining(['5h', '9s']));
  expect(new Set(hand).size).toBe(13);
  expect(table).toMatchObject({ openDeckCard: '2c', closedDeckSize: 53 - 2 * 13 - 2 });
});

it('deals a practice player in again whose chips are spent, as they cost nothing', async () => {
  const player = await connect(asha);
  const { tableId } = await player.get('joinTable', { variantId: 200 });
  const { ledger } = sandbox.world;
  const chips = purseOf(asha.userId, 'chips');
  const moves = [{ from: chips, to: 'outside/tester', amount: ledger.balance(chips) }] as const;
  ledger.book({ reference: 'spent', reason: 'Set by a tester', moves });
  const isOnTurn = ({ state, currentPlayer, currentTimer }: TableSnapshot) =>
    state === STATE.RUNNING && currentTimer.timerType !== 'TOSS' && currentPlayer === asha.userId;
  expect(await playOn(player, tableId, isOnTurn)).toBeDefined();
  await player.get('drop', { tableId });
  expect(await playOn(player, tableId, isOnTurn)).toBeDefined();
});

it('pays what was won and a tenth of the stake out of the bonus, and the house has its share', async () => {
  const before = cash(asha);
  const player = await connect(asha);
  const { tableId } = await player.get('joinTable', { variantId: 51 });
  expect(cash(asha)).toBe(before - 2500);
  const end = await playOn(player, tableId, ({ state }) => state === STATE.COMPLETED);
  expect([0, 45]).toContain(end?.amount);
  expect(cash(asha)).toBe(before - 2500 + toPaise(end?.amount ?? 0) + 250);
  expect(sandbox.world.ledger.balance('house/fees')).toBe(500);
  expect(sandbox.world.ledger.balance(`pot/table ${tableId}`)).toBe(0);
});

it('seats two players at one table, and each sees only their own cards', async () => {
  const [first, second] = [await connect(asha), await connect(ravi)];
  const { tableId } = await first.get('joinTable', { variantId: 79 });
  expect(await second.get('joinTable', { variantId: 79 })).toMatchObject({ tableId });
  sandbox.world.clock.move(11_000);
  await wait(50);
  const [own, others] = await Promise.all(
    [first, second].map((player) => player.get('getMyDetails', { tableId })),
  );
  expect(own?.playerCards?.flat()).toHaveLength(13);
  expect(own?.playerCards).not.toEqual(others?.playerCards);
  expect(JSON.stringify(first.pushes)).not.toContain(JSON.stringify(others?.playerCards));
});

it('does a request once, however often it arrives', async () => {
  const player = await connect(asha);
  const before = cash(asha);
  const answers = await Promise.all(
    [1, 2].map(() => player.ask('joinTable', { variantId: 51 }, 'same')),
  );
  expect(answers[0]).toEqual(answers[1]);
  player.socket.disconnect();
  const again = await connect(asha);
  expect(await again.ask('joinTable', { variantId: 51 }, 'same')).toEqual(answers[0]);
  expect(cash(asha)).toBe(before - 2500);
});

it('puts a tester one card from declaring', async () => {
  await sandbox.stop();
  sandbox = await startTestSandbox('one-card-from-declaring');
  [asha] = sandbox.world.accounts.all() as [Account];
  const [{ tableId } = { tableId: 0 }] = sandbox.world.games.tablesOf(asha.userId);
  const player = await connect(asha);
  const { playerCards = [], currentPlayer } = await player.get('getMyDetails', { tableId });
  expect(currentPlayer).toBe(asha.userId);
  await player.get('pickCard', { tableId, source: 1, myCards: playerCards });
  const cards = ['1s 2s 3s', '5h 6h 7h', '4c 4d 4h', '10c 10d 10h 10s'].map((g) => g.split(' '));
  await player.get('show', { tableId, card: '13d', cards });
  expect(await player.get('declare', { tableId, cards })).toMatchObject({ declare: true });
});

it('lets friends play at a private table once its host begins', async () => {
  const [host, friend] = [await connect(asha), await connect(ravi)];
  const variant = findVariant(303) as Variant;
  const { tableId, token, pin } = sandbox.world.games.openPrivateTable(asha, variant, {});
  expect(sandbox.world.games.findPrivateTable(pin)).toMatchObject({ tableId, token });
  const seat = { tableId, groupId: 0 };
  expect(await friend.refusal('takeSeat', { ...seat, tableToken: 'guess' })).toBeDefined();
  await host.get('takeSeat', { ...seat, tableToken: token });
  const codeFor = (account: Account) =>
    sandbox.world.games.describeTable(tableId, account)?.generalRules['Table Code'];
  expect([codeFor(asha), codeFor(ravi)]).toEqual([pin, undefined]);

  await friend.get('takeSeat', { ...seat, tableToken: token });
  const { playerList } = await friend.get('takeSeat', { ...seat, tableToken: token });
  expect(playerList).toHaveLength(2);
  expect(await friend.refusal('initiateGame', { tableId })).toBe(REFUSAL_CODES.badRequest);
  await host.get('initiateGame', { tableId });
  await hearAll(friend);
  expect(friend.pushes.at(-1)).toMatchObject({ record: { state: STATE.TIMER } });

  sandbox.world.clock.move(11_000);
  await wait(50);
  await friend.get('leaveTable', { tableId });
  expect(await friend.refusal('takeSeat', { ...seat, tableToken: token })).toBe(
    REFUSAL_CODES.badRequest,
  );
});

it.each([
  ['a finished game', 54],
  ['a game among friends', 330],
])('leads both players of %s to their rematch', async (_name, variantId) => {
  const players = [await connect(asha), await connect(ravi)];
  const variant = findVariant(variantId) as Variant;
  if (variant.isPrivate) sandbox.world.games.seatFriends([asha, ravi], variant);
  else await Promise.all(players.map((each) => each.get('joinTable', { variantId })));
  const [{ tableId } = { tableId: 0 }] = sandbox.world.games.tablesOf(ravi.userId);
  if (variant.isPrivate) await players[0]?.get('initiateGame', { tableId });
  for (let steps = 0; steps < 60; steps++) {
    sandbox.world.clock.move(46_000);
    await wait(5);
    const answer = await players[0]?.ask('getMyDetails', { tableId });
    if (answer && 'reply' in answer && answer.reply.state === STATE.COMPLETED) break;
  }
  await Promise.all(players.map((each) => each.get('rematch', { tableId, accept: true })));
  for (const player of players) {
    await hearAll(player);
    const seats = player.pushes.filter(({ record }) => 'prevTableId' in record);
    const record = { type: 'take_seat_response', prevTableId: tableId, state: STATE.TIMER };
    expect(seats).toMatchObject([{ record }]);
  }
});

it('gives an account one live connection', async () => {
  const first = await connect(asha);
  const closed = new Promise((resolve) => first.socket.once('disconnect', resolve));
  await connect(asha);
  expect(await closed).toBe('io server disconnect');
  expect(first.pushes.at(-1)).toMatchObject({ name: 'showDoubleWindow' });
});

it('lets a window that was pushed aside back in once the other one has gone', async () => {
  const other = await connect(asha);
  const comeBack = () => connectPlayer(sandbox.world, asha, { givesWay: 'true' });
  await expect(comeBack().ready).rejects.toThrow('another window');
  other.socket.disconnect();
  await wait(50);
  const back = comeBack();
  await back.ready;
  back.socket.disconnect();
});

it('deals nobody into a game for money who may no longer play', async () => {
  const before = cash(asha);
  const [player, other] = [await connect(asha), await connect(ravi)];
  const { tableId } = await player.get('joinTable', { variantId: 79 });
  await other.get('joinTable', { variantId: 79 });
  const [barred = ''] = sandbox.world.bannedStates;
  asha.state = barred;
  expect(await player.refusal('rebuy', { tableId })).toBe(2047);
  sandbox.world.clock.move(11_000);
  await wait(50);
  await hearAll(player);
  expect(sandbox.world.games.tablesOf(asha.userId)).toEqual([]);
  expect(cash(asha)).toBe(before);
  expect(JSON.stringify(player.pushes)).toContain('not allowed in your state');

  ravi.userType = 20;
  expect(await other.refusal('joinTable', { variantId: 79 })).toBe(2008);
});

it('gives a host who asks again the private table to which nobody has come yet', async () => {
  const { games } = sandbox.world;
  const open = () => games.openPrivateTable(asha, findVariant(303) as Variant, {});
  const { tableId, token } = open();
  expect(open().tableId).toBe(tableId);
  const host = await connect(asha);
  await host.get('takeSeat', { tableId, groupId: 0, tableToken: token });
  expect(open().tableId).not.toBe(tableId);
});

it('refuses what is not allowed', async () => {
  const stranger = connectPlayer(sandbox.world, asha);
  await stranger.ready;
  const { tableId } = await stranger.get('joinTable', { variantId: 79 });
  const player = await connect(ravi);
  const details = { tableId };
  expect(await player.refusal('getMyDetails', details)).toBe(REFUSAL_CODES.notAtTable);
  expect(await player.refusal('leaveTable', { tableId: 5 })).toBe(REFUSAL_CODES.tableGone);
  expect(await player.refusal('joinTable', { variantId: 84 })).toBe(
    REFUSAL_CODES.insufficientBalance,
  );
  expect(await player.refusal('drop', {} as never)).toBe(REFUSAL_CODES.badRequest);
  expect(await player.refusal('constructor' as never, {} as never)).toBe(REFUSAL_CODES.badRequest);
});
