/*
 * Provides the round picture of a player, either a static icon or live video. The live variant
 * looks up the player's track in the room of the given table and falls back to the icon when there
 * is nothing to show. The user's own picture does not depend on a track at all, only on the camera
 * flag in the store.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { LocalVideo, RemoteVideo } from '@/platform/roomService';
import { GamePlayImages } from '../../foundation/assets';
import { PLAYER_AVATAR_BG } from '../../foundation/constants/display';
import { useSdkSelector } from '../../store/hooks';
import type { VexaRoom } from '../../store/slices/vexaRooms';

const circle = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });

export const ProfilePicture = ({ size }: { size: number }) => (
  <Gradient colors={PLAYER_AVATAR_BG} style={[styles.frame, circle(size)]}>
    <Image source={GamePlayImages.ProfileIcon} style={circle(size)} />
  </Gradient>
);

/** The latest picture that the player sends, unless it was switched off here. */
function findVideo(room: VexaRoom | undefined, userId: number) {
  // A player without an entry in the controls counts as visible; only an entry with video off
  // hides the track.
  const controls = room?.usersControlsMap[userId];
  if (!room || (controls && !controls.isVideoEnabled)) return undefined;
  // The search runs from the end, so of several tracks of one player the last listed wins. Track
  // ids are text and are parsed before comparing: "42" matches player 42.
  return Object.values(room.videoTracks).findLast(
    (track) => Number.parseInt(track.userId, 10) === userId,
  );
}

interface LivePictureProps {
  size: number;
  isMe: boolean;
  playerUserId: number;
  /** Whose room it is. */
  tableId: number;
}

/** The player on camera, or their profile picture while the camera is off. */
export function LivePicture({ size, isMe, playerUserId, tableId }: LivePictureProps) {
  const isOwnCameraOn = useSdkSelector((state) => !!state.vexaSdkReducer.isVideoEnabled);
  const track = useSdkSelector((state) =>
    findVideo(state.vexaSdkReducer.vexaRoomsDetails[tableId], playerUserId),
  );
  if (isMe ? !isOwnCameraOn : !track) return <ProfilePicture size={size} />;
  // The track's sid as key makes React mount a fresh video view when the player's track is
  // replaced, instead of reusing the old one.
  return (
    <View style={[styles.frame, circle(size)]}>
      {isMe ? (
        <LocalVideo enabled roomName={`${tableId}`} />
      ) : (
        track && <RemoteVideo key={track.videoTrackSid} trackIdentifier={track} />
      )}
    </View>
  );
}

/**
 * Without clipping, the square image or video would show beyond the rounded corners.
 */
const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
