import { setTimeout as wait } from 'node:timers/promises';
import { toPaise } from '@money';
import { createPhone, startTestSandbox, type TestSandbox } from '../testing';
import { connectPlayer } from '../testing/testPlayer';
import type { Account } from '../world/accounts';
import { bonusLeftOf, bonusLifetime } from '../world/bonuses';
import { day, minute } from '../world/clock';
import { dateOf, hoursOn, wholeDay } from '../world/days';
import { payReward } from './rewards';

const asha = '9000000001';

let sandbox: TestSandbox;
let phone: ReturnType<typeof createPhone>;
beforeEach(async () => {
  sandbox = await startTestSandbox('verified-player');
  phone = createPhone(sandbox);
  await phone.logIn(asha);
  await phone.tellPosition('addCash');
  await phone.tellPosition('newWithdrawal');
});
afterEach(() => sandbox.stop());

const balances = async () => (await phone.ask('GET /user/summary')).data.realChips;
const statement = async () =>
  (await phone.ask('GET /chips/statement/mini')).data as unknown as Record<string, unknown>[];

const turn = (name: string, values: object) =>
  fetch(`${sandbox.urls.page}/switches/${name}`, { method: 'POST', body: JSON.stringify(values) });

async function settle(order: Record<string, unknown>, state: string, instrument = {}) {
  const { juspay } = order.params as { juspay: { client_auth_token: string } };
  const address = `${sandbox.urls.services}/payments/${juspay.client_auth_token}`;
  await fetch(address, { method: 'POST', body: JSON.stringify({ state, ...instrument }) });
}

test('only a deposit that the gateway has charged raises the balance, once', async () => {
  const { data: order } = await phone.ask('POST /payment/initiate', { amount: 250, mode: 9 });
  const { orderId } = order.params as { orderId: string };
  const claimPaid = () =>
    phone.ask(`POST /juspay/updateOrderStatus?order_id=${orderId}&status=CHARGED&source=JUSPAY`);
  expect((await claimPaid()).data.paymentStatus).toBe(false);
  expect(await balances()).toMatchObject({ added: 500 });

  await settle(order, 'CHARGED');
  await settle(order, 'CHARGED');
  expect((await claimPaid()).data.paymentStatus).toBe(true);
  expect(await balances()).toMatchObject({ added: 750, addCashCount: 2 });
  expect((await statement())[0]).toMatchObject({ title: 'Cash added', amount: 250 });
});

test('orders that were open together are paid only up to the limit without KYC', async () => {
  const ravi = createPhone(sandbox);
  await ravi.logIn('9000000002');
  await ravi.tellPosition('addCash');
  const open = () => ravi.ask('POST /payment/initiate', { amount: 25_000, mode: 9 });
  const orders = await Promise.all(Array.from({ length: 9 }, open));
  for (const { data } of orders) await settle(data, 'CHARGED');
  expect((await ravi.ask('GET /user/summary')).data.realChips).toMatchObject({ added: 200_000 });
});

test('a deposit brings what its pack shows, and no other pack', async () => {
  const { data } = await phone.ask('GET /v3/promotion/addChips?selectedAmount=1000');
  const [pack, larger] = data.packs as { amount: number; worth: number; promoCode: string }[];
  const open = (promotionCode = '') => ({ amount: 1000, mode: 9, promotionCode });
  expect(await phone.refusal('POST /payment/initiate', open(larger?.promoCode))).toBe('6010');

  const before = await phone.ask('GET /user/summary');
  const { data: order } = await phone.ask('POST /payment/initiate', open(pack?.promoCode));
  await settle(order, 'CHARGED');
  expect(pack).toMatchObject({ instantCash: 20, bonus: 100, ticketList: [{ ticketWorth: 10 }] });
  expect(pack?.worth).toBe(1130);
  expect(await balances()).toMatchObject({ added: 1520 });
  const bonusOf = ({ data: summary }: typeof before) =>
    (summary.bonus as { totalAmount: number }).totalAmount;
  expect(bonusOf(await phone.ask('GET /user/summary')) - bonusOf(before)).toBe(100);
  const promotionCode = pack?.promoCode;
  const { bonuses } = (await phone.ask('GET /user/bonus')).data as {
    bonuses: { expiry: string }[];
  };
  expect(bonuses[0]).toMatchObject({ promotionCode, totalAmount: 100 });
  const lasts = Date.parse(bonuses[0]?.expiry ?? '') - sandbox.world.clock.now();
  expect(Math.round(lasts / day)).toBe(30);
  const { tickets } = (await phone.ask('GET /user/ticket')).data as { tickets: unknown[] };
  expect(tickets[0]).toMatchObject({ promotionCode });
});

