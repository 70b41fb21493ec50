/*
 * Turns the callbacks of the room view into store actions for one room. Each event is logged
 * first, then dispatched, mostly with the name of the room to which the listeners were bound. An
 * added track may also set whether its participant is seen or heard, but only where the store
 * holds no value yet. For sound, a value that is already there goes back to the room through the
 * view.
 */
import type { RoomControls, RoomViewProps } from '@/platform/roomService';
import { VEXA_SDK_ACTIONS } from '../../foundation/constants/actionTypes';
import { Logger } from '../../foundation/logger';
import { UserInfo } from '../../foundation/userInfo';
import {
  getIsParticipantAudioEnabled,
  getIsParticipantVideoEnabled,
} from '../../store/selectors/vexaRooms';
import { dispatchToStore } from '../../store/storeHolder';

/**
 * Reads the leading digits only: '42' gives 42, and an identity that begins with no number gives
 * NaN.
 */
const toUserId = (identity: string) => Number.parseInt(identity, 10);

/** Brings into the store what the room service tells of a room. */
export function roomListeners(
  vexaRoomName: number,
  view: () => RoomControls | null,
): Omit<RoomViewProps, 'ref'> {
  // The user id is read at each event, not when the listeners are made.
  const log = (event: string, ...details: unknown[]) =>
    Logger.write(`Inside ${event} for userId ${UserInfo.getInstance().getUserId()}`, ...details);

  // The view is passed as a function and asked at the moment of use, since it may be null before
  // or after the room is on screen.
  return {
    onRoomDidConnect(event) {
      log('RoomDidConnect', event);
      dispatchToStore(VEXA_SDK_ACTIONS.onConnected, { vexaRoomName });
    },
    onRoomDidDisconnect(event) {
      log('RoomDidDisconnect', event);
      dispatchToStore(VEXA_SDK_ACTIONS.onDisconnect, { vexaRoomName });
    },
    onRoomDidFailToConnect(event) {
      log('roomDidFailToConnect', event);
      dispatchToStore(VEXA_SDK_ACTIONS.onFailToConnect, { vexaRoomName });
    },
    onLocalVideoFailed(event) {
      log('onLocalVideoFailed', event);
      dispatchToStore(VEXA_SDK_ACTIONS.setLocalVideoEnabledValue, { isVideoEnabled: false });
    },

    onParticipantAddedVideoTrack({ track, participant }) {
      log('onParticipantAddedVideoTrack', track, participant, vexaRoomName);
      // A disabled track leaves its trace in the log but does not reach the store.
      if (!track.enabled) return;
      const added = { track, participant, vexaRoomName };
      dispatchToStore(VEXA_SDK_ACTIONS.onParticipantVideoTrackAdded, added);
      const userId = toUserId(participant.identity);
      // Undefined means that nothing is known of this player yet. A stored false must survive, or
      // a picture that was switched off would come back with the next track.
      if (getIsParticipantVideoEnabled(vexaRoomName, userId) !== undefined) return;
      const shown = { userId, isVideoEnabled: true, vexaRoomName };
      dispatchToStore(VEXA_SDK_ACTIONS.setUserVideoEnabledValue, shown);
    },
    onParticipantAddedAudioTrack({ track, participant }) {
      log('onParticipantAddedAudioTrack', track, participant, vexaRoomName);
      if (!track.enabled) return;
      const added = { track, participant, vexaRoomName };
      dispatchToStore(VEXA_SDK_ACTIONS.onParticipantAudioTrackAdded, added);
      const userId = toUserId(participant.identity);
      // False as well as true is sent on to the room, by the participant's sid and not by the user
      // id. Without a view nothing is sent, and the store keeps its value.
      const isHeard = getIsParticipantAudioEnabled(vexaRoomName, userId);
      // Whoever was muted stays so when they come back.
      if (isHeard !== undefined) return view()?.toggleParticipantAudio(participant.sid, isHeard);
      const heard = { userId, isAudioEnabled: true, vexaRoomName };
      dispatchToStore(VEXA_SDK_ACTIONS.setUserAudioEnabledValue, heard);
    },
    onParticipantRemovedVideoTrack({ track }) {
      log('onParticipantRemovedVideoTrack', track, vexaRoomName);
      dispatchToStore(VEXA_SDK_ACTIONS.onParticipantVideoTrackRemoved, { track, vexaRoomName });
    },
    onParticipantRemovedAudioTrack({ track }) {
      log('onParticipantRemovedAudioTrack', track, vexaRoomName);
      dispatchToStore(VEXA_SDK_ACTIONS.onParticipantAudioTrackRemoved, { track, vexaRoomName });
    },
  };
}
