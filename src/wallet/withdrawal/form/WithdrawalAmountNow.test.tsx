/*
 * Runs the whole withdrawal form against a scripted server, with the real store and the real form
 * logic. The open helper sets what the request for money and the later list answer, and withdraw
 * types an amount and taps twice. From there the tests follow each ending: placed, refused,
 * unknown, waiting for a code, or held back by the warning. They check how many requests went out
 * and under which ids, as a repeated request could move money twice.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { useOpenScreen } from '@/components/useOpenScreen';
import { ROUTES } from '@/constants/routes';
import { analyticManager } from '@/core/analytics';
import { getUserSummary } from '@/core/api/userApi';
import { httpRequest } from '@/core/http/httpRequest';
import { UserInfo } from '@/core/identity/UserInfo';
import { store } from '@/store';
import { WithdrawalAmountNow } from './WithdrawalAmountNow';

// Stands in for navigation, so the form counts as focused without a navigation container around
// it.
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
jest.mock('@/components/useOpenScreen');
jest.mock('@/core/http/httpRequest');
// Lets each request through at once; the location check isn't part of these tests.
jest.mock('@/location/passLocationGate', () => ({
  passLocationGate: (_occasion: unknown, goOn: () => unknown) => goOn(),
}));
jest.useFakeTimers();

const openScreen = jest.fn();
jest.mocked(useOpenScreen).mockReturnValue(openScreen);

// Each player starts without open requests.
let lastPlayer = 0;
// The id changes between tests but not within one. A test that opens the form twice relies on
// this, because the second form has to find the request that the first left open.
beforeEach(() => UserInfo.getInstance().setUserId(++lastPlayer));

/**
 * The number is long enough to tell a full account number in a report from its last four digits,
 * 9012.
 */
const bank = { accountNumber: '123456789012', ifsc: 'HDFC0000123', name: 'Asha Rao', kycStatus: 4 };
const lostAnswer = new Error('Network Error');
/**
 * The shape in which a refusal by the server is thrown: a list, as there can be more than one
 * reason.
 */
const refused = (code: string, message: string) => [{ code, message }];
/**
 * The id becomes the last digit of the minute, so it has to be a single digit: withdrawal 2 is
 * made at 10:42.
 */
const withdrawal = (id: number) => ({
  id,
  amount: 500,
  accountNumber: bank.accountNumber,
  status: 1,
  createdAt: `2026-12-24T10:4${id}:00`,
});

/** What the server answers to the request for money, and then to the one for the list. */
interface Answers {
  request?: unknown;
  /**
   * Applies only after money was requested; until then the list holds just withdrawal 1.
   */
  list?: unknown;
  isImpsDown?: boolean;
}

/**
 * The list and the request for money share a URL, and only the latter has a body.
 */
const asked = () =>
  jest
    .mocked(httpRequest)
    .mock.calls.filter(([{ url, body }]) => url === '/chips/withdrawal' && body);

async function open({ request = {}, list = {}, isImpsDown = false }: Answers) {
  let isRequested = false;
  // Keyed by method and URL, since one URL serves two purposes. The values are functions so that
  // each call sees the current isRequested.
  const replies: Record<string, () => unknown> = {
    'POST /chips/withdrawal': () => {
      isRequested = true;
      return request;
    },
    'GET /chips/withdrawal': () => (isRequested ? list : { 1: withdrawal(1) }),
    'GET /user/banks/list': () => [bank],
    'GET /chips/vpa/list': () => [{ accountNumber: 'asha@okaxis' }],
    'GET /user/analyticsData': () => ({ withdrawalProcessedCount: 1 }),
    'GET /user/summary': () => ({ realChips: { withdrawable: 2500.5 } }),
    'GET /v2/downtime/withdrawal-summary': () => ({ isImpsDown }),
  };
  jest.mocked(httpRequest).mockReset();
  jest.mocked(httpRequest).mockImplementation(async ({ method = 'GET', url }) => {
    const reply = replies[`${method} ${url}`]?.() ?? {};
    // Unlike refusals, the accounts are a successful reply that is also an array, so the first
    // item is checked for a code. The fallback keeps an empty array from breaking that check.
    if (reply instanceof Error || (Array.isArray(reply) && 'code' in (reply[0] ?? {}))) throw reply;
    return { data: reply } as never;
  });
  openScreen.mockReset();
  // Puts the balance of 2500.5 in the store before the form first renders.
  await store.dispatch(getUserSummary());
  render(
    <Provider store={store}>
      <WithdrawalAmountNow />
    </Provider>,
  );
  await act(async () => {});
}

const field = () => screen.getByLabelText(/^Enter Amount/);

async function withdraw(amount: string) {
  fireEvent.changeText(field(), amount);
  const button = screen.getByRole('button', { name: 'Withdraw Now' });
  // Both taps come before any answer, and the five seconds then let the follow-up requests and
  // their waits finish.
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
    await jest.advanceTimersByTimeAsync(5000);
  });
}

it('asks once for the money, however often the button is tapped, and shows how it gets on', async () => {
  // Withdrawal 1 was there before the request, so 2 is the new one, and its details must be the
  // ones opened.
  await open({ list: { 1: withdrawal(1), 2: withdrawal(2) } });
  await withdraw('500');
  expect(asked().map(([{ body }]) => body)).toEqual([
    expect.objectContaining({ accountNumber: bank.accountNumber, amount: '500', codeLength: 4 }),
  ]);
  const params = { transactionDetails: withdrawal(2), source: 'WithdrawalInProgress' };
  expect(openScreen.mock.calls).toEqual([[ROUTES.WithdrawalTxnDetails, params]]);
  expect(field().props.value).toBe('');
});

