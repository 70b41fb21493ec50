import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { sdkUserApi } from '../../api/sdkUserApi';
import { GamesController } from '../../engine/GamesController';
import { setLeaveTableDialog, setScoreWindowVisibility } from '../../store/uiGamePlayActions';
import { openTable, startStore } from '../../testing/store';
import { Countdowns } from './Countdowns';

it('leaves time to read the results of a last game, and then makes way for the news that it is over', async () => {
  jest.useFakeTimers();
  jest.spyOn(sdkUserApi, 'getStoreUserSummary').mockResolvedValue({} as never);
  jest.spyOn(GamesController, 'getJoinedGames').mockResolvedValue({ data: {} });
  const store = startStore();
  openTable({ currentState: 'settlement', common: { tableId: 9, isLastGame: true } });
  render(
    <Provider store={store}>
      <Countdowns tableId={9} isOutcomeOut hasEveryoneDeclared />
    </Provider>,
  );
  act(() => {
    setScoreWindowVisibility(9, true);
    setLeaveTableDialog(9, true);
  });
  const areOpenAfter = async (ms: number) => {
    await act(() => jest.advanceTimersByTimeAsync(ms));
    return store.getState().uiGamePlayReducer.tables[9]?.scoreWindowVisibility;
  };
  expect(await areOpenAfter(9000)).toBe(true);
  expect(await areOpenAfter(2000)).toBe(false);
  jest.useRealTimers();
});
