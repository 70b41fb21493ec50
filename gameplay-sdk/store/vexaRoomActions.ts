/*
 * Reports to the store what happens in an audio and video room: connecting, tracks that come and
 * go, and whom the player wants to hear or see. Events of a room carry its name, so that the store
 * can tell rooms apart; the player's own microphone and camera switches carry none. Nothing here
 * checks the order of the events, so callers must report them as they occur.
 */
import { VEXA_SDK_ACTIONS } from '../foundation/constants/actionTypes';
import type { Payloads, VexaRoomName } from './payloads';
import { dispatchToStore } from './storeHolder';

/**
 * Read off the payload of the video action but used for audio as well. The payloads of both must
 * stay alike, or the audio functions stop compiling.
 */
type Added = Payloads[typeof VEXA_SDK_ACTIONS.onParticipantVideoTrackAdded];
type Removed = Payloads[typeof VEXA_SDK_ACTIONS.onParticipantVideoTrackRemoved];

export const initialiseRoomDetails = (vexaRoomName: VexaRoomName) =>
  dispatchToStore(VEXA_SDK_ACTIONS.initialiseRoomDetails, { vexaRoomName });

export const invokeRoomConnected = (vexaRoomName: VexaRoomName) =>
  dispatchToStore(VEXA_SDK_ACTIONS.onConnected, { vexaRoomName });

/**
 * Carries no reason for the failure, so a caller that holds an error has to report it elsewhere.
 */
export const invokeRoomFailToConnect = (vexaRoomName: VexaRoomName) =>
  dispatchToStore(VEXA_SDK_ACTIONS.onFailToConnect, { vexaRoomName });

/** Nobody is there any more. Whom the player has muted stays known. */
export const invokeRoomDisconnect = (vexaRoomName: VexaRoomName) =>
  dispatchToStore(VEXA_SDK_ACTIONS.onDisconnect, { vexaRoomName });

/**
 * The participant goes along with the track, since this is where the store can learn whose track
 * it is.
 */
export const invokeParticipantVideoTrackAdded = (
  participant: Added['participant'],
  track: Added['track'],
  vexaRoomName: VexaRoomName,
) =>
  dispatchToStore(VEXA_SDK_ACTIONS.onParticipantVideoTrackAdded, {
    participant,
    track,
    vexaRoomName,
  });

export const invokeParticipantAudioTrackAdded = (
  participant: Added['participant'],
  track: Added['track'],
  vexaRoomName: VexaRoomName,
) =>
  dispatchToStore(VEXA_SDK_ACTIONS.onParticipantAudioTrackAdded, {
    participant,
    track,
    vexaRoomName,
  });

/**
 * No participant is passed here, unlike when a track is added, so the track itself has to show
 * whose video ends.
 */
export const invokeParticipantVideoTrackRemoved = (
  track: Removed['track'],
  vexaRoomName: VexaRoomName,
) => dispatchToStore(VEXA_SDK_ACTIONS.onParticipantVideoTrackRemoved, { track, vexaRoomName });

export const invokeParticipantAudioTrackRemoved = (
  track: Removed['track'],
  vexaRoomName: VexaRoomName,
) => dispatchToStore(VEXA_SDK_ACTIONS.onParticipantAudioTrackRemoved, { track, vexaRoomName });

/** Whether the player hears somebody else. */
export const setUserAudioEnabledValue = (
  userId: number,
  isAudioEnabled: boolean,
  vexaRoomName: VexaRoomName,
) =>
  dispatchToStore(VEXA_SDK_ACTIONS.setUserAudioEnabledValue, {
    userId,
    isAudioEnabled,
    vexaRoomName,
  });

/** Whether the player sees somebody else. */
export const setUserVideoEnabledValue = (
  userId: number,
  isVideoEnabled: boolean,
  vexaRoomName: VexaRoomName,
) =>
  dispatchToStore(VEXA_SDK_ACTIONS.setUserVideoEnabledValue, {
    userId,
    isVideoEnabled,
    vexaRoomName,
  });

/**
 * The player's own switch takes no room name: it is one value, whereas setUserAudioEnabledValue is
 * about one user in one room.
 */
export const setLocalAudioEnabledValue = (isAudioEnabled: boolean) =>
  dispatchToStore(VEXA_SDK_ACTIONS.setLocalAudioEnabledValue, { isAudioEnabled });

export const setLocalVideoEnabledValue = (isVideoEnabled: boolean) =>
  dispatchToStore(VEXA_SDK_ACTIONS.setLocalVideoEnabledValue, { isVideoEnabled });
