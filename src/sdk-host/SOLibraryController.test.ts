/*
 * Checks when the libraries are downloaded, unpacked and loaded, with files and native code
 * replaced by mocks. Each case starts from a setting in which everything works and changes one
 * part of it. Every case asks twice at once, so the expected counts also show that both callers
 * share one run.
 */
import { deleteFile, downloadFile, sha256OfFile } from '@/platform/files';
import { nativeLibraries } from '@/platform/nativeLibraries';
import { SOLibraryController } from './SOLibraryController';

jest.mock('@/platform/files', () => ({
  documentsFolder: 'documents',
  downloadFile: jest.fn(),
  deleteFile: jest.fn(),
  sha256OfFile: jest.fn(),
}));
jest.mock('@/platform/nativeLibraries', () => ({
  nativeLibraries: {
    hasAllRequiredSOFiles: jest.fn(),
    getSOLibsFileURL: jest.fn(),
    getSOLibsZIPFileName: jest.fn(),
    // In capitals, while the file's sum is in small letters, so the good case also covers
    // comparing regardless of case.
    getSOLibsChecksum: async () => 'ABC',
    unzipSOLibsFile: jest.fn(),
    loadSOLibs: jest.fn(),
  },
}));

const native = jest.mocked(nativeLibraries);

/**
 * The libraries are missing but can be fetched: the address, name, status and sum all pass.
 */
const sound = {
  isThere: false,
  url: 'https://files/libs',
  name: 'libs.zip',
  status: 200,
  sum: 'abc',
};

function arrange(changes: Partial<typeof sound>) {
  const { isThere, url, name, status, sum } = { ...sound, ...changes };
  native.hasAllRequiredSOFiles.mockResolvedValue(isThere);
  native.getSOLibsFileURL.mockResolvedValue(url);
  native.getSOLibsZIPFileName.mockResolvedValue(name);
  jest.mocked(downloadFile).mockResolvedValue(status);
  jest.mocked(sha256OfFile).mockResolvedValue(sum);
}

// Clears the counted calls, which would otherwise add up from case to case.
beforeEach(() => jest.clearAllMocks());

// The counts show how far a run gets. A bad address or name stops it before the download, a wrong
// status or sum after it but before unpacking.
it.each([
  ['are there already', { isThere: true }, { answer: true, downloads: 0, unpacked: 0 }],
  ['are missing', {}, { answer: true, downloads: 1, unpacked: 1 }],
  ['are not on the server', { status: 404 }, { answer: false, downloads: 1, unpacked: 0 }],
  ['were tampered with', { sum: 'abd' }, { answer: false, downloads: 1, unpacked: 0 }],
  ['come unprotected', { url: 'http://files/libs' }, { answer: false, downloads: 0, unpacked: 0 }],
  ['would leave their folder', { name: '../x.zip' }, { answer: false, downloads: 0, unpacked: 0 }],
])('libraries that %s', async (_how, changes, { answer, downloads, unpacked }) => {
  arrange(changes);
  // Two private tables may be opened at once.
  const answers = [
    SOLibraryController.checkAndLoadSoFiles(),
    SOLibraryController.checkAndLoadSoFiles(),
  ];
  // Failures arrive as false and not as a rejection, or Promise.all would throw here.
  expect(await Promise.all(answers)).toEqual([answer, answer]);
  expect(downloadFile).toHaveBeenCalledTimes(downloads);
  expect(native.unzipSOLibsFile).toHaveBeenCalledTimes(unpacked);
  // Loading follows each unpacking, so both share one expected number.
  expect(native.loadSOLibs).toHaveBeenCalledTimes(unpacked);
});

// The path is made of the mocked folder and the archive's name.
it('does not keep an archive that is not the expected one', async () => {
  arrange({ sum: 'abd' });
  await SOLibraryController.checkAndLoadSoFiles();
  expect(deleteFile).toHaveBeenCalledWith('documents/libs.zip');
});
