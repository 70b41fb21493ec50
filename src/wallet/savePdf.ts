import { FILE_TYPES } from '@/constants/common';
import { cachesFolder, downloadFile, openFile } from '@/platform/files';
import { getIsInGameplay } from '@/store/selectors';

/** Saves the PDF behind a link. Gives the status of the answer: the file is there when it is 200. */
export const savePdf = (url: string, fileName: string): Promise<number> =>
  downloadFile({ url, path: `${cachesFolder}/${fileName}` });

/**
 * Shows a saved PDF in an app that the player chooses. Whoever has gone to a game table meanwhile is not
 * taken from it.
 */
export async function openPdf(fileName: string): Promise<void> {
  if (!getIsInGameplay()) await openFile(`${cachesFolder}/${fileName}`, FILE_TYPES.pdf);
}