test('a bonus whose time is over leaves the balance, and playing can release none of it', async () => {
  const bonus = async () => (await phone.ask('GET /user/summary')).data.bonus;
  const [player] = sandbox.world.accounts.all() as [Account];
  await turn('money', { mobile: asha, purse: 'bonus', amount: 20 });
  expect(await bonus()).toMatchObject({ totalAmount: 20 });
  sandbox.world.clock.move(bonusLifetime);
  expect(await bonus()).toMatchObject({ totalAmount: 0 });
  expect(bonusLeftOf(sandbox.world, player.userId)).toBe(0);
});

test('the bonus that would lapse next is used up first', async () => {
  const { world } = sandbox;
  const player = world.accounts.findByMobile(asha) as Account;
  await turn('money', { mobile: asha, purse: 'bonus', amount: 20 });
  const lasting = bonusLeftOf(world, player.userId);
  payReward(world, player, 'short', { title: 'Bonus hour', bonus: toPaise(5), lifetime: day });
  await turn('money', { mobile: asha, purse: 'bonus', amount: -5 });
  world.clock.move(day);
  expect(bonusLeftOf(world, player.userId)).toBe(lasting);
});

async function pay(amount: number, mode: number, instrument: object) {
  const { data } = await phone.ask('POST /payment/initiate', { amount, mode });
  await settle(data, 'CHARGED', instrument);
}

interface MethodList {
  cards: { cardToken: string; cardNumber: string }[];
}
const savedCards = async () =>
  ((await phone.ask('GET /juspay/list')).data.data as MethodList).cards;

const visa = { kind: 'card', name: '411111-XXXXXX-1111', isToBeSaved: true };
const rupay = { kind: 'card', name: '652150-XXXXXX-0002', isToBeSaved: true };

/** Offers run from midnight to midnight. */
function toNextMorning() {
  const { clock } = sandbox.world;
  const tomorrow = dateOf(clock.now(), wholeDay) + 1;
  clock.move(hoursOn(tomorrow, wholeDay).opensAt - clock.now());
}

test('with the offer on deposits ends their bonus, though not for those who have just seen it', async () => {
  const { clock, accounts } = sandbox.world;
  const player = accounts.all()[0] as Account;
  player.appConfig = {
    ulmarcExperiments: { addCashUrgencyExperiment: { value: 'TEST_A' } },
    addCashUrgencyConfig: { addCashCount: 5, offerDurationInHours: 2 },
  };
  toNextMorning();
  await phone.ask('GET /v7/marketing/promotions?type=lobby');
  const firstPack = async () => {
    const { data } = await phone.ask('GET /v3/promotion/addChips');
    return (data.packs as { bonus: number; promoCode: string }[])[0];
  };
  const seen = await firstPack();
  expect(seen?.bonus).toBe(10);
  const buy = async () => {
    await phone.tellPosition('addCash');
    const order = { amount: 100, mode: 9, promotionCode: seen?.promoCode };
    return phone.refusal('POST /payment/initiate', order);
  };
  clock.move(121 * minute);
  expect((await firstPack())?.bonus).toBe(0);
  expect(await buy()).toBeUndefined();
  clock.move(30 * minute);
  expect(await buy()).toBe('6010');
});

test('a card is kept when its player wants that, until they delete it', async () => {
  await pay(100, 1, { ...visa, isToBeSaved: false });
  expect(await savedCards()).toEqual([]);
  await pay(100, 1, visa);
  await pay(100, 1, visa);
  const [card, ...others] = await savedCards();
  expect([card?.cardNumber, others]).toEqual(['411111-XXXXXX-1111', []]);
  expect(await phone.refusal('POST /payment/savedCard/delete', { cardToken: 'x' })).toBe('404');
  await phone.ask('POST /payment/savedCard/delete', { cardToken: card?.cardToken });
  expect(await savedCards()).toEqual([]);
});

