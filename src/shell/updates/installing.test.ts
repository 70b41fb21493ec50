/*
 * Runs the two update hooks against mocked platform modules: the one for scripts with the real
 * store, the one for packages with a pretended file. Both tests are about what has to happen when
 * an install must not go ahead or fails.
 */
import { act, renderHook } from '@testing-library/react-native';
import { setIsInGameplay } from '@/core/actions/sessionActions';
import { deleteFile, downloadFile, fileExists, sha256OfFile } from '@/platform/files';
import { checkForScriptUpdate } from '@/platform/scriptUpdates';
import { store } from '@/store';
import { useApkInstaller } from './useApkInstaller';
import { useScriptUpdate } from './useScriptUpdate';

jest.mock('@/platform/files');
jest.mock('@/platform/scriptUpdates');

it.each([false, true])('restarts with a new script, but not at a table: %s', async (isAtTable) => {
  const install = jest.fn();
  // The player reaches the table while the download runs, so the hook has to look at the store
  // after the download and not before it.
  const download = async () => {
    await store.dispatch(setIsInGameplay(isAtTable));
    return { install };
  };
  jest.mocked(checkForScriptUpdate).mockResolvedValue({ download });
  const { result } = renderHook(useScriptUpdate);
  await act(() => result.current.update());
  expect(install).toHaveBeenCalledTimes(isAtTable ? 0 : 1);
});

it('fetches a package again that was not the right one', async () => {
  // Stands for the package on disk: a download creates it, a delete removes it.
  let isThere = false;
  jest.mocked(fileExists).mockImplementation(async () => isThere);
  jest.mocked(sha256OfFile).mockResolvedValue('broken');
  jest.mocked(deleteFile).mockImplementation(async () => {
    isThere = false;
  });
  jest.mocked(downloadFile).mockImplementation(async () => {
    isThere = true;
    return 200;
  });
  const address = 'https://localhost:4002/app/downloads/Velquaron.apk#sha256=ab12';
  const { result } = renderHook(() => useApkInstaller(address, '5.7.0'));
  await act(async () => result.current.install());
  // The first press downloads, finds broken instead of ab12 and deletes the file, which sets
  // progress back to 0. The second press therefore downloads again, which makes two.
  await act(async () => result.current.install());
  expect(downloadFile).toHaveBeenCalledTimes(2);
});
