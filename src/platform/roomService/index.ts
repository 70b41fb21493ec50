import { useImperativeHandle } from 'react';
import {
  type LocalVideoProps,
  type RemoteVideoProps,
  RoomError,
  type RoomServiceDetails,
  type RoomViewProps,
} from './types';

export * from './types';

const noService = 1;

export const initRoomService = async (_details: RoomServiceDetails): Promise<void> => {};

/** Draws nothing itself. No room service comes with the app yet, so every connection fails. */
export function RoomView({ ref, onRoomDidFailToConnect }: RoomViewProps) {
  useImperativeHandle(ref, () => ({
    async connect({ roomName }) {
      onRoomDidFailToConnect?.({ roomName });
      throw new RoomError('There is no room service', noService);
    },
    disconnect() {},
    setLocalAudioEnabled() {},
    setLocalVideoEnabled() {},
    toggleParticipantAudio() {},
    toggleParticipantVideo() {},
  }));
  return null;
}

// Without a connected room there is never a picture to draw.
export const LocalVideo = (_props: LocalVideoProps) => null;
export const RemoteVideo = (_props: RemoteVideoProps) => null;