test('the first card that the gateway secures earns its bonus once, however often it is asked for', async () => {
  const claim = () => phone.refusal('GET /user/claimTokenizationReward');
  const invitation = async () => (await phone.ask('GET /payment/cardTokenisation')).data.data;
  const secure = async (at: number) => {
    const cardToken = (await savedCards())[at]?.cardToken;
    await pay(1, 1, { ...visa, cardToken });
  };
  await pay(100, 1, visa);
  await pay(100, 1, rupay);
  expect(await claim()).toBe('7003');
  await secure(0);
  expect(await invitation()).toEqual({ showCardTokenisationPopup: true });
  const { bonus } = (await phone.ask('GET /user/summary')).data as Record<'bonus', object>;
  const { data } = await phone.ask('GET /user/claimTokenizationReward');
  expect(data.result).toMatchObject({ bonusAmount: 50, userBonusList: [{ totalAmount: 50 }] });
  expect((await phone.ask('GET /user/claimTokenizationReward')).data).toEqual(data);
  expect(await invitation()).toEqual({ showCardTokenisationPopup: false });
  const after = (await phone.ask('GET /user/summary')).data.bonus as { totalAmount: number };
  expect(after.totalAmount).toBe((bonus as typeof after).totalAmount + 50);
  sandbox.world.clock.move(1000);
  await secure(1);
  expect(await claim()).toBe('7003');
});

test('what has paid last is offered first, and stands in the history', async () => {
  await pay(100, 1, visa);
  await pay(100, 7, { kind: 'upiId', name: 'asha@okaxis' });
  const { data } = await phone.ask('GET /payment/preferred');
  const groups = data as unknown as { mode: string; data: Record<string, unknown>[] }[];
  const offered = groups.flatMap(({ mode, data: all }) =>
    all.map((one) => `${mode} ${one.vpaId ?? one.cardNumber}`),
  );
  expect(offered).toEqual(['lastUsed asha@okaxis', 'cards 411111-XXXXXX-1111']);
  const history = Object.values((await phone.ask('GET /payment/addCashHistory')).data);
  expect(history).toMatchObject([{ last4digits: '1111' }, { upiId: 'asha@okaxis' }]);
});

test('a linked wallet pays as long as it has the money', async () => {
  const link = await phone.ask('POST /juspay/createAuthenticate', { gateway: 'PAYTM' });
  const { walletId } = link.data.data as { walletId: string };
  await phone.ask('POST /juspay/link', { walletId, otp: phone.lastCode() });
  const wallet = async () => {
    const { data } = await phone.ask('POST /juspay/refreshByCustomerId');
    return (data.data as { list: { token: string; currentBalance: number }[] }).list[0];
  };
  const instrument = { kind: 'wallet', name: (await wallet())?.token };
  await pay(1500, 8, instrument);
  await pay(1500, 8, instrument);
  expect((await wallet())?.currentBalance).toBe(500);
  expect(await balances()).toMatchObject({ added: 2000, addCashCount: 2 });
});

test.each([
  ['in time, though its bank decides weeks later', 29, 'PAID'],
  ['too late', 31, 'UNPAID'],
])('an order with an offer that is paid %s', async (_when, minutes, status) => {
  const { clock, accounts, ledger } = sandbox.world;
  const hold = (holdsPayments: boolean) => turn('gateway', { holdsPayments, securesCards: true });
  toNextMorning();
  // The offers of this day end while the player pays.
  clock.move(day - 10 * minute);
  await phone.tellPosition('addCash');
  await phone.ask('POST /quests/paymentMode/activate');
  const { data } = await phone.ask('GET /v3/promotion/addChips?selectedAmount=500');
  const [pack] = data.packs as { promoCode: string }[];
  const wish = { amount: 500, mode: 9, promotionCode: pack?.promoCode };
  const { data: order } = await phone.ask('POST /payment/initiate', wish);
  await hold(true);
  clock.move(minutes * minute);
  await settle(order, 'CHARGED');
  clock.move(21 * day);
  await hold(false);
  const history = Object.values((await phone.ask('GET /payment/addCashHistory')).data);
  expect(history).toMatchObject([{ amount: 500, status }]);
  const brought = ledger
    .bookingsOf(accounts.all()[0]?.userId ?? 0)
    .map(({ reason }) => reason)
    .filter((reason) =>
      ['Deposit', 'Extra cash', 'Deposit bonus', 'Payment offer'].includes(reason),
    );
  expect(brought).toHaveLength(status === 'PAID' ? 4 : 0);
});

