/*
 * Shows the table screen while its code cannot be loaded, then lets the import succeed and expects
 * the table without any further action.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { GamePlay } from '.';

let mockIsOnline = false;
const mockTable = () => <Text>The table</Text>;
jest.mock('./LoadedGamePlay', () => {
  if (!mockIsOnline) throw new Error('Offline');
  return { LoadedGamePlay: mockTable };
});

it('opens a table whose code was cut off on its way as soon as the line is back', async () => {
  jest.useFakeTimers();
  render(<GamePlay />);
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(screen.queryByText('The table')).toBeNull();

  mockIsOnline = true;
  // Tries at 0, 1500, 3000 and 4500 ms have failed; the one at 6000 falls within these 2000 ms.
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(screen.getByText('The table')).toBeTruthy();
});
