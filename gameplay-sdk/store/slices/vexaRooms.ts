/*
 * Tracks the voice and video rooms by name: the connection status, the tracks that participants
 * send, and what the player chose to hear and see. Room events pass through changeRoom, which
 * starts from an empty room when the name is new, so an event may come before the room is
 * initialised. The player's own microphone and camera stand outside the rooms.
 */
import { VEXA_SDK_ACTIONS } from '../../foundation/constants/actionTypes';
import {
  VEXA_SDK_CONNECTION_STATUS,
  type VexaConnectionStatus,
} from '../../foundation/constants/network';
import type { VexaRoomName } from '../payloads';
import { slice } from '../slice';

interface Track {
  /**
   * Belongs to the connection, not to the person: it can differ when the same user's track comes
   * again. Use userId to find a user's choices.
   */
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

/**
 * Serves both as the fallback for unknown rooms and as the value of a fresh one. It is shared, so
 * it must not be changed in place.
 */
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
  // Copies the state, the map and the one room. Other rooms keep their objects, and fields that
  // the change does not name stay as they were.
  return {
    ...state,
    vexaRoomsDetails: { ...state.vexaRoomsDetails, [name]: { ...room, ...change(room) } },
  };
}

/**
 * Makes a handler for a fixed status. It leaves the tracks alone, so a failed attempt to connect
 * does not empty them as onDisconnect does.
 */
const setStatus =
  (status: VexaConnectionStatus) =>
  ({ vexaRoomName }: { vexaRoomName: VexaRoomName }, state: VexaState) =>
    changeRoom(state, vexaRoomName, () => ({ status }));

/**
 * Merges at both levels: if user 42 has { isVideoEnabled: false }, muting gives { isVideoEnabled:
 * false, isAudioEnabled: false }. The numeric id becomes the key '42', the form in which tracks
 * hold it.
 */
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
  // Collects the other tracks in a new object, so the stored one is not altered. An id that is not
  // there just yields an equal copy.
  const { [trackSid]: _removed, ...rest } = tracks;
  return rest;
}

export const vexaSdkReducer = slice<VexaState>(
  { vexaRoomsDetails: {} },
  {
    // Names all fields of the room, so it also clears the player's choices, which a disconnect
    // does not.
    [VEXA_SDK_ACTIONS.initialiseRoomDetails]: ({ vexaRoomName }, state) =>
      changeRoom(state, vexaRoomName, () => emptyRoom),
    [VEXA_SDK_ACTIONS.onConnecting]: setStatus(VEXA_SDK_CONNECTION_STATUS.connecting),
    [VEXA_SDK_ACTIONS.onConnected]: setStatus(VEXA_SDK_CONNECTION_STATUS.connected),
    [VEXA_SDK_ACTIONS.onFailToConnect]: setStatus(VEXA_SDK_CONNECTION_STATUS.disconnected),
    // Leaves usersControlsMap out of the change, so changeRoom carries it over. A muted player is
    // then still muted when the connection returns.
    [VEXA_SDK_ACTIONS.onDisconnect]: ({ vexaRoomName }, state) =>
      changeRoom(state, vexaRoomName, () => ({
        status: VEXA_SDK_CONNECTION_STATUS.disconnected,
        videoTracks: {},
        audioTracks: {},
      })),

    // The track id is the key, so a track that is announced twice is replaced, not doubled. It
    // keeps its place: A, B and again A stay in the order A, B.
    [VEXA_SDK_ACTIONS.onParticipantVideoTrackAdded]: (
      { participant: { sid, identity }, track: { trackSid }, vexaRoomName },
      state,
    ) =>
      changeRoom(state, vexaRoomName, ({ videoTracks }) => ({
        videoTracks: {
          ...videoTracks,
          [trackSid]: { participantSid: sid, userId: identity, videoTrackSid: trackSid },
        },
      })),
    [VEXA_SDK_ACTIONS.onParticipantAudioTrackAdded]: (
      { participant: { sid, identity }, track: { trackSid }, vexaRoomName },
      state,
    ) =>
      changeRoom(state, vexaRoomName, ({ audioTracks }) => ({
        audioTracks: {
          ...audioTracks,
          [trackSid]: { participantSid: sid, userId: identity, audioTrackSid: trackSid },
        },
      })),
    // The track id is enough to remove an entry; the participant does not matter.
    [VEXA_SDK_ACTIONS.onParticipantVideoTrackRemoved]: ({ track, vexaRoomName }, state) =>
      changeRoom(state, vexaRoomName, ({ videoTracks }) => ({
        videoTracks: withoutTrack(videoTracks, track.trackSid),
      })),
    [VEXA_SDK_ACTIONS.onParticipantAudioTrackRemoved]: ({ track, vexaRoomName }, state) =>
      changeRoom(state, vexaRoomName, ({ audioTracks }) => ({
        audioTracks: withoutTrack(audioTracks, track.trackSid),
      })),

    // Needs no track of that user, so a choice can be stored before any track arrives.
    [VEXA_SDK_ACTIONS.setUserAudioEnabledValue]: (
      { userId, isAudioEnabled, vexaRoomName },
      state,
    ) => setControls(state, vexaRoomName, userId, { isAudioEnabled }),
    [VEXA_SDK_ACTIONS.setUserVideoEnabledValue]: (
      { userId, isVideoEnabled, vexaRoomName },
      state,
    ) => setControls(state, vexaRoomName, userId, { isVideoEnabled }),
    // Takes no room name, since the setting applies to the player's own device in all rooms.
    [VEXA_SDK_ACTIONS.setLocalAudioEnabledValue]: ({ isAudioEnabled }) => ({ isAudioEnabled }),
    [VEXA_SDK_ACTIONS.setLocalVideoEnabledValue]: ({ isVideoEnabled }) => ({ isVideoEnabled }),
  },
);