test('a payment that its bank holds back is neither paid nor failed until the bank decides', async () => {
  const hold = (holdsPayments: boolean) => turn('gateway', { holdsPayments, securesCards: true });
  await hold(true);
  const { data: order } = await phone.ask('POST /payment/initiate', { amount: 250, mode: 9 });
  await settle(order, 'CHARGED');
  const { orderId } = order.params as { orderId: string };
  const status = async () =>
    (await phone.ask(`POST /juspay/updateOrderStatus?order_id=${orderId}`)).data;
  const listed = async () =>
    Object.values((await phone.ask('GET /payment/addCashHistory')).data)[0] as Record<
      string,
      string
    >;
  expect(await status()).toMatchObject({ paymentStatus: false, status: 'AUTHORIZING' });
  expect(await listed()).toMatchObject({ status: 'AUTHORIZING' });
  sandbox.world.clock.move(60_000);
  await hold(false);
  expect(await status()).toMatchObject({ paymentStatus: true });
  const { status: end, createdAt = '', updatedAt = '' } = await listed();
  expect(end).toBe('PAID');
  expect(Date.parse(updatedAt) - Date.parse(createdAt)).toBeGreaterThanOrEqual(60_000);
});

const toBank = { amount: '1000', accountNumber: '123456789012', accountType: 'bankAccount' };
const withdraw = () => phone.refusal('POST /chips/withdrawal', toBank);
const verify = (code?: string, wish = toBank) =>
  phone.refusal('POST /user/withdrawal/otp/verify', { ...wish, code });
const withdrawals = async () =>
  Object.values((await phone.ask('GET /chips/withdrawal')).data) as Record<string, unknown>[];

test('a withdrawal leaves the winnings when its code is right, and needs none for an account paid before', async () => {
  expect(await withdraw()).toBe('4012');
  expect(await balances()).toMatchObject({ withdrawable: 5000 });

  const code = phone.lastCode();
  expect(await verify(code === '0000' ? '1111' : '0000')).toBe('2007');
  expect(await verify(code)).toBeUndefined();
  expect(await verify(code)).toBe('2006');
  expect(await balances()).toMatchObject({ withdrawable: 4000 });

  sandbox.world.clock.move(60_000);
  expect(await withdrawals()).toEqual([expect.objectContaining({ amount: 1000, status: 8 })]);
  expect((await phone.ask('GET /user/analyticsData')).data.withdrawalProcessedCount).toBe(1);
  expect(await withdraw()).toBeUndefined();
  expect(await balances()).toMatchObject({ withdrawable: 3000 });
  sandbox.world.clock.move(31 * day);
  expect(await withdrawals()).toEqual([]);
});

test('a code releases no other sum, and no other account, than its message names', async () => {
  const others = [
    { ...toBank, amount: '2000' },
    { ...toBank, accountNumber: 'asha@okaxis' },
  ];
  await withdraw();
  const code = phone.lastCode();
  const [message] = sandbox.world.journal.read('sms').slice(-1);
  expect(message?.content).toMatchObject({
    text: expect.stringMatching(/Rs 1,000 .* account 9012/),
  });
  for (const other of others) {
    expect(await phone.refusal('POST /chips/withdrawal', other)).toBe('4012');
    expect(await verify(code === phone.lastCode() ? '' : code, other)).toBe('2007');
  }
  expect(await verify(code)).toBeUndefined();
  expect(await withdrawals()).toMatchObject([{ amount: 1000, accountNumber: '123456789012' }]);
});

