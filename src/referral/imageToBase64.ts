/*
 * Reads a picture through readPicture, logging a failure before passing it on.
 */
import { Logger } from '@/core/logger';
import { readPicture } from '@/platform/sharing/pictureData';

export async function imageToBase64(url: string): Promise<string> {
  try {
    // Without the await a rejection would bypass the catch.
    return await readPicture(url);
  } catch (error) {
    Logger.write(error, ' while converting image to base64');
    throw error;
  }
}
