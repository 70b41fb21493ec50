import { httpRequest } from '@/core/http/httpRequest';
import { isHasty, noteTap } from '@/foundation/hastyTaps';
import type { HttpRequest } from '@/foundation/http/types';
import { onAppStateChange } from '@/platform/appState';
import { onGatewayEvent, paymentGateway } from '@/platform/paymentGateway';
import { storage } from '@/platform/storage';
import { showToast } from '@/platform/toast';
import { store } from '@/store';
import { addGameSlices } from '@/store/gameSlices';
import { resumePayments } from '../resumePayments';
import { addHyperSdkEventListener, removeHyperSdkEventListener } from './hyperSdkBridge';
import { getCardPayload, type HyperSdkRequest } from './hyperSdkPayloads';
import { readPayments } from './openPayments';
import { leavePayment, type Payment, runPayment } from './runPayment';

jest.mock('@/core/http/httpRequest');
jest.mock('@/platform/toast');
jest.mock('@/platform/appState', () => ({
  currentAppState: () => 'active',
  onAppStateChange: jest.fn(() => () => {}),
}));
jest.mock('@/platform/paymentGateway', () => ({
  onGatewayEvent: jest.fn(),
  paymentGateway: {
    isNull: () => false,
    isInitialised: jest.fn(),
    initiate: jest.fn(),
    process: jest.fn(),
  },
}));

const lost = new Error('Network Error');
const charged = { data: { paymentStatus: true, status: 'CHARGED' } };
const unpaid = (status: string) => ({ data: { paymentStatus: false, status } });

const cardDetails = {
  cardNumber: '4111 1111 1111 1111',
  cardExpMonth: '12',
  cardExpYear: '30',
  nameOnCard: 'Asha Rao',
  cardSecurityCode: '123',
};
const payment: Payment = {
  amount: 500,
  promotionCode: 'FIRST',
  mode: 'creditCards',
  requestFor: (order) => getCardPayload({ ...order, cardDetails }),
};

/** What the server says about the order, question by question; the last answer stays. */
let verdicts: unknown[];
let order: unknown;
let asked: HttpRequest[];
let tellApp: (text: string) => void;

const requests = (path: string) => asked.filter(({ url }) => url.includes(path));
const sent = () =>
  jest
    .mocked(paymentGateway.process)
    .mock.calls.map(([text]) => JSON.parse(text) as HyperSdkRequest);
const transaction = () => store.getState().paymentReducer.juspayTxn;
const openPayments = () => store.getState().paymentReducer.openPayments.payments;
const lastToast = () => jest.mocked(showToast).mock.calls.at(-1)?.[0];
const passes = (ms: number) => jest.advanceTimersByTimeAsync(ms);

const lineLost = 'Unable to reach server, Please check your network connectivity.';
const orderFailed = 'Order creation failed, please try again later';

/** The gateway answers what it was sent last. */
function gatewaySays(status: string, otherInfo = {}) {
  const { requestId, payload } = sent().at(-1) as HyperSdkRequest;
  const { action, orderId } = payload;
  const error = status !== 'CHARGED';
  const result = { requestId, error, payload: { action, orderId, status, otherInfo } };
  tellApp(JSON.stringify({ event: 'process_result', ...result }));
}

const somewhere = () => ({ goBack() {} });

async function tap(screen = somewhere()) {
  const end = runPayment(payment, screen);
  await passes(0);
  return end.then(({ how }) => how);
}

/** A tap whose end is not awaited, with the place where that end will be written. */
function begin(screen = somewhere()) {
  const seen: { how?: string } = {};
  void runPayment(payment, screen).then(({ how }) => {
    seen.how = how;
  });
  return passes(0).then(() => seen);
}

beforeAll(() => {
  addGameSlices();
  store.dispatch({ type: 'GET_APP_CONFIG_SUCCEEDED', payload: {} });
});
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  store.dispatch({ type: 'SET_OPEN_PAYMENTS', payload: [] });
  asked = [];
  verdicts = [charged];
  order = { data: { params: { orderId: 'VQ1', juspay: { client_auth_token: 'secret' } } } };
  jest.mocked(paymentGateway.isInitialised).mockResolvedValue(true);
  jest.mocked(paymentGateway.process).mockReset();
  jest.mocked(onGatewayEvent).mockImplementation((listener) => {
    tellApp = listener;
    return () => {};
  });
  jest.mocked(httpRequest).mockImplementation(async (request) => {
    asked.push(request);
    const answer = () => {
      if (request.url === '/payment/initiate') return order;
      if (!request.url.includes('updateOrderStatus')) return { data: {} };
      return verdicts.length > 1 ? verdicts.shift() : verdicts[0];
    };
    const reply = answer();
    if (reply instanceof Error || Array.isArray(reply)) throw reply;
    return reply as never;
  });
  addHyperSdkEventListener();
});
afterEach(() => {
  leavePayment();
  removeHyperSdkEventListener();
  jest.useRealTimers();
});

