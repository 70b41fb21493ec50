import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { GamesController } from '../../engine/GamesController';
import { TIMER_TYPE } from '../../engine/protocol/enums';
import { UserInfo } from '../../foundation/UserInfo';
import { openTable, startStore, type TableFields } from '../../testing/store';
import { useGiveWay } from './useGiveWay';

const me = 1;
const onScreen = 7;
const elsewhere = 9;

const { playerMove, graceMove } = TIMER_TYPE;

const turn = (
  currentPlayer: number,
  timerType: typeof playerMove | typeof graceMove = playerMove,
): TableFields => ({
  currentState: 'running',
  running: { currentPlayer, currentTimer: { timerType } },
});

it.each<[why: string, tableId: number, before: TableFields, after: TableFields, closes: boolean]>([
  ['the turn begins', onScreen, turn(2), turn(me), true],
  ['the last seconds begin', onScreen, turn(me), turn(me, graceMove), true],
  ['the turn is over', onScreen, turn(me), turn(2), false],
  ['a turn begins elsewhere', elsewhere, turn(2), turn(me), false],
  ['the last seconds begin elsewhere', elsewhere, turn(me), turn(me, graceMove), true],
])('%s', (_why, tableId, before, after, closes) => {
  const store = startStore();
  UserInfo.getInstance().userId = me;
  const put = (id: number, fields: TableFields) => {
    openTable({ ...fields, common: { tableId: id, playerList: [{ id: me, state: 'playing' }] } });
    GamesController.setCurrentTableId(onScreen);
  };
  for (const id of [elsewhere, onScreen]) put(id, turn(2));
  put(tableId, before);
  const close = jest.fn();
  renderHook(() => useGiveWay(close), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  close.mockClear();
  act(() => put(tableId, after));
  expect(close).toHaveBeenCalledTimes(closes ? 1 : 0);
});
