/*
 * Follows two picked files through a screen's life and checks when each is deleted: one is dropped
 * while the screen is open, the other is held until the screen closes during an upload.
 */
import { act, renderHook } from '@testing-library/react-native';
import { deleteFile } from '@/platform/files';
import { keepFilesFor, useFilesInUse } from './filesInUse';

jest.mock('@/platform/files');

it('a picture leaves the phone once its screen drops it or closes, but not before it has been sent', async () => {
  const deleted = () => jest.mocked(deleteFile).mock.calls.flat();
  jest.mocked(deleteFile).mockResolvedValue();
  const [front, back] = [{ uri: 'front' }, { uri: 'back' }];
  const { rerender, unmount } = renderHook(useFilesInUse, { initialProps: [front, back] });
  // The second file is a new object with the same uri. Files are compared by uri, so it still
  // counts as held.
  rerender([undefined, { ...back }]);
  await act(async () => {});
  expect(deleted()).toEqual(['front']);

  let arrive = () => {};
  void keepFilesFor(
    new Promise<void>((resolve) => {
      arrive = resolve;
    }),
  );
  // Closing asks for the deletion of the second file, but that waits until the pending upload
  // settles.
  unmount();
  await act(async () => {});
  expect(deleted()).toEqual(['front']);
  await act(async () => arrive());
  expect(deleted()).toEqual(['front', 'back']);
});