it('two taps pay once', async () => {
  const first = await begin();
  expect(await tap()).toBe('busy');
  gatewaySays('CHARGED');
  await passes(0);
  expect(first.how).toBe('paid');
  expect(requests('initiate')).toHaveLength(1);
  expect(sent()).toHaveLength(1);
});

it('the first tap after the gateway is meant, wherever it lands', async () => {
  const onPay = { x: 180, y: 600, at: performance.now() };
  noteTap(onPay, { instance: 'Continue' });
  const end = await begin();
  const isIgnored = () => isHasty({ ...onPay, at: performance.now() }, { instance: 'All Games' });
  expect(isIgnored()).toBe(true);
  gatewaySays('CHARGED');
  await passes(0);
  expect(end.how).toBe('paid');
  expect(isIgnored()).toBe(false);
});

it.each([
  ['is charged', 'CHARGED', [charged], 'paid'],
  ['is charged, which the gateway missed', 'API_FAILURE', [charged], 'paid'],
  ['is charged, told at the third time', 'API_FAILURE', [lost, lost, charged], 'paid'],
  ['is declined', 'AUTHENTICATION_FAILED', [unpaid('AUTHENTICATION_FAILED')], 'failed'],
  ['is declined while the line is down', 'AUTHENTICATION_FAILED', [lost], 'failed'],
  ['was never begun at the bank', 'ABANDONED', [unpaid('NEW')], 'failed'],
  ['may be charged while the line is down', 'CHARGED', [lost], undefined],
  ['still waits for the bank', 'PENDING_VBV', [unpaid('PENDING_VBV')], undefined],
])('a payment that %s', async (_what, status, answers, how) => {
  verdicts = answers;
  const end = await begin();
  gatewaySays(status);
  await passes(5000);
  expect(end.how).toBe(how);
  expect(transaction()).toMatchObject({
    transactionSuccess: how === 'paid',
    transactionFailed: how === 'failed',
    transactionUndecided: how === undefined,
  });
  expect(store.getState().loadingReducer.isLoading).toBe(false);
});

it.each([
  ['once the bank has decided', unpaid('AUTHORIZING'), charged, 'paid'],
  ['once the server can be asked again', lost, charged, 'paid'],
  ['when the server knows that it never began', lost, unpaid('NEW'), 'failed'],
])('an undecided payment ends %s', async (_when, first, last, how) => {
  verdicts = [first];
  const end = await begin();
  gatewaySays('CHARGED');
  await passes(5000);
  expect(transaction().transactionUndecided).toBe(true);
  verdicts = [last];
  await passes(20_000);
  expect(end.how).toBe(how);
});

it('the server is asked when the gateway is silent, and an open order is no failure', async () => {
  verdicts = [unpaid('NEW'), charged];
  const end = await begin();
  await passes(20_000);
  expect(end.how).toBeUndefined();
  expect(transaction().transactionLoading).toBe(true);
  await passes(40_000);
  expect(end.how).toBe('paid');
});

it('the server is asked at once when the gateway cannot be understood', async () => {
  const end = await begin();
  tellApp('{"event":');
  await passes(0);
  expect(end.how).toBe('paid');
});

it.each([
  ['fails to start', () => jest.mocked(paymentGateway.isInitialised).mockRejectedValue(lost)],
  [
    'throws',
    () =>
      jest.mocked(paymentGateway.process).mockImplementation(() => {
        throw lost;
      }),
  ],
])('a gateway that %s fails the payment at once', async (_how, breakGateway) => {
  breakGateway();
  expect(await tap()).toBe('failed');
  expect(transaction().transactionFailed).toBe(true);
});

it.each([
  ['a server that fails', new Error('500'), 'notOrdered', orderFailed],
  ['a lost line', lost, 'notOrdered', lineLost],
  ['an offer that has ended', [{ code: '6010', message: 'It is over' }], 'refused', 'It is over'],
])(
  'without an order nothing is paid, and the next tap can try again: %s',
  async (_why, reply, how, told) => {
    const made = order;
    order = reply;
    expect(await tap()).toBe(how);
    expect(lastToast()).toBe(told);
    expect(sent()).toHaveLength(0);
    expect(transaction().transactionLoading).toBe(false);
    order = made;
    await begin();
    expect(sent()).toHaveLength(1);
  },
);

it('whoever leaves before the gateway has the payment does not pay', async () => {
  const screen = somewhere();
  const end = runPayment(payment, screen);
  leavePayment(screen);
  await passes(0);
  expect((await end).how).toBe('left');
  expect(sent()).toHaveLength(0);
  expect(transaction().transactionLoading).toBe(false);
});

