import { fireEvent, render, screen } from '@testing-library/react-native';
import { store } from '@/store';
import { addGameSlices } from '@/store/gameSlices';
import { withStore } from '@/store/withStore';
import { RunningGamesBubble } from './RunningGamesBubble';

const mockCallingTables = jest.fn();
jest.mock('@gameplay-sdk', () => ({
  ...jest.requireActual('@gameplay-sdk'),
  JoinedTable: () => null,
  TablesFromLobby: () => null,
  useCallingTables: () => mockCallingTables(),
}));

const Bubble = withStore(RunningGamesBubble);
const game = (shortName: string) => ({
  gameId: 2001,
  shortName,
  entryFee: 5,
  tableType: '',
});
const shown = () =>
  screen
    .queryAllByRole('button', { name: /^Back to your table/ })
    .map((table) => table.props.accessibilityLabel.replace('Back to your table, ', ''));

beforeAll(addGameSlices);
beforeEach(() => {
  mockCallingTables.mockReturnValue([]);
  const games = { 905: game('Pool'), 1200: game('Deals'), 1187: game('Points') };
  store.dispatch({ type: 'GET_JOINED_GAMES_SUCCEEDED', payload: { games } } as never);
});

it('shows the latest table, and all in their order when it is opened', () => {
  render(<Bubble />);
  expect(shown()).toEqual(['Deals 5 Chips']);
  fireEvent.press(screen.getByRole('button', { name: 'Show all 3 tables' }));
  expect(shown()).toEqual(['Pool 5 Chips', 'Points 5 Chips', 'Deals 5 Chips']);
});

it('shows the table that waits for the player, and of two the one with less time', () => {
  mockCallingTables.mockReturnValue([1187, 905]);
  render(<Bubble />);
  expect(shown()).toEqual(['Points 5 Chips']);
});
