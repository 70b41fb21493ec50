/*
 * Runs goToPrivateTable with the real store but a mocked gate, SDK instance, alert and toast. The
 * cases vary the joined games, the readiness and the table wanted, then check whether a seat was
 * asked for, what the player was told or that the loader is gone.
 */
import { GamesController, prepareGamePlay, TABLE_TYPE } from '@gameplay-sdk';
import { showAlert } from '@/platform/alert';
import { showToast } from '@/platform/toast';
import { preStartPrivateTableChecks } from '@/sdk-host/featureGates';
import { getRummyGameSDKInstance } from '@/sdk-host/SdkInitializer';
import { store } from '@/store';
import { addGameSlices } from '@/store/gameSlices';
import { goToPrivateTable } from './goToPrivateTable';

// Only prepareGamePlay is replaced, so the real readRefusal and the real counting of private games
// take part.
jest.mock('@gameplay-sdk', () => ({
  ...jest.requireActual('@gameplay-sdk'),
  prepareGamePlay: jest.fn(async () => true),
}));
jest.mock('@/platform/alert');
jest.mock('@/platform/toast');
jest.mock('@/sdk-host/featureGates');
jest.mock('@/sdk-host/SdkInitializer');

const open = { tableType: '' };
const withFriends = { tableType: TABLE_TYPE.PRIVATE };

beforeAll(addGameSlices);
// Clearing forgets the calls but keeps the implementations, so prepareGamePlay still answers true
// in the next case.
beforeEach(() => jest.clearAllMocks());

const go = (tableId: string, askForSeat: jest.Mock) =>
  goToPrivateTable({
    loaderText: 'Loader.Message.JoiningTable',
    event: '',
    place: '',
    tableId,
    askForSeat,
    tellRefusal: jest.fn(),
  });

// The columns are the joined games, the readiness, the expected refusal and the wanted table.
// Table 7 is new in each row that asks for it, whereas 2 is the third of the joined ones, which
// lets the player back in despite both limits.
it.each([
  ['two open tables leave room', [open, null], true, undefined, '7'],
  ['one private table at a time', [withFriends], true, 'Only 1 private table is allowed', '7'],
  ['who sits there comes back', [open, open, withFriends], true, undefined, '2'],
  ['three tables are the most', [open, open, open], true, 'Maximum 3 games are allowed', '7'],
  ['cameras cannot be made ready', [], false, 'Something went wrong', '7'],
])('%s', async (_why, games, isReady, refusal, tableId) => {
  jest.mocked(preStartPrivateTableChecks).mockResolvedValue(isReady);
  jest.mocked(getRummyGameSDKInstance).mockResolvedValue({} as never);
  // Spreading an array makes its positions the table ids: three games get the keys 0, 1 and 2.
  const data = { games: { ...games } };
  jest.spyOn(GamesController, 'getJoinedGames').mockResolvedValue({ data } as never);
  // The seat is granted within the call, so the loader has already ended when go resolves.
  const askForSeat = jest.fn((_sdk, answer) => answer(true));

  await go(tableId, askForSeat);
  expect(askForSeat).toHaveBeenCalledTimes(refusal ? 0 : 1);
  if (refusal) expect(showToast).toHaveBeenCalledWith(expect.stringContaining(refusal), 2000);
  expect(store.getState().loadingReducer.isLoading).toBe(false);
});

it('pays for no table whose code could not be fetched', async () => {
  jest.mocked(preStartPrivateTableChecks).mockResolvedValue(true);
  jest.mocked(getRummyGameSDKInstance).mockResolvedValue({} as never);
  jest.spyOn(GamesController, 'getJoinedGames').mockResolvedValue({ data: { games: {} } } as never);
  // False for this one call only. The resulting obstacle has neither name nor code, and the player
  // gets the toast about connecting.
  jest.mocked(prepareGamePlay).mockResolvedValueOnce(false);
  const askForSeat = jest.fn();
  await go('7', askForSeat);
  expect(askForSeat).not.toHaveBeenCalled();
  expect(showToast).toHaveBeenCalledWith(expect.stringContaining('trying to connect'), 2000);
});

it('tells why nobody would say at which tables the player sits', async () => {
  jest.mocked(preStartPrivateTableChecks).mockResolvedValue(true);
  const message = 'Your account is on hold.';
  // A rejection in the form of a list keeps its own message, which is shown as an alert.
  jest.spyOn(GamesController, 'getJoinedGames').mockRejectedValue([{ code: '2040', message }]);
  await go('7', jest.fn());
  expect(showAlert).toHaveBeenCalledWith(expect.objectContaining({ message }));
});
