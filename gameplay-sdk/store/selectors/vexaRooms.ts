/*
 * Reads the audio and video rooms from the store, by room name and user id. A room that has no
 * record yet gives undefined or false instead of failing, so these can be asked before a room is
 * set up.
 */
import type { VexaRoomName } from '../payloads';
import { GamePlayReduxStore } from '../storeHolder';

const rooms = () => GamePlayReduxStore.getInstance().getState().vexaSdkReducer;
const room = (roomName: VexaRoomName) => rooms().vexaRoomsDetails[roomName];

export const getIsReduxStructureInitialisedForRoom = (roomName: VexaRoomName): boolean =>
  room(roomName) !== undefined;
export const getIsRoomConnected = (roomName: VexaRoomName): boolean =>
  room(roomName)?.status === 'connected';

/**
 * Undefined means that the room or the user isn't known, which differs from false, where the audio
 * is off.
 */
export const getIsParticipantAudioEnabled = (roomName: VexaRoomName, userId: number) =>
  room(roomName)?.usersControlsMap[userId]?.isAudioEnabled;
export const getIsParticipantVideoEnabled = (roomName: VexaRoomName, userId: number) =>
  room(roomName)?.usersControlsMap[userId]?.isVideoEnabled;

/**
 * The player's own switches stand beside the rooms, not within one, so they are the same for each
 * room.
 */
export function getMyUserAudioVideoSettings() {
  const { isAudioEnabled, isVideoEnabled } = rooms();
  return { isAudioEnabled, isVideoEnabled };
}

/** The participant's id in the room service, by their latest audio track. */
export const getParticipantSidFromAudioTracks = (
  roomName: VexaRoomName,
  userId: number,
): string | undefined =>
  Object.values(room(roomName)?.audioTracks ?? {}).findLast(
    (track) => Number.parseInt(track.userId, 10) === userId,
  )?.participantSid;
