/*
 * Follows one table through the statement list: still joined, just left, settled by a fresh
 * answer, and then a failed request. The test holds back each answer, so it can look at the list
 * in between.
 */
import { act, render, screen } from '@testing-library/react-native';
import { httpRequest } from '@/core/http/httpRequest';
import { NETWORK_ERROR_MESSAGE } from '@/foundation/http/sendRequest';
import { showToast } from '@/platform/toast';
import { store } from '@/store';
import { addGameSlices } from '@/store/gameSlices';
import { withStore } from '@/store/withStore';
import { AccountStatementList } from './AccountStatementList';

jest.mock('@/components/useOpenScreen');
jest.mock('@/core/http/httpRequest');
jest.mock('@/platform/toast');

const List = withStore(AccountStatementList);
/**
 * Replaces the joined games in the store, as a message from the server would; `act` lets the list
 * react before the next check.
 */
const sitAt = (joinedGames: object) =>
  act(async () => {
    const payload = { joinedGames };
    store.dispatch({ type: 'GET_JOINED_GAMES_VIA_WS_SUCCEEDED', payload } as never);
  });

it('a game that ends while the statement is read is never told by its amounts from before', async () => {
  addGameSlices();
  await sitAt({ 7: {} });
  const table = { id: 1, date: '2026-12-24T10:00:00Z', title: 'Points Table', isGameTxn: true };
  const entry = { ...table, tableId: 7, amountOut: 80, finalAmount: 0 };
  // Holds the resolver of the latest statement request, so calling it answers that one. Other
  // addresses get an empty reply at once.
  let answer = (_entries: object[]) => {};
  jest.mocked(httpRequest).mockImplementation(async ({ url }) => {
    if (url !== '/chips/statement/mini') return {} as never;
    const data = await new Promise<object[]>((resolve) => (answer = resolve));
    return { data } as never;
  });
  render(<List />);
  await act(async () => answer([entry]));
  expect(screen.getByText('currently playing')).toBeOnTheScreen();

  // The old entry still has 80 out and 0 back, which would read as a loss of 80. Until the new
  // answer comes, the row must keep its former text.
  await sitAt({});
  expect(screen.getByText('currently playing')).toBeOnTheScreen();
  // 40 back for 80 out leaves a loss of 40.
  await act(async () => answer([{ ...entry, finalAmount: 40 }]));
  expect(screen.getByText('- ₹ 40')).toBeOnTheScreen();

  // Joining again makes the list ask once more; losing the network then offers a retry in place,
  // without a toast.
  jest.mocked(httpRequest).mockRejectedValue(new Error(NETWORK_ERROR_MESSAGE));
  await sitAt({ 7: {} });
  expect(screen.getByText('Retry')).toBeOnTheScreen();
  expect(showToast).not.toHaveBeenCalled();
});
