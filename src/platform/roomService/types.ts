import type { Ref } from 'react';

export interface RoomServiceDetails {
  orgId: string;
  brandId: number;
  token: string;
  userId: number;
  url: string;
  wssUrl: string;
  vexaLogs: string;
}

export interface RoomControls {
  /** Fails with a `RoomError`. */
  connect(room: { roomName: string; enableVideo: boolean; enableAudio: boolean }): Promise<void>;
  disconnect(): void;
  setLocalAudioEnabled(isEnabled: boolean): void;
  setLocalVideoEnabled(isEnabled: boolean): void;
  toggleParticipantAudio(participantSid: string, isEnabled: boolean): void;
  toggleParticipantVideo(participantSid: string, isEnabled: boolean): void;
}

export interface RoomTrack {
  trackSid: string;
  enabled: boolean;
}

export interface TrackAdded {
  /** The identity is the player's id as text. */
  participant: { sid: string; identity: string };
  track: RoomTrack;
}

export interface RoomViewProps {
  ref?: Ref<RoomControls>;
  onRoomDidConnect?: (event: { roomName: string }) => void;
  onRoomDidDisconnect?: (event: { roomName: string }) => void;
  onRoomDidFailToConnect?: (event: { roomName: string }) => void;
  onParticipantAddedVideoTrack?: (event: TrackAdded) => void;
  onParticipantAddedAudioTrack?: (event: TrackAdded) => void;
  onParticipantRemovedVideoTrack?: (event: { track: RoomTrack }) => void;
  onParticipantRemovedAudioTrack?: (event: { track: RoomTrack }) => void;
}

/** The player's own camera. */
export interface LocalVideoProps {
  enabled: boolean;
  roomName: string;
}

/** The camera of somebody else in the room. */
export interface RemoteVideoProps {
  trackIdentifier: { participantSid: string; videoTrackSid: string };
}

export class RoomError extends Error {
  constructor(
    message: string,
    readonly code: number,
  ) {
    super(message);
  }
}
