/*
 * Runs the status page on the real store, with a mocked request function and fake time. The helper
 * open puts a withdrawal in the past, fills the store with it and renders the page; pass moves the
 * clock and lets answers arrive; questions counts the requests to one path. Tests change the
 * object that open returned, and the page learns of it with its next request.
 */
import { useRoute } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { httpRequest } from '@/core/http/httpRequest';
import { type AppActivity, onAppStateChange } from '@/platform/appState';
import { store } from '@/store';
import { getWithdrawStatement } from '../../walletApi';
import { WithdrawalTxnDetails } from './WithdrawalTxnDetails';

jest.mock('@react-navigation/native', () => ({
  useIsFocused: () => true,
  useRoute: jest.fn(),
}));
jest.mock('@/components/useOpenScreen', () => ({ useOpenScreen: () => jest.fn() }));
jest.mock('@/core/http/httpRequest');
jest.mock('@/lobby/RecommendedGames', () => ({ RecommendedGames: () => null }));
// The app starts out active, since the page's repeated requests pause in any other state.
jest.mock('@/platform/appState', () => ({
  currentAppState: jest.fn(() => 'active'),
  onAppStateChange: jest.fn(() => () => {}),
}));
jest.useFakeTimers();

const now = Date.parse('2024-12-20T10:00:00Z');
const second = 1000;
const minute = 60 * second;
const hour = 60 * minute;

/** Opens a withdrawal that was placed some time ago; the answer changes what the server says of it. */
async function open({ ago = 0, status = 1, source = 'TxnComponent', changes = {} }) {
  jest.setSystemTime(now);
  const createdAt = new Date(now - ago).toISOString();
  const withdrawal = {
    id: 7,
    amount: 250,
    accountNumber: 'asha@ybl',
    fullName: 'Asha Rao',
    status,
    createdAt,
    updatedAt: createdAt,
    ...changes,
  };
  jest
    .mocked(useRoute)
    .mockReturnValue({ params: { transactionDetails: withdrawal, source } } as never);
  // Drops the answers of the previous test. The new ones copy the withdrawal for each request, so
  // a later change to it does not touch what the store already holds.
  jest.mocked(httpRequest).mockReset();
  jest
    .mocked(httpRequest)
    .mockImplementation(
      async ({ url }) =>
        ({ data: url === '/chips/withdrawal' ? { 7: { ...withdrawal } } : undefined }) as never,
    );
  // The screens before this one have just read the list.
  await store.dispatch(getWithdrawStatement());
  // Clears the calls but keeps the implementation, so questions counts from the page's own first
  // request.
  jest.mocked(httpRequest).mockClear();
  render(
    <Provider store={store}>
      <WithdrawalTxnDetails />
    </Provider>,
  );
  // Lets the requests made on mount settle before a test looks at the screen.
  await act(async () => {});
  return withdrawal;
}

const pass = (ms: number) => act(async () => jest.advanceTimersByTime(ms));
const questions = (path = '/chips/withdrawal') =>
  jest.mocked(httpRequest).mock.calls.filter(([{ url }]) => url === path).length;

it('follows a new withdrawal until the money is there', async () => {
  const withdrawal = await open({ source: 'WithdrawalOtp' });
  expect(screen.getByText('Withdrawal request placed')).toBeTruthy();
  await pass(10 * second);
  expect(screen.getByText('50')).toBeTruthy();
  // One request on opening and one after each 3 seconds: at 0, 3, 6 and 9.
  expect(questions()).toBe(4);

  // The request at 12 seconds brings the end. The 12,900 ms between createdAt and updatedAt are
  // told as 12 secs, rounded down.
  withdrawal.status = 8;
  withdrawal.updatedAt = new Date(now + 12_900).toISOString();
  await pass(3 * second);
  expect(screen.getByText('Withdrawal request completed')).toBeTruthy();
  expect(screen.queryByText(/Deposited in/)).toBeNull();
  await pass(2 * second);
  expect(screen.getByText('Lightning Fast • Deposited in 12 secs')).toBeTruthy();
  // A completed withdrawal sets the pause to null, so a whole minute adds no request.
  const asked = questions();
  await pass(minute);
  expect(questions()).toBe(asked);
});

it('reads the balance again when a withdrawal has failed and the money is back', async () => {
  const withdrawal = await open({});
  await pass(6 * second);
  expect(questions('/user/summary')).toBe(1);
  // The balance is read on opening and again when the progress changes; the 6 seconds before this
  // line changed nothing and left the count at 1.
  withdrawal.status = 3;
  await pass(6 * second);
  expect(questions('/user/summary')).toBe(2);
});

it('asks for nothing while the app is away', async () => {
  await open({});
  const [listener] = jest.mocked(onAppStateChange).mock.lastCall ?? [];
  const { currentAppState } = jest.requireMock('@/platform/appState');
  const become = (activity: AppActivity) =>
    act(async () => {
      // The state has to change before the listener runs, because useSyncExternalStore reads
      // currentAppState again when it is notified.
      currentAppState.mockReturnValue(activity);
      listener?.(activity);
    });
  await become('background');
  await pass(minute);
  expect(questions()).toBe(1);
  await become('active');
  await pass(3 * second);
  expect(questions()).toBe(2);
});

// Each row holds a name, the age, the status and the expected texts. After 20 seconds the
// countdown shows 60 - 20 = 40, because the default source counts as the list.
it.each([
  ['20 seconds', 20 * second, 1, ['40', 'Bank is processing your request']],
  ['5 minutes', 5 * minute, 5, [/^Expected by: .*\(2 hours\)$/, /has been sent to the bank/]],
  ['3 hours', 3 * hour, 9, [/^Expected by: 23 Dec, /, /The bank has accepted your request/]],
  ['5 days', 120 * hour, 1, [/taking longer than usual/]],
  ['a failure', hour, 14, ['Withdrawal request failed', 'Withdrawal via UPI failed']],
])('tells after %s where the money is', async (_when, ago, status, told) => {
  await open({ ago, status });
  for (const text of told) expect(screen.getByText(text)).toBeTruthy();
});

it('explains a failure to who asks for support', async () => {
  await open({ status: 3 });
  fireEvent.press(screen.getByText('Customer Support'));
  expect(screen.getByText('Your withdrawal request for ₹250 has failed')).toBeTruthy();
});
