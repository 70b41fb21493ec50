import { toPaise } from '@money';
import { creditDeposit } from '../api/orders';
import { createPhone, startTestSandbox, type TestSandbox, untilAlarmsRang } from '../testing';
import type { Account } from '../world/accounts';
import { hour, minute } from '../world/clock';
import { weekdays } from '../world/days';
import { purseOf } from '../world/ledger';
import { notePlayedGame } from '../world/playedGames';
import { findVariant, type Variant } from '../world/variants';
import { nextStart } from './calendar';

const asha = '9000000001';
const { friday, saturday, sunday } = weekdays;

let sandbox: TestSandbox;
let phone: ReturnType<typeof createPhone>;
const start = async (situation?: string) => {
  sandbox = await startTestSandbox(situation);
  sandbox.world.configuration.event.wowState = '';
  phone = createPhone(sandbox);
  await phone.logIn(asha);
};
beforeEach(() => start());
afterEach(() => sandbox.stop());

/** To an hour of the next event, counted from the Friday's midnight in India. */
function goTo(weekday: number, hourOfDay: number) {
  const { clock } = sandbox.world;
  const days = (weekday - friday + 7) % 7;
  clock.move(nextStart(clock.now()) + (days * 24 + hourOfDay - 20) * hour - clock.now());
}

const player = () => sandbox.world.accounts.findByMobile(asha) as Account;
const bonus = () => sandbox.world.ledger.balance(purseOf(player().userId, 'bonus'));

interface Feature {
  feature: string;
  data: Record<string, unknown> | null;
}
async function feature(name: string) {
  const { wowData } = (await phone.ask('GET /wow/userData')).data as { wowData: Feature[] };
  return wowData.find((each) => each.feature === name)?.data as {
    questId: number;
    status: number;
    size: number;
    progress: { value: number };
    spinTheWheel: { allocationId?: number };
    scratchCard: { allocationId?: number };
  };
}

test.each([
  [friday, 19.9, 'preLive', 0.1],
  [friday, 20, 'live', 52],
  [sunday, 23.5, 'live', 0.5],
  [sunday, 24, 'postLive', 48],
  [sunday, 72, 'preLive', 68],
])('on weekday %i at %d o’clock the event is %s', async (weekday, time, wowState, hoursLeft) => {
  goTo(weekday, time);
  const event = (await phone.ask('GET /wow/v2/config')).data.wowState as { expiryTime: number };
  expect(event).toMatchObject({ wowState });
  expect(event.expiryTime / hour).toBeCloseTo(hoursLeft, 1);
});

test('a spin comes each evening and is lost at midnight', async () => {
  goTo(friday, 21);
  const first = await feature('spinTheWheel');
  expect(first.size).toBe(1);
  sandbox.world.clock.move(4 * hour);
  expect((await feature('spinTheWheel')).size).toBe(0);
  sandbox.world.clock.move(9 * hour);
  const next = await feature('spinTheWheel');
  expect(next.spinTheWheel.allocationId).not.toBe(first.spinTheWheel.allocationId);
});

const deposit = (orderId: string, rupees: number) =>
  creditDeposit(sandbox.world, player(), {
    orderId,
    amount: toPaise(rupees),
    mode: 9,
    promotionCode: `WEEKEND${rupees}`,
    createdAt: sandbox.world.clock.now(),
  });

test('the second deposit of a Saturday brings one card, and each a double bonus', async () => {
  goTo(saturday, 10);
  const before = bonus();
  deposit('first', 500);
  deposit('secures a card', 1);
  expect((await feature('scratchCard')).size).toBe(0);
  deposit('second', 500);
  deposit('third', 500);
  expect((await feature('scratchCard')).size).toBe(1);
  expect(bonus() - before).toBe(toPaise(300));
});

function play(variantId: number, won: number) {
  const { clock } = sandbox.world;
  const startedAt = clock.now();
  clock.move(5 * minute);
  notePlayedGame(sandbox.world, {
    gameId: 1,
    tableId: 1,
    variant: findVariant(variantId) as Variant,
    startedAt,
    endedAt: clock.now(),
    results: new Map([[player().userId, toPaise(won)]]),
    deals: [],
  });
}

test('six games won in a row pay once, and a lost one begins the streak anew', async () => {
  const [poolForSixAt100, poolForSixAt25] = [48, 46];
  goTo(saturday, 10);
  const { questId } = await feature('wowMission');
  await phone.ask('POST /quests/activate', { questId });
  for (const won of [500, 500, 0, 500, 500]) play(poolForSixAt100, won);
  play(poolForSixAt25, 100);
  expect((await feature('wowMission')).progress.value).toBe(2);
  for (const won of [500, 500, 500, 500, 0]) play(poolForSixAt100, won);
  const before = bonus();
  for (const _time of [1, 2]) {
    expect(await phone.refusal('POST /quests/claim', { questId })).toBeUndefined();
  }
  expect(bonus() - before).toBe(toPaise(4000));
});

test('the hours on Saturday and Sunday pay for minutes at Points tables above ₹1', async () => {
  const [pointsAt1, pointsAt2] = [81, 82];
  goTo(saturday, 13);
  play(pointsAt1, 0);
  play(pointsAt2, 0);
  expect(await feature('gcHour')).toMatchObject({ status: 3, progress: { value: 5 } });
  goTo(sunday, 19);
  expect(await feature('gcHour')).toBeNull();
});

test('only who asks for it is reminded, once, half an hour before the event starts', async () => {
  goTo(friday, 10);
  const { userId } = player();
  for (const user of [`${userId}`, `${userId}`, null]) {
    await fetch(`${sandbox.urls.services}/events/productAnalytics`, {
      method: 'POST',
      body: JSON.stringify({ events: [{ name: 'wowGetNotifiedCtaClicked', user }] }),
    });
  }
  const reminded = async () => {
    await untilAlarmsRang();
    return sandbox.world.journal.read('push').map(({ content }) => content);
  };
  goTo(friday, 19.4);
  expect(await reminded()).toEqual([]);
  sandbox.world.clock.move(10 * minute);
  expect(await reminded()).toEqual([expect.objectContaining({ userId })]);
});

interface Hall {
  metaData: { totalParticipants: number; totalWinnings: number; participants: object };
  allWinningsLeaderboard: { data: { userId: number; amount: number }[] };
  userTopRanksData: { data: { key: string; rank: number }[] };
}
const hall = async () => (await phone.ask('GET /wow/hofData')).data as unknown as Hall;

test('the hall of fame is there before anybody has won', async () => {
  expect(await hall()).toMatchObject({
    metaData: { totalParticipants: 0, totalWinnings: 0 },
    userTopRanksData: { data: [] },
  });
});

test('the hall of fame shows what was paid during the event, and nothing else', async () => {
  await sandbox.stop();
  await start('event-over');
  const { metaData, allWinningsLeaderboard, userTopRanksData } = await hall();
  const { data: winners } = allWinningsLeaderboard;
  expect(metaData.totalParticipants).toBe(8);
  expect(metaData.totalWinnings).toBe(winners.reduce((sum, { amount }) => sum + amount, 0));
  expect(userTopRanksData.data).toContainEqual(
    expect.objectContaining({ key: 'referral', rank: 1 }),
  );
  // What is won today belongs to no event.
  deposit('late', 500);
  expect((await hall()).metaData).toEqual(metaData);
});
