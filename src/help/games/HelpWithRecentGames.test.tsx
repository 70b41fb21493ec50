/*
 * Runs the list of recent games against a mocked HTTP layer and a real store, from a failed load
 * through a retry to opening a game. The last test also covers the list of transactions, since
 * both must load once however often the language changes.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useOpenScreen } from '@/components/useOpenScreen';
import { ROUTES } from '@/constants/routes';
import { MILLISEC_IN_A_DAY } from '@/constants/timing';
import { httpRequest } from '@/core/http/httpRequest';
import { store } from '@/store';
import { addGameSlices } from '@/store/gameSlices';
import { withStore } from '@/store/withStore';
import { HelpWithTxns } from '../transactions/HelpWithTxns';
import { HelpWithRecentGames } from './HelpWithRecentGames';

jest.mock('@react-navigation/native', () => ({ useRoute: () => ({}) }));
jest.mock('@/components/header/Header', () => ({ Header: () => null }));
jest.mock('@/components/useOpenScreen');
jest.mock('@/core/http/httpRequest');

const openScreen = jest.fn();
jest.mocked(useOpenScreen).mockReturnValue(openScreen);
/**
 * Queues one answer for one request, so answers are used up in the order in which they were
 * queued.
 */
const answer = (data: object) => jest.mocked(httpRequest).mockResolvedValueOnce({ data } as never);

/**
 * The second argument is the age in days: game(3, 2) ended two days ago. Details override the
 * defaults.
 */
const game = (gameId: number, days: number, details = {}) => ({
  gameId,
  variantType: 100,
  endTime: Date.now() - days * MILLISEC_IN_A_DAY,
  entryFee: 10,
  numberOfDeals: 1,
  maxPlayers: 2,
  ...details,
});

const Screen = withStore(HelpWithRecentGames);
beforeAll(addGameSlices);

it('tells of an answer without games, then shows them by day and opens the one that is pressed', async () => {
  // An answer without myGamesList counts as a failure, which is what brings up the retry button.
  answer({});
  render(<Screen />);
  const oldest = game(3, 2);
  answer({ myGamesList: [oldest, game(1, 0), game(2, 1, { gameCancelled: true })] });
  fireEvent.press(await screen.findByText('Try Again'));

  await screen.findByText('Showing 3 recent games played in the last 15 days');
  const marks = screen.getAllByText(/^(Today|Yesterday|Cancelled)$/);
  expect(marks.map(({ props }) => props.children)).toEqual(['Today', 'Cancelled', 'Yesterday']);
  // The oldest game came first in the answer, yet its card is the third: the list puts the newest
  // on top.
  fireEvent.press(screen.getAllByTestId('game')[2] as never);
  expect(openScreen).toHaveBeenCalledWith(ROUTES.GameHelp, { gameItem: oldest });
});

it('offers a call to who has played none', async () => {
  answer({ myGamesList: [] });
  render(<Screen />);
  await screen.findByText('No games played in the last 15 days');
  await act(async () => {});
  expect(screen.getByText('Call now')).toBeOnTheScreen();
});

it.each([
  ['games', 'hi', HelpWithRecentGames],
  ['transactions', 'ta', HelpWithTxns],
])('asks for %s once, though the language, %s, is known later', async (_what, lang, List) => {
  // The reset drops call counts and answers left by earlier tests, without which the count below
  // would be off.
  const request = jest.mocked(httpRequest).mockReset();
  request.mockResolvedValue({ data: {} } as never);
  const Linked = withStore(List);
  render(<Linked />);
  const news = { type: 'LANGUAGE_UPDATE_HELP_CENTER', payload: { lang } } as const;
  await act(async () => store.dispatch(news));
  expect(request).toHaveBeenCalledTimes(1);
});
