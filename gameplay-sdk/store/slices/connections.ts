/*
 * Keeps what game server connections report about themselves, and the measured network strength.
 * Reports of single rooms are folded into one state: maps by address gather the rooms, and the
 * other fields are overwritten by each report.
 */
import type { GameSettings } from '../../engine/connection/messages';
import type { RoomStateData } from '../../engine/records/roomState';
import {
  GAME_PLAY_ROOM,
  NETWORK_STRENGTH_UPDATE_ACTIONS,
} from '../../foundation/constants/actionTypes';
import {
  NETWORK_STRENGTH,
  NETWORK_STRENGTH_ENUMS,
  type NetworkStrength,
} from '../../foundation/constants/network';
import { recordSlice, slice } from '../slice';

/** All connections to game servers; the fields of a single room are those of the last to report. */
interface RoomsState extends Omit<RoomStateData, 'WSUrl' | 'settings'> {
  WSUrl?: string;
  /** By the connection's address, like `networkState`. */
  settings: Record<string, GameSettings | null>;
}

const initialRooms: RoomsState = {
  networkState: {},
  connectionError: { hasConnectionError: false, message: '' },
  doubleWindow: { isValid: false, message: '' },
  doubleWindowVisibility: true,
  settings: {},
};

export const gamePlayRoomReducer = slice(initialRooms, {
  // The spread has to come first: the report carries its own `networkState` and `settings`, which
  // would otherwise replace the gathered maps. A newer entry for the same address wins, and other
  // addresses stay.
  [GAME_PLAY_ROOM.updateRoom]: (room, { networkState, settings }) => ({
    ...room,
    networkState: { ...networkState, ...room.networkState },
    settings: { ...settings, [room.WSUrl]: room.settings },
  }),
  [GAME_PLAY_ROOM.setDoubleWindowVisibility]: (doubleWindowVisibility) => ({
    doubleWindowVisibility,
  }),
});

/**
 * Until a measurement comes, latency sits one below the low-strength bound, in keeping with the
 * medium class.
 */
const unmeasured: NetworkStrength = {
  latency: NETWORK_STRENGTH.LOW_STRENGTH_LATENCY_LOWER_BOUND - 1,
  strengthClass: NETWORK_STRENGTH_ENUMS.MEDIUM,
};

export const networkStrengthReducer = recordSlice(
  NETWORK_STRENGTH_UPDATE_ACTIONS.networkStrength,
  unmeasured,
);
