/*
 * Renders the games of an entry with the real store and a mocked request function, and checks the
 * amounts and invoices a player sees. The first test holds back the replies and settles them one
 * by one, to see that each lands in the box of its own game. The other two change the shared entry
 * to cover Points tables and cancelled games.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { httpRequest } from '@/core/http/httpRequest';
import { store } from '@/store';
import type { AccountStatementEntry } from '../walletRecords';
import { GameDetailsModal } from './GameDetailsModal';

jest.mock('@/core/http/httpRequest');

/**
 * Against the 100 paid in, the three games come to a win of 50, a loss of 40 and a loss of 100.
 */
const entry: AccountStatementEntry = {
  id: 1,
  date: '2024-12-20T10:00:00Z',
  title: 'Pool Table',
  modalTitle: 'Pool 101',
  isGameTxn: true,
  amountIn: 100,
  tableId: 7,
  gameDetails: [
    { gameId: 11, totalAmount: 150 },
    { gameId: 12, totalAmount: 60 },
    { gameId: 13, totalAmount: 0 },
  ],
};

/**
 * The number carries the game's id, so the text on the screen tells whose reply it is.
 */
const invoiceOf = (gameId: number) => ({
  data: { invoiceNo: `invoice ${gameId}`, invoiceDate: '2024-12-20T10:00:00Z' },
});

test('a box shows the invoice of its own game, whatever became of the others', async () => {
  // Holds the unsettled promise of each game by its id. A second request for the same game
  // replaces the first, so answer settles the newest one.
  const answers = new Map<
    unknown,
    { resolve: (reply: never) => void; reject: (e: Error) => void }
  >();
  jest
    .mocked(httpRequest)
    .mockImplementation(
      ({ params }) =>
        new Promise((resolve, reject) => answers.set(params?.gameId, { resolve, reject })),
    );
  render(
    <Provider store={store}>
      <GameDetailsModal entry={entry} />
    </Provider>,
  );
  expect(screen.getByText('₹50')).toBeTruthy();
  expect(screen.getByText('-₹40')).toBeTruthy();
  expect(screen.getByText('-₹100')).toBeTruthy();

  const press = (gameId: number) =>
    fireEvent.press(screen.getByRole('button', { name: `Game Id: ${gameId}` }));
  // The async act lets the state updates that follow the reply finish before the next expectation.
  const answer = (gameId: number) =>
    act(async () => answers.get(gameId)?.resolve(invoiceOf(gameId) as never));
  const download = () => screen.queryByRole('button', { name: 'Download Invoice' });

  press(11);
  await answer(11);
  expect(screen.getByText('invoice 11')).toBeTruthy();
  expect(download()).toBeTruthy();

  // A failed request offers no download; Try Again has to send a new request, which the next
  // answer settles.
  press(12);
  await act(async () => answers.get(12)?.reject(new Error('500')));
  expect(download()).toBeNull();
  fireEvent.press(screen.getByText('Try Again'));
  await answer(12);
  expect(screen.getByText('invoice 12')).toBeTruthy();

  // Game 13 is opened before anything more is answered for 11, so whatever arrives for 11 must not
  // show in the box that is open now.
  press(11);
  press(13);
  await answer(11);
  expect(screen.queryByText('invoice 11')).toBeNull();
  await answer(13);
  expect(screen.getByText('invoice 13')).toBeTruthy();
});

test('game cash beyond the result of a Points game leaves no loss to show', () => {
  // 80 lost less 10 of game cash shows as -₹70; 0 less 10 is held at zero and shows without a
  // minus.
  const gameDetails = [
    { gameId: 11, totalAmount: -80, discountAmount: 10 },
    { gameId: 12, totalAmount: 0, discountAmount: 10 },
  ];
  render(
    <Provider store={store}>
      <GameDetailsModal entry={{ ...entry, isPointsGame: true, gameDetails }} />
    </Provider>,
  );
  expect(screen.getByText('-₹70')).toBeTruthy();
  expect(screen.getByText('₹0')).toBeTruthy();
});

test('a game whose fee was given back counts as no loss', () => {
  render(
    <Provider store={store}>
      <GameDetailsModal entry={{ ...entry, isCancelled: true, refundAmount: 100 }} />
    </Provider>,
  );
  // No rupee sign at all, because the component renders nothing for such an entry.
  expect(screen.queryByText(/₹/)).toBeNull();
});
