import { toPaise } from '@money';
import { creditDeposit } from '../api/orders';
import { createScorer } from '../games/scorer';
import { openTable, type Phase, type ResultRow } from '../games/table/table';
import { createPhone, startTestSandbox, type TestSandbox } from '../testing';
import { connectPlayer } from '../testing/testPlayer';
import type { Account } from '../world/accounts';
import { day, hour } from '../world/clock';
import { documentStatus } from '../world/kyc';
import { notePlayedGame } from '../world/playedGames';
import { findVariant, type Variant } from '../world/variants';
import { moveBonusHour } from './missions';

const asha = '9000000001';
const india = 5.5 * hour;

let sandbox: TestSandbox;
let phone: ReturnType<typeof createPhone>;
beforeEach(async () => {
  sandbox = await startTestSandbox();
  phone = createPhone(sandbox);
  await phone.logIn(asha);
});
afterEach(() => sandbox.stop());

const turn = (name: string, values: object) =>
  fetch(`${sandbox.urls.page}/switches/${name}`, { method: 'POST', body: JSON.stringify(values) });

/** Moves the clock on to an hour of the next day in India. */
function goTo(hourOfDay: number) {
  const { clock } = sandbox.world;
  const midnight = Math.ceil((clock.now() + india) / day) * day - india;
  clock.move(midnight + hourOfDay * hour - clock.now());
}

function play(variantId: number, minutes = 5) {
  const { clock } = sandbox.world;
  const startedAt = clock.now();
  clock.move(minutes * 60_000);
  const [player] = sandbox.world.accounts.all();
  notePlayedGame(sandbox.world, {
    gameId: 1,
    tableId: 1,
    variant: findVariant(variantId) as Variant,
    startedAt,
    endedAt: clock.now(),
    results: new Map([[player?.userId ?? 0, 0]]),
    deals: [],
  });
}

async function pay(amount: number, mode: number) {
  await phone.tellPosition('addCash');
  const { data } = await phone.ask('POST /payment/initiate', { amount, mode });
  const { juspay } = data.params as { juspay: { client_auth_token: string } };
  const address = `${sandbox.urls.services}/payments/${juspay.client_auth_token}`;
  await fetch(address, { method: 'POST', body: JSON.stringify({ state: 'CHARGED' }) });
}

interface Mission {
  questId: number;
  title: string;
  status: number;
  progress: { value: number };
}

async function mission(type: string, title: string): Promise<Mission> {
  const { data } = await phone.ask(`GET /v2/quests?type=${type}`);
  return (data.quests as Mission[]).find((each) => each.title === title) as Mission;
}

async function purse() {
  const { realChips, bonus } = (await phone.ask('GET /user/summary')).data as {
    realChips: { added: number };
    bonus: { totalAmount: number };
  };
  return { cash: realChips.added, bonus: bonus.totalAmount };
}

const status = { upcoming: 1, waiting: 2, running: 3, done: 4, claimed: 5, missed: 6 };

test('a mission counts the right games from its activation on, and pays once though the answer is lost', async () => {
  goTo(12);
  const points = () => mission('GamePlay', 'Points player');
  play(79);
  const { questId, status: atFirst } = await points();
  expect(atFirst).toBe(status.waiting);
  await phone.ask('POST /quests/activate', { questId });
  for (const variantId of [79, 46, 202, 40]) play(variantId);
  expect(await points()).toMatchObject({ status: status.running, progress: { value: 2 } });
  expect(await phone.refusal('POST /quests/claim', { questId })).toBe('1802');

  play(80);
  expect((await points()).status).toBe(status.done);
  const { bonus } = await purse();
  await turn('lose-answer', { path: '/api/quests/claim', times: 1 });
  await expect(phone.ask('POST /quests/claim', { questId })).rejects.toThrow();
  expect((await points()).status).toBe(status.claimed);
  goTo(1);
  expect(await phone.refusal('POST /quests/claim', { questId })).toBeUndefined();
  expect((await purse()).bonus).toBe(bonus + 15);
  expect((await points()).status).toBe(status.waiting);
});

