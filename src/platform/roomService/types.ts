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

interface RoomTrack {
  trackSid: string;
  enabled: boolean;
}

export interface TrackAdded {
  /** The identity is the player's id as text. */
  participant: { sid: string; identity: string };
  track: RoomTrack;
}

/** After `disconnect` a room tells nothing more. */
export interface RoomEvents {
  onRoomDidConnect: { roomName: string };
  /** The room is lost for good. Short breaks heal by themselves. */
  onRoomDidDisconnect: { roomName: string };
  onRoomDidFailToConnect: { roomName: string };
  onParticipantAddedVideoTrack: TrackAdded;
  onParticipantAddedAudioTrack: TrackAdded;
  onParticipantRemovedVideoTrack: { track: RoomTrack };
  onParticipantRemovedAudioTrack: { track: RoomTrack };
  /** The player's own camera was wanted and does not run; they have been told why. */
  onLocalVideoFailed: { roomName: string };
}

export type RoomViewProps = { ref?: Ref<RoomControls> } & {
  [Name in keyof RoomEvents]?: (event: RoomEvents[Name]) => void;
};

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
