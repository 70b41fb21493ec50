import type { GameSettings } from '../connection/messages';

/** What is known of one connection to a game server. */
export interface RoomStateData {
  WSUrl: string;
  /** Whether this connection is up, under its own address. */
  networkState: Record<string, boolean>;
  connectionError: { hasConnectionError: boolean; message: string };
  /** Valid once the server said that the player's connection moved elsewhere. */
  doubleWindow: { isValid: boolean; message: string };
  doubleWindowVisibility: boolean;
  /** Null until they have been read. */
  settings: GameSettings | null;
}

export const initialRoomState = (WSUrl: string): RoomStateData => ({
  WSUrl,
  networkState: { [WSUrl]: true },
  connectionError: { hasConnectionError: false, message: '' },
  doubleWindow: { isValid: false, message: '' },
  doubleWindowVisibility: true,
  settings: null,
});
