/*
 * Opens a sheet over one of two tables, changes one table in the store, and checks whether the
 * sheet closes. The calls that matter are those that come after the sheet has opened.
 */
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { GamesController } from '../../engine/GamesController';
import { TIMER_TYPE, type UserStatus } from '../../engine/protocol/enums';
import { UserInfo } from '../../foundation/UserInfo';
import { openTable, startStore, type TableFields } from '../../testing/store';
import { GameplayInfoModal } from './GameplayInfoModal';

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

/**
 * The turn stays with player 2, so only the table's state and the player's own status can make the
 * difference. The later currentState replaces the one spread from turn.
 */
const whileOthersPlay = (currentState: 'running' | 'declare', state: UserStatus): TableFields => ({
  ...turn(2),
  currentState,
  common: { playerList: [{ id: me, state }] },
});

// In useGiveWay a turn on screen is the call "7" and its last seconds "7 at last", a new text that
// closes the sheet again. Table 9 calls only as "9 at last".
it.each<[why: string, tableId: number, before: TableFields, after: TableFields, closes: boolean]>([
  ['the turn begins', onScreen, turn(2), turn(me), true],
  ['the last seconds begin', onScreen, turn(me), turn(me, graceMove), true],
  ['the turn is over', onScreen, turn(me), turn(2), false],
  ['a turn begins elsewhere', elsewhere, turn(2), turn(me), false],
  ['the last seconds begin elsewhere', elsewhere, turn(me), turn(me, graceMove), true],
  [
    'everybody declares',
    onScreen,
    whileOthersPlay('running', 'playing'),
    whileOthersPlay('declare', 'playing'),
    true,
  ],
  [
    'the others declare, after the player has dropped',
    onScreen,
    whileOthersPlay('running', 'Dropped'),
    whileOthersPlay('declare', 'Dropped'),
    false,
  ],
])('%s', (_why, tableId, before, after, closes) => {
  const store = startStore();
  UserInfo.getInstance().userId = me;
  const put = (id: number, fields: TableFields) => {
    const playerList = [{ id: me, state: 'playing' as const }];
    openTable({ ...fields, common: { playerList, ...fields.common, tableId: id } });
    // Keeps table 7 the shown one, whichever table a case has just changed.
    GamesController.setCurrentTableId(onScreen);
  };
  for (const id of [elsewhere, onScreen]) put(id, turn(2));
  put(tableId, before);
  const close = jest.fn();
  render(
    <Provider store={store}>
      <GameplayInfoModal isVisible handleClose={close} contentwidth="90%">
        {null}
      </GameplayInfoModal>
    </Provider>,
  );
  // A turn already running when the sheet opens counts as a new call, since none has been heard
  // yet; that close is forgotten here.
  close.mockClear();
  act(() => put(tableId, after));
  expect(close).toHaveBeenCalledTimes(closes ? 1 : 0);
});
