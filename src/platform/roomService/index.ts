import { type ReactElement, useImperativeHandle } from 'react';
import {
  type LocalVideoProps,
  type RemoteVideoProps,
  RoomError,
  type RoomServiceDetails,
  type RoomViewProps,
} from './types';

export * from './types';

/** The company's library for phones does not come with the app yet. */
export const hasRoomService: boolean = false;

const missing = () => new RoomError('This package has no room service', 1);

export const initRoomService = async (_details: RoomServiceDetails): Promise<void> => {
  throw missing();
};

export function RoomView({ ref, onRoomDidFailToConnect }: RoomViewProps): null {
  useImperativeHandle(ref, () => ({
    async connect({ roomName }) {
      onRoomDidFailToConnect?.({ roomName });
      throw missing();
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
export const LocalVideo = (_props: LocalVideoProps): ReactElement | null => null;
export const RemoteVideo = (_props: RemoteVideoProps): ReactElement | null => null;
