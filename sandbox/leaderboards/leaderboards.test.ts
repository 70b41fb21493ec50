/*
 * Tests the leaderboards through the routes that the app calls, with one player, a test sandbox
 * for each test and a clock moved by hand. Games are not played but noted straight into the world
 * by play, after which the tests read ranks, prizes, messages and ledger balances. Each test
 * starts at 14:00 in India on a running 'Rummy Rush' board, with the sandbox's own games switched
 * off. Since ranks and claims depend on when a game ended, the order of play and clock moves
 * matters.
 */
import { toPaise } from '@money';
import { createPhone, startTestSandbox, type TestSandbox, untilAlarmsRang } from '../testing';
import { day, hour, minute } from '../world/clock';
import type { GameServers } from '../world/gameServers';
import { documentStatus } from '../world/kyc';
import { purseOf } from '../world/ledger';
import { notePlayedGame, playedCashGames } from '../world/playedGames';
import { findVariant, type Variant } from '../world/variants';
import { regularsOf } from './regulars';

const asha = '9000000001';
/**
 * India is five and a half hours ahead of UTC. This is also a whole number of half hours, so
 * boards cut from UTC time begin on the hour or half hour there.
 */
const india = 5.5 * hour;
const [pointsForTwo, poolForTwo] = [81, 14];

let sandbox: TestSandbox;
let phone: ReturnType<typeof createPhone>;
/**
 * The real function, kept so that the last test can put it back.
 */
let playAmongBots: GameServers['playAmongBots'];
beforeEach(async () => {
  sandbox = await startTestSandbox();
  phone = createPhone(sandbox);
  await phone.logIn(asha);
  // The sandbox's own games would move the ranks.
  playAmongBots = sandbox.world.games.playAmongBots;
  sandbox.world.games.playAmongBots = () => {};
  goTo(14);
});
afterEach(() => sandbox.stop());

/** Moves the clock on to an hour of the next day in India. */
function goTo(hourOfDay: number) {
  const { clock } = sandbox.world;
  // Shifts to Indian time, rounds up to a midnight and shifts back. From 10:00 on one day,
  // goTo(14) leads to 14:00 on the next, so each call moves forward and a second one in a test
  // lands a day later.
  const midnight = Math.ceil((clock.now() + india) / day) * day - india;
  clock.move(midnight + hourOfDay * hour - clock.now());
}

const player = () => {
  const account = sandbox.world.accounts.findByMobile(asha);
  if (!account) throw new Error('Asha is not there');
  return account;
};

/** Asha plays against the first of the regulars, or two regulars play. */
function play(variantId: number, won: number, isHers = true) {
  // The first regular loses in both cases; the winner is Asha or the second regular. At a Points
  // table both score half of what was won: 50 rupees give each 25.
  const [first, second] = regularsOf(sandbox.world).map(({ id }) => id) as [number, number];
  notePlayedGame(sandbox.world, {
    gameId: 1,
    tableId: 1,
    variant: findVariant(variantId) as Variant,
    startedAt: sandbox.world.clock.now(),
    endedAt: sandbox.world.clock.now(),
    results: new Map([
      [isHers ? player().userId : second, toPaise(won)],
      [first, -toPaise(won)],
    ]),
    deals: [],
  });
}

interface Group {
  parentLeaderboard: { id: number; joined: string };
  leaderboards: Record<string, Board>;
}
interface Board {
  status: string;
  reward: { id: number; status: string };
  scoreBoard: Record<string, { score: number; self?: boolean }>;
}

async function boards() {
  const { data } = await phone.ask('GET /leaderboard/getGameplayLeaderboards');
  const groups = data as unknown as Group[];
  // The last group is the one that runs or comes next; earlier ones are there only if she has a
  // score on their ended boards.
  const { parentLeaderboard } = groups.at(-1) as Group;
  return {
    group: parentLeaderboard,
    all: groups.flatMap((each) => Object.values(each.leaderboards)),
  };
}
const ownEntry = ({ scoreBoard }: Board) => Object.entries(scoreBoard).find(([, { self }]) => self);
const join = async () =>
  phone.refusal('POST /leaderboard/joinGameplayLeaderboard', { lbId: (await boards()).group.id });
/**
 * Gives the refusal's code, or undefined when the claim went through. The default lets a test pass
 * an id that may be missing for the type checker.
 */
const claim = (rewardId = 0) => phone.refusal('POST /leaderboard/claim', { rewardId });
const winnings = () => sandbox.world.ledger.balance(purseOf(player().userId, 'winnings'));

test('a score is what a game was about, and only those who have joined have one', async () => {
  play(pointsForTwo, 50, false);
  sandbox.world.clock.move(minute);
  play(poolForTwo, 45);
  const before = await boards();
  expect(before.group.joined).toBe('NOT_JOINED');
  const scores = Object.values(before.all[0]?.scoreBoard ?? {}).map(({ score }) => score);
  // The first regular has 25 from the Points game and 25 from the pool game's entry fee, the
  // second has 25. Asha's game counted for her opponent, but she is not listed before joining.
  expect(scores).toEqual([50, 25]);

  await join();
  const { group, all } = await boards();
  expect(group.joined).toBe('JOINED');
  // A regular had as many points before her.
  expect(all[0] && ownEntry(all[0])).toEqual(['3', expect.objectContaining({ score: 25 })]);
});

