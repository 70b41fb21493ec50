import { sdkUserApi } from '../../api/sdkUserApi';
import { GamesController } from '../../engine/GamesController';
import { setSDKCallbacks } from '../../foundation/hostCallbacks';
import { getCurrentTableId } from '../../store/selectors/tables';
import { openTable, startStore } from '../../testing/store';
import { leaveAfterLastGame } from './leaveAfterLastGame';

it.each([
  ['takes a player who still reads the results to their next table', 9],
  ['leaves a player where they have gone meanwhile', 12],
])('%s', async (_what, shown) => {
  const navigate = jest.fn();
  setSDKCallbacks({ navigate });
  startStore();
  jest.spyOn(sdkUserApi, 'getStoreUserSummary').mockResolvedValue({} as never);
  const reply = { data: { games: { 12: {} } } };
  jest.spyOn(GamesController, 'getJoinedGames').mockResolvedValue(reply as never);
  openTable({ common: { tableId: 12 } });
  openTable({ common: { tableId: 9 } });
  const done = leaveAfterLastGame(9);
  openTable({ common: { tableId: shown } });
  await done;
  expect(getCurrentTableId()).toBe(12);
  expect(navigate).not.toHaveBeenCalled();
});
