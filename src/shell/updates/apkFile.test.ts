/*
 * Checks where packages may come from and which ones may be installed, with the HTTP and file
 * modules mocked so that no network or disk is touched. The file on disk hashes to ab12 in each
 * test, and only the expected checksum and the address vary.
 */
import { httpRequest } from '@/core/http/httpRequest';
import { deleteFile, sha256OfFile } from '@/platform/files';
import { checkApk, downloadApk } from './apkFile';

jest.mock('@/core/http/httpRequest');
jest.mock('@/platform/files');

const offered = 'https://localhost:4002/app/downloads/Velquaron.apk';

beforeEach(() => jest.mocked(sha256OfFile).mockResolvedValue('ab12'));

// The first row passes because the expected value is lowercased before it is compared. In the
// second the checksum in the address wins, so the ff beside the package is never read.
it.each([
  ['beside it', offered, 'AB12', true],
  ['in its address', `${offered}#sha256=ab12`, 'ff', true],
  ['of another package', offered, 'ff', false],
])('installs a package only by its checksum: %s', async (_where, address, beside, isRight) => {
  jest.mocked(deleteFile).mockClear();
  jest.mocked(httpRequest).mockResolvedValue({ data: { sha256: beside } });
  const isInstalled = await checkApk(address).then(
    () => true,
    () => false,
  );
  expect(isInstalled).toBe(isRight);
  // A package that fails the check has to be gone from the disk afterwards.
  expect(deleteFile).toHaveBeenCalledTimes(isRight ? 0 : 1);
});

it('installs nothing whose checksum nobody tells', async () => {
  jest.mocked(httpRequest).mockRejectedValue(new Error('Network Error'));
  await expect(checkApk(offered)).rejects.toThrow();
});

it.each([
  'http://localhost:4002/app/downloads/Velquaron.apk',
  'https://packages.example/Velquaron.apk',
])('takes no package from %s', async (address) => {
  await expect(downloadApk(address, () => {})).rejects.toThrow('Packages do not come from there');
});
