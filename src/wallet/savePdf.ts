import { FILE_TYPES } from '@/constants/common';
import { MILLISEC_IN_A_MIN } from '@/constants/timing';
import { cachesFolder, downloadFile, openFile, readTextFile } from '@/platform/files';
import { within } from '@/platform/within';
import { store } from '@/store';
import { getIsInGameplay } from '@/store/selectors';
import { isSafeLink } from '@/utils/isSafeLink';

const NO_ANSWER = 0;

/**
 * Saves the PDF behind a link. Gives the status of the answer: the file is there when it is 200. A line
 * that brings it no further is not waited for.
 */
export async function savePdf(url: string, fileName: string): Promise<number> {
  if (!isSafeLink(url)) throw new Error('The link to the PDF is not safe');
  const path = `${cachesFolder}/${fileName}`;
  const status = await within(MILLISEC_IN_A_MIN, downloadFile({ url, path }), NO_ANSWER);
  // A page that explains a failure may come with a good status, too.
  const isPdf = status !== 200 || (await readTextFile(path)).startsWith('%PDF');
  if (!isPdf) throw new Error('What came is no PDF');
  return status;
}

/** Resolves at once for who plays at no table. */
const awayFromTable = () =>
  new Promise<void>((resolve) => {
    if (!getIsInGameplay()) return resolve();
    const stopListening = store.subscribe(() => {
      if (getIsInGameplay()) return;
      stopListening();
      resolve();
    });
  });

/**
 * Shows a saved PDF in an app that the player chooses. Whoever has gone to a game table meanwhile gets it
 * when they leave.
 */
export async function openPdf(fileName: string): Promise<void> {
  await awayFromTable();
  await openFile(`${cachesFolder}/${fileName}`, FILE_TYPES.pdf);
}
