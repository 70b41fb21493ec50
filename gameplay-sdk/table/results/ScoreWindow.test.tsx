import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { updateGamePlay } from '../../store/updateGamePlay';
import { openTable, startStore, type TableFields, tableWith } from '../../testing/store';
import { ScoreWindow } from './ScoreWindow';

jest.mock('./ResultScreen', () => ({ ResultScreen: () => null }));

it('gives way to START GAME once enough friends are back, and stays away', () => {
  const store = startStore();
  const friends = (count: number, currentState: TableFields['currentState']): TableFields => ({
    currentState,
    common: {
      tableId: 7,
      tableType: 'PRIVATE',
      minPlayers: 1,
      playerList: [{ id: 1 }, { id: 2 }].slice(0, count),
    },
    settlement: { showScoreWindow: true },
  });
  openTable(friends(1, 'ready'));
  render(
    <Provider store={store}>
      <ScoreWindow />
    </Provider>,
  );
  const isOpen = () => store.getState().uiGamePlayReducer.tables[7]?.scoreWindowVisibility;
  const tell = (fields: TableFields) => act(() => updateGamePlay('', tableWith(fields)));
  expect(isOpen()).toBe(true);
  tell(friends(2, 'ready'));
  expect(isOpen()).toBe(false);
  tell(friends(2, 'timerRunning'));
  expect(isOpen()).toBe(false);
});