test('a withdrawal that the phone sends again by itself is paid once, and answered alike', async () => {
  await withdraw();
  await verify(phone.lastCode());
  sandbox.world.clock.move(60_000);
  const send = (id: string) => phone.ask('POST /chips/withdrawal', toBank, { 'zp-request-id': id });
  const [first, again] = await Promise.all([send('one'), send('one')]);
  expect(again).toEqual(first);
  expect(await balances()).toMatchObject({ withdrawable: 3000 });
  expect(await send('two')).not.toEqual(first);
  expect(await balances()).toMatchObject({ withdrawable: 2000 });
});

test('a withdrawal that is asked for again, as nobody heard what its code did, is paid once', async () => {
  const send = () => phone.ask('POST /chips/withdrawal', toBank, { 'zp-request-id': 'one' });
  await send();
  expect((await send()).status.errors[0]?.code).toBe('4012');
  await verify(phone.lastCode());
  sandbox.world.clock.move(60_000);
  expect((await send()).status.success).toBe(true);
  expect(await withdrawals()).toHaveLength(1);
  expect(await balances()).toMatchObject({ withdrawable: 4000 });
});

test('a code pays out what is there when it comes, and only what was asked for', async () => {
  await withdraw();
  const winnings = { mobile: asha, purse: 'winnings', amount: -4500 };
  await turn('money', winnings);
  expect(await verify(phone.lastCode())).toBe('4004');
  expect(await phone.refusal('POST /user/withdrawal/otp/generate', toBank)).toBe('2006');
  expect(await withdrawals()).toEqual([]);
});

test.each([
  ['rejected', 3],
  ['returned', 6],
  ['failed', 14],
])('a withdrawal that is %s gives the money back, once', async (road, status) => {
  await turn('payouts', { road });
  await withdraw();
  await verify(phone.lastCode());
  expect(await balances()).toMatchObject({ withdrawable: 4000 });
  sandbox.world.clock.move(60_000);
  await wait(5);
  expect(await withdrawals()).toMatchObject([{ status }]);
  expect(await balances()).toMatchObject({ withdrawable: 5000 });
  expect((await statement())[0]).toMatchObject({ title: 'Withdrawal returned', amount: 1000 });
});

test.each([
  ['below the least', '99', '4003'],
  ['above the winnings', '5001', '4004'],
  ['negative', '-500', '400'],
])('a withdrawal %s is refused', async (_why, amount, code) => {
  expect(await phone.refusal('POST /chips/withdrawal', { ...toBank, amount })).toBe(code);
});

test.each([
  [5000, '4030', '5000'],
  [250_000, '4032', '100000'],
])(
  'of %d rupees a player who may play no more takes out all that can go',
  async (total, code, all) => {
    await turn('account', { mobile: asha, fields: { userType: 11 } });
    if (total > 5000)
      await turn('money', { mobile: asha, purse: 'winnings', amount: total - 5000 });
    expect(await withdraw()).toBe(code);
    expect(await phone.refusal('POST /chips/withdrawal', { ...toBank, amount: all })).toBe('4012');
  },
);

test('winnings go to no account that was never checked', async () => {
  const bankAccountNumber = '999999999999';
  const document = { docType: 'BANK', bankAccountNumber, bankIFSC: 'wrong' };
  expect(await phone.refusal('POST /user/kyc/document', document)).toBe('400');
  const wish = { amount: 1000, accountNumber: bankAccountNumber };
  expect(await phone.refusal('POST /chips/withdrawal', wish)).toBe('4011');
});

