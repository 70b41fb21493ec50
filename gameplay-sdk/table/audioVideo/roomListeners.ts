/*
 * Turns the room view's callbacks into store actions, logging each one first. Connection events
 * set the state of the room; track events add or remove a participant's track and, at the first
 * one, mark that participant as heard or seen. The view comes as a function because the listeners
 * are made before it is mounted, so it has to be looked up when an event arrives.
 */
import type { RoomControls, RoomViewProps } from '@/platform/roomService';
import { Logger } from '../../foundation/logger';
import { UserInfo } from '../../foundation/UserInfo';
import {
  getIsParticipantAudioEnabled,
  getIsParticipantVideoEnabled,
} from '../../store/selectors/vexaRooms';
import {
  invokeParticipantAudioTrackAdded,
  invokeParticipantAudioTrackRemoved,
  invokeParticipantVideoTrackAdded,
  invokeParticipantVideoTrackRemoved,
  invokeRoomConnected,
  invokeRoomDisconnect,
  invokeRoomFailToConnect,
  setLocalVideoEnabledValue,
  setUserAudioEnabledValue,
  setUserVideoEnabledValue,
} from '../../store/vexaRoomActions';

/**
 * Identities are text and the store's maps go by number: '42' becomes 42.
 */
const toUserId = (identity: string) => Number.parseInt(identity, 10);

/** Brings into the store what the room service tells of a room. */
export function roomListeners(
  vexaRoomName: number,
  view: () => RoomControls | null,
): Omit<RoomViewProps, 'ref'> {
  const log = (event: string, ...details: unknown[]) =>
    Logger.write(`Inside ${event} for userId ${UserInfo.getInstance().getUserId()}`, ...details);

  return {
    onRoomDidConnect(event) {
      log('RoomDidConnect', event);
      invokeRoomConnected(vexaRoomName);
    },
    onRoomDidDisconnect(event) {
      log('RoomDidDisconnect', event);
      invokeRoomDisconnect(vexaRoomName);
    },
    onRoomDidFailToConnect(event) {
      log('roomDidFailToConnect', event);
      invokeRoomFailToConnect(vexaRoomName);
    },
    onLocalVideoFailed(event) {
      log('onLocalVideoFailed', event);
      // The store's flag goes off too, so that the player's own switch does not show a camera that
      // failed.
      setLocalVideoEnabledValue(false);
    },

    onParticipantAddedVideoTrack({ track, participant }) {
      log('onParticipantAddedVideoTrack', track, participant, vexaRoomName);
      // A track that arrives disabled is neither added nor does it set the participant's flag.
      if (!track.enabled) return;
      invokeParticipantVideoTrackAdded(participant, track, vexaRoomName);
      const userId = toUserId(participant.identity);
      // Undefined means nothing is known yet. A false from an earlier choice must not be turned
      // into true by a returning track.
      if (getIsParticipantVideoEnabled(vexaRoomName, userId) !== undefined) return;
      setUserVideoEnabledValue(userId, true, vexaRoomName);
    },
    onParticipantAddedAudioTrack({ track, participant }) {
      log('onParticipantAddedAudioTrack', track, participant, vexaRoomName);
      if (!track.enabled) return;
      invokeParticipantAudioTrackAdded(participant, track, vexaRoomName);
      const userId = toUserId(participant.identity);
      // Read before the default is set below, or a newcomer could not be told from someone already
      // known.
      const isHeard = getIsParticipantAudioEnabled(vexaRoomName, userId);
      // Whoever was muted stays so when they come back.
      if (isHeard !== undefined) return view()?.toggleParticipantAudio(participant.sid, isHeard);
      setUserAudioEnabledValue(userId, true, vexaRoomName);
    },
    onParticipantRemovedVideoTrack({ track }) {
      log('onParticipantRemovedVideoTrack', track, vexaRoomName);
      // Only the track is reported as gone; no flag is set here, so an earlier choice can be found
      // when the participant returns.
      invokeParticipantVideoTrackRemoved(track, vexaRoomName);
    },
    onParticipantRemovedAudioTrack({ track }) {
      log('onParticipantRemovedAudioTrack', track, vexaRoomName);
      invokeParticipantAudioTrackRemoved(track, vexaRoomName);
    },
  };
}
