import { forgetDocuments } from '@/platform/files';
import { forgetFormerPlayer } from './forgetPlayer';

jest.mock('@/platform/files');

it('removes the traces of a player who never logged out once another one comes', async () => {
  for (const userId of [1, 1]) await forgetFormerPlayer(userId);
  expect(forgetDocuments).not.toHaveBeenCalled();
  for (const userId of [2, 2]) await forgetFormerPlayer(userId);
  expect(forgetDocuments).toHaveBeenCalledTimes(1);
});
