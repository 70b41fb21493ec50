import { UserInfo } from '@/core/identity/UserInfo';
import { forgetDocuments } from '@/platform/files';
import { forgetFormerPlayer, onOtherPlayer } from './forgetPlayer';

jest.mock('@/platform/files');
let mockStoreElsewhere: (text: string | null) => void;
jest.mock('@/platform/storage', () => ({
  ...jest.requireActual('@/platform/storage'),
  onStoredElsewhere: (_key: string, listener: typeof mockStoreElsewhere) => {
    mockStoreElsewhere = listener;
  },
}));

it('removes the traces of a player who never logged out once another one comes', async () => {
  for (const userId of [1, 1]) await forgetFormerPlayer(userId);
  expect(forgetDocuments).not.toHaveBeenCalled();
  for (const userId of [2, 2]) await forgetFormerPlayer(userId);
  expect(forgetDocuments).toHaveBeenCalledTimes(1);
});

it.each([
  ['the same player', '1', 0],
  ['a player whose number the server does not tell', '0', 0],
  ['another player', '2', 1],
])('another window with %s', (_who, userId, times) => {
  UserInfo.getInstance().setUserId(1);
  const come = jest.fn();
  onOtherPlayer(come);
  mockStoreElsewhere(userId);
  expect(come).toHaveBeenCalledTimes(times);
});
