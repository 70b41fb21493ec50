import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useOpenScreen } from '@/components/useOpenScreen';
import { ROUTES } from '@/constants/routes';
import { MILLISEC_IN_A_DAY } from '@/constants/timing';
import { httpRequest } from '@/core/http/httpRequest';
import { addGameSlices } from '@/store/gameSlices';
import { withStore } from '@/store/withStore';
import { HelpWithRecentGames } from './HelpWithRecentGames';

jest.mock('@react-navigation/native', () => ({ useRoute: () => ({}) }));
jest.mock('@/components/useOpenScreen');
jest.mock('@/core/http/httpRequest');

const openScreen = jest.fn();
jest.mocked(useOpenScreen).mockReturnValue(openScreen);
const answer = (data: object) => jest.mocked(httpRequest).mockResolvedValueOnce({ data } as never);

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
  answer({});
  render(<Screen />);
  const oldest = game(3, 2);
  answer({ myGamesList: [oldest, game(1, 0), game(2, 1, { gameCancelled: true })] });
  fireEvent.press(await screen.findByText('Try Again'));

  await screen.findByText('Showing 3 recent games played in the last 15 days');
  const marks = screen.getAllByText(/^(Today|Yesterday|Cancelled)$/);
  expect(marks.map(({ props }) => props.children)).toEqual(['Today', 'Cancelled', 'Yesterday']);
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