it('reports of an account no more than the end of its number, or what follows the "@"', async () => {
  const report = jest.spyOn(analyticManager.MixPanelEvents, 'recordEventMixPanel');
  // IMPS is down so that a slow bank account gets reported as well as a UPI one.
  await open({ isImpsDown: true });
  await withdraw('500');
  fireEvent.press(screen.getByText('Change'));
  fireEvent.press(screen.getByText('asha@okaxis'));
  await withdraw('500');
  const reports = JSON.stringify(report.mock.calls);
  expect(reports).toContain('"selectedInstrument":"9012"');
  expect(reports).toContain('"selectedInstrument":"okaxis"');
  // Neither the full number nor the part before the "@" may occur anywhere in what was recorded.
  expect(reports).not.toMatch(/123456789012|asha@/);
});

// The list settles what the lost answer left open. If it has a new withdrawal, the details open
// and the field is emptied; if not, or if the list is lost as well, a note appears and the 500
// stays for another try.
it.each([
  ['the list has it', { list: { 1: withdrawal(1), 2: withdrawal(2) } }, undefined, ''],
  ['the list does not have it', { list: { 1: withdrawal(1) } }, /^Not placed yet/, '500'],
  ['the list is lost too', { list: lostAnswer }, /^We could not find out/, '500'],
])('when the answer is lost and %s', async (_what, answers, told, amountLeft) => {
  await open({ request: lostAnswer, ...answers });
  await withdraw('500');
  expect(openScreen).toHaveBeenCalledTimes(told ? 0 : 1);
  if (told) expect(screen.getByText(told)).toBeTruthy();
  expect(field().props.value).toBe(amountLeft);
});

it('says that a withdrawal is placed that nobody heard of, and asks for another at the next tap', async () => {
  await open({ request: lostAnswer, list: lostAnswer });
  await withdraw('500');
  // Leaves the screen with the first request unresolved, as a player might, and opens it anew.
  screen.unmount();
  await open({ request: { id: 2 }, list: { 1: withdrawal(1), 2: withdrawal(2) } });
  await withdraw('500');
  // The time is that of withdrawal 2. The player gets this note instead of the details, because
  // the tap may have been meant as a second withdrawal.
  const told = 'This withdrawal is placed, once (10:42 AM). For another like it, tap again.';
  expect(screen.getByText(told)).toBeTruthy();
  expect(openScreen).not.toHaveBeenCalled();
  await withdraw('500');
  // The second open reset the mock, so these are only the requests made since then: the one that
  // settled the old withdrawal and the one for another. They need different ids, or the server
  // couldn't tell them apart.
  const [once, again] = asked().map(([{ headers }]) => headers?.['zp-request-id']);
  expect(again).not.toBe(once);
  expect(openScreen).toHaveBeenCalledTimes(1);
});

it('says that the money is on its way when only the list is missing', async () => {
  await open({ list: lostAnswer });
  await withdraw('500');
  expect(screen.getByText(/^Your withdrawal request is placed/)).toBeTruthy();
  expect(field().props.value).toBe('');
});

it('leads on to the code that the server wants', async () => {
  // The wanted code is second in the list, so looking only at the first reason would miss it.
  await open({ request: [...refused('1', ''), ...refused('4012', 'Enter the code')] });
  await withdraw('500');
  expect(openScreen.mock.calls).toEqual([[ROUTES.WithdrawOTP]]);
});

it('fills in all that may go when the server wants the whole balance out', async () => {
  await open({ request: refused('4031', 'Please withdraw everything') });
  await withdraw('500');
  expect(screen.getByText('Please withdraw everything')).toBeTruthy();
  // The balance of 2500.5 is written with two decimals and replaces the 500 typed before.
  expect(field().props.value).toBe('2500.50');
});

it('sends nothing to a slow account unless the player says so, each time anew', async () => {
  const ulmarcExperiments = { withdrawalDiscourageFlowExperiment: { value: 'TEST_A' } };
  // The warning appears only with this experiment on. The earlier test with IMPS down runs without
  // it and sends straight away.
  store.dispatch({ type: 'GET_APP_CONFIG_SUCCEEDED', payload: { ulmarcExperiments } });
  await open({ isImpsDown: true });
  const press = (name: string) => act(async () => fireEvent.press(screen.getByText(name)));
  await withdraw('500');
  // Picks the slow account but then backs out, so nothing may be sent.
  await press('Continue with HDFC');
  await press('Try later');
  await withdraw('500');
  // The pick from the first sheet must not carry over. Continue without a new pick therefore leads
  // to the choice of method and sends nothing.
  await press('Continue');
  expect(asked()).toEqual([]);
  expect(screen.getByText('Select withdrawal method')).toBeTruthy();

  // Choosing the same bank again is no consent either; the warning returns and needs both the pick
  // and Continue before the one request goes out.
  await press('HDFC 123456789012');
  await withdraw('500');
  await press('Continue with HDFC');
  await press('Continue');
  expect(asked()).toHaveLength(1);
});