test('deposits and verified documents move missions on', async () => {
  goTo(12);
  const { questId } = await mission('EarnMoney', 'Fill your purse');
  await phone.ask('POST /quests/activate', { questId });
  await pay(300, 9);
  expect((await mission('EarnMoney', 'Fill your purse')).progress.value).toBe(300);
  await pay(200, 9);
  const { data } = await phone.ask('GET /v2/quests?type=EarnMoney');
  const [first] = data.quests as Mission[];
  expect(first).toMatchObject({ title: 'Fill your purse', status: status.done });

  expect((await mission('EarnMoney', 'Complete your KYC')).status).toBe(status.running);
  verify();
  const kyc = await mission('EarnMoney', 'Complete your KYC');
  expect(kyc.status).toBe(status.done);

  const { cash } = await purse();
  const refusals = [kyc.questId, kyc.questId, `0${kyc.questId}`, `20000${kyc.questId}`].map((id) =>
    phone.refusal('POST /quests/claim', { questId: id }),
  );
  expect(await Promise.all(refusals)).toEqual([undefined, undefined, '404', '404']);
  expect((await purse()).cash).toBe(cash + 50);
});

function verify() {
  const [player] = sandbox.world.accounts.all();
  Object.assign(player?.kyc ?? {}, {
    panStatus: documentStatus.verified,
    bankStatus: documentStatus.verified,
  });
}

test('the bonus hour pays a rupee for each minute within it, after its end and not for ever', async () => {
  const bonusHour = () => mission('BonusHour', 'Bonus hour');
  goTo(19.9);
  play(81, 16);
  play(46, 10);
  expect(await bonusHour()).toMatchObject({ status: status.running, progress: { value: 10 } });
  const { questId } = await bonusHour();
  expect(await phone.refusal('POST /quests/claim', { questId })).toBe('1802');

  sandbox.world.clock.move(hour);
  const { bonus } = await purse();
  await phone.ask('POST /quests/claim', { questId });
  expect((await purse()).bonus).toBe(bonus + 10);

  goTo(20);
  expect((await phone.ask('GET /v2/game/real')).data).toMatchObject({
    games: {
      1001: { options: { pointValue: { priorityBadges: { 6: Array(6).fill('bonusHour') } } } },
      1002: { options: { entryFee: { priorityBadges: { 6: ['', '', ''] } } } },
    },
  });
  play(81, 10);
  const next = await bonusHour();
  sandbox.world.clock.move(3 * hour);
  expect(await phone.refusal('POST /quests/claim', next)).toBe('1802');
  // What was claimed lasts for a day.
  expect((await purse()).bonus).toBe(bonus);
});

test('the bonus hour counts the minutes at each table, also of games that are still played', async () => {
  const { accounts, clock, games } = sandbox.world;
  moveBonusHour(sandbox.world, clock.now());
  const [player] = accounts.all() as [Account];
  for (const _table of [1, 2]) games.prepareTable(player, findVariant(81) as Variant, {});
  const seat = connectPlayer(sandbox.world, player);
  await seat.ready;
  for (const { tableId } of games.tablesOf(player.userId)) {
    await seat.get('getMyDetails', { tableId });
  }
  clock.move(40 * 60_000);
  expect((await mission('BonusHour', 'Bonus hour')).progress.value).toBe(80);
});

test.each([
  ['goes on from game to game', 'toss settled countdown toss settled', 4],
  ['rests while the table waits', 'toss settled waiting countdown toss settled', 2],
])('the bonus hour %s', async (_rule, phases, minutes) => {
  const { world } = sandbox;
  const [player] = world.accounts.all() as [Account];
  const rows = [{ player: player.userId, amount: 0 }] as ResultRow[];
  const score = createScorer(world);
  let table = openTable(1, findVariant(81) as Variant);
  goTo(20);
  for (const phase of phases.split(' ') as Phase[]) {
    const deals = Number(phase === 'toss' || phase === 'settled');
    const next = { ...table, phase, deals, lastDeal: { joker: '', rows, fee: 0, notes: [] } };
    score(table, next);
    table = next;
    world.clock.move(60_000);
  }
  expect((await mission('BonusHour', 'Bonus hour')).progress.value).toBe(minutes);
});

test('a bonus hour can run at any time, past midnight as well', async () => {
  goTo(23.5);
  moveBonusHour(sandbox.world, sandbox.world.clock.now());
  play(81, 45);
  expect(await mission('BonusHour', 'Bonus hour')).toMatchObject({
    status: status.running,
    progress: { value: 45 },
  });
});

