import { Logger } from '@/core/logger';
import { crashReporter } from '@/core/services/crashReporter';
import { deleteFile, documentsFolder, downloadFile, sha256OfFile } from '@/platform/files';
import { nativeLibraries } from '@/platform/nativeLibraries';

/** What is unpacked here runs inside the app, so it must be exactly what the build expects. */
async function verify(path: string): Promise<void> {
  const expected = await nativeLibraries.getSOLibsChecksum();
  if (expected && (await sha256OfFile(path)) === expected.toLowerCase()) return;
  await deleteFile(path);
  throw new Error('The libraries are not the ones that the build expects');
}

/** Both come from outside: the address must be safe to ask, and the name must stay in its folder. */
async function findArchive(): Promise<{ url: string; path: string }> {
  const url = await nativeLibraries.getSOLibsFileURL();
  const name = await nativeLibraries.getSOLibsZIPFileName();
  if (!url.startsWith('https://') || !/^\w[\w.-]*$/.test(name)) {
    throw new Error(`No archive is fetched from ${url} as ${name}`);
  }
  return { url, path: `${documentsFolder}/${name}` };
}

async function reported(step: string, work: () => Promise<void>): Promise<void> {
  try {
    await work();
  } catch (error) {
    Logger.write(`SOLibraryController: ${step}`, error);
    crashReporter.captureException(error as Error);
    throw error;
  }
}

async function bringLibraries(): Promise<boolean> {
  try {
    if (await nativeLibraries.hasAllRequiredSOFiles()) return true;
    const archive = await findArchive();
    if ((await downloadFile(archive)) !== 200) return false;
    await verify(archive.path);
    await reported('unzipSOLibsFile', () => nativeLibraries.unzipSOLibsFile());
    await reported('loadLibraries', () => nativeLibraries.loadSOLibs());
    return true;
  } catch (error) {
    Logger.write('SOLibraryController: ', error);
    return false;
  }
}

let running: Promise<boolean> | undefined;

/** Brings the libraries for audio and video, which a slim package leaves out, when they are needed. */
export const SOLibraryController = {
  async applyAndroidAPILevel30Fix(): Promise<boolean> {
    try {
      return await nativeLibraries.applyAndroidAPILevel30Fix();
    } catch (error) {
      Logger.write('SOLibraryController: ', error);
      throw new Error('Error while applying android api level 30 fix.');
    }
  },

  /**
   * Tells whether the libraries are there. Never fails. Whoever asks meanwhile gets the same answer, as
   * a second download would write over an archive that has just been verified.
   */
  checkAndLoadSoFiles(): Promise<boolean> {
    running ??= bringLibraries().finally(() => {
      running = undefined;
    });
    return running;
  },
};
