/*
 * Switches between two open tables and checks that no single draw mixes the id of one with the
 * card or the player of the other. A small component inside ShownTable reads all three through
 * separate hooks and reports them to a mock.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { useCurrentSeats, useCurrentTable, useCurrentTableId } from '../store/hooks';
import { setPlayerMeAndRestPlayers } from '../store/uiGamePlayActions';
import { updateCurrentTableId } from '../store/updateGamePlay';
import { openTable, startStore } from '../testing/store';
import { ShownTable } from './ShownTable';

/**
 * Keeps the values of every draw, also of those that are replaced before the screen can be looked
 * at.
 */
const draw = jest.fn();

function Table() {
  const tableId = useCurrentTableId();
  const joker = useCurrentTable((table) => table.common.joker);
  const [me] = useCurrentSeats();
  draw(tableId, joker, me.displayName);
  return <Text>{tableId}</Text>;
}

it('never draws parts of two tables together', () => {
  const store = startStore();
  for (const [tableId, joker] of [
    [9, '9h'],
    [12, '12s'],
  ] as const) {
    openTable({ common: { tableId, joker } });
    setPlayerMeAndRestPlayers(tableId, [{ displayName: `Player of ${tableId}` }, []]);
  }
  render(
    <Provider store={store}>
      <ShownTable>
        <Table />
      </ShownTable>
    </Provider>,
  );
  // Table 12 was opened last and is on screen, so this switches back to 9.
  act(() => updateCurrentTableId(9));
  expect(screen.getByText('9')).toBeTruthy();
  // Goes through all draws, not just the last, since a mixture could appear for one draw only.
  for (const [tableId, ...parts] of draw.mock.calls) {
    expect(parts).toEqual([tableId === 9 ? '9h' : '12s', `Player of ${tableId}`]);
  }
});
