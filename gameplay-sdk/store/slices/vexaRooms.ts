import { VEXA_SDK_ACTIONS } from '../../foundation/constants/actionTypes';
import {
  VEXA_SDK_CONNECTION_STATUS,
  type VexaConnectionStatus,
} from '../../foundation/constants/network';
import { createSlice, on } from '../createSlice';
import type { VexaRoomName } from '../payloads';

interface Track {
  participantSid: string;
  /** The participant's user id, as the room service writes it. */
  userId: string;
}
/** By track id, in the order in which they came. */
type VideoTracks = Record<string, Track & { videoTrackSid: string }>;
type AudioTracks = Record<string, Track & { audioTrackSid: string }>;

/** What the player chose to hear and see of somebody; unset until something was chosen. */
interface ParticipantControls {
  isAudioEnabled?: boolean;
  isVideoEnabled?: boolean;
}

export interface VexaRoom {
  status: VexaConnectionStatus;
  videoTracks: VideoTracks;
  audioTracks: AudioTracks;
  /** By user id. Choices outlast a lost connection. */
  usersControlsMap: Record<string, ParticipantControls>;
}

interface VexaState {
  /** The player's own microphone and camera; unset until the permission was asked for. */
  isAudioEnabled?: boolean;
  isVideoEnabled?: boolean;
  vexaRoomsDetails: Record<string, VexaRoom>;
}

const emptyRoom: VexaRoom = {
  status: VEXA_SDK_CONNECTION_STATUS.disconnected,
  videoTracks: {},
  audioTracks: {},
  usersControlsMap: {},
};

function changeRoom(
  state: VexaState,
  name: VexaRoomName,
  change: (room: VexaRoom) => Partial<VexaRoom>,
): VexaState {
  const room = state.vexaRoomsDetails[name] ?? emptyRoom;
  return {
    ...state,
    vexaRoomsDetails: { ...state.vexaRoomsDetails, [name]: { ...room, ...change(room) } },
  };
}

const setStatus =
  (status: VexaConnectionStatus) =>
  (state: VexaState, { vexaRoomName }: { vexaRoomName: VexaRoomName }) =>
    changeRoom(state, vexaRoomName, () => ({ status }));

const setControls = (
  state: VexaState,
  room: VexaRoomName,
  userId: number,
  controls: ParticipantControls,
) =>
  changeRoom(state, room, ({ usersControlsMap }) => ({
    usersControlsMap: {
      ...usersControlsMap,
      [userId]: { ...usersControlsMap[userId], ...controls },
    },
  }));

function withoutTrack<Tracks extends Record<string, Track>>(tracks: Tracks, trackSid: string) {
  const { [trackSid]: _removed, ...rest } = tracks;
  return rest;
}

export const vexaSdkReducer = createSlice<VexaState>({ vexaRoomsDetails: {} }, [
  on(VEXA_SDK_ACTIONS.initialiseRoomDetails, (state, { vexaRoomName }) =>
    changeRoom(state, vexaRoomName, () => emptyRoom),
  ),
  on(VEXA_SDK_ACTIONS.onConnecting, setStatus(VEXA_SDK_CONNECTION_STATUS.connecting)),
  on(VEXA_SDK_ACTIONS.onConnected, setStatus(VEXA_SDK_CONNECTION_STATUS.connected)),
  on(VEXA_SDK_ACTIONS.onFailToConnect, setStatus(VEXA_SDK_CONNECTION_STATUS.disconnected)),
  on(VEXA_SDK_ACTIONS.onDisconnect, (state, { vexaRoomName }) =>
    changeRoom(state, vexaRoomName, () => ({
      status: VEXA_SDK_CONNECTION_STATUS.disconnected,
      videoTracks: {},
      audioTracks: {},
    })),
  ),

  on(
    VEXA_SDK_ACTIONS.onParticipantVideoTrackAdded,
    (state, { participant: { sid, identity }, track: { trackSid }, vexaRoomName }) =>
      changeRoom(state, vexaRoomName, ({ videoTracks }) => ({
        videoTracks: {
          ...videoTracks,
          [trackSid]: { participantSid: sid, userId: identity, videoTrackSid: trackSid },
        },
      })),
  ),
  on(
    VEXA_SDK_ACTIONS.onParticipantAudioTrackAdded,
    (state, { participant: { sid, identity }, track: { trackSid }, vexaRoomName }) =>
      changeRoom(state, vexaRoomName, ({ audioTracks }) => ({
        audioTracks: {
          ...audioTracks,
          [trackSid]: { participantSid: sid, userId: identity, audioTrackSid: trackSid },
        },
      })),
  ),
  on(VEXA_SDK_ACTIONS.onParticipantVideoTrackRemoved, (state, { track, vexaRoomName }) =>
    changeRoom(state, vexaRoomName, ({ videoTracks }) => ({
      videoTracks: withoutTrack(videoTracks, track.trackSid),
    })),
  ),
  on(VEXA_SDK_ACTIONS.onParticipantAudioTrackRemoved, (state, { track, vexaRoomName }) =>
    changeRoom(state, vexaRoomName, ({ audioTracks }) => ({
      audioTracks: withoutTrack(audioTracks, track.trackSid),
    })),
  ),

  on(VEXA_SDK_ACTIONS.setUserAudioEnabledValue, (state, { userId, isAudioEnabled, vexaRoomName }) =>
    setControls(state, vexaRoomName, userId, { isAudioEnabled }),
  ),
  on(VEXA_SDK_ACTIONS.setUserVideoEnabledValue, (state, { userId, isVideoEnabled, vexaRoomName }) =>
    setControls(state, vexaRoomName, userId, { isVideoEnabled }),
  ),
  on(VEXA_SDK_ACTIONS.setLocalAudioEnabledValue, (state, { isAudioEnabled }) => ({
    ...state,
    isAudioEnabled,
  })),
  on(VEXA_SDK_ACTIONS.setLocalVideoEnabledValue, (state, { isVideoEnabled }) => ({
    ...state,
    isVideoEnabled,
  })),
]);