test('claims pay once, and only to the player who earned them', async () => {
  const offer = { mobile: asha, id: 'r1', title: 'Mission', cash: 10 };
  await fetch(`${sandbox.urls.page}/switches/reward`, {
    method: 'POST',
    body: JSON.stringify(offer),
  });
  const stranger = createPhone(sandbox, 'phone-1');
  await stranger.logIn('9876543210');
  const claim = { actionRewardId: 'r1' };
  await Promise.all([phone, stranger].map((each) => each.tellPosition('dlcClaimReward')));
  expect(await stranger.refusal('POST /claimReward', claim)).toBe('7002');
  await phone.ask('POST /claimReward', claim);
  await phone.ask('POST /claimReward', claim);
  expect(await balances()).toMatchObject({ added: 510 });

  await stranger.tellPosition('registrationGift');
  const gift = { giftType: 'registration_gift', rewardCode: 'WELCOME', ecAmount: 99_999 };
  await Promise.all([gift, gift].map((each) => stranger.ask('POST /user/gifts', each)));
  const { data } = await stranger.ask('GET /user/summary');
  expect(data).toMatchObject({ realChips: { added: 25 }, bonus: { totalAmount: 50 } });

  const secondAccount = createPhone(sandbox, 'phone-1');
  await secondAccount.logIn('9876543211');
  await secondAccount.tellPosition('registrationGift');
  expect(await secondAccount.refusal('POST /user/gifts', gift)).toBe('6001');
});

test("a claimed free game makes one seat free, and its stake is nobody's to take along", async () => {
  const variantId = 83;
  await fetch(`${sandbox.urls.page}/switches/free-game`, {
    method: 'POST',
    body: JSON.stringify({ mobile: asha, variantId, inMinutes: 0, minutes: 1 }),
  });
  const { world } = sandbox;
  const player = connectPlayer(world, world.accounts.all()[0] as Account);
  await player.ready;
  const before = await balances();
  const claim = () => phone.refusal('POST /user/gifts/claimFreeVariant', { variant: variantId });
  expect(await claim()).toBeUndefined();
  // Its minute ends on the way to the table, and whoever lost the answer asks again.
  world.clock.move(minute);
  expect(await claim()).toBeUndefined();
  expect(await balances()).toEqual(before);
  const { data } = await phone.ask('GET /v2/user/gifts/getFreeVariants');
  expect(data.raraZaraGame).toEqual([{ variantId }]);

  const { tableId } = await player.get('joinTable', { variantId });
  expect(await balances()).toEqual(before);
  await player.get('leaveTable', { tableId });
  expect(await balances()).toEqual(before);
  expect(await claim()).toBe('7002');
  await player.get('joinTable', { variantId });
  expect(await balances()).toMatchObject({ added: 100 });
  player.socket.close();
});

test("a friend's deposits reward both at each milestone, once, up to what the app promises", async () => {
  const { accounts } = sandbox.world;
  const referredBy = accounts.findByMobile(asha)?.userId;
  accounts.open('9000000003', { referredBy });
  const friend = createPhone(sandbox);
  await friend.logIn('9000000003');
  await friend.tellPosition('addCash');
  const addCash = async (amount: number) => {
    const { data } = await friend.ask('POST /payment/initiate', { amount, mode: 9 });
    await settle(data, 'CHARGED');
    const { referralJourney } = (await friend.ask('GET /user/myReferralProgress')).data;
    const { referrals, stats } = (await phone.ask('GET /user/referral')).data;
    const [invite] = referrals as Journey[];
    return [earnedIn(invite), earnedIn(referralJourney as Journey), stats];
  };
  const open = (icAmount: number, bonusAmount: number) => ({
    validReferred: 1,
    potentialRewardAmount: { icAmount, bonusAmount },
  });
  const { added } = (await balances()) as { added: number };
  expect(await addCash(100)).toEqual([150, 100, open(2150, 3700)]);
  expect(await addCash(100)).toEqual([150, 100, open(2150, 3700)]);
  expect(await balances()).toMatchObject({ added: added + 50 });
  expect(await addCash(20_000)).toEqual([6000, 2000, { ...open(0, 0), validReferred: 0 }]);
  expect(await balances()).toMatchObject({ added: added + 2200 });
});

interface Journey {
  action: { releasedAmount: { icAmount: number; bonusAmount: number } }[];
}

const earnedIn = (journey?: Journey) =>
  journey?.action.reduce(
    (sum, { releasedAmount }) => sum + releasedAmount.icAmount + releasedAmount.bonusAmount,
    0,
  );

