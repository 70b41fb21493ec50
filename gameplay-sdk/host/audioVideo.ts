/*
 * Fetches an access token and hands it, with the signed-in user's ids and the caller's addresses,
 * to the room service. A missing token or value is turned into an error, and every failure on the
 * way is logged before it is thrown on.
 */
import { initRoomService } from '@/platform/roomService';
import { getVexaSdkAccessToken } from '../api/sdkStartApi';
import { Logger } from '../foundation/logger';
import { UserInfo } from '../foundation/UserInfo';

/** Makes the audio and video rooms ready to connect. Rejects when they are not. */
export async function initializeVexa(url = '', wssUrl = '', vexaLogs = ''): Promise<void> {
  try {
    const { token } = (await getVexaSdkAccessToken()).data;
    if (!token) throw new Error(`Received token as: ${token}`);

    const user = UserInfo.getInstance();
    const [orgId, brandId, userId] = [user.getOrgId(), user.getBrandId(), user.getUserId()];
    const needed = [orgId, brandId, userId, url, wssUrl, vexaLogs];
    // Empty texts and zero ids count as missing too, so leaving out an argument ends here.
    if (!needed.every(Boolean)) {
      throw new Error(
        `Error due to orgId, brandId, userId, url, wssUrl and vexaLogs as:\n        ${needed.join(', ')}`,
      );
    }
    await initRoomService({ orgId, brandId, token, userId, url, wssUrl, vexaLogs });
    Logger.write('Successfully initialised VexaSdk');
  } catch (error) {
    Logger.write('Error while initialising Vexa, error: ', error);
    throw error;
  }
}