it('whoever leaves later can pay anew, and hears of the first payment', async () => {
  const screen = somewhere();
  const first = await begin(screen);
  const old = sent()[0];
  leavePayment(somewhere());
  expect(first.how).toBeUndefined();
  leavePayment(screen);
  const second = await begin();
  expect(first.how).toBe('left');
  tellApp(JSON.stringify({ event: 'process_result', ...old }));
  await passes(0);
  expect(lastToast()).toBe('Money Added: ₹500');
  expect(requests('/user/summary')).toHaveLength(1);
  expect(second.how).toBeUndefined();
  expect(transaction().transactionLoading).toBe(true);
});

const failure =
  'Your payment of ₹500 did not go through. Any amount deducted from the account will be refunded in 5-7 bank working days';

/** Of a closed app only the phone's memory is left. */
async function closeAndStartAgain(isUndecided: boolean, thereupon = async () => {}) {
  const [requestId, action] = ['old', 'upiTxn'];
  const [sentAt, amount] = [Date.now(), 500];
  const flags = { isAnswered: isUndecided, isUndecided };
  const payment = { orderId: `VQ-${++closed}`, requestId, action, sentAt, amount, ...flags };
  await storage.setItem('OPEN_PAYMENTS0', JSON.stringify([payment]));
  await thereupon();
  await resumePayments();
  await passes(0);
}
let closed = 0;

it.each([
  ['paid', charged, 'Money Added: ₹500'],
  ['declined', unpaid('AUTHORIZATION_FAILED'), failure],
  ['never begun', unpaid('NEW'), failure],
])('a payment that was undecided when the app was closed, and was %s', async (_how, end, told) => {
  verdicts = [unpaid('AUTHORIZING'), end];
  await closeAndStartAgain(true);
  expect(openPayments()).toMatchObject([{ amount: 500, isUndecided: true }]);
  expect(lastToast()).toBeUndefined();
  await passes(60_000);
  expect(lastToast()).toBe(told);
  expect(openPayments()).toEqual([]);
});

it('who secures a card gets the reward, however late the bank decides', async () => {
  verdicts = [unpaid('AUTHORIZING'), { data: { ...charged.data, isTokenised: true } }];
  await closeAndStartAgain(true);
  expect(requests('claimTokenizationReward')).toHaveLength(0);
  await passes(60_000);
  expect(requests('claimTokenizationReward')).toHaveLength(1);
});

it.each([
  ['comes back to the app', () => jest.mocked(onAppStateChange).mock.lastCall?.[0]('active')],
  ['reads how it stands', readPayments],
])('an old payment is asked about as soon as the player %s', async (_what, look) => {
  verdicts = [unpaid('AUTHORIZING')];
  await closeAndStartAgain(true);
  await passes(24 * 60 * 60_000);
  verdicts = [charged];
  look();
  await passes(0);
  expect(lastToast()).toBe('Money Added: ₹500');
  expect(openPayments()).toEqual([]);
});

it('whoever pays at once after a start hears once of that, and still of what was open before', async () => {
  verdicts = [unpaid('AUTHORIZING')];
  await closeAndStartAgain(true, async () => void (await begin()));
  expect(openPayments()).toHaveLength(2);
  verdicts = [charged];
  gatewaySays('CHARGED');
  await passes(60_000);
  expect(jest.mocked(showToast).mock.calls).toHaveLength(1);
  expect(openPayments()).toEqual([]);
});

it('a payment that nobody began before the app was closed is forgotten once it can no longer be', async () => {
  verdicts = [unpaid('NEW')];
  await closeAndStartAgain(false);
  await passes(29 * 60_000);
  expect(openPayments()).toMatchObject([{ isUndecided: false }]);
  await passes(11 * 60_000);
  expect(openPayments()).toEqual([]);
  expect(lastToast()).toBeUndefined();
});

it('the server gets the query with which the bank sent the player back, or the order in code', async () => {
  await begin();
  gatewaySays('CHARGED', { url: 'https://pay.example/end?order_id=VQ1&signature=a%2Bb#top' });
  await passes(0);
  await begin();
  gatewaySays('PAID & DONE');
  await passes(0);
  expect(requests('updateOrderStatus').map(({ url }) => url.split('?')[1])).toEqual([
    'order_id=VQ1&signature=a%2Bb&source=JUSPAY',
    'order_id=VQ1&status=PAID%20%26%20DONE&source=JUSPAY',
  ]);
});

it('no log tells how to pay', async () => {
  await begin();
  gatewaySays('CHARGED');
  await passes(0);
  const logs = JSON.stringify(requests('OrderLog').map(({ body }) => body));
  expect(logs).toContain('"cardNumber":"4111","cardSecurityCode":3');
  for (const secret of ['1111 1111', 'secret', 'Asha', '"12"']) expect(logs).not.toContain(secret);
});
