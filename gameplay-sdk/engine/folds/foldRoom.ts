/*
 * Turns news about the connection into a new room state, spreading the old one so that untouched
 * fields carry over. Settings are replaced as a group, while network state is kept per socket
 * address. The double-window notice and the connection error are each raised by one kind of news
 * and cleared by another.
 */
import type { GameSettings } from '../connection/messages';
import type { RoomStateData } from '../records/roomState';
import { pick } from './change';

/** What a connection can hear about itself, by the kind of the news. */
export type RoomNews =
  | ({ type: 'sync_user_preferences' | 'update_settings' } & GameSettings)
  | { type: 'connected'; isInitialized: boolean }
  | { type: 'change_client_connection' | 'connectionError'; message: string }
  | { type: 'clearConnectionError' };

/**
 * Only these keys of the news reach the settings, so its type stays out; satisfies makes the
 * compiler reject a name that GameSettings lacks.
 */
const SETTINGS = [
  'autoPlayDeal',
  'autoPlayPoints',
  'autoPlayPool',
  'chatConfig',
  'gameConfig',
  'dealMissMoveCount',
  'pointsMissMoveCount',
  'poolMissMoveCount',
] as const satisfies readonly (keyof GameSettings)[];

const nothing = { isValid: false, message: '' };

export function foldRoom(room: RoomStateData, news: RoomNews): RoomStateData {
  switch (news.type) {
    case 'sync_user_preferences':
    case 'update_settings':
      return { ...room, settings: pick(news, ...SETTINGS) };
    case 'connected': {
      // Keyed by WSUrl, so entries for other addresses stay. A false is stored too, but then the
      // double-window notice is left alone.
      const networkState = { ...room.networkState, [room.WSUrl]: news.isInitialized };
      // The server takes this connection again, so nobody plays elsewhere any more.
      return { ...room, networkState, ...(news.isInitialized && { doubleWindow: nothing }) };
    }
    case 'change_client_connection':
      return { ...room, doubleWindow: { isValid: true, message: news.message } };
    case 'connectionError':
      return { ...room, connectionError: { hasConnectionError: true, message: news.message } };
    case 'clearConnectionError':
      return { ...room, connectionError: { hasConnectionError: false, message: '' } };
    default:
      return room;
  }
}