test('an evening mission opens, pays its ticket once, and only so many are paid in a day', async () => {
  const evening = () => mission('EarnMoney', 'Pool evening');
  goTo(12);
  expect((await evening()).status).toBe(status.upcoming);
  goTo(18);
  play(46);
  play(46);
  const { questId, status: atEnd } = await evening();
  expect(atEnd).toBe(status.done);
  await turn('account', { mobile: asha, fields: { claimsADay: 0 } });
  expect(await phone.refusal('POST /quests/claim', { questId })).toBe('1808');
  await turn('account', { mobile: asha, fields: { claimsADay: 1 } });
  for (const _time of [1, 2]) {
    expect(await phone.refusal('POST /quests/claim', { questId })).toBeUndefined();
  }
  expect((await phone.ask('GET /user/ticket')).data.tickets).toHaveLength(1);
  goTo(22);
  expect((await evening()).status).toBe(status.missed);
});

test('an activated payment offer adds its bonus to the first deposit that fits', async () => {
  goTo(12);
  const offers = async () =>
    Object.keys(
      (await phone.ask('GET /v2/quests?type=PaymentMode')).data.paymentModeData as object,
    );
  expect(await offers()).toEqual([]);
  await phone.ask('POST /quests/paymentMode/activate');
  expect(await offers()).toContain('wallet');

  const { bonus } = await purse();
  // It is part of the deposit, and no claim.
  await turn('account', { mobile: asha, fields: { claimsADay: 0 } });
  await pay(100, 5);
  await pay(1000, 5);
  await pay(1000, 5);
  expect((await purse()).bonus).toBe(bonus + 40);
  expect(await offers()).not.toContain('wallet');
  const upiId = 7;
  await pay(1000, upiId);
  expect((await purse()).bonus).toBe(bonus + 40 + 30);
});

type Action = { id: string; status: number; expiryTime: string };
type LoginDay = { isActive: boolean; primaryAction: Action; secondaryAction: Action };

async function loginDays(who = phone): Promise<LoginDay[]> {
  const [programme] = (await who.ask('GET /quests/user')).data as unknown as {
    actionRewardsData: LoginDay[];
  }[];
  return programme?.actionRewardsData ?? [];
}

test.each([
  [12, 1],
  [21, 2],
])(
  'after a first deposit at %i:00 the first day ends at midnight number %i',
  async (time, nights) => {
    const newcomer = createPhone(sandbox);
    await newcomer.logIn('9876543210');
    goTo(time);
    const midnight = sandbox.world.clock.now() - time * hour;
    const account = sandbox.world.accounts.findByMobile('9876543210') as Account;
    const createdAt = sandbox.world.clock.now();
    const order = { orderId: 'first', amount: toPaise(100), mode: 9, promotionCode: '', createdAt };
    creditDeposit(sandbox.world, account, order);
    const ends = (await loginDays(newcomer)).map(({ primaryAction }) => {
      return Math.round((Date.parse(primaryAction.expiryTime) - midnight) / day);
    });
    expect(ends).toEqual([0, 1, 2, 3, 4].map((index) => nights + index));
  },
);

test('each day of the daily login pays for coming, then for its task once KYC is complete', async () => {
  const today = async () => {
    const active = (await loginDays()).find(({ isActive }) => isActive);
    return [active?.primaryAction.status, active?.secondaryAction.status];
  };
  const claim = async (actionRewardId: string) => {
    await phone.tellPosition('dlcClaimReward');
    return phone.refusal('POST /claimReward', { actionRewardId });
  };
  const before = await purse();
  expect(await today()).toEqual([2, 1]);
  expect(await claim('login-2')).toBe('1802');
  expect(await claim('login-1')).toBeUndefined();
  expect(await today()).toEqual([4, 2]);

  for (const variantId of [79, 46, 12]) play(variantId);
  expect(await today()).toEqual([4, 3]);
  expect(await claim('task-1')).toBe('7001');
  verify();
  await Promise.all([claim('task-1'), claim('task-1')]);
  expect(await purse()).toEqual({ cash: before.cash + 50, bonus: before.bonus + 20 });

  const { clock } = sandbox.world;
  clock.move(Date.parse((await loginDays())[0]?.primaryAction.expiryTime ?? '') - clock.now());
  expect(await today()).toEqual([2, 1]);
  clock.move(5 * day);
  expect(await claim('login-2')).toBe('1802');
});

test('a game that was really played at a table counts', async () => {
  await sandbox.stop();
  sandbox = await startTestSandbox('one-card-from-declaring');
  phone = createPhone(sandbox);
  await phone.logIn(asha);
  const [player] = sandbox.world.accounts.all() as [Account];
  const [{ tableId } = { tableId: 0 }] = sandbox.world.games.tablesOf(player.userId);
  const seat = connectPlayer(sandbox.world, player);
  await seat.ready;
  await seat.get('leaveTable', { tableId });
  expect((await mission('EarnMoney', 'Five a day')).progress.value).toBe(1);
});