test('the referral leaderboard keeps the ranks of its end, and pays until its claims close', async () => {
  const { clock, accounts } = sandbox.world;
  const ravi = createPhone(sandbox);
  await ravi.logIn('9000000002');
  const [ashaId, raviId] = accounts.all().map(({ userId }) => userId);
  const standing = async (who: typeof phone) =>
    (await who.ask('GET /user/referral/leaderboard')).data.referralLeaderBoardProgressData;
  const claim = (who: typeof phone) =>
    who.refusal('POST /user/referral/leaderboard/claim', { lbid: 1 });
  await standing(phone);
  const befriend = (referredBy: number | undefined, ...mobiles: string[]) =>
    mobiles.map((mobile) => accounts.open(mobile, { referredBy }));
  befriend(ashaId, '9000000003', '9000000004');
  befriend(raviId, '9000000005');

  clock.move(7 * day);
  befriend(raviId, '9000000006', '9000000007');
  expect(await standing(ravi)).toMatchObject({ userRank: 2, status: 3 });
  expect(await claim(phone)).toBeUndefined();
  clock.move(7 * day);
  expect(await standing(ravi)).toMatchObject({ status: 0 });
  expect(await claim(ravi)).toBe('1102');
  clock.move(5 * day);
  expect(await standing(ravi)).toMatchObject({ lbid: 2, status: 1 });
  clock.move(3 * day);
  befriend(raviId, '9000000008');
  expect(await standing(ravi)).toMatchObject({ userRank: 1, playerPoints: '50', status: 2 });
});

test('a ticket tells what it can win next, and when, in the wallet and at the pack that brings it', async () => {
  await fetch(`${sandbox.urls.page}/switches/ticket`, {
    method: 'POST',
    body: JSON.stringify({ mobile: asha, tournament: 'Evening Cup', worth: 10 }),
  });
  const { data } = await phone.ask('GET /user/ticket');
  const { packs } = (await phone.ask('GET /v3/promotion/addChips?selectedAmount=1000')).data;
  const [pack] = packs as { ticketList: { tournamentStartTimeDesc: string }[] }[];
  const ticket = { tournamentName: 'Evening Cup', ticketWorth: 10, tournamentPrize: '299' };
  const start = pack?.ticketList[0]?.tournamentStartTimeDesc;
  expect(start).toMatch(/^\w+,? \d/);
  expect(pack?.ticketList).toMatchObject([ticket]);
  expect(data.tickets).toMatchObject([{ ...ticket, tournamentStartTimeDesc: `Starts ${start}` }]);
  expect((await phone.ask('GET /user/summary')).data.tickets).toEqual({ active: 1, used: 0 });
});

test('a held account can neither add, play nor withdraw, whatever the app asks', async () => {
  await fetch(`${sandbox.urls.page}/switches/account`, {
    method: 'POST',
    body: JSON.stringify({ mobile: asha, fields: { permissionCode: '2040' } }),
  });
  const asks: [string, object?][] = [
    ['GET /user/checkPermission?action=playGame'],
    ['POST /payment/initiate', { amount: 100 }],
    ['POST /tournament/join', { tournamentId: 500 }],
    ['POST /chips/withdrawal', { amount: 100, accountNumber: '123456789012' }],
    ['POST /user/withdrawal/otp/verify', { code: '1234' }],
  ];
  for (const [address, body] of asks) expect(await phone.refusal(address, body)).toBe('2040');
});

const delhi = [28.61, 77.21] as const;
const hyderabad = [17.39, 78.49] as const;

test.each([
  ['told for something else', 'newWithdrawal', delhi, 0, '2050'],
  ['told too long ago', 'addCash', delhi, 16, '2050'],
  ['in a state that bans play for money', 'addCash', hyderabad, 0, '2047'],
  ['fresh and allowed', 'addCash', delhi, 1, undefined],
] as const)('a position %s decides about a deposit', async (_why, action, at, minutes, code) => {
  const ravi = createPhone(sandbox);
  await ravi.logIn('9000000002');
  await ravi.tellPosition(action, at);
  sandbox.world.clock.move(minutes * 60_000);
  expect(await ravi.refusal('POST /payment/initiate', { amount: 100 })).toBe(code);
});
