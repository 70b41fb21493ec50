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
import { createSlice, on } from '../createSlice';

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

export const gamePlayRoomReducer = createSlice(initialRooms, [
  on(GAME_PLAY_ROOM.updateRoom, (state, room) => ({
    ...state,
    ...room,
    networkState: { ...state.networkState, ...room.networkState },
    settings: { ...state.settings, [room.WSUrl]: room.settings },
  })),
  on(GAME_PLAY_ROOM.setDoubleWindowVisibility, (state, doubleWindowVisibility) => ({
    ...state,
    doubleWindowVisibility,
  })),
]);

const unmeasured: NetworkStrength = {
  latency: NETWORK_STRENGTH.LOW_STRENGTH_LATENCY_LOWER_BOUND - 1,
  strengthClass: NETWORK_STRENGTH_ENUMS.MEDIUM,
};

export const networkStrengthReducer = createSlice(unmeasured, [
  on(NETWORK_STRENGTH_UPDATE_ACTIONS.networkStrength, (_state, { latency, strengthClass }) => ({
    latency,
    strengthClass,
  })),
]);
