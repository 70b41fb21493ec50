import { setUserAudioEnabledValue, setUserVideoEnabledValue } from '../../store/vexaRoomActions';
import { EM_UI_EVENTS, uiBus } from '../events';
import { allowMedia, type Medium } from './allowMedia';
import { keepOwn } from './ownMedia';

const { toggleLocalAudioTrack, toggleLocalVideoTrack, toggleParticipantAudioTrack } =
  EM_UI_EVENTS.vexaSdkEvents;

const tellRoom: Record<Medium, (isEnabled: boolean, vexaRoomName: number) => void> = {
  audio: (isAudioEnabled, vexaRoomName) =>
    uiBus.emit(toggleLocalAudioTrack, { isAudioEnabled, vexaRoomName }),
  video: (isVideoEnabled, vexaRoomName) =>
    uiBus.emit(toggleLocalVideoTrack, { isVideoEnabled, vexaRoomName }),
};

/** The player's own microphone or camera. It goes on only with their permission. */
export async function toggleOwn(medium: Medium, isOn: boolean, roomName: number) {
  const isEnabled = !isOn && (await allowMedia(medium))[medium];
  // The store knows first: whoever hears of it on the bus may come into the room with it.
  keepOwn(medium, isEnabled);
  tellRoom[medium](isEnabled, roomName);
}

/** What the player hears and sees of somebody else. Nobody but them notices. */
export const toggleOther: Record<
  Medium,
  (userId: number, isOn: boolean, vexaRoomName: number) => void
> = {
  audio(userId, isOn, vexaRoomName) {
    setUserAudioEnabledValue(userId, !isOn, vexaRoomName);
    uiBus.emit(toggleParticipantAudioTrack, { userId, isAudioEnabled: !isOn, vexaRoomName });
  },
  video(userId, isOn, vexaRoomName) {
    setUserVideoEnabledValue(userId, !isOn, vexaRoomName);
  },
};
