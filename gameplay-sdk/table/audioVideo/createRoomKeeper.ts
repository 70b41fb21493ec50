import type { RoomControls } from '@/platform/roomService';
import { ENDPOINT } from '../../foundation/config/endpoints';
import { VEXA_SDK_ERROR_CODES } from '../../foundation/constants/serverCodes';
import { Logger } from '../../foundation/logger';
import { initializeVexa } from '../../host/audioVideo';
import { invokeRoomDisconnect } from '../../store/vexaRoomActions';
import { chooseMedia } from './ownMedia';

const { authorizationError, refreshTokenDataError } = VEXA_SDK_ERROR_CODES;
const expired: readonly unknown[] = [authorizationError, refreshTokenDataError];

/**
 * Comes into a table's room and leaves it. A leave also ends whatever the coming still waits for, the
 * player's answer or the network: no microphone goes on in a room that was left.
 */
export function createRoomKeeper(vexaRoomName: number, view: () => RoomControls | null) {
  let coming: symbol | undefined;

  async function connect(isWanted: () => boolean) {
    const media = await chooseMedia();
    const enter = async () => {
      if (!isWanted()) return;
      const { audio: enableAudio, video: enableVideo } = media;
      await view()?.connect({ roomName: `${vexaRoomName}`, enableAudio, enableVideo });
    };
    try {
      await enter();
    } catch (error) {
      if (!isWanted() || !expired.includes((error as { code?: number }).code)) throw error;
      await initializeVexa(ENDPOINT.VEXA_API, ENDPOINT.VEXA_WS_API, ENDPOINT.VEXA_LOGS_API);
      await enter();
    }
  }

  return {
    /** Never fails: a table can be played without its room. */
    async come(logLine: string) {
      if (coming) return;
      const own = Symbol();
      coming = own;
      Logger.write(logLine);
      try {
        await connect(() => coming === own);
      } catch (error) {
        Logger.write(`Room ${vexaRoomName} is not connected`, error);
      } finally {
        if (coming === own) coming = undefined;
      }
    },

    leave(logLine: string) {
      coming = undefined;
      Logger.write(logLine);
      view()?.disconnect();
      invokeRoomDisconnect(vexaRoomName);
    },
  };
}

export type RoomKeeper = ReturnType<typeof createRoomKeeper>;
