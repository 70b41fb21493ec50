/*
 * Renders the list of past withdrawals against the real store with a mocked HTTP layer. One test
 * covers the retry after a failed load, the other the polling that turns a running withdrawal into
 * a failed one and refreshes the balance.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { httpRequest } from '@/core/http/httpRequest';
import { store } from '@/store';
import { withStore } from '@/store/withStore';
import { WithdrawalTransactions } from './WithdrawalTransactions';

// The screen counts as focused and, below, the app as active.
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
jest.mock('@/components/useOpenScreen');
jest.mock('@/core/http/httpRequest');
jest.mock('@/platform/appState', () => ({
  currentAppState: () => 'active',
  onAppStateChange: () => () => {},
}));

const Past = withStore(WithdrawalTransactions);

it('past withdrawals that did not come can be asked for again', async () => {
  // Just the first request is rejected; the lasting answer is set before "Try Again" is pressed,
  // so the retry finds it.
  jest.mocked(httpRequest).mockRejectedValueOnce(new Error('The server failed'));
  render(<Past />);
  const again = await screen.findByText('Try Again');
  const withdrawal = { id: 1, amount: 500, accountNumber: 'asha@okaxis', status: 8 };
  jest.mocked(httpRequest).mockResolvedValue({ data: { 1: withdrawal } } as never);
  fireEvent.press(again);
  expect(await screen.findByText('₹ 500')).toBeOnTheScreen();
});

it('a withdrawal that fails while it is looked at says so, and its money is in the balance', async () => {
  jest.useFakeTimers();
  const withdrawal = { id: 1, amount: 500, accountNumber: 'asha@okaxis', status: 5 };
  // Replies depend on the current status: 4500 while the 500 is on its way, 5000 once it is back.
  // The spread gives each reply its own copy, so changing the status later cannot alter what the
  // store already holds.
  jest.mocked(httpRequest).mockImplementation(async ({ url }) => {
    const summary = { realChips: { withdrawable: withdrawal.status === 14 ? 5000 : 4500 } };
    return { data: url === '/user/summary' ? summary : { 1: { ...withdrawal } } } as never;
  });
  render(<Past />);
  expect(await screen.findByText('In Progress')).toBeOnTheScreen();
  withdrawal.status = 14;
  // Fake time has to pass the polling interval, and act lets the replies reach the screen.
  await act(() => jest.advanceTimersByTimeAsync(8000));
  expect(screen.getByText('Failed')).toBeOnTheScreen();
  expect(store.getState().userSummaryReducer.userSummary.realChips.withdrawable).toBe(5000);
});
