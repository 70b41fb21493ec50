/*
 * Chooses what stands for a player in a seat: a plain profile picture at ordinary tables, a larger
 * one at private tables, and the live picture there once the table's room is connected and the
 * configuration allows video.
 */
import { ConfigController } from '../../foundation/config/ConfigController';
import { TABLE_TYPE } from '../../foundation/constants/gameTypes';
import { useCurrentTableId, useSdkSelector } from '../../store/hooks';
import { LivePicture, ProfilePicture } from './PlayerPicture';

interface PlayerAvatarProps {
  size: number;
  isMe: boolean;
  tableType: string;
  playerUserId: number;
}

/** Friends at a private table see each other larger, and on camera once the room is connected. */
const privateScale = 1.07;

export function PlayerAvatar({ size, isMe, tableType, playerUserId }: PlayerAvatarProps) {
  const tableId = useCurrentTableId();
  // A table without a room entry counts as not connected.
  const isConnected = useSdkSelector(
    (state) => state.vexaSdkReducer.vexaRoomsDetails[tableId]?.status === 'connected',
  );
  if (tableType !== TABLE_TYPE.PRIVATE) return <ProfilePicture size={size} />;
  if (!isConnected || !ConfigController.getIsAudioVideoInPrivateTablesEnabled()) {
    return <ProfilePicture size={privateScale * size} />;
  }
  // With a size of 100 the picture measures 107, the same as the private profile picture above, so
  // nothing jumps when the room connects.
  return (
    <LivePicture
      size={privateScale * size}
      isMe={isMe}
      playerUserId={playerUserId}
      tableId={tableId}
    />
  );
}