test('a prize is paid once, within its hour, less the tax', async () => {
  await join();
  play(pointsForTwo, 50);
  const [running] = (await boards()).all;
  const id = running?.reward.id;
  // The board still runs, so even its leader has no prize to claim yet.
  expect(await claim(id)).toBe('7020');

  sandbox.world.clock.move(30 * minute);
  // What happens now counts on the next board.
  play(pointsForTwo, 500, false);
  const [ended, next] = (await boards()).all;
  // At 14:30 the first board has just ended, as its end is not part of it. Asha and her opponent
  // tie at 25 with the same end time, and she leads because play puts her first in the results.
  expect([ended?.status, ended?.reward.status, next?.status]).toEqual([
    'COMPLETED',
    'UNCLAIMED',
    'RUNNING',
  ]);
  // The prize of 50,000 rupees is above the tax-free amount, so it needs a finished KYC. Nothing
  // is booked by this refusal, and the same claim works once the documents are verified.
  expect(await claim(id)).toBe('7001');
  Object.assign(player().kyc, {
    panStatus: documentStatus.verified,
    upiStatus: documentStatus.verified,
  });
  const before = winnings();
  // The second claim succeeds without booking anything, which the balances below confirm: 35,000
  // for her and 15,000 in tax, once.
  for (const _time of [1, 2]) expect(await claim(id)).toBeUndefined();
  expect(winnings() - before).toBe(toPaise(50_000 - 15_000));
  expect(sandbox.world.ledger.balance('outside/tax')).toBe(toPaise(15_000));
  expect((await boards()).all[0]?.reward.status).toBe('CLAIMED');
});

test('a prize that nobody claimed is gone after an hour', async () => {
  await join();
  play(pointsForTwo, 50);
  // The board ends within 30 minutes and its prize can be claimed for 60 more, so 91 is just past
  // the limit.
  sandbox.world.clock.move(91 * minute);
  const [missed] = (await boards()).all;
  expect(missed?.status).toBe('EXPIRED');
  expect(await claim(missed?.reward.id)).toBe('7020');
});

test('the winner is told as a board ends, also of the next one', async () => {
  await join();
  const told: number[] = [];
  for (const won of [50, 0, 50]) {
    if (won > 0) play(pointsForTwo, won);
    sandbox.world.clock.move(30 * minute);
    await untilAlarmsRang();
    told.push(sandbox.world.journal.read('push').length);
  }
  // One message after the first win, none for the board without a game, another after the third.
  // The chain of alarms must therefore outlast a board without a prize.
  expect(told).toEqual([1, 1, 2]);
  expect(sandbox.world.journal.read('push').at(-1)?.content).toMatchObject({
    title: 'You have won a prize in Rummy Rush',
    userId: player().userId,
  });
});

test('a part of larger prizes is a whole number of paise', async () => {
  goTo(23.5);
  // Half of 2500 is 1250 points, which passes the 1000 of the second league. 23:30 lies within the
  // two hours before 'Night Owls' opens at 0:30, and the league counts games of players who have
  // not joined.
  play(pointsForTwo, 2500);
  sandbox.world.clock.move(2 * hour);
  const { data } = await phone.ask('GET /leaderboard/getGameplayLeaderboards');
  const [group] = data as unknown as { prizeStructure: { reward: Prize }[] }[];
  const prizes = group?.prizeStructure.map(({ reward }) => reward.instantCashList[0]?.amount);
  // The first prize is 50,000 × 1.5 for the league × 0.2 for the group, which makes 15,000.
  expect(prizes).toEqual([15_000, 9000, 6000, 3000, 1200, 600, 300]);
});
interface Prize {
  instantCashList: { amount: number }[];
}

test('nobody joins without a deposit, nor a group that is over', async () => {
  const { id } = (await boards()).group;
  player().depositCount = 0;
  expect(await join()).toBe('7022');
  player().depositCount = 1;
  // At 2:00 'Night Owls' runs, so the remembered id belongs to a group that is over.
  goTo(2);
  expect(await phone.refusal('POST /leaderboard/joinGameplayLeaderboard', { lbId: id })).toBe(
    '7021',
  );
});

test('between two groups the next one can be joined, and its start is announced', async () => {
  goTo(11.75);
  expect((await boards()).all.map(({ status }) => status)).toEqual(['UPCOMING']);
  await join();
  sandbox.world.clock.move(20 * minute);
  const { group, all } = await boards();
  expect([group.joined, all[0]?.status]).toEqual(['JOINED', 'RUNNING']);
  await untilAlarmsRang();
  // The list was asked for several times before the opening, yet exactly one message may arrive.
  expect(sandbox.world.journal.read('push').map(({ content }) => content)).toMatchObject([
    { title: 'Rummy Rush is open' },
  ]);
});

test('the regulars play one game after another while somebody looks at the board', async () => {
  sandbox.world.games.playAmongBots = playAmongBots;
  const gamesNeeded = 14;
  const gamesSoFar = () => playedCashGames(sandbox.world, 0, Number.POSITIVE_INFINITY).length;
  // Regulars sit down only when the list is asked for, hence the call in each step. The twelve
  // fill six tables at most, so 14 games take more than one round. The limit on steps turns a
  // standstill into a failed test instead of an endless loop.
  for (let steps = 0; gamesSoFar() < gamesNeeded && steps < 1000; steps++) {
    await boards();
    sandbox.world.clock.move(4000);
  }
  expect(gamesSoFar()).toBeGreaterThanOrEqual(gamesNeeded);
});
